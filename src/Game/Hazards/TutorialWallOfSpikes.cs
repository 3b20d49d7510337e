/*
 * Builds a column of RoundSpikes downwards from its own position and leaves the flying to the
 * balls. applyParams reads count and spacing and builds the column; start builds it again from
 * wherever the actor stands by then. The balls belong to this actor, which destroys them with
 * itself.
 */
namespace Qvx.Game;

/// <summary>A column of large spiked balls that comes slowly from the right, to be dashed through.</summary>
public class TutorialWallOfSpikes : Spawn
{
    const int MOST = 100;

    /// <summary>From the top down.</summary>
    public readonly List<RoundSpikes> allSpikes = [];
    public int numSpikes = 5;
    /// <summary>From one ball to the next.</summary>
    public int size = 180;

    public TutorialWallOfSpikes()
    {
        GameScene.instance.enemyManager.add(this);
        setRandomPos();
    }

    public static Spawn create() => new TutorialWallOfSpikes();

    public override void setRandomPos()
    {
        var view = CameraFlash.mainCamera.boundsFOV;
        setPos(view.right, view.top);
    }

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        // Capped at MOST, so 250 gives 100; zero or less gives an empty column.
        numSpikes = Math.Min(MOST, (int)m.getNumber(ModelParamEnum.NUM_SPIKES));
        size = (int)m.getNumber(ModelParamEnum.SIZE);
        createAllSpikes();
    }

    /// <summary>It may have been moved since they were made.</summary>
    public override void start()
    {
        base.start();
        createAllSpikes();
    }

    public void createAllSpikes()
    {
        // Clearing first lets a repeated call replace the column instead of doubling it.
        destroyAllSpikes();
        for (var i = 0; i < numSpikes; i++) allSpikes.Add(createSpike(px, py + i * size));
    }

    public RoundSpikes createSpike(float x, float y)
    {
        var ball = new RoundSpikes();
        var values = new MetaSpawn(ModelSpawnEnum.ROUND_SPIKES).metaParams;
        values.setNumberToParam(ModelParamEnum.DIRECTION, 180);
        // A tenth more than the spacing: 180 gives 198.
        values.setNumberToParam(ModelParamEnum.SIZE, 1.1f * size);
        // Read from this actor's own spawn data, which must be set before a ball is made.
        values.setNumberToParam(ModelParamEnum.SPEED, metaSpawn.metaParams.getNumber(ModelParamEnum.SPEED));
        ball.applyParams(values);
        // Placed last, so that the place in the column stands whatever applyParams did to the
        // position.
        ball.setPos((int)x, (int)y);
        return ball;
    }

    public void destroyAllSpikes()
    {
        for (var i = allSpikes.Count - 1; i >= 0; i--) allSpikes[i].destroy();
        allSpikes.Clear();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        destroyAllSpikes();
    }
}
