/*
 * Runs the join tutorial frame by frame and checks which card shows when, and that the callback,
 * which sets isOver, comes only after the second card's hold.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Tests.Ui;

/// <summary>Two cards before a song at a fair.</summary>
public class JoinTutorialTests : ScreenStage
{
    bool isOver;

    UI_Tutorial open()
    {
        draw((UI_TUTORIAL_ANIM, 360, "demoMc>pressXMc:9 demoMc>pressToJoinJapMc:9 tutoBox2>btnX:9"));
        GameSpeed.speed = 1;
        UI_Tutorial.showTuto(new Callback(() => isOver = true));
        return UIBase.manager.getFirst<UI_Tutorial>()!;
    }

    [Fact]
    public void Both_cards_are_held_and_then_the_song_begins()
    {
        var tutorial = open();
        run(200);
        Assert.True(tutorial.isOnInstruction1());
        run(200);
        Assert.True(tutorial.isOnInstruction2());
        // 260 frames to the hold, 200 in it
        run(340);
        Assert.False(isOver);
        run(120);
        Assert.True(isOver && tutorial.destroyed);
    }

    [Fact]
    public void Nobody_is_told_how_to_join_when_all_have_joined()
    {
        // With a keyboard given to whoever is inactive nobody is left to invite, so 90 frames in
        // the second card is already up, where the other test still sees the first at 200.
        foreach (var player in PlayerManager.instance.metaPlayers.toArray())
            if (!player.isActive()) player.setKeyboard();
        var tutorial = open();
        run(90);
        Assert.True(tutorial.isOnInstruction2());
    }
}
