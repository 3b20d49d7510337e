/*
 * Joins the enemy manager when constructed; its update runs the base step first, then calls
 * destroy on that manager.
 */
namespace Qvx.Game;

/// <summary>Ends every enemy, itself included.</summary>
public class DeleteAllSpawn : Spawn
{
    public DeleteAllSpawn() => GameScene.instance.enemyManager.add(this);

    public static Spawn create() => new DeleteAllSpawn();

    public override void setRandomPos() { }

    public override void update()
    {
        base.update();
        GameScene.instance.enemyManager.destroy();
    }
}
