using Level = Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Tests.Save;

/// <summary>What players keep survives the program, and whatever happens to it on the way.</summary>
public sealed class SaveGameTests : IDisposable
{
    readonly Storage storage = new(Path.Combine(Path.GetTempPath(), "qvx-" + Guid.NewGuid().ToString("N")));
    readonly Storage before = Storage.Player;

    public SaveGameTests() => restart();

    public void Dispose()
    {
        Storage.Player = before;
        GameStatics.reset();
        if (Directory.Exists(storage.Folder)) Directory.Delete(storage.Folder, true);
    }

    static MetaGameProgress progress => MetaGameProgress.instance;

    void restart(ISaveData? slot = null)
    {
        GameStatics.reset();
        Storage.Player = storage;
        VersionInfo.useSave = true;
        ExternalAPIManager.saveData = slot ?? new LocalSaveData(storage);
        ExternalAPIManager.saveData.Initialize(new MetaSaveDataInit { mountName = "QVXSave", saveName = "SaveData" });
    }

    static void finish(Func<bool> isBusy)
    {
        for (var i = 0; i < 2000 && isBusy(); i++)
        {
            ExternalAPIManager.saveData.Update();
            Thread.Sleep(1);
        }
        Assert.False(isBusy());
    }

    static void save()
    {
        SaveGameManager.instance.Save();
        finish(() => SaveGameManager.instance.m_IsBusy);
    }

    static void load()
    {
        var isDone = false;
        SaveGameManager.instance.Load(new Callback(() => isDone = true), false);
        finish(() => !isDone);
    }

    [Fact]
    public void A_finished_level_is_there_after_the_next_start()
    {
        progress.metaStoryProgress.metaSongGroup.getMetaLevelFromOnModel(Level.TUTO_1).complete(3);
        progress.metaStoryProgress.lastEnteredSong = Level.TUTO_1;
        progress.metaPlayerProfile.bp = 16_777_217;
        progress.metaArcadeProgress.metaArcadeNormal.getSongProgressFromOnModel(Level.TUTO_1).complete(ModelRankEnum.RANK_A);
        progress.metaOptions.metaOptionsSettings.setMusicVolume(0.35f);
        progress.metaStats.AddRibbon(ModelRibbonEnum.RIBBON_BFF);
        save();

        restart();
        Assert.True(progress.metaStoryProgress.isNewGame());
        load();
        Assert.Equal(3, progress.metaStoryProgress.metaSongGroup.getMetaLevelFromOnModel(Level.TUTO_1).nbDeaths);
        Assert.Same(Level.TUTO_1, progress.metaStoryProgress.lastEnteredSong);
        Assert.Equal(16_777_217u, progress.metaPlayerProfile.bp);
        Assert.Same(ModelRankEnum.RANK_A, progress.metaArcadeProgress.metaArcadeNormal.getSongProgressFromOnModel(Level.TUTO_1).modelRank);
        Assert.Equal(0.35f, progress.metaOptions.metaOptionsSettings.musicVolume, 3);
        Assert.Equal(1, progress.metaStats.GetNumRibbon(ModelRibbonEnum.RIBBON_BFF));
    }

    [Fact]
    public void A_writer_killed_at_any_stage_leaves_the_old_save_or_the_new_one()
    {
        var stages = new List<string>();
        storage.BeforeStep = stages.Add;
        save();
        Assert.NotEmpty(stages);
        for (var killed = 0; killed < stages.Count; killed++)
        {
            progress.metaPlayerProfile.bp = 100;
            storage.BeforeStep = null;
            save();
            var left = killed;
            storage.BeforeStep = _ =>
            {
                if (left-- <= 0) throw new IOException("the power is gone");
            };
            progress.metaPlayerProfile.bp = 200;
            save();

            storage.BeforeStep = null;
            restart();
            load();
            Assert.Contains(progress.metaPlayerProfile.bp, new uint[] { 100, 200 });
            Assert.False(VersionInfo.SaveDataLoadError);
        }
    }

    [Fact]
    public void Broken_saves_are_set_aside_and_never_stop_the_game()
    {
        progress.metaPlayerProfile.bp = 5;
        var good = SaveFile.write(progress.Save());
        var random = new Random(7);
        for (var round = 0; round < 60; round++)
        {
            var bytes = round % 2 == 0 ? good[..random.Next(good.Length)] : new byte[random.Next(1, 200)];
            if (round % 2 == 1) random.NextBytes(bytes);
            SaveGameManager.instance.OnGameLoad(bytes);
        }
        Assert.True(VersionInfo.SaveDataLoadError);
        Assert.NotEmpty(Directory.GetFiles(storage.Folder));
        SaveGameManager.instance.OnGameLoad(good);
        Assert.Equal(5u, progress.metaPlayerProfile.bp);
    }

    sealed class SlowSlot : ISaveData
    {
        public readonly List<string> Written = [];
        public readonly Queue<TaskCompletionSource> Open = new();

        public void Initialize(MetaSaveDataInit metaSaveDataInit) { }
        public bool Exists() => false;
        public Task<byte[]?> Load() => Task.FromResult<byte[]?>(null);
        public Task Delete() => Task.CompletedTask;
        public void Update() { }

        public Task Save(byte[] data)
        {
            Written.Add(SaveFile.read(data));
            Open.Enqueue(new TaskCompletionSource());
            return Open.Last().Task;
        }
    }

    [Fact]
    public void Requests_during_a_write_lead_to_one_more_with_the_latest_progress()
    {
        var slot = new SlowSlot();
        restart(slot);
        SaveGameManager.instance.Save();
        for (uint bp = 1; bp <= 3; bp++)
        {
            progress.metaPlayerProfile.bp = bp;
            SaveGameManager.instance.Save();
        }
        Assert.Single(slot.Written);
        slot.Open.Dequeue().SetResult();
        slot.Open.Dequeue().SetResult();
        Assert.Equal(2, slot.Written.Count);
        Assert.Contains("\"bp\":3", slot.Written[1].Replace(" ", ""));
        Assert.False(SaveGameManager.instance.m_IsBusy);
    }

    [Fact]
    public void A_failed_write_is_tried_once_more()
    {
        var slot = new SlowSlot();
        restart(slot);
        SaveGameManager.instance.Save();
        slot.Open.Dequeue().SetException(new IOException("full"));
        Assert.True(SaveGameManager.instance.m_IsBusy);
        slot.Open.Dequeue().SetException(new IOException("full"));
        Assert.False(SaveGameManager.instance.m_IsBusy);
        Assert.Equal(2, slot.Written.Count);
    }

    [Theory]
    [InlineData("""{"musicVolume":"loud"}""", 1f, "qwerty")]
    [InlineData("""{"musicVolume":7}""", 1f, "qwerty")]
    [InlineData("""{"musicVolume":"0.25","kbLayout":"no such keyboard"}""", 0.25f, "qwerty")]
    public void Odd_options_keep_the_game_playable(string text, float volume, string layout)
    {
        var settings = progress.metaOptions.metaOptionsSettings;
        settings.decode((Dictionary<string, object?>?)Json.Read(text));
        Assert.Equal(volume, settings.musicVolume);
        Assert.Equal(layout, settings.currentKBLayout.id, ignoreCase: true);
    }
}
