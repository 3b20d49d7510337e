/*
 * Plays the end of the boss fight. In story mode suckIn pulls squares and heroes with
 * LogicGotoEaseIn, addSuckSpeed quickens the heroes, and playCanon starts a clip that calls fire
 * on frame 675 and HandleCannonAnimEnd at its close. In other modes suckIn does nothing, and
 * playCanon plays a clip that hands over to LogicEndLevel. heroSucks holds the running pulls; a
 * new suckIn and destroy both empty it through letGoOfHeroes, which also gives the heroes their
 * collisions back.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>
/// In the story it swallows everything, heroes too, and shoots them out of the land: they do not come back, and nothing is wound back for them.
/// In all other games the song ends as every song does.
/// </summary>
public class BossNewGameFinale(BossNewGame boss) : ActorComponent
{
    /// <summary>
    /// FIRES is a frame of the cannon clip. Particles start AHEAD units from the muzzle, along
    /// their own angle.
    /// </summary>
    const int FIRES = 675, MUZZLE_X = 276, MUZZLE_Y = 121, AHEAD = 120, MUSIC_FADE = 100;
    const float PULL = 0.02f, MORE_PULL = 0.04f;

    static readonly Cues<BossNewGameFinale> CANON = new(
        BOSS_NEWGAME_CANON_TO_END_ANIM, finale => finale.HandleCannonAnimEnd()) { { FIRES, finale => finale.fire() } };
    static readonly Cues<BossNewGameFinale> NOT_STORY = new(BOSS_NEWGAME_CANON_TO_END_NOT_STORY, finale => LogicEndLevel.bringLastCheckPoint(finale.boss));

    readonly BossNewGame boss = boss;
    /// <summary>On each hero that is pulled in.</summary>
    public readonly List<LogicGotoEaseIn> heroSucks = [];
    int numParticle;

    static ActorNormalLevelLogic? level => ActorNormalLevelLogic.getNormalLevelLogic();

    // everything goes in

    public void suckIn()
    {
        if (!BossNewGame.isStoryMode) return;
        suckInAllEnemies();
        suckInAllHeroes();
    }

    void suckInAllEnemies()
    {
        var squares = GameScene.instance.enemyManager.appendAllInstanceOf<Square>([]);
        // Each square gets its speed from its index: a draw of 0.5 gives 0.02 + 0.02 * 0.5 = 0.03.
        // Destroyed squares are passed over but still use up an index.
        for (var i = 0; i < squares.Count; i++)
            if (!squares[i].destroyed)
                squares[i].addComponent(new LogicGotoEaseIn { speedV = PULL + PULL * BossMoves.draw(boss, i), callbackOnReach = new Callback(swallow) });
    }

    void swallow()
    {
        BossMoves.blink(boss, 5, 0.5f);
        EffectShake.addToActor(boss, 0, 5);
    }

    void suckInAllHeroes()
    {
        level?.logicEndLevel.giveUpHeroes();
        // Old pulls go first, so that a second call does not leave two on one hero.
        letGoOfHeroes();
        foreach (var actor in GameScene.instance.heroManager.actorList)
        {
            if (actor is not Hero { destroyed: false } hero) continue;
            hero.heroCollisionWithEnemy.enabled = hero.circleColComponentEnemy.enabled = false;
            heroSucks.Add(hero.addComponent(new LogicGotoEaseIn { speedV = PULL }));
        }
    }

    public void addSuckSpeed()
    {
        // Two calls bring a pull from 0.02 to 0.10. Squares keep the speed they began with, as
        // they are not in this list.
        foreach (var pull in heroSucks) pull.speedV += MORE_PULL;
    }

    void letGoOfHeroes()
    {
        foreach (var pull in heroSucks)
        {
            // The hero is read before the pull is taken off it. A destroyed hero is left as it is.
            if (pull.actor is Hero { destroyed: false } hero) hero.heroCollisionWithEnemy.enabled = hero.circleColComponentEnemy.enabled = true;
            pull.destroyAndRemoveFromActor();
        }
        heroSucks.Clear();
    }

    /// <summary>Somebody may begin anew while they are on their way.</summary>
    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        letGoOfHeroes();
    }

    // and out again

    public void playCanon()
    {
        if (!BossNewGame.isStoryMode)
        {
            boss.play(NOT_STORY, this);
            return;
        }
        boss.play(CANON, this);
        for (var player = 2; player <= 4; player++)
            if (boss.clip.getChildByName($"hero{player}Mc") is { } passenger)
                passenger.visible = PlayerManager.instance.isPlayerActive(player);
    }

    public void playEndMushroom()
    {
        boss.playOnce(AppearLooks.isCalm ? BOSS_NEWGAME_END_MUSHROOM_ANIM_PS : BOSS_NEWGAME_END_MUSHROOM_ANIM);
        boss.clip.rotation = 0;
    }

    void fire()
    {
        // Twenty-five rounds of three make 75 particles in a fan. The force at the last angle runs
        // from 3 to 27, so its speeds go from 7 to 55.
        for (var force = 3; force <= 27; force++)
        {
            createParticle(197, force - 2);
            createParticle(212, force - 1);
            createParticle(227, force);
        }
        BossMoves.shakeCamera(10);
        JukeBox.fadeAllMusicToDestroy(MUSIC_FADE);
        JukeBox.playSoundLoop(ModelSoundEnum.ID_SFX_CANNON_FIRE, boss, false);
        boss.camBossNewGame.setCamForCannonEnd();
    }

    /// <summary>
    /// The counter moves on with each call, so the four draws of one particle have four different
    /// indices.
    /// </summary>
    float draw() => BossMoves.draw(boss, numParticle++);

    void createParticle(float angle, int force)
    {
        float speed = 2 * force + 1, cos = MyMath.myCos(angle), sin = MyMath.mySin(angle);
        var piece = GameEffect.createFx(
            CameraFlashContainers.instance.backFxVisual, ENEMY_SQUARE_ANIM,
            boss.px + 20 * draw() - 10 + MUZZLE_X + AHEAD * cos, boss.py + 20 * draw() - 10 + MUZZLE_Y + AHEAD * sin);
        piece.renderComponent!.animView.anim?.SetVisualColEnabledRecur(false);
        var physic = piece.physicComponent = PhysicComponent.addToActor(piece);
        (physic.vx, physic.vy) = (speed * (cos + draw() - 0.5f), speed * (sin + draw() - 0.5f));
        LogicSlowDownFadeOut.addToActor(piece).ease.setTo(0.9f, 0.9f);
        var shrink = EffectScaleBackTo1.addToActor(piece, 2, 2);
        (shrink.scaleGotoX, shrink.scaleGotoY, shrink.ease, shrink.destroyActorOnEnd) = (0, 0, 0.05f, true);
    }

    void HandleCannonAnimEnd()
    {
        // Without a normal level nothing is completed, and the achievement is not given either.
        if (level is not { } played) return;
        played.metaGameResult.triggerComplete();
        played.logicEndLevel.getOutOfGamePlay();
        AchievementManager.UnlockForAllLocalPlayers(ModelAchievementEnum.ACH_STORY_1);
    }
}
