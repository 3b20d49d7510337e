/*
 * Sends developer keys to a running level and reads what they do to the music, the hero, the
 * rewinds and the background. The keys work only after switchOn, which a test calls once its
 * LevelGame exists. press then plays a key stroke step by step, and the static properties read the
 * level as it stands.
 */
using Qvx.Tests.Levels;

namespace Qvx.Tests.App;

/// <summary>The keys of developers in a level whose checkpoints stand at 10, 20 and 30 seconds.</summary>
public sealed class DebugShortcutTests : IDisposable
{
    readonly LevelGame game = new();

    public void Dispose() => game.Dispose();

    static ActorNormalLevelLogic director => LevelGame.Director;
    static float position => director.music!.sfxViewDynamic.position;
    static float hp => LevelGame.Hero(1).lifeComponent.hp;

    static void switchOn()
    {
        // The keys need both the debug flag and this component; the first test does without them
        // and finds the keys dead.
        VersionInfo.isDebug = true;
        MainGame.debugShortcut = MainGame.dummyActor.addComponent(new DebugShortcut());
    }

    void press(Key key, params Key[] held)
    {
        // Held keys go down a step before the main key and come up a step after it, so they are
        // seen as held when it is pressed.
        foreach (var other in held) Input.Send(other, true);
        game.Run(1);
        Input.Send(key, true);
        game.Run(1);
        Input.Send(key, false);
        game.Run(1);
        foreach (var other in held) Input.Send(other, false);
        game.Run(1);
    }

    [Fact]
    public void Players_have_no_such_keys()
    {
        press(Key.F1);
        press(Key.F3);
        press(Key.KeypadMinus);
        Assert.False(LevelGame.IsShown<UI_OptionsDebug>());
        Assert.Equal(Hero.HERO_NORMAL_DIFFICULTY_LIFE, hp);
    }

    [Theory]
    [InlineData(Key.F10, Key.None, 24_000)]
    [InlineData(Key.KeypadPlus, Key.LeftControl, 24_000)]
    [InlineData(Key.KeypadPlus, Key.RightShift, 40_000)]
    [InlineData(Key.KeypadPlus, Key.None, 2000)]
    public void The_music_jumps(Key key, Key held, float to)
    {
        switchOn();
        // The start at 1000 ms makes the plain key's jump of one second end at 2000.
        director.logicEnemyCreator!.putMusicTo(1000);
        press(key, held);
        // The music plays on during the steps that press still runs after the jump, hence the room
        // of 100 ms above the target.
        Assert.InRange(position, to - 1, to + 100);
    }

    [Fact]
    public void A_key_that_ends_the_step_leaves_the_others_alone()
    {
        switchOn();
        Input.Send(Key.F1, true);
        // Both keys go down before the same step. F1 opens the options and ends that step's
        // handling, and the unchanged life is the sign that F3 was passed over.
        Input.Send(Key.F3, true);
        game.RunUntil(LevelGame.IsShown<UI_OptionsDebug>, "the options for developers", 60);
        Assert.Equal(Hero.HERO_NORMAL_DIFFICULTY_LIFE, hp);
    }

    [Fact]
    public void Lives_and_rewinds_run_out_on_demand()
    {
        switchOn();
        press(Key.KeypadMinus, Key.RightShift, Key.LeftControl);
        // This combination takes life down to 1 and leaves the three rewinds; End then lowers
        // those to 1.
        Assert.Equal((1, 3), (hp, director.logicRewindMusic.rewindLeft));
        press(Key.End);
        Assert.Equal((1, 1), (hp, director.logicRewindMusic.rewindLeft));
        press(Key.F3);
        game.Hit(1);
        game.RunUntil(LevelGame.IsShown<UI_GameOver>, "the song is lost", 900);
    }

    [Fact]
    public void A_wall_takes_the_shape_of_the_player_and_the_background_comes_back()
    {
        switchOn();
        press(Key.Keypad3);
        Assert.Equal(ModelPlayerEnum.PLAYER_3, GameScene.instance.heroManager.getFirst<Hero>()!.modelPlayer);
        Assert.Equal(ModelBackGroundEnum.WHITE, director.fxBackground.modelBackGround);
        // The white background is a passing effect and has to be black again after these steps.
        game.Run(95);
        Assert.Equal(ModelBackGroundEnum.BLACK, director.fxBackground.modelBackGround);
    }
}
