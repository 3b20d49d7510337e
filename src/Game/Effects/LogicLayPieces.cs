namespace Qvx.Game;

/// <summary>Lays the pieces of a line one after another, each where it was planned when the line began.</summary>
public class LogicLayPieces(float delay, Action<float, float, float> lay) : ActorComponent
{
    readonly List<(float X, float Y, float Rotation)> plan = [];
    float time;
    int laid;

    public int count => plan.Count;
    public void add(float x, float y, float rotation) => plan.Add((x, y, rotation));

    /// <summary>Without a delay all of them are there at once.</summary>
    public override void start()
    {
        base.start();
        layDue();
    }

    public override void update()
    {
        base.update();
        time += GameSpeed.getDeltaTime() * GameSpeed.forward;
        layDue();
    }

    // laying the last one may end the owner
    void layDue()
    {
        while (!destroyed && laid < plan.Count && time >= (laid + 1) * delay)
        {
            var (x, y, rotation) = plan[laid++];
            lay(x, y, rotation);
        }
    }
}
