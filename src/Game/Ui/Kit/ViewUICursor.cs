/*
 * Draws the cursors of a menu, from a plain one that glides to a target up to a group of four, one
 * per player. A target is set through gotoPos, gotoX or gotoY, and logicGotoUI moves the display
 * there. ViewUICursorDynamic adds the player's clip, shape, particles and ways to enter and leave.
 * ViewUICursorDynamicGroup passes each command on to its cursors, at once or staggered, and its
 * refresh decides who is visible and who has the trail.
 */
namespace Qvx.Game;

/// <summary>Glides to whatever is chosen.</summary>
public class ViewUICursor : ViewBase
{
    public readonly EffectGotoEaseOutUI logicGotoUI;

    public ViewUICursor(Actor actor, DisplayObject? visual) : base(actor, visual)
    {
        logicGotoUI = EffectGotoEaseOutUI.addToActor(actor, visualRaw?.x ?? 0, visualRaw?.y ?? 0, visualRaw!);
        logicGotoUI.ease.setTo(0.5f, 0.5f);
    }

    public override void setVisual(DisplayObject? d)
    {
        base.setVisual(d);
        // The base constructor calls this before logicGotoUI exists, so that first call only
        // stores the visual. Later calls must move the glide to the new display as well, or it
        // would go on moving the old one.
        if (logicGotoUI != null) logicGotoUI.display = d;
    }

    public void gotoPos(float x, float y) => logicGotoUI.gotoPos.setTo(x, y);
    public void gotoX(float x) => logicGotoUI.gotoPos.x = x;
    public void gotoY(float y) => logicGotoUI.gotoPos.y = y;
}

/// <summary>One player's cursor: their shape in their colour, with a trail.</summary>
public class ViewUICursorDynamic : ViewUICursor
{
    const float OUTSIDE = -200, TURN = 5;

    public readonly MovieClip parent;
    public readonly ModelPlayer modelPlayer;
    public readonly MetaPlayer metaPlayer;
    public readonly FlashAnimationView animView;
    public readonly FlashAnimationView heroShapeView;
    public readonly HeroParticuleComponentInUI dashAnim;
    public readonly LogicAlphaOnOff logicAlpha;
    FlashAnimationView? dashShapeView;
    /// <summary>
    /// Heading of the next particle in degrees; createParticule turns it back towards 180 each
    /// time, so a value set from outside wears off.
    /// </summary>
    public float rotationParticule = 180;

    MovieClip clip => animView.anim!;
    /// <summary>
    /// Its ease starts at 0.5 on both axes. The ways in and out lower one axis, and
    /// setEaseFromSelection puts back x alone.
    /// </summary>
    EffectGotoEaseOutUI glide => logicGotoUI;
    public bool isShown => clip.visible;

    public ViewUICursorDynamic(Actor actor, MovieClip container, ModelPlayer player) : base(actor, container)
    {
        (parent, modelPlayer) = (container, player);
        metaPlayer = PlayerManager.instance.getFromModel(player)!;
        animView = new FlashAnimationView(parent) { x = OUTSIDE, y = OUTSIDE };
        animView.setAnim(ModelFlashAnimationEnum.FX_UI_CURSOR_ANIM);
        // The base constructor bound the container. From here on visual, child and the glide mean
        // the player's own clip, so this must come before child("heroMc") is looked up.
        setVisual(clip);
        heroShapeView = createShape(child("heroMc") ?? clip);
        // The glide took the container's position as its target; without this the cursor would set
        // off towards it before anybody has chosen a place.
        gotoPos(OUTSIDE, OUTSIDE);
        dashAnim = new HeroParticuleComponentInUI(player);
        logicAlpha = actor.addComponent(new LogicAlphaOnOff(clip) { autoSetVisible = false });
    }

    FlashAnimationView createShape(DisplayObjectContainer container)
    {
        var view = new FlashAnimationView(container);
        view.setAnim(ModelFlashAnimationEnum.HERO_SHAPE);
        view.gotoAndStop(metaPlayer.metaPlayerInfo.GetShape().frame);
        Utils.setColorOknar(view.anim, modelPlayer.color);
        return view;
    }

