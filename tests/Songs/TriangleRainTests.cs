/*
 * Drives the outro effect of the second boss by hand to check its falling triangles and its
 * answers to messages. Each test makes the effect at position 100 with rain() and advances it with
 * fall(), sending words in between that change its phase. Triangles are read from the effect's own
 * list, so they can be counted after a phase has ended.
 */
using Qvx.Tests.Hazards;

namespace Qvx.Tests.Songs;

public class TriangleRainTests : DrawnStage
{
    FxBoss2Outro rain() => create<FxBoss2Outro>(entry(ModelSpawnEnum.FX_BOSS2_OUTRO, 100));

    static List<FxBoss2TriangleBlue> triangles(FxBoss2Outro outro) => outro.ui!.logicBoss2Outro.triangleList;

    // it lives among the screens
    void fall(float from, float to)
    {
        // A step is a sixtieth of a second, so fall(100, 1100) makes about 60 of them, and one
        // triangle every fifth step gives about 12.
        for (var position = from; position < to; position += 1000 / 60f)
        {
            step(position);
            UIBase.manager.update();
        }
    }

    [Fact]
    public void a_triangle_falls_every_five_steps_until_the_end_is_called()
    {
        var outro = rain();
        fall(100, 1100);
        Assert.InRange(triangles(outro).Count, 11, 13);
        outro.receiveMessage("bossOutroCreateBack");
        var (count, first) = (triangles(outro).Count, triangles(outro)[0]);
        var height = first.py;
        fall(1100, 1600);
        Assert.Equal(count, triangles(outro).Count);
        Assert.True(first.py > height);
        outro.receiveMessage("bossOutroStartRain");
        Assert.Empty(triangles(outro));
        Assert.True(first.destroyed);
    }

    [Fact]
    public void words_about_what_nobody_made_are_harmless_and_a_second_rain_ends_the_first()
    {
        var outro = rain();
        fall(100, 300);
        foreach (var word in new[] { "beat1", "beat2", "beat3", "startTurning", "stopTurning", "bossOutro4TrianglesToBig", "stopSpinAbrupt", "beat1_2" })
            outro.receiveMessage(word);
        // Until here no big triangles exist; some of the same words are sent again once they do.
        outro.ui!.trianglesToBig();
        foreach (var word in new[] { "startTurning", "beat3", "stopTurning", "stopSpinAbrupt" }) outro.receiveMessage(word);
        fall(300, 1300);
        Assert.NotNull(outro.ui.fxToMap);
        var second = new Boss2Outro();
        Assert.True(outro.ui.destroyed);
        Assert.True(outro.ui.fxBigTrianglesCreated!.destroyed);
        Assert.False(second.destroyed);
    }
}
