/*
 * Drives the barracuda boss by sending it words and showing frames, then checks its collisions,
 * its position and how many actors it has spawned. The method fish gives most tests a boss that
 * has already been started; the jaw test creates its own actor instead. Times are in milliseconds,
 * so 186 frames are written as 186 * 1000 / 60f. A word acts on the state left by earlier words
 * and frames, so the order of calls inside a test matters.
 */
using Qvx.Tests.Hazards;

namespace Qvx.Tests.Songs;

public class BarracudaTests : DrawnStage
{
    /// <summary>
    /// New children are started here, so a test may send a word before it has shown any frame.
    /// </summary>
    static Boss2 fish()
    {
        var fish = (Boss2)entry(ModelSpawnEnum.BOSS_BARRACUDA, 100).createSpawn()!;
        scene.startNewChildren();
        return fish;
    }

    [Fact]
    public void its_body_hurts_in_every_pose_and_an_empty_one_does_not()
    {
        var boss = fish();
        foreach (var pose in new[] { "atk1", "atk2", "atk3", "atk4", "animFlipNormal", "atk3Fall", "atk4GoRight" })
        {
            boss.receiveMessage(pose);
            Assert.True(boss.allVisualsCollision.Count > 0, pose);
        }
        boss.receiveMessage("atk7");
        Assert.Empty(boss.allVisualsCollision);
    }

    [Fact]
    public void it_comes_up_within_nine_seconds_of_its_song()
    {
        var boss = fish();
        var top = CameraFlash.mainCamera.startingPos.y;
        show(100);
        boss.receiveMessage("atk4Rise");
        // y grows downwards: the boss waits 640 below its goal, is 200 to 440 below it midway and
        // ends level with it.
        Assert.Equal(top + 640, boss.py);
        showAll(100, 4600);
        Assert.InRange(boss.py - top, 200, 440);
        showAll(4600, 10_400);
        Assert.Equal(top, boss.py, 0.01);
    }

    [Fact]
    public void words_before_the_head_shows_are_harmless()
    {
        var boss = fish();
        foreach (var word in new[] { "atk4SpectrumPulse", "atk4SpectrumGoToLeft", "atk4SpectrumGoToCenter", "atk4SpinHead",
            "atk4LazerShoot", "atk4SpectrumGoDown", "nonsense" })
            boss.receiveMessage(word);
        showAll(100, 400);
        Assert.False(boss.destroyed);
        boss.receiveMessage("atk4Lazer");
        showAll(400, 700);
        Assert.Equal(6, count<FxSpectrumBar>());
        boss.receiveMessage("atk4LazerShoot");
        Assert.Equal(1, count<Boss2BarracudaAtk5Ammo>());
        boss.receiveMessage("atk4GoRight");
        Assert.Equal(0, count<FxSpectrumBar>());
    }

    [Theory]
    [InlineData("NORMAL", 5)]
    [InlineData("HARD", 10)]
    [InlineData("EXPERT", 5)]
    public void a_jaw_at_an_edge_spits_into_the_view(string difficulty, int blobs)
    {
        // The difficulties are static fields, which an attribute cannot carry, so they are looked
        // up by name; an unknown name throws here.
        MetaGameProgress.instance.modelGameDifficulty = (ModelGameDifficulty)typeof(ModelGameDifficultyEnum).GetField(difficulty)!.GetValue(null)!;
        var jaw = create<Boss2_Atk5>(
            at(entry(ModelSpawnEnum.BOSS_BARRACUDA_ATK5, 100, (ModelParamEnum.SIDE_CHOICE, ModelSideEnum.LEFT.id!)), 640, 360));
        // The side decides: the entry was placed at x 640, yet the jaw sits on the left edge of
        // the view.
        Assert.Equal(CameraFlash.mainCamera.boundsFOV.x, jaw.px);
        showAll(100, 1800);
        var shots = scene.enemyManager.actorList.OfType<Boss2BarracudaAtk5Ammo>().ToArray();
        Assert.Equal(blobs, shots.Length);
        Assert.All(shots, shot => Assert.True(shot.physicComponent!.vx > 0));
    }

    [Fact]
    public void it_drills_and_a_snake_leaves_every_other_step()
    {
        var boss = fish();
        boss.receiveMessage("atk6");
        // 186 frames end at 3200, and no snake may have come by then.
        showAll(100, 100 + 186 * 1000 / 60f);
        Assert.Equal(0, count<PyramidSnake>());
        showAll(3250, 3450);
        Assert.InRange(count<PyramidSnake>(), 4, 8);
        showAll(3450, 4400);
        Assert.Empty(boss.allVisualsCollision);
    }
}
