/*
 * Hangs the heroes below the helicopter as a chain of figures and throws them off. start creates
 * the hands and one figure per friend, each tied by a joint to the one above. update then goes by
 * the renderer's state: the chain hangs, the clip shows the first hero itself, or the figures are
 * hidden. dropHero hides a figure of the chain and sends a new one along an arc that ends in
 * onLanded; resetJointsDist gives the chain its lengths back.
 */
namespace Qvx.Game;

/// <summary>The heroes who hang from it like a chain, and how they are thrown off.</summary>
public class HelicoFlyingPhysics(Helico helico) : ActorComponent
{
    const int FIRST_ARM = 40, ARM = 15, GRABBED = 127, FLASH = 5, ONE_AFTER_THE_OTHER = 50;
    const float SLOWER = 0.0016f, HIGHER = 15;

    public float prctEaseArcThrow = 0.017f;
    public float heightArc = 150;
    /// <summary>
    /// Index 0 is the hands, 1 to 3 are the friends; allJoint holds the joint above each figure at
    /// the same index.
    /// </summary>
    public readonly VectorFlash<GameEffect> allFakeHero = new();
    public readonly VectorFlash<LogicJointBetweenActor> allJoint = new();

    static readonly ModelPlayer[] FRIENDS = [ModelPlayerEnum.PLAYER_2, ModelPlayerEnum.PLAYER_3, ModelPlayerEnum.PLAYER_4];

    HelicoRenderer render => helico.helicoRender;
    LogicFriendsOnMap friends => helico.actorGameLogic.friendsManager;

    public override void start()
    {
        base.start();
        // Has to be first, since each call ties its figure to the last one in the list.
        hang(ModelFlashAnimationEnum.FX_HELICO_HANDS_ANIM, 1);
        foreach (var friend in FRIENDS) hang(ModelFlashAnimationEnum.HERO_SHAPE, friend.playerId);
        colourFriends();
    }

    void colourFriends()
    {
        for (var i = 0; i < FRIENDS.Length; i++) Utils.setColorOknar(allFakeHero[i + 1].renderComponent!.animView.anim, FRIENDS[i].color);
    }

    void hang(ModelFlashAnimation anim, int frame)
    {
        var above = allFakeHero.length == 0 ? (Actor)helico : allFakeHero[allFakeHero.length - 1];
        var hero = GameEffect.createFx(CameraFlashContainers.instance.foreFxVisual, anim, (int)helico.px, (int)helico.py);
        hero.physicComponent = PhysicComponent.addToActor(hero);
        hero.renderComponent!.animView.gotoAndStop(frame);
        // The list has not grown yet, so its length is the new figure's index: 0 gets 40, the
        // others 15.
        allJoint.push(helico.addComponent(LogicJointBetweenActor.create(above, hero, length(allFakeHero.length))));
        allFakeHero.push(hero);
    }

    static int length(int i) => i == 0 ? FIRST_ARM : ARM;

    public override void update()
    {
        base.update();
        for (var i = 0; i < allFakeHero.length; i++)
            allFakeHero[i].renderComponent!.animView.rotation = allJoint[i].rotationBetweenPoint - (i == 0 ? 90 : 0);
        if (render.isThrowing()) holdToThrow();
        else if (render.isFlying()) hangOn();
        else if (render.isTakingOff() && render.animView.getCurrentFrame() > GRABBED)
        {
            hangOn();
            putHero1OnClip();
        }
        else setAllVisible(false);
        // Comes last, so that a hidden helicopter overrules each case above.
        if (!render.isShown) setAllVisible(false);
    }

    void holdToThrow()
    {
        // The first figure is placed by hand here, and its joint would pull against that.
        allJoint[0].enabled = false;
        if (!render.isThrown())
        {
            putHero1OnClip();
            return;
        }
        allFakeHero[0].setPos(helico.px, helico.py);
        show(0, true);
    }

