/*
 * Turns the words of a song into deeds of a boss: receiveMessage() looks them up in MESSAGES, and
 * the entries call the components made in the constructor. create() begins the second fight;
 * createTillItsOver() begins the third and adds the collision, the life bar and the looping music.
 * Without a bar, life is not followed and hits show nothing. phase tells whose life the bar shows,
 * first that of the rings, then that of the press. At the very end FakeDefeat takes over, in story
 * mode only.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>
/// The press, in its second and in its third fight. Its song tells it every deed, and its parts do them. In the second fight nothing can stop it;
/// in the third the heroes shoot back: first at two rings of parts, then at the press itself, and the music goes round until they are done.
/// </summary>
public class BossFinal2 : Spawn
{
    /// <summary>
    /// MORE_PER_HERO counts each hero after the first: three heroes give 1 + 0.5 * 2 = 2, so a part
    /// of 6 gets 12, and two heroes give 1.5, so it gets 9. With no hero left the factor stays 1.
    /// </summary>
    const float BAR_COMES_AFTER = 11_000, BAR_OF_LIFE = 0.33f, MORE_PER_HERO = 0.5f;
    const int HIT_SHAKE = 50, WORDS_BELOW = 220;

    /// <summary>
    /// Each word maps to a deed with no argument, a number or the rest of the words.
    /// lastPhaseIntro, lastPhaseAtk and gotoEnd go through enter(), since they also change the
    /// phase.
    /// </summary>
    static readonly Messages<BossFinal2> MESSAGES = new()
    {
        { "showBackground", boss => boss.logicBackground.showBackGround() },
        { "showBackgroundIntro", boss => boss.showBackgroundIntro() },
        { "showBackgroundPinkIntro", boss => boss.logicBackground.createBackground() },
        { "showPinkBack", boss => boss.logicBackground.showPinkBack() },
        { "fadePinkBackToBlack", boss => boss.logicBackground.fadePinkBackToBlack() },
        { "setAllBlack", boss => boss.logicBackground.setBlack() },
        { "createForegroundTillItsOverRound", boss => boss.logicBackground.createForegroundTillItsOverRound() },
        { "setBackgroundSpeed", (BossFinal2 boss, float speed) => boss.logicBackground.setSpeed(speed) },
        { "pulse", boss => boss.pulse() },
        { "popEgg", (BossFinal2 boss, string[] rest) => boss.popEgg(rest) },
        { "popEggTest", boss => boss.logicBackground.popEggTest() },
        { "startSlug", boss => boss.logicBackground.startSlug() },
        { "killRest", boss => boss.logicBackground.killRest() },

        { "attackWeaponSpread", boss => boss.logicFinalBossAtk.shootWeaponSpread() },
        { "attackWeaponSpreadCenter", boss => boss.logicFinalBossAtk.shootWeaponSpreadCenter() },
        { "attackAllSide", boss => boss.logicFinalBossAtk.shootAmmoFromAllSide(true) },
        { "attackAllSideStop", boss => boss.logicFinalBossAtk.shootAmmoFromAllSide(false) },
        { "spinWiggle", boss => boss.logicFinalBossAtk.playWiggle() },
        { "stopWiggle", boss => boss.logicFinalBossAtk.stopWiggle() },

        { "animTransform", boss => boss.logicHeadVisual.animTransform() },
        { "animTransformKarvosk", boss => boss.logicHeadVisual.animTransformKarvosk() },
        { "animKarvoskToOrganic", boss => boss.logicHeadVisual.animKarvoskToOrganic() },
        { "animMouthAtkFirst", boss => boss.logicHeadVisual.animMouthAtkFirst() },
        { "animMouthAtk", boss => boss.logicHeadVisual.animMouthAtk() },
        { "animPrepareMouthAtk", boss => boss.logicHeadVisual.animPrepareMouthAtk() },
        { "animMunch", boss => boss.logicHeadVisual.animMunch() },
        { "animMunchNoMove", boss => boss.logicHeadVisual.animMunchNoMove() },
        { "stopCrying", boss => boss.logicHeadVisual.stopCrying() },
        { "startRebound", boss => boss.logicHeadVisual.startRebound() },
        { "goFaster", boss => boss.logicHeadVisual.goFaster() },
        { "lastPhaseIntro", boss => boss.enter(3, boss.logicHeadVisual.lastPhaseIntro) },
        { "lastPhaseAtk", boss => boss.enter(3, boss.logicHeadVisual.lastAtk) },
        { "gotoEnd", boss => boss.enter(4, boss.logicHeadVisual.gotoEnd) },
        { "animMouthOutro", boss => boss.logicHeadVisual.animMouthOutro() },
        { "animToOutro", boss => boss.animToOutro() },
        { "animMouthOutroLast", boss => boss.animMouthOutroLast() },

        { "animItsOverTxt", boss => boss.logicItsOver.animItsOverTxt() },
        { "animItsNotOverTxt", boss => boss.logicItsOver.animItsNotOverTxt() },
        { "youHaveBeen", _ => youHaveBeenDestroyed() },
    };

    public readonly LogicFinalBoss2Background logicBackground;
    public readonly LogicFinalBoss2Camera logicCamera;
    public readonly LogicFinalBoss2Atk logicFinalBossAtk;
    public readonly LogicFinalBoss2HeadVisual logicHeadVisual;
    public readonly LogicFinalBoss2ItsOverTxt logicItsOver;
    /// <summary>The third fight alone has these.</summary>
    public LogicCollisionWithFullPower? logicCollision { get; private set; }
    public LogicFinalBoss2LoopMusic? loopMusic { get; private set; }
    public UI_BossBar? uiBossBar { get; private set; }
    /// <summary>1 and 2: the rings of the third fight. 3: the press itself. 4: it is over.</summary>
    public int phase = 1;

    public BossFinal2()
    {
        GameScene.instance.enemyManager.add(this);
        physicComponent = PhysicComponent.addToActor(this);
        destroyOtherBoss();
        AnimationManager.clearCache();
        logicBackground = addComponent(new LogicFinalBoss2Background(this));
        logicCamera = addComponent(new LogicFinalBoss2Camera());
        logicFinalBossAtk = addComponent(new LogicFinalBoss2Atk(this));
        logicHeadVisual = addComponent(new LogicFinalBoss2HeadVisual(this));
        logicItsOver = addComponent(new LogicFinalBoss2ItsOverTxt());
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.enemy2Visual, EMPTY);
    }

    public static Spawn create()
    {
        var boss = new BossFinal2();
        // The background comes before the intro of the head. logicCollision, uiBossBar and
        // loopMusic stay null in this fight, and the code below relies on that.
        boss.logicBackground.showBackGround();
        boss.logicHeadVisual.startIntro();
        return boss;
    }

    public static Spawn createTillItsOver()
    {
        var boss = new BossFinal2();
        boss.introForTillItsOver();
        return boss;
    }

    void introForTillItsOver()
    {
        logicHeadVisual.startIntroTillItsOver();
        logicCollision = addComponent(new LogicCollisionWithFullPower(this));
        uiBossBar = new UI_BossBar();
        // The bar is made now and filled by every update, but opened only after 11,000 on the
        // timer of the music. The timer hangs on the boss.
        TimerBasedOnMusic.addWaitCallFctToActor(this, uiBossBar.open, BAR_COMES_AFTER);
        loopMusic = addComponent(new LogicFinalBoss2LoopMusic(this));
    }

    /// <summary>Its song makes it anew after each checkpoint.</summary>
    static void destroyOtherBoss() => GameScene.instance.enemyManager.destroyFirstXOfClass(1, typeof(BossFinal2));

    /// <summary>
    /// Left empty so that no random place is drawn; logicHeadVisual puts the press where it
    /// belongs.
    /// </summary>
    public override void setRandomPos() { }

    public override void update()
    {
        base.update();
        // The update of the base may have destroyed the boss, and its bar with it.
        if (!destroyed) checkToUpdateHP();
    }

    void checkToUpdateHP()
    {
        if (uiBossBar == null) return;
        uiBossBar.prct = getHpPrct();
        // Phases 1 and 2 are worked out anew each update from the state of the rings. From 3 on
        // only enter() changes the phase, so a late look at the rings can't set it back.
        if (phase <= 2) phase = logicBackground.hasFinishedPhase1() ? 2 : 1;
    }

    /// <summary>
    /// The press itself fills only the last third of the bar: a collision life of 0.5 shows as
    /// 0.165. Without a collision component this gives 0. Up to phase 2 the value is that of the
    /// rings, unchanged.
    /// </summary>
    public float getHpPrct() => phase > 2 ? (logicCollision?.getHpPrct() ?? 0) * BAR_OF_LIFE : logicBackground.getHpPrct();

    /// <summary>How much harder everything is to break for several heroes.</summary>
    public static float getHpMul() => ActorNormalLevelLogic.getNormalLevelLogic() == null
        ? 1
        : 1 + MORE_PER_HERO * Math.Max(0, GameScene.instance.heroManager.getNumNotDestroyed() - 1);

    /// <summary>That many for one hero, and more for several.</summary>
    public static int hpFor(int one) => VersionInfo.DEBUG_LastBoss0Life ? 1 : (int)MathF.Ceiling(one * getHpMul());

    // songs also say words for which it has no use
    public override void receiveMessage(string text) => MESSAGES.receive(this, text);

    void enter(int phase, Action deed)
    {
        // The phase changes before the deed runs, so whatever the deed sets off already sees the
        // new phase and its way of counting life.
        this.phase = phase;
        deed();
    }

    void showBackgroundIntro()
    {
        logicBackground.showBackGround();
        // Needs showBackGround() first, as fxForeground is used here without a check for null. The
        // press is raised to the top last, above what was just made.
        logicBackground.fxForeground!.animIntro();
        logicHeadVisual.placeBossAtStartPositionKarvosk();
        renderComponent!.animView.sendToTop();
    }

    void pulse()
    {
        logicFinalBossAtk.pulse();
        logicBackground.pulse();
    }

    void popEgg(string[] rest)
    {
        // A word without a name behind it pops nothing, and anything after the first name is
        // ignored.
        if (rest.Length > 0) logicBackground.popEggFromStr(rest[0]);
    }

    void animToOutro()
    {
        logicHeadVisual.animToOutro();
        // The press is released from the movement of the foreground before it is placed, so that
        // movement doesn't carry it off its start position.
        logicBackground.stopBossFromFollowingForeBackground();
        logicHeadVisual.placeBossAtStartPositionKarvosk();
    }

    void animMouthOutroLast()
    {
        logicHeadVisual.animMouthOutroLast();
        logicHeadVisual.placeBossAtStartPositionKarvosk();
        FakeDefeat.checkEnding();
    }

    /// <summary>A laser of the heroes went through it.</summary>
    public void animKickBackHead()
    {
        // No bar means the second fight, in which a hit leaves no trace. In the third this shows
        // the hit and shakes head, rings and camera; the fill of the bar follows from getHpPrct()
        // in update().
        if (uiBossBar == null) return;
        uiBossBar.takeDmg();
        logicHeadVisual.animHit();
        if (renderComponent!.animView.anim is { } head) EffectShakeUI.addToActor(this, head, HIT_SHAKE, HIT_SHAKE);
        logicBackground.animHit();
        EffectShake.addToActor(CameraFlash.mainCamera.actorForTransform, HIT_SHAKE, 0);
    }

    static void youHaveBeenDestroyed()
    {
        var camera = CameraFlash.mainCamera;
        GameEffect.createFxPlayOnce(CameraFlashContainers.instance.foreFxVisual, FX_YOU_HAVE_BEEN_ANIM, camera.px, camera.py + WORDS_BELOW);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The bar is no component of the boss, so it has to be destroyed by hand. The check above
        // keeps a second call from doing it again.
        uiBossBar?.destroy();
    }
}

/// <summary>The press has eaten everybody, and the story seems to be lost.</summary>
static class FakeDefeat
{
    const int FADE = 300, PAUSE = 180;

    /// <summary>
    /// Asked for anew at each step, because the level may have ended or changed between the start
    /// of the fade and its end.
    /// </summary>
    static ActorNormalLevelLogic? level => ActorNormalLevelLogic.getNormalLevelLogic();

    /// <summary>Outside the story the song just plays on to its end.</summary>
    public static void checkEnding()
    {
        if (!MetaGameProgress.instance.modelTypeOfGame.isEquals(ModelTypeOfGameEnum.STORY)) return;
        // Checkpoints go on the ignore list before the players are destroyed, so the enemy creator
        // passes over them during the defeat. Without a level these two steps are skipped and only
        // the fade runs.
        level?.logicEnemyCreator?.addToIgnoreList(ModelSpawnEnum.CHECKPOINT);
        level?.logicPlayers.destroyAllPlayers();
        EffectFlashColorFadeIn.create(0, FADE, new Callback(onEndFade));
    }

    static void onEndFade()
    {
        // somebody may have left meanwhile
        if (level is not { destroyed: false } director) return;
        // The result is marked complete before the level is ended, so that the defeat counts as a
        // completed level.
        director.metaGameResult.triggerComplete();
        director.logicEndLevel.quickComplete(ModelPlayerEnum.PLAYER_1);
        // The wait hangs on the dummy actor and not on the level just ended, so the game over
        // screen doesn't depend on that level living on.
        CallbackWaitEffect.addWaitCallFctToActor(MainGame.dummyActor, showFakeGameOver, PAUSE);
    }

    static void showFakeGameOver()
    {
        // Making it is enough, so no reference is kept. The flash begins in the same step and
        // covers its arrival.
        _ = new UI_GameOver_FakeTillItsOver();
        EffectFlashColor.create(0, FADE);
    }
}
