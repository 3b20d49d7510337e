using Qvx.Tests.Presentation;
using Qvx.Tests.Timeline;

namespace Qvx.Tests.Hazards;

/// <summary>A scene on a music clock, with art as simple as the hazards allow, and heroes that count what hits them.</summary>
public abstract class HazardStage : SongStage
{
    const int FRAMES = 240;

    protected HazardStage()
    {
        var art = new TestDocument();
        string[] parts = ["warningMc", "whiteAnimMc", "beamMc", "animMc", "collMc"];
        foreach (var part in parts) add(part.ToUpperInvariant(), "picture");
        add("WALLMC", "collMc:COLLMC");
        add("BEAM_INSIDE", "beamMc:BEAMMC warningMc:WARNINGMC");
        add("WALL_INSIDE", "wallMc:WALLMC");
        foreach (var row in ModelFlashAnimationEnum.ALL)
            if (row.id!.StartsWith("ENEMY_BEAM", StringComparison.Ordinal)) add(row.id, "beamMc:BEAM_INSIDE");
            else if (row.id.StartsWith("ENEMY_WALLROUND", StringComparison.Ordinal) || row.id == "ENEMY_WALLWITHROUNDONTOP") add(row.id, "animMc:ANIMMC");
            else if (row.id.StartsWith("ENEMY_WALL", StringComparison.Ordinal)) add(row.id, "beamMc:WALL_INSIDE");
            else if (row.id == "ENEMY_BLACK_HOLE") add(row.id, "warningMc:WARNINGMC whiteAnimMc:WHITEANIMMC");
            else if (row.id.StartsWith("ENEMY_", StringComparison.Ordinal) || row.id == "FX_SQUARE_CORNER") add(row.id, "picture");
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
