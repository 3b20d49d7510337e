/*
 * Plays the boss's arrival as one long clip and fires sound, music, camera and map events at set
 * frames of it. The constructor attaches a frame driver; ShowBoss points the camera at the clip,
 * lets it run to its last frame and starts watching the cue table, which calls the private methods
 * here. Three blows slow the music and jolt the view, then frame 2444 breaks the bridge, and 2500
 * throws the player off and lets the camera go.
 */
using static Qvx.Game.ModelSoundEnum;

namespace Qvx.Game;

/// <summary>Somebody comes to the feast whom nobody asked. It ends on the bridge, and with the bridge.</summary>
public partial class LogicMapParadise_BossAppear : ActorComponent
{
    const int CLOSED_BEHIND = 14;
    const uint PINK = 0xFF2071;

    /// <summary>
    /// Keys are frames of the Cavern clip and may repeat, as 1438 does. The table is static and
    /// shared, so its handlers get the scene as an argument and must not hold on to one instance.
    /// </summary>
    static readonly Cues<LogicMapParadise_BossAppear> SCENE = new(ModelFlashAnimationEnum.MAP_PARADISE, "Cavern")
    {
        { 204, SFX_YUB_PARADISE_ZOLEM_BOSS_APPEAR_2, Cue.OrPast },
        { 380, SFX_YUB_PARADISE_ZOLEM_GENERIC_RUMBLE, Cue.OrPast },
        { 574, SFX_YUB_PARADISE_ZOLEM_BOSS_APPEAR_3, Cue.OrPast },
        { 663, scene => scene.onHitTriangle(), Cue.OrPast },
        { 780, scene => scene.music.glitchMusicWave(), Cue.OrPast },
        { 1060, scene => scene.music.glitchMusicBoss(), Cue.OrPast },
        { 1150, scene => scene.music.slowUpBossMusic(), Cue.OrPast },
        { 1308, scene => scene.music.startBossMusicNormal(), Cue.OrPast },
        { 1395, _ => PlaySFXCrushRock(), Cue.OrPast },
        { 1397, SFX_YUB_PARADISE_ZOLEM_BOSS_APPEAR_4, Cue.OrPast },
        { 1438, _ => PlaySFXCrushRock(), Cue.OrPast },
        { 1438, scene => scene.logicMapParadise.CamIntense(), Cue.OrPast },
        { 1519, SFX_YUB_PARADISE_BOSS_LAND, Cue.OrPast },
        { 1663, SFX_YUB_PARADISE_ZOLEM_FRIEND_PANIC, Cue.OrPast },
        { 1754, SFX_YUB_PARADISE_ZOLEM_FRIEND_PANIC_GRAB_YOU, Cue.OrPast },
        { 1895, scene => scene.slowDownMusic(), Cue.OrPast },
        { 1896, _ => PlaySFXBangBrutal(), Cue.OrPast },
        { 1897, SFX_YUB_PARADISE_ROCK_CRASH, Cue.OrPast },
        { 1975, SFX_YUB_PARADISE_ZOLEM_FRIEND_RUN, Cue.OrPast },
        { 2046, _ => PlaySFXBangBrutal(), Cue.OrPast },
        { 2047, SFX_YUB_PARADISE_ROCK_CRASH, Cue.OrPast },
        { 2048, scene => scene.slowDownMusic(), Cue.OrPast },
        { 2096, SFX_YUB_PARADISE_ZOLEM_FRIEND_RUN_FAST, Cue.OrPast },
        { 2107, _ => PlaySFXBangBrutal(), Cue.OrPast },
        { 2109, SFX_YUB_PARADISE_BOSS_LAND, Cue.OrPast },
        { 2156, _ => PlaySFXBangBrutal(), Cue.OrPast },
        { 2157, scene => scene.slowDownMusic2(), Cue.OrPast },
        { 2162, SFX_YUB_PARADISE_ZOLEM_BOSS_PUNCH_BIG, Cue.OrPast },
        { 2253, SFX_YUB_PARADISE_FRIEND_FALL_DROP_PLAYER, Cue.OrPast },
        { 2406, SFX_YUB_PARADISE_ZOLEM_BOSS_SCREAM_TO_PUNCH, Cue.OrPast },
        { 2407, _ => shakeCam(), Cue.OrPast },
        { 2444, scene => scene.BreakBridge(), Cue.OrPast },
        { 2500, scene => scene.BreakPlayer(), Cue.OrPast },
    };

