/*
 * Drives two name cards of the feast. The first collects artist names from the story levels and
 * moves to the next one, with a few effects, whenever switchAndDance is called. The second waits
 * on its first frame and pulses on the beat until startAnim ties it to the music, with cues for
 * shakes, laser and explosions and a camera that follows it. When that clip ends, the camera is
 * let go and the scene of the breaking tree begins.
 */
using static Qvx.Game.ModelSoundEnum;

namespace Qvx.Game;

/// <summary>A name card of the feast; on every beat it shows somebody else who plays there.</summary>
public class LogicMapParadise_MusicBy : ActorComponent
{
    readonly LogicMapParadise logicMapParadise;
    readonly MovieClip anim, artistMc;
    public readonly List<string> list = [];
    public int index;

    public LogicMapParadise_MusicBy(LogicMapParadise map, MovieClip pAnim)
    {
        (logicMapParadise, anim) = (map, pAnim);
        artistMc = (MovieClip)anim.getChildByName("artistMc")!;
        anim.visible = false;
        // The names must be there before refresh, which reads the one at index.
        feedFromModelMusic();
        refresh();
    }

    public void feedFromModelMusic()
    {
        list.Clear();
        foreach (var level in ModelStoryCheckpointEnum.ALL)
        {
            if (level.artist == "" || level.artist == ModelSoundTrackEnum.MISSING_SONG.artist) continue;
            var name = level.modelSoundTrack.isEquals(ModelSoundTrackEnum.COOL_FRIENDS) ? "SKUDA VASKY" : level.artist.ToUpperInvariant();
            // Compared after the change to capitals, so two spellings that differ only in case
            // give one entry. The order is that of the first appearance among the levels.
            if (!list.Contains(name)) list.Add(name);
        }
    }

    public override void refresh()
    {
        base.refresh();
        // Without a text field called txt the card keeps its look and nothing else happens.
        if (artistMc.getChildByName("txt") is not TextField text) return;
        (text.PATCH_forceAligmnent, text.PATCH_forceAligmnentOptions) = (true, TextBoxAlign.TopCentre);
        text.setFontPicking(FontPick.FONT_PICK_FROM_META);
        text.text = list[index];
    }

    public void startDance() => anim.visible = true;
    /// <summary>
    /// Goes round: with three names, index 2 is followed by 0. The list must hold at least one
    /// name, as its count is the divisor.
    /// </summary>
    public void switchNextArtist() => index = (index + 1) % list.Count;

    public void switchAndDance()
    {
        switchNextArtist();
        var map = logicMapParadise.actor!;
        EffectFadeOut.addToActorWithSpecificMc(map, artistMc, 10, 0xFFFFFF);
        EffectScaleBackTo1.addToActorWithSpecificMc(map, artistMc, 1.2f, 1.2f);
        EffectKickBackUI.addToActor(map, anim, 0, -10);
        // Moving the index doesn't change the card by itself; this writes the new name into it.
        refresh();
    }
}

/// <summary>The other name card. The press looks for its own name on it, and burns it with one look.</summary>
public class LogicMapParadise_DesignBy : ActorComponent
{
    const int EXPLOSIONS = 40, BETWEEN_MS = 50;

    static readonly Cues<LogicMapParadise_DesignBy> SCENE = new(ModelFlashAnimationEnum.MAP_PARADISE, "anim_designBy")
    {
        { [10, 15, 20], _ => lotsOfShake(), Cue.OrPast },
        { 11, SFX_YUB_PARADISE_BOSS_LAND, Cue.OrPast },
        { 120, SFX_YUB_PARADISE_BOSS_LASER_CHARGE, Cue.OrPast },
        { 196, scene => scene.lotsOfExplosion(), Cue.OrPast },
        { 196, SFX_YUB_PARADISE_BOSS_LASER_FIRE, Cue.OrPast },
        { 428, SFX_YUB_PARADISE_ZOLEM_JUMP_TO_TREE, Cue.OrPast },
    };

    readonly LogicMapParadise logicMapParadise;
    readonly MovieClip anim_designBy;
    LogicCamFollowMovieClip? logicCam;

    public LogicMapParadise_DesignBy(LogicMapParadise map, MovieClip pAnim_designBy)
    {
        (logicMapParadise, anim_designBy) = (map, pAnim_designBy);
        anim_designBy.visible = false;
    }

    public void startDance()
    {
        anim_designBy.visible = true;
        anim_designBy.gotoAndStop(1);
    }

    public void onBeat()
    {
        // The card pulses while it rests on frame 1. Once startAnim has set it going, the beat
        // leaves it alone.
        if (anim_designBy.currentFrame == 1) EffectScaleBackTo1.addToActorWithSpecificMc(logicMapParadise.actor!, anim_designBy, 1.2f, 1.2f);
    }

    public void startAnim()
    {
        logicMapParadise.logicMusic.follow(anim_designBy, onEndAnim);
        SCENE.watch(logicMapParadise.clip, logicMapParadise.actor!, this);
        // The camera is kept so that onEndAnim can switch it off, which therefore needs startAnim
        // to have run.
        logicCam = logicMapParadise.followClip(anim_designBy);
    }

    static void lotsOfShake() => EffectShake.addToActor(CameraFlash.mainCamera.actorForTransform, 40, 40);

    void lotsOfExplosion()
    {
        for (var i = 0; i < EXPLOSIONS * 2; i++)
            CallbackTimerEffect.addWaitCallFctToActor(logicMapParadise.actor!, explosion, i / 2 * BETWEEN_MS, true);
        EffectShake.addToActor(CameraFlash.mainCamera, 30, 30, 0.95f);
        EffectFlashColor.create(0xFFFFFF, 60);
    }

    void explosion()
    {
        // Shifts a random length one way or the other. With 300 and 100 it gives -100 to 200 or
        // 100 to 400; less the 150 below, the explosions lie up to 250 to either side of the card.
        static float around(float reach, float apart) => reach * MathFlash.random() - (MathFlash.random() < 0.5f ? apart : -apart);
        GameEffectPlayOnce.createStaticFx(CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.HERO_DASH_ANIM,
            anim_designBy.x - 150 + around(300, 100), anim_designBy.y - 30 + around(75, 30)).renderComponent!.animView.fps = 30;
    }

    void onEndAnim()
    {
        logicCam!.enabled = false;
        logicMapParadise.logicBreakTree.startAnim();
    }
}