    public override void update()
    {
        base.update();
        // Five degrees a step, so a full turn takes 72 steps.
        heroShapeView.rotation += TURN;
        heroShapeView.refresh();
        // About every second step while visible.
        if (clip.visible && MathFlash.random() < 0.5f) createParticule(3, 0, 0.05f);
    }

    public void createParticule(float force, float wait, float alphaSpeed)
    {
        // A hidden trail makes no particles. As the group shows just one trail, a single cursor
        // emits them however many play.
        if (child("trailMc") is not { visible: true } trail) return;
        var looks = metaPlayer.metaPlayerInfo.GetTrail().particuleAnim;
        var particle = UI_Particule.createParticule(trail, looks, MathFlash.random() * 20 - 20, MathFlash.random() * 20 - 10);
        rotationParticule = Utils.GetHomingAngle2(rotationParticule, 180, 0.5f);
        HeroParticuleComponent.fly(particle, metaPlayer, rotationParticule, force, wait, alphaSpeed);
        particle.physicComponent!.respectGameSpeed = false;
        Utils.setColorOknar(particle.renderComponent!.animView.anim, modelPlayer.color);
    }

    public override void refresh()
    {
        base.refresh();
        // A refresh can come before the constructor has assigned heroShapeView; the null check
        // then skips metaPlayer too.
        heroShapeView?.gotoAndStop(metaPlayer.metaPlayerInfo.GetShape().frame);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        DestroyDashShape();
        heroShapeView.destroy();
        animView.destroy();
        logicAlpha.destroyAndRemoveFromActor();
    }

    /// <summary>Slides in from the left.</summary>
    public void animFromOutsideScreen()
    {
        (clip.x, clip.y, clip.visible) = (0, glide.gotoPos.y, true);
        glide.ease.x = 0.1f;
    }

    public void animFromOutsideScreenFromBottom()
    {
        (clip.x, clip.y, clip.alpha) = (glide.gotoPos.x - 50, glide.gotoPos.y + 100, 0);
        glide.ease.y = 0.2f;
    }

    /// <summary>Pops up where it belongs: somebody has just joined.</summary>
    public void animFromOutsideScreenQuick()
    {
        // The jump comes first, because the effect below is placed where the clip now stands.
        glide.quickGoto();
        var effect = UIEffect.createStaticUiFx(metaPlayer.metaPlayerInfo.GetShape().respawnAnimId, (int)clip.x, (int)clip.y);
        effect.renderComponent!.animView.addChildOnNewParent(parent);
    }

    public void setEaseFromSelection() => glide.ease.x = 0.5f;

    public void animSelect()
    {
        // The clip is hidden at the end, so a second call does nothing until it is shown again.
        // That also keeps dashShapeView from being overwritten while its flourish plays.
        if (!clip.visible) return;
        var flourish = UIEffect.createStaticUiFx(ModelFlashAnimationEnum.FX_UI_CURSOR_DASH_ANIM, glide.gotoPos.x, glide.gotoPos.y);
        // The shape sits inside the flourish, not in the clip, so it is released when the flourish
        // ends, or in destroy if the cursor goes first.
        flourish.onDestroyCallback = new Callback(DestroyDashShape);
        if (flourish.renderComponent!.animView.anim!.getChildByName("heroMc") is MovieClip hero) dashShapeView = createShape(hero);
        dashAnim.createDashParticule(flourish.px, flourish.py);
        clip.visible = false;
    }

    public void DestroyDashShape()
    {
        // Can be called twice, by the flourish and by destroy; the field is cleared so that the
        // second call finds nothing.
        dashShapeView?.destroy();
        dashShapeView = null;
    }

    public void animGoOutside()
    {
        glide.ease.x = 0.1f;
        clip.scaleX = -1;
        gotoX(-50);
    }

    public void animGoOutsideBottom()
    {
        glide.ease.y = 0.1f;
        clip.rotation = 90;
        // Counted from where the clip is now, not from its target, so a glide still under way does
        // not change the distance.
        gotoY(clip.y + 200);
        logicAlpha.setOff();
    }

    /// <summary>Whether it has just become visible.</summary>
    internal bool follow(bool isActive)
    {
        // Must be worked out before visible is overwritten. True just for the step from hidden to
        // shown, so a refresh with no change plays no effect.
        var isNew = isActive && !clip.visible;
        clip.visible = isActive;
        return isNew;
    }

