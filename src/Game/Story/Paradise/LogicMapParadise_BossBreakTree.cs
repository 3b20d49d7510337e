namespace Qvx.Game;

/// <summary>The press tears out the harp tree and goes. What was Paradise is written down as over, and what is left of it opens.</summary>
public class LogicMapParadise_BossBreakTree : ActorComponent
{
    const int FADE = 180, WAIT = 600;

    readonly LogicMapParadise logicMapParadise;
    readonly MovieClip animBrokeTree;

    public LogicMapParadise_BossBreakTree(LogicMapParadise map, MovieClip pAnimBrokeTree)
    {
        (logicMapParadise, animBrokeTree) = (map, pAnimBrokeTree);
        animBrokeTree.visible = false;
        animBrokeTree.gotoAndStop(1);
    }

    public void startAnim() { }

    public void onEndMusic()
    {
        animBrokeTree.gotoAndStop(animBrokeTree.totalFrames - 2);
        logicMapParadise.logicMusic.stopAllMusic();
        onEndAnim();
    }

    void onEndAnim() => EffectFlashColorFadeIn.create(0, FADE, new Callback(onEndFade));

    static void onEndFade()
    {
        MetaGameProgress.instance.metaStoryProgress.completeUpToSongAndIncluding(ModelStoryCheckpointEnum.FAKE_SONG_PARADISE_CREDITS, true);
        if (UI_Map.current is not { } screen) return;
        if (VersionInfo.isVersionType(VersionInfo.VersionType.Demo))
        {
            screen.destroy();
            _ = new UI_EndDemo();
        }
        else screen.SwitchMap(ModelMapEnum.MAP_PARADISE_NEW_GAME, 0).actorGameLogic.transitionWait = WAIT;
    }
}