    void hangOn()
    {
        // Turns on again what holdToThrow and dropHero1 have turned off.
        setAllJoints(true);
        setAllVisible(true);
        render.showRiders(friends.friends.length);
    }

    /// <summary>The clip shows the hero itself.</summary>
    void putHero1OnClip()
    {
        // x is measured inside the clip and must follow its scale before the helicopter's place is
        // added.
        if (render.heroThrown is { } clip) allFakeHero[0].setPos(clip.x * render.animView.scaleX + helico.px, clip.y + helico.py);
        show(0, false);
    }

    void setAllJoints(bool b)
    {
        foreach (var joint in allJoint) joint.enabled = b;
    }

    /// <summary>Shows a figure for each player who is there.</summary>
    public void setAllVisible(bool b)
    {
        // With 2 friends figures 0, 1 and 2 show and 3 stays hidden.
        for (var i = 0; i < allFakeHero.length; i++) show(i, b && i <= friends.friends.length);
    }

    void show(int i, bool b) => allFakeHero[i].renderComponent!.animView.anim!.visible = b;

    public void resetJointsDist()
    {
        for (var i = 0; i < allJoint.length; i++) allJoint[i].dist = length(i);
    }

    public void resetAllHeroPosToHero1()
    {
        putHero1OnClip();
        foreach (var hero in allFakeHero)
        {
            hero.setPos(allFakeHero[0].px, allFakeHero[0].py);
            hero.refresh();
        }
    }

    public void flashHeroes()
    {
        // Waits of 0, 50, 100 and 150 let the flash run down the chain.
        for (var i = 0; i < allFakeHero.length; i++)
            CallbackTimerEffect.addWaitCallbackToActor(helico, new Callback<GameEffect>(flash, allFakeHero[i]), i * ONE_AFTER_THE_OTHER, true);
    }

    /// <summary>A flash leaves its clip without a colour.</summary>
    void flash(GameEffect hero)
    {
        EffectFadeOut.addToActor(hero, FLASH, 0xFFFFFF);
        // Waits 10, twice the length of the flash, so that the colours come back after it has
        // cleared them.
        CallbackWaitEffect.addWaitCallFctToActor(helico, colourFriends, FLASH * 2);
    }

    /// <summary>One hero flies in an arc to the node; the next ones higher and slower.</summary>
    public GameEffect dropHero(ModelPlayerShape playerShape, MetaMapNode node, Callback? c, int heroId)
    {
        var fake = allFakeHero[heroId];
        var hero = GameEffect.createFx(CameraFlashContainers.instance.foreFxVisual, ModelFlashAnimationEnum.HERO_SHAPE, fake.px, fake.py);
        Utils.setColorOknar(hero.renderComponent!.animView.anim, ModelPlayerEnum.PLAYER_1.color);
        hero.renderComponent.animView.gotoAndStop(playerShape.frame);
        // For heroId 2 the arc is 150 + 30 = 180 high, and its ease is 0.017 - 0.0032 = 0.0138.
        var arc = LogicArcMove.create(fake.px, fake.py, node.x, node.y, heightArc + HIGHER * heroId);
        arc.prctEase = prctEaseArcThrow - SLOWER * heroId;
        // onLanded calls c without asking, so a missing one becomes an empty Callback.
        arc.callbackOnEnd = new Callback<GameEffect, Callback>(onLanded, hero, c ?? new Callback());
        hero.addComponent(arc);
        show(heroId, false);
        // Closes the gap that the thrown hero leaves, so the rest move up until resetJointsDist.
        allJoint[heroId].dist = 0;
        LogicRotate.addToActor(hero);
        return hero;
    }

    public GameEffect dropHero1(MetaMapNode spot, Callback? c)
    {
        var hero = dropHero(ModelPlayerShapeEnum.SHAPE_SQUARE, spot, c, 0);
        // Lets go of the whole chain until hangOn ties it again.
        setAllJoints(false);
        return hero;
    }

    public static void onLanded(GameEffect h, Callback c)
    {
        h.destroy();
        c.call();
    }
}
