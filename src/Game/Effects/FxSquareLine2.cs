/*
 * Lays a curve of pieces and lives until they are gone. applyParams reads the shape of the curve,
 * start plans all places with LogicLayPieces, and createSquare makes each piece when its turn
 * comes and counts it. update compares that count with the plan and ends the effect.
 */
namespace Qvx.Game;

/// <summary>A curve of pieces that appear one after another and stay for a while.</summary>
public class FxSquareLine2 : EffectSpawn
{
    const int SMALLEST = 10;
    const float GAP = 1.2f, FAST = 100;

    public ModelFlashAnimation modelAnim = ModelFlashAnimationEnum.ENEMY_APPEAR_ROUND_SPIKES_1;
    public readonly List<Held> allSquares = [];
    /// <summary>Degrees from one piece to the next, of the way and of the pieces.</summary>
    public float wiggleSpeed;
    public float size, delay, limit, direction;
    /// <summary>The turn of the latest piece.</summary>
    public float rot;
    public int squareCount;
    LogicLayPieces? pieces;

    public static Spawn create() => new FxSquareLine2();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        wiggleSpeed = m.getNumber(ModelParamEnum.WIGGLE_SPEED);
        size = MathF.Max(SMALLEST, m.getNumber(ModelParamEnum.SIZE));
        delay = m.getNumberStr("Delay");
        if (delay <= 0) delay = FAST;
        limit = m.getNumber(ModelParamEnum.LIMIT);
        direction = rot = m.getNumber(ModelParamEnum.DIRECTION);
        modelAnim = m.getFlashAnimStr("visual", modelAnim);
    }

    public override void start()
    {
        base.start();
        pieces = addComponent(new LogicLayPieces(delay, createSquare));
        float x = px, y = py;
        // Counting from 1 means the first piece is already turned: direction 0 and wiggleSpeed 10
        // give 10, 20, 30 degrees. The step to the next place follows the same angle, 12 long at
        // size 10. A limit of 2.5 lays three pieces.
        for (var i = 1; i - 1 < limit; i++)
        {
            pieces.add(x, y, direction + i * wiggleSpeed);
            x += MyMath.myCos(i * wiggleSpeed + direction) * size * GAP;
            y += MyMath.mySin(i * wiggleSpeed + direction) * size * GAP;
        }
    }

    void createSquare(float x, float y, float rotation)
    {
        rot = rotation;
        allSquares.Add(new Held(FxSquareAppearOptimized.create(this, modelAnim, x, y, size, rotation)));
        squareCount++;
    }

    public override void update()
    {
        base.update();
        // Both tests are needed: early on no piece is alive because none has been made yet. With a
        // limit of 0 both hold at the first update. pieces comes from start, which has to run
        // before this.
        if (squareCount >= pieces!.count && !allSquares.anyAlive()) destroy();
    }
}
