/*
 * Ties a progress view to the clip progressMc and hands the calls for intro and outro on to it;
 * the view takes its numbers from the level logic passed in.
 */
namespace Qvx.Game;

/// <summary>How far the song has gone, over the level.</summary>
public class UI_InGame : UIBase
{
    public readonly ViewCheckpointProgress viewProgress;
    public readonly ActorNormalLevelLogic actorNormal;

    public UI_InGame(ActorNormalLevelLogic pActorNormal) : base(ModelFlashAnimationEnum.UI_INGAME_ANIM)
    {
        actorNormal = pActorNormal;
        viewProgress = new ViewCheckpointProgress(this, child("progressMc"), pActorNormal);
        refresh();
    }

    public void startProgressIntro() => viewProgress.startAnim();
    public void startProgressOutro() => viewProgress.animOutro();
}