    readonly LogicMapParadise logicMapParadise;
    readonly MovieClip visual;
    readonly LogicGotoFrame logicFrame;
    LogicCamFollowMovieClip? logicCam;

    /// <summary>
    /// Read from the map at each use, so the map may set its music after this component is built.
    /// </summary>
    LogicMapParadise_Music music => logicMapParadise.logicMusic;
    static Actor picture => CameraFlash.mainCamera.actorForTransform;

    public LogicMapParadise_BossAppear(LogicMapParadise map, MovieClip cavern)
    {
        (logicMapParadise, visual) = (map, cavern);
        // With autoSetVisible off, the driver leaves the clip's visibility to others.
        logicFrame = map.actor!.addComponent(new LogicGotoFrame(1, cavern) { autoSetVisible = false });
    }

    public override void refresh()
    {
        base.refresh();
        logicFrame.quickGoto(1);
    }

    public void ShowBoss()
    {
        logicMapParadise.actorMapLogic.heroCursor.heroRenderer.Show(false);
        logicCam = logicMapParadise.followClip(visual);
        logicMapParadise.openWay(CLOSED_BEHIND, false);
        // Frame 1 is the resting picture that refresh goes back to, so the run begins at 2, with
        // the last frame as its target.
        logicFrame.quickGoto(2);
        logicFrame.setFrameToLast();
        JukeBox.playSound(SFX_YUB_PARADISE_ZOLEM_BOSS_APPEAR_1);
        // Watching starts after logicCam is set, since the cue at 2500 relies on it being there.
        SCENE.watchClip(visual, logicMapParadise.actor!, this);
    }

    static void PlaySFXCrushRock() => JukeBox.playSound(SFX_YUB_PARADISE_ROCK_CRASH);
    static void PlaySFXBangBrutal() => JukeBox.playSound(SFX_YUB_PARADISE_BANG_BRUTAL);
    static void shakeCam() => EffectShake.addToActor(picture, 30, 30);

    static void bang(int shake, float zoom, int flash)
    {
        JukeBox.playSound(ID_SFX_EXPLOSION_5);
        EffectShake.addToActor(picture, shake, shake, 0.95f);
        EffectFlashColor.create(PINK, flash);
        // A zoom of 1 means none, as in BreakBridge. With 1.25 the view jumps in, and the caller's
        // zoomAt(1) brings it back.
        if (zoom != 1) CameraFlash.mainCamera.zoom(zoom);
    }

    /// <summary>The blade goes through the bell, and the song breaks off.</summary>
    void onHitTriangle()
    {
        music.glitchMusic();
        JukeBox.playSound(ID_SFX_EXPLOSION_5);
    }

    /// <summary>A bite misses, and the song stumbles.</summary>
    void slowDownMusic()
    {
        music.slowDownBossMusic();
        bang(50, 1.25f, 10);
        logicMapParadise.camera.zoomAt(1);
    }

    /// <summary>
    /// The third blow, at 2157, after slowDownMusic at 1895 and 2048. It zooms less, 1.1 instead of
    /// 1.25, but flashes with 60 instead of 10.
    /// </summary>
    void slowDownMusic2()
    {
        music.slowDownBossMusic2();
        JukeBox.playSound(ID_SFX_BASS_BOOM);
        bang(50, 1.1f, 60);
        logicMapParadise.camera.zoomAt(1);
    }

    void BreakBridge()
    {
        logicMapParadise.onCrashBridge();
        bang(100, 1, 30);
        JukeBox.playSound(SFX_YUB_PARADISE_BANG_WAVE);
    }

    void BreakPlayer()
    {
        JukeBox.playSound(SFX_YUB_PARADISE_PLAYER_FLYING);
        JukeBox.playSound(SFX_YUB_PARADISE_ZOLEM_PLAYER_FLY_OFF);
        logicMapParadise.onCrashPlayer();
        // Without this the view would go on following the clip after the player has left it.
        logicCam!.enabled = false;
    }
}
