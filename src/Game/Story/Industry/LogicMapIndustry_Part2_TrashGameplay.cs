/*
 * Plays the belt game as a loop of runs. startGamePlay gives control and starts two waits, the
 * first of which lets startRolling switch update on; from then on update carries the heaps, and
 * the hero with them, by speed. When a saw has the hero, rewind counts the catch and runs the game
 * back, until afterRewind rebuilds the heaps and calls startGamePlay again. Winning goes through
 * onEndGameplayStartSpring and onEndGameplay, whose rescue scene hands back to the map. numDeath
 * ties the runs together, as setSpeed derives length and pace from it.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;

namespace Qvx.Game;

/// <summary>
/// Heaps of waste paper on a belt that runs towards saws. The hero runs and leaps against it until a spring throws it out. Each time it is caught the belt gets
/// shorter and slower.
/// </summary>
public class LogicMapIndustry_Part2_TrashGameplay : ActorComponent, IRewoundGame
{
    public const int TRAIL_START = 18;
    /// <summary>
    /// The waits ROLLS and HELICO start together, so the rescue sets out 90 after the belt has
    /// begun to roll.
    /// </summary>
    const int SHORTEST = 10, ROLLS = 90, HELICO = 180, SHAKE = 20, FLASH = 5, FADE = 120;
    const uint CAUGHT = 0xFF2071;

    public readonly LogicMapIndustry_Part2 logicMap;
    public readonly LogicMapIndustry_TrashGameplay_TrashGroup logicTrashGroup;
    public readonly LogicMapIndustry_TrashGameplay_Cam logicCam;
    public readonly LogicMapIndustry_TrashGameplay_SawGroup logicSawGroup;
    public readonly LogicMapIndustry_TrashGameplay_Convoyeur logicConvoyeur;
    public readonly LogicMapIndustry_TrashGameplay_HelicoRescue logicHelicoRescue;
    public readonly LogicMapIndustry_TrashGameplay_HelicoRescueEnd logicHelicoRescueEnd;
    public int TRAIL_LENGTH = TRAIL_START - 1;
    public float SPEED_NORMAL = 5;
    /// <summary>To the left, in units a step.</summary>
    public float speed = 6;
    public int numDeath;
    public bool hasWin;
    JukeboxSfxComponent? sfxBlades;

    Hero hero => logicMap.actorMapLogic.heroCursor;
    Actor IRewoundGame.stage => logicMap.actor!;
    JukeboxDynamicMusicComponent? IRewoundGame.music => logicMap.logicMusicPanic?.musicComponent;

    /// <summary>
    /// The map's logicTrashGameplay is still null while this runs, so the parts that need this
    /// object get it handed to them and must not look it up there.
    /// </summary>
    public LogicMapIndustry_Part2_TrashGameplay(LogicMapIndustry_Part2 map)
    {
        logicMap = map;
        logicTrashGroup = new LogicMapIndustry_TrashGameplay_TrashGroup(this);
        logicCam = map.add(new LogicMapIndustry_TrashGameplay_Cam(this));
        logicSawGroup = new LogicMapIndustry_TrashGameplay_SawGroup(this, map.get("sawGroup"));
        logicConvoyeur = new LogicMapIndustry_TrashGameplay_Convoyeur(this, map.get("trailConvoyeurMc"));
        logicHelicoRescue = new LogicMapIndustry_TrashGameplay_HelicoRescue(map);
        logicHelicoRescueEnd = new LogicMapIndustry_TrashGameplay_HelicoRescueEnd(map);
    }

    public override void start()
    {
        base.start();
        enabled = false;
    }

    public override void update()
    {
        base.update();
        if (!hasWin)
        {
            // The target of the hero's way moves with the belt as well, or a leap would aim at
            // where the heap was. After the win the hero is no longer carried, while the heaps
            // roll on.
            hero.px -= speed;
            logicMap.actorMapLogic.controlFromMap.gotoPoint.x -= speed;
            walkOn();
        }
        logicTrashGroup.move(speed);
    }

    /// <summary>Whoever holds the direction need not press again on each heap.</summary>
    void walkOn()
    {
        var navigation = logicMap.logicNavigateInMap;
        if (!navigation.enabled || navigation.HasDestination || !InputManager.inputUiRightHeld()) return;
        if (navigation.currentNode is { right: { isNull: false } next } node && logicMap.metaMapGraph.getLink(node, next) is { isEnabled: true })
            navigation.selectNode(next);
    }

    public void startGamePlay()
    {
        logicCam.startGamePlay();
        logicMap.logicMusicPanic!.playIfStopped();
        logicMap.logicMusicPanic.setVolume(1);
        logicMap.release(logicMap);
        CallbackWaitEffect.addWaitCallFctToActor(logicMap.actor!, startRolling, ROLLS);
        CallbackWaitEffect.addWaitCallFctToActor(logicMap.actor!, logicHelicoRescue.startAnim, HELICO);
    }

    void startRolling()
    {
        enabled = true;
        logicTrashGroup.startRolling();
        logicSawGroup.enableAll(true);
        logicConvoyeur.startRolling();
        logicConvoyeur.setSpeed(1);
    }

    /// <summary>Called when a saw has the hero.</summary>
    public void rewind()
    {
        EffectShake.addToActor(CameraFlash.mainCamera, SHAKE, SHAKE);
        EffectFlashColor.create(CAUGHT, FLASH);
        // A leap still under way would go on moving the hero. The saws are switched off below, but
        // enabled stays true: update is what moves the heaps back while speed is negative.
        hero.destroyAndRemoveAllComponent<LogicArcMove>();
        logicMap.carry(logicMap);
        logicSawGroup.enableAll(false);
        stopBlades();
        LogicRewind_TrashGamePlay.addToActor(this, new Callback(afterRewind));
        GameEffectPlayOnce.createStaticFx(CameraFlashContainers.instance.foreFxVisual, HERO_DIE_ANIM, hero.px, hero.py);
        logicMap.showHero(false);
        JukeBox.playSound(ID_SFX_EXPLOSION_5);
        numDeath++;
    }

    /// <summary>By the speed of the music, which also runs backwards.</summary>
    public void setSpeed(float newGameSpeed)
    {
        // Caught twice and at half speed: length 18 - 4 = 14, SPEED_NORMAL 5.5 - 1 = 4.5, speed
        // 2.25. The length stops shrinking at the fourth catch, at 10, and the pace at the fifth,
        // at 3. A negative newGameSpeed turns the belt round.
        TRAIL_LENGTH = Math.Max(SHORTEST, TRAIL_START - 2 * numDeath);
        SPEED_NORMAL = MathF.Max(3, 5.5f - 0.5f * numDeath);
        speed = SPEED_NORMAL * newGameSpeed;
        logicConvoyeur.setSpeed(newGameSpeed);
        logicSawGroup.setSpeed(newGameSpeed);
    }

    void afterRewind()
    {
        if (logicMap.destroyed) return;
        playBlades();
        // The heaps are rebuilt before the hero is put on the starting node, and update is off
        // until startRolling, so that the hero is not carried away during the wait.
        logicTrashGroup.recreate();
        enabled = false;
        logicMap.logicNavigateInMap.quickPlaceHeroOnNode(logicMap.metaMapGraph.startingNode!);
        logicMap.showHero();
        logicConvoyeur.stop();
        logicHelicoRescue.reset();
        startGamePlay();
    }

    public void playBlades() => sfxBlades ??= JukeBox.playSoundLoop(SFX_YUB_INDUSTRY_BLADES_LOOP, true);

    public void stopBlades()
    {
        sfxBlades?.fadeToDestroy(FADE);
        sfxBlades = null;
    }

    public void onEndGameplayStartSpring()
    {
        hasWin = true;
        logicSawGroup.enableAll(false);
        stopBlades();
        JukeBox.playSound(SFX_YUB_PLAYER_JUMP_UP);
        logicMap.logicCamBreath.setForNormal();
    }

    public void onEndGameplay()
    {
        logicCam.stop();
        logicMap.hold(logicMap);
        logicMap.showHero(false);
        // The first callback brings the ambience back at cutscene volume, the second begins the
        // flight.
        logicHelicoRescueEnd.startAnim(logicMap.fadeMusicBackAfterTrashGameplay, logicMap.finish1stGamePlay);
        logicHelicoRescue.reset();
        logicMap.logicMusicPanic!.fadeToDestroy(FADE);
    }
}
