using Qvx.Tests.Presentation;
using Qvx.Tests.Timeline;

namespace Qvx.Tests.Hazards;

/// <summary>A scene on a music clock, with art as simple as the hazards allow, and heroes that count what hits them.</summary>
public abstract class HazardStage : SongStage
{
    const int FRAMES = 240;

    protected HazardStage()
    {
        // one clip for all, with every part that a hazard may ask for
        var art = new TestDocument();
        add("PART", "picture");
        add("WALL", "collMc:PART");
        add("INSIDE", "beamMc:PART warningMc:PART wallMc:WALL");
        foreach (var row in ModelFlashAnimationEnum.ALL)
            if (row.id!.StartsWith("ENEMY_", StringComparison.Ordinal) || row == ModelFlashAnimationEnum.FX_SQUARE_CORNER_ANIM)
                add(row.id, "beamMc:INSIDE animMc:PART warningMc:PART whiteAnimMc:PART");
        foreach (var document in ModelFlaEnum.ALL) KarvoskFlashManager.instance!.metaFlaGroup.getMetaFlaFromModel(document)?.use(art.record);

        // the camera knows its view from its first step on
        step(0);

        void add(string symbol, string children) => art.add(symbol, [.. Enumerable.Repeat(children, FRAMES)]);
    }

    protected static TestHero hero(float x, float y) => new(x, y);

    /// <summary>Moves the music to each position in turn, a step each.</summary>
    protected void run(float from, float to, float by)
    {
        for (var position = from; position <= to; position += by) step(position);
    }

    /// <summary>As the scheduler does it, at the first moment of the warning.</summary>
    protected T create<T>(MetaSpawn entry) where T : Spawn
    {
        music.position = entry.getTimeline().timeWithWarning();
        var spawn = (T)entry.createSpawn()!;
        scene.startNewChildren();
        return spawn;
    }

    protected static MetaSpawn entry(ModelSpawn type, float time, params (ModelParam Row, string Value)[] values)
    {
        var entry = MetaSpawn.createInTime(type, time);
        foreach (var (row, value) in values) entry.metaParams.getMetaParam(row).setValue(value);
        return entry;
    }

    protected static MetaSpawn at(MetaSpawn entry, int x, int y)
    {
        entry.metaParams.setX(x);
        entry.metaParams.setY(y);
        return entry;
    }

    /// <summary>Without the last digits that the tables of angles leave.</summary>
    protected static (float, float) velocityOf(Actor actor) =>
        (MathF.Round(actor.physicComponent!.vx, 3) + 0f, MathF.Round(actor.physicComponent.vy, 3) + 0f);

    protected sealed class TestHero : Actor
    {
        public int hits;

        public TestHero(float x, float y)
        {
            setPos(x, y);
            scene.heroManager.add(this);
            var circle = CollisionCircleComponent.addToActor(this);
            circle.circleCol.radius = 8;
            circle.callbackOnCollision = new Callback(() => hits++);
            Hero.allCollisionEnemy.push(circle);
        }

        public bool isHit()
        {
            var isHit = hits > 0;
            hits = 0;
            return isHit;
        }
    }
}
