using System.Globalization;

namespace Qvx.Game;

/// <summary>An entry that stands for many. It is written once, and the building of the song's list replaces it by what it stands for.</summary>
public class EnemyGroupCreator : Spawn
{
    const int MAX_COPIES = 10_000;

    public EnemyGroupCreator() => GameScene.instance.enemyManager.add(this);

    public static Spawn create() => new EnemyGroupCreator();

    /// <summary>Only a song that was never built has groups left; they do nothing.</summary>
    public override void start()
    {
        base.start();
        destroy();
    }

    public override void setRandomPos() { }

    public static void extractInMetaSong(MetaSong metaSong)
    {
        var spawns = metaSong.allSpawnsInOrder!;
        var output = new List<MetaSpawn>();
        for (var i = 0; i < spawns.Count; i++)
            if (spawns[i].modelSpawn.isEquals(ModelSpawnEnum.ENEMY_GROUP_CREATOR))
                extractEnemyGroup(i, spawns[i], output);
        metaSong.removeAllSpawnOfModel(ModelSpawnEnum.ENEMY_GROUP_CREATOR);
        spawns.AddRange(output);
    }

    /// <summary>One entry from the template for each turn of a counter. The time in the template is a delay after the group appears.</summary>
    public static void extractEnemyGroup(int index, MetaSpawn metaSpawnEnemyGroup, List<MetaSpawn> output)
    {
        // random terms come out alike on every machine
        SeededRandom.Shared.Seed(index);
        FlashUtils.SetParserRandom(SeededRandom.Shared.Value());

        var group = metaSpawnEnemyGroup.metaParams;
        var timeline = group.getTimeline();
        var appearance = timeline.timeWithWarning();
        var outro = timeline.outroAsNumber();
        var limitToOutro = group.getBool(ModelParamEnum.LIMIT_TO_OUTRO);
        var start = wholeNumber(group.getNumberStr("start"), 0);
        var step = wholeNumber(group.getNumberStr("step"), 1);
        var count = copies(group.getNumber(ModelParamEnum.NUM));
        var template = group.getString(ModelParamEnum.ENEMY_SELECT)
            .Replace("[x]", text(MathF.Round(group.getPosition()!.xAsNumber())))
            .Replace("[y]", text(MathF.Round(group.getPosition()!.yAsNumber())))
            .Replace("[warning]", text(timeline.warningAsNumber()))
            .Replace("[outro]", text(outro));

        for (var n = 0; n < count; n++)
        {
            var i = start + n * step;
            var entry = MetaSpawn.createWithDict(DataManager.stringToDictionnary(template.Replace("[i]", i.ToString(CultureInfo.InvariantCulture))));
            var delay = entry.getTimeline().time();
            if (entry.isNull() || (limitToOutro && delay >= outro)) continue;
            entry.getTimeline().setTime(appearance + delay + entry.getTimeline().warningAsNumber());
            entry.randomOffset = (int)i;
            output.Add(entry);
        }
    }

    static long wholeNumber(float n, int min) => Math.Clamp((long)MathF.Ceiling(n), min, int.MaxValue);
    static string text(float n) => n.ToString(CultureInfo.InvariantCulture);

    static int copies(float num)
    {
        if (num <= MAX_COPIES) return (int)MathF.Round(num);
        Log.Warn($"A group of {num} enemies is cut to {MAX_COPIES}");
        return MAX_COPIES;
    }
}