    internal void showTrail(bool b)
    {
        if (child("trailMc") is { } trail) trail.visible = b;
    }
}

/// <summary>The cursors of all who play, side by side. The first leads, the others follow a little later.</summary>
public class ViewUICursorDynamicGroup : ViewBase
{
    const int DELAY = 2;

    readonly ViewUICursorDynamic[] cursors = new ViewUICursorDynamic[4];
    /// <summary>All move at once.</summary>
    public bool otherPlayerGotFast;
    public int offsetStep = 15;

    public ViewUICursorDynamic viewPlayer1 => cursors[0];
    public ViewUICursorDynamic viewPlayer2 => cursors[1];
    public ViewUICursorDynamic viewPlayer3 => cursors[2];
    public ViewUICursorDynamic viewPlayer4 => cursors[3];

    public ViewUICursorDynamicGroup(Actor actor, MovieClip container) : base(actor, container)
    {
        // the first lies in front
        for (var i = cursors.Length - 1; i >= 0; i--) cursors[i] = new ViewUICursorDynamic(actor, container, ModelPlayerEnum.ALL[i]);
    }

    /// <summary>
    /// The first player counts as active even when the meta player does not, so the leader is shown
    /// in any case.
    /// </summary>
    static bool isActive(ViewUICursorDynamic cursor) => cursor.metaPlayer.isActive() || cursor.modelPlayer.isFirstPlayer();

    public override void start()
    {
        base.start();
        if (otherPlayerGotFast) offsetStep = 10;
        else
            for (var i = 0; i < cursors.Length; i++) cursors[i].logicGotoUI.ease.y = 0.3f - 0.05f * i;
        // Must be taken back in destroy, or the player manager would go on calling refresh here
        // and keep this view alive.
        PlayerManager.instance.PlayerListChanged += refresh;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        PlayerManager.instance.PlayerListChanged -= refresh;
    }

    public override void refresh()
    {
        base.refresh();
        if (destroyed) return;
        foreach (var cursor in cursors)
            if (cursor.follow(isActive(cursor))) cursor.animFromOutsideScreenQuick();
        // Found after all visibilities are settled. The trail goes to the shown cursor with the
        // highest index, or to none if nobody is shown.
        var last = Array.FindLast(cursors, cursor => cursor.isShown);
        foreach (var cursor in cursors) cursor.showTrail(cursor == last);
    }

    /// <summary>Who does not play leaves no gap.</summary>
    public void gotoX(float n)
    {
        foreach (var cursor in cursors)
        {
            cursor.gotoX(n);
            // With n 300, a step of 15 and players 1 and 3 active, the cursors go to 300, 285, 285
            // and 270: the hidden second shares the place of the third.
            if (isActive(cursor)) n -= offsetStep;
        }
    }

    public void gotoY(float n) => inTurn(cursor => cursor.gotoY(n), !otherPlayerGotFast);
    public void animFromOutsideScreen() => inTurn(cursor => cursor.animFromOutsideScreen(), true, onlyActive: true);
    public void animFromOutsideScreenFromBottom() => inTurn(cursor => cursor.animFromOutsideScreenFromBottom(), true, onlyActive: true);
    public void animGoOutside() => inTurn(cursor => cursor.animGoOutside(), true);
    public void animGoOutsideBottom() => inTurn(cursor => cursor.animGoOutsideBottom(), true);
    public void animSelect() => inTurn(cursor => cursor.animSelect(), false);

    public void setEaseFromSelection()
    {
        foreach (var cursor in cursors)
            if (otherPlayerGotFast || cursor == viewPlayer1) cursor.setEaseFromSelection();
    }

    // in plain steps: menus are open while the game stands still
    void inTurn(Action<ViewUICursorDynamic> move, bool isDelayed, bool onlyActive = false)
    {
        for (var i = 0; i < cursors.Length; i++)
        {
            var cursor = cursors[i];
            // Checked when the command is given, not when the delayed move runs.
            if (onlyActive && !isActive(cursor)) continue;
            if (i == 0 || !isDelayed) move(cursor);
            else
                CallbackWaitEffect.addWaitCallFctToActorRelatedToGameSpeed(actor!, () =>
                {
                    // The cursor may be destroyed during the wait.
                    if (!cursor.destroyed) move(cursor);
                }, i * DELAY, false);
        }
    }
}
