namespace Qvx.Game;

public class CameraLogicOnMap : ActorComponent
{
    public readonly FollowActorComponent follow = new(null);

    public void zoomAt(float scale) { }
}
