/*
 * Plays the screens on the way to the main menu, which are the warning, the films, the notice
 * about saving and the title, and beside them single effects such as fireworks and coins. What
 * comes next depends on shared settings, so a test sets the flags first, creates the screen, and
 * then counts steps with run to land before or after a certain moment. A click takes seven steps
 * and a press two, and these belong to the count.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Tests.Ui;

/// <summary>From the first warning to the way into a mode. The whole way is played by scripts.</summary>
public class TitleTests : ScreenStage
{
    const int READ = 130, FADE = 70;

    static bool isShown<T>() where T : Actor => UIBase.manager.hasInstanceOf<T>();
    static MetaOptionsSettings settings => MetaGameProgress.instance.metaOptions.metaOptionsSettings;

    [Theory]
    [InlineData(10, false)]
    [InlineData(110, true)]
    public void Nobody_answers_by_a_click_before_the_question_can_be_read(float y, bool isOn)
    {
        // Buttons stand at 0 and 100 in the order of the list and are 50 high, so y = 10 hits
        // noBtn and y = 110 yesBtn; 120 - y is then the other one.
        draw((UI_PHOTOSENSITIVE_ANIM, 90, "[noBtn] [yesBtn]"));
        UI_PhotosensitiveMode.createIfNeeded();
        run(READ / 2);
        // With its own 7 steps this click is over at 72, well before the 130 of READ, and must be
        // ignored.
        click(50, y);
        run(READ);
        Assert.Equal((true, false), (isShown<UI_PhotosensitiveMode>(), settings.askedPhotosensitiveMode));
        click(50, y);
        // a second one is too late
        click(50, 120 - y);
        run(FADE);
        Assert.Equal((false, true, isOn), (isShown<UI_PhotosensitiveMode>(), settings.askedPhotosensitiveMode, settings.photosensitiveMode));
    }

    [Fact]
    public void Nobody_who_says_yes_sees_the_film_and_nobody_is_asked_twice()
    {
        VersionInfo.useSave = true;
        // With the question already answered by yes, createIfNeeded passes over both it and the
        // film and goes straight to the notice about saving.
        settings.askedPhotosensitiveMode = settings.photosensitiveMode = true;
        UI_PhotosensitiveMode.createIfNeeded();
        Assert.Equal((false, false, true), (isShown<UI_PhotosensitiveMode>(), isShown<FullScreenVideo>(), isShown<UI_AutoSaveSplash>()));
        // with nobody there it goes on by itself
        run(700);
        Assert.False(isShown<UI_AutoSaveSplash>());
    }

    [Fact]
    public void The_film_can_be_skipped_once_it_has_been_seen_to_its_end()
    {
        settings.askedPhotosensitiveMode = true;
        UI_PhotosensitiveMode.createIfNeeded();
        // The first time, Space after 300 steps changes nothing, and the film is over by step 612.
        // Having been seen to its end, it gives way to Space after 10 steps the next time.
        run(300);
        press(Key.Space);
        Assert.True(isShown<FullScreenVideo>());
        run(310);
        Assert.False(isShown<FullScreenVideo>());
        UI_PhotosensitiveMode.createIfNeeded();
        run(10);
        Assert.True(isShown<FullScreenVideo>());
        press(Key.Space);
        Assert.False(isShown<FullScreenVideo>());
    }

    [Fact]
    public void The_last_film_has_a_mark_of_its_own_and_plays_to_its_end_the_first_time()
    {
        const int length = 116 * 60;
        AssetManager.isSteady = settings.hasSeenIntro = true;
        var ended = 0;
        void play() => FullScreenVideo.createEndingVideo(new Callback(() => ended++));
        play();
        run(300);
        press(Key.Space);
        // The film lasts 6960 steps. With the press this stops at 6862, shortly before the end,
        // and the 200 below go past it to 7062.
        run(length - 400);
        Assert.Equal((0, false), (ended, settings.hasSeenEnding));
        run(200);
        Assert.Equal((1, true), (ended, settings.hasSeenEnding));
        play();
        run(300);
        Assert.Equal(1, ended);
        press(Key.Space);
        Assert.Equal(2, ended);
    }

    [Fact]
    public void A_write_while_the_icon_says_goodbye_keeps_it()
    {
        var icon = new AutoSaveIcon();
        icon.SelfDestruct();
        // A second call must do no harm. stay comes at step 80 and the icon is still there at 140,
        // though 95 steps are enough to end it.
        icon.SelfDestruct();
        run(80);
        icon.stay();
        run(60);
        Assert.False(icon.destroyed);
        icon.SelfDestruct();
        run(95);
        Assert.True(icon.destroyed);
    }

    [Fact]
    public void A_title_whose_theme_is_missing_goes_on_in_silence()
    {
        const string PICTURES = "modelfla";
        var folder = Directory.CreateTempSubdirectory("qvx").FullName;
        Directory.CreateDirectory(Path.Combine(folder, PICTURES));
        // Nothing but interface pictures is copied, so the theme cannot be found in the new
        // folder.
        foreach (var file in Directory.GetFiles(Path.Combine(AssetManager.GetBaseAssetBundlePath(), PICTURES), "qvx_interfaces_*"))
            File.Copy(file, Path.Combine(folder, PICTURES, Path.GetFileName(file)));
        (AssetManager.baseFolder, AssetManager.isSteady) = (folder, true);
        UI_MainMenu_Intro.loadAndCreateIntro();
        // As long as there is no such screen the value is null, which differs from true, so the
        // loop waits on, for 600 steps at most.
        for (var i = 0; i < 600 && UIBase.manager.getFirst<UI_MainMenu_Intro>()?.isIntroDone() != true; i++) run(1);
        press(Key.Space);
        Assert.True(isShown<UI_MainMenu02>());
        Directory.Delete(folder, true);
    }

    [Fact]
    public void The_big_word_punches_once_and_stands_still_in_a_pause()
    {
        int punches = 0, ends = 0;
        GameSpeed.speed = 1;
        var word = UI_SelectYourBeat.createDynamic(new Callback(() => ends++), "HOP");
        word.callbackOnPunch = new Callback(() => punches++);
        // The punch falls between the 15th and the 25th step played; the 60 in the pause do not
        // count.
        run(15);
        word.pause();
        run(60);
        Assert.Equal((0, 0), (punches, ends));
        word.unpause();
        run(10);
        Assert.Equal((1, 0), (punches, ends));
        run(120);
        Assert.Equal((1, 1, true), (punches, ends, word.destroyed));
    }

    [Fact]
    public void Fireworks_go_up_in_pairs_and_leave_nothing_behind()
    {
        GameSpeed.speed = 1;
        var host = new Actor();
        UIBase.manager.add(host);
        var launcher = host.addComponent(new LogicMainMenuFireworks(UIBase.defaultUIContainer));
        run(40);
        float[] sides = [.. UIBase.uiFxManager.actorList.OfType<FxUIFirework>().Select(rocket => rocket.px)];
        Assert.Equal(2, sides.Length);
        // 512 divides left from right: one rocket goes up on either side, and the right one stands
        // first in the list.
        Assert.True(sides[0] > 512 && sides[1] < 512, string.Join(' ', sides));
        launcher.enabled = false;
        run(400);
        Assert.Empty(UIBase.uiFxManager.actorList);
    }

    [Fact]
    public void A_coin_flies_into_its_bank_or_is_lost()
    {
        var bankClip = new FlashSprite { x = 600, y = 300 };
        UIBase.defaultUIContainer.addChild(bankClip);
        var screen = new UIBase();
        var bank = new ViewBeatPointsBank(screen, bankClip);
        foreach (var target in new[] { bank, null })
        {
            var coin = FxUIBPCoin.create(ModelCoinEnum.COIN_5, new FlashSprite(), bankClip);
            coin.viewBank = target;
            coin.startAnim();
            run(60);
            Assert.True(coin.destroyed);
        }
        // Two coins flew and one of them had a bank, so the sum is 5 and not 10.
        Assert.Equal(5, bank.value);
    }
}
