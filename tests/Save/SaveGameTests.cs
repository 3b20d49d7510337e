/*
 * Drives saving and loading against a real folder, from single files up to whole program runs.
 * Most tests change MetaGameProgress, call save, call restart to empty the memory while the folder
 * stays, and then load and compare. SaveGameManager does the work through
 * ExternalAPIManager.saveData, which is a LocalSaveData on the test folder or one of the fake
 * slots below. Failures are produced by throwing from storage.BeforeStep or by overwriting files
 * directly. Because statics carry the state, restart must come before anything else, and Dispose
 * puts the previous storage back.
 */
using System.Reflection;
using System.Security.Cryptography;
using Level = Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Tests.Save;

/// <summary>What players keep survives the program, and whatever happens to it on the way.</summary>
public sealed class SaveGameTests : IDisposable
{
    /// <summary>
    /// A folder of its own for every case, named by a new Guid, so that cases cannot meet each
    /// other's files.
    /// </summary>
    readonly Storage storage = new(Path.Combine(Path.GetTempPath(), "qvx-" + Guid.NewGuid().ToString("N")));
    /// <summary>
    /// Whatever storage was set before the test, remembered so that Dispose can restore it.
    /// </summary>
    readonly Storage before = Storage.Player;

    public SaveGameTests() => restart();

    public void Dispose()
    {
        Storage.Player = before;
        GameStatics.reset();
        // The folder may not exist, as some tests write nothing to it.
        if (Directory.Exists(storage.Folder)) Directory.Delete(storage.Folder, true);
    }

    static MetaGameProgress progress => MetaGameProgress.instance;

    /// <summary>
    /// Stands for closing and starting the program: the memory is emptied, the files stay. Without
    /// a slot the game saves to the test folder.
    /// </summary>
    void restart(ISaveData? slot = null)
    {
        GameStatics.reset();
        // Storage and useSave are set after the reset, so that it cannot undo them.
        Storage.Player = storage;
        VersionInfo.useSave = true;
        ExternalAPIManager.saveData = slot ?? new LocalSaveData(storage);
        // The two names form the file name, QVXSave_SaveData.
        ExternalAPIManager.saveData.Initialize(new MetaSaveDataInit { mountName = "QVXSave", saveName = "SaveData" });
    }

    /// <summary>
    /// Does the waiting the game loop would do: the slot gets its Update until the work is done.
    /// After 2000 rounds of at least a millisecond the test fails instead of hanging.
    /// </summary>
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
        // Waits for the callback and not for m_IsBusy, since the callback marks the end of the
        // load.
        SaveGameManager.instance.Load(new Callback(() => isDone = true), false);
        finish(() => !isDone);
    }

    /// <summary>The whole program from its start until it has quit.</summary>
    void run(Action play, Action<int>? meanwhile = null)
    {
        Input.Reset();
        GameStatics.reset();
        Storage.Player = storage;
        // Without a window the steps are driven by hand. Unlike restart, nothing here chooses a
        // slot or sets useSave; the program does that while it starts.
        using var host = new Host(new HostOptions { HasWindow = false });
        var isOpen = false;
        // The last argument is called when the game has opened and ends the loop below.
        _ = new QVX_Init(host, new StartVariant("Test", VersionInfo.VersionType.Normal, _ => isOpen = true));
        for (var i = 0; i < 2000 && !isOpen; i++)
        {
            // Runs before each step, so a test can press buttons while the program is still
            // starting.
            meanwhile?.Invoke(i);
            host.RunSteps(1);
            Thread.Sleep(1);
        }
        Assert.True(isOpen);
        play();
        host.Quit();
        // Quit only asks for the end; Run then carries the program through it, including a save
        // that is still under way.
        host.Run();
    }

    [Fact]
    public void A_program_that_quits_at_once_has_saved_the_finished_level()
    {
        // A function and not a variable, because the second run has a new progress and an entry of
        // the first would be stale.
        MetaSongProgress level() => progress.metaStoryProgress.metaSongGroup.getMetaLevelFromOnModel(Level.TUTO_1);
        run(() =>
        {
            SaveGameManager.instance.Save();
            // The level is finished right after a save was requested, so the write under way does
            // not know it. Quitting has to wait for one that does.
            new MetaGameResult { metaLevelProgress = level(), deaths = 4 }.triggerComplete();
        });
        run(() =>
        {
            Assert.Equal((4, true), (level().nbDeaths, level().isNewlyCompleted()));
            Assert.True(progress.metaArcadeProgress.getSongFromCurrentDifficulty(Level.TUTO_1).unlockedByStory);
        });
    }

    static void fillEverything()
    {
        var progress = MetaGameProgress.instance;
        progress.DEBUG_CompleteAllAchievement();
        // One entry is emptied so that the arcade lists do not hold the same value everywhere.
        progress.metaArcadeProgress.metaArcadeHard.songProgress[3].clear();
        foreach (var entry in progress.metaStoryProgress.metaSongGroup.metaLevels)
            (entry.nbDeaths, entry.numTries, entry.newlyCompleted) = (entry.modelSong.nId % 5 - 1, 7, true);
        progress.metaStoryProgress.lastCompletedSong = Level.TUTO_2;
        progress.metaStoryProgress.lastEnteredSong = Level.TUTO_1;
        progress.metaStoryProgress.hasSeenNewChapter = true;
        // Fills the bank to the top of uint, where an overflow or a detour through a less exact
        // type would show.
        progress.metaRewardAnimation.AddBpInBank(uint.MaxValue);
        progress.metaRewardAnimation.lastPartyLevel = 9;
        progress.metaRewardAnimation.hasSeenCompletedYorvPelaxinAnim = true;
        progress.DEBUG_markEverythingSeen();
        foreach (var ribbon in ModelRibbonEnum.ALL) progress.metaStats.AddRibbon(ribbon);
        var options = progress.metaOptions.metaOptionsSettings;
        options.setSfxVolume(0.1f);
        options.setHDRCalibration(0.9f);
        options.rumbleEnabled = options.vSyncEnabled = options.useControllerSpeaker = options.forceChassisLightingOff = false;
        options.photosensitiveMode = options.oneHandMode = options.assistModeEnabled = true;
        options.nextKeyboardLayout(1);
        JukeBox.MUSIC_MUTED = true;
    }

    [Fact]
    public void Every_value_of_a_full_progress_survives()
    {
        var fresh = progress.Save();
        fillEverything();
        var written = progress.Save();
        save();
        restart();
        // Proves that the restart emptied the memory; otherwise the comparison after the load
        // would succeed by itself.
        Assert.Equal(fresh, progress.Save());
        // Loading unlocks in the arcade what the story has completed, so this flag may differ and
        // is masked on both sides. On the written side only false is masked, so a flag that was
        // already true there would fail the test.
        load();
        // the story opens what it has completed
        Assert.Equal(written.Replace("\"unlockedByStory\":false", "-"), progress.Save().Replace("\"unlockedByStory\":false", "-")
            .Replace("\"unlockedByStory\":true", "-"));
    }

    /// <summary>What lasts as long as the program, belongs to the machine, or is worked out anew.</summary>
    static readonly HashSet<string> PASSING =
    [
        nameof(MetaPlayerProfile.isNameConfirmed), nameof(MetaGameProgress.numPlay), nameof(MetaGameProgress.metaNews), nameof(MetaOptions.difficulty),
        nameof(MetaOptionsSettings.metaScreenInfo), nameof(MetaLocalMulti.metaPlaylist), nameof(MetaGameProgress.metaBeatPointResult),
        nameof(MetaGameProgress.modelTypeOfGame), nameof(MetaGameProgress.modelGameDifficulty),
    ];

    /// <summary>
    /// Rows of the model tables count as plain values too, since the progress refers to them and
    /// does not own them.
    /// </summary>
    static bool isPlain(Type type) => type.IsPrimitive || type == typeof(string) || type.IsAssignableTo(typeof(ModelBase));

    /// <summary>
    /// Walks the public fields of the Meta objects and yields each plain one with its path, for
    /// instance ".metaPlayerProfile.bp". A Meta object that points back to its owner would make
    /// this recursion endless, so such a field has to be named in PASSING.
    /// </summary>
    static IEnumerable<(string Name, object Owner, FieldInfo Field)> plainFields(object? owner, string path = "")
    {
        // Matches lists of objects but not of numbers, and neither a string. The index becomes
        // part of the path.
        if (owner is IEnumerable<object> many) return many.SelectMany((one, i) => plainFields(one, $"{path}[{i}]"));
        if (owner?.GetType() is not { IsClass: true } type || !type.Name.StartsWith("Meta")) return [];
        // PASSING is compared by name alone and so applies in every class. Readonly plain fields
        // are skipped because they cannot be changed, but a readonly field that holds a Meta
        // object is followed.
        return type.GetFields().Where(field => !field.IsStatic && !PASSING.Contains(field.Name)).SelectMany(field =>
            isPlain(field.FieldType) ? field.IsInitOnly ? [] : [($"{path}.{field.Name}", owner, field)]
                : plainFields(field.GetValue(owner), $"{path}.{field.Name}"));
    }

    static ModelBase rowBeside(ModelBase row)
    {
        // Finds the table by its name: the rows of ModelRibbon lie in ModelRibbonEnum.ALL. The
        // tables have different types, hence dynamic. A table needs at least two rows, or First
        // throws.
        dynamic table = row.GetType().Assembly.GetType(row.GetType().FullName + "Enum")!.GetField("ALL")!.GetValue(null)!;
        return ((ModelBase[])table.toArray()).First(other => other != row);
    }

    [Fact]
    public void No_field_is_forgotten()
    {
        // Gives every field a value it did not have. An object reachable by two paths is taken
        // once, as a bool flipped twice would be back at its old value.
        foreach (var (_, owner, field) in plainFields(progress).DistinctBy(row => (row.Owner, row.Field)))
            field.SetValue(owner, field.GetValue(owner) switch
            {
                bool value => !value,
                int value => value + 3,
                uint value => value + 3,
                float value => value / 2,
                // it has to be on a map
                ModelStoryCheckpoint => Level.TUTO_2,
                ModelBase row => rowBeside(row),
                var value => value + "!",
            });
        // Keyed by path and not by object, since the restart replaces the objects.
        var written = plainFields(progress).ToDictionary(row => row.Name, row => row.Field.GetValue(row.Owner));
        save();
        restart();
        load();
        // Collects the paths of all lost fields, so that one failure names them together.
        var lost = string.Join(' ', plainFields(progress).Where(row => !Equals(row.Field.GetValue(row.Owner), written[row.Name])).Select(row => row.Name));
        Assert.True(lost == "", "not in the save: " + lost);
    }

    [Fact]
    public void A_finished_level_is_there_after_the_next_start()
    {
        progress.metaStoryProgress.metaSongGroup.getMetaLevelFromOnModel(Level.TUTO_1).complete(3);
        progress.metaStoryProgress.lastEnteredSong = Level.TUTO_1;
        // This is 2 to the power of 24 plus 1, the first whole number a float cannot hold. It
        // would come back as 16777216 if it passed through one.
        progress.metaPlayerProfile.bp = 16_777_217;
        progress.metaArcadeProgress.metaArcadeNormal.getSongProgressFromOnModel(Level.TUTO_1).complete(ModelRankEnum.RANK_A);
        progress.metaOptions.metaOptionsSettings.setMusicVolume(0.35f);
        progress.metaStats.AddRibbon(ModelRibbonEnum.RIBBON_BFF);
        save();

        restart();
        // Shows that nothing was left in memory before the load.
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
        // The first save runs undisturbed and records the steps of a write, so the loop below
        // covers as many stages as there are.
        storage.BeforeStep = stages.Add;
        save();
        Assert.NotEmpty(stages);
        for (var killed = 0; killed < stages.Count; killed++)
        {
            progress.metaPlayerProfile.bp = 100;
            // The save with 100 has to succeed, so the failure of the previous round is taken away
            // first.
            storage.BeforeStep = null;
            save();
            // A copy, because the callback counts it down and the loop still needs killed.
            var left = killed;
            storage.BeforeStep = _ =>
            {
                // Lets as many steps pass as killed says and fails at each one after them: with 2
                // the third step is the first to throw. The counter stays below one, so a second
                // attempt fails as well.
                if (left-- <= 0) throw new IOException("the power is gone");
            };
            progress.metaPlayerProfile.bp = 200;
            save();

            // Reading passes through the same steps and would fail too.
            storage.BeforeStep = null;
            // cut within the write: half a file lies there
            if (killed == 0) File.WriteAllBytes(file + ".new", File.ReadAllBytes(file)[..50]);
            restart();
            load();
            // Either value is right, depending on how far the write came; anything else would be a
            // mixture or a loss.
            Assert.Contains(progress.metaPlayerProfile.bp, new uint[] { 100, 200 });
            Assert.False(VersionInfo.SaveDataLoadError);
        }
    }

    [Fact]
    public void Cut_and_random_saves_never_stop_the_loader()
    {
        progress.metaPlayerProfile.bp = 5;
        var good = SaveFile.write(progress.Save());
        // The fixed seed makes a failing round repeatable.
        var random = new Random(7);
        for (var round = 0; round < 600; round++)
        {
            // Rounds take turns: a file cut at a random place, up to 199 bytes of noise, and a
            // good file with 20 random bit flips. The test is passed when no exception escapes.
            var bytes = (byte[])good.Clone();
            if (round % 3 == 0) bytes = bytes[..random.Next(good.Length)];
            else if (round % 3 == 1) random.NextBytes(bytes = new byte[random.Next(1, 200)]);
            else for (var i = 0; i < 20; i++) bytes[random.Next(good.Length)] ^= (byte)(1 << random.Next(8));
            SaveGameManager.instance.OnGameLoad(bytes);
        }
        // Removes what half readable rounds left behind, so the 5 below comes from the good save.
        SaveGameManager.instance.Clear();
        Assert.True(SaveGameManager.instance.OnGameLoad(good));
        Assert.Equal(5u, progress.metaPlayerProfile.bp);
    }

    /// <summary>
    /// The save itself is the one file without an extension; backups and kept copies have one.
    /// Single fails the test if there is none or more than one.
    /// </summary>
    string file => Assert.Single(Directory.GetFiles(storage.Folder), path => Path.GetExtension(path) == "");

    /// <summary>
    /// Four ways to be unreadable. The third holds half of a surrogate pair as a JSON escape, and
    /// the last has a number where metaStats needs an object. Both contain bp 9, which must not
    /// show up as the result.
    /// </summary>
    static byte[] unreadable(string kind) => kind switch
    {
        "nothing" => [],
        "noise" => [3, 1, 4, 1, 5],
        "half a letter" => SaveFile.write("""{"metaPlayerProfile":{"bp":9,"name":"\ud800"}}"""),
        _ => SaveFile.write("""{"metaPlayerProfile":{"bp":9},"metaStats":7}"""),
    };

    [Theory]
    [InlineData("nothing")]
    [InlineData("noise")]
    [InlineData("half a letter")]
    [InlineData("readable half way")]
    public void Behind_an_unreadable_save_the_one_before_it_counts(string kind)
    {
        var bytes = unreadable(kind);
        // Two saves, so that 200 lies in the file and 100 in the backup behind it.
        foreach (var bp in new uint[] { 100, 200 })
        {
            progress.metaPlayerProfile.bp = bp;
            save();
        }
        File.WriteAllBytes(file, bytes);
        restart();
        load();
        // Falling back is silent: saving stays on and no error is reported.
        Assert.Equal((100u, true, false), (progress.metaPlayerProfile.bp, VersionInfo.useSave, VersionInfo.SaveDataLoadError));

        // a write that is cut now must not bring the broken one back
        storage.BeforeStep = step => throw new IOException(step);
        // This write fails at its first step, and the backup must still be the one that is found
        // afterwards.
        save();
        storage.BeforeStep = null;
        restart();
        load();
        Assert.Equal(100u, progress.metaPlayerProfile.bp);
        // The unreadable bytes are kept in some file, except when there were none to keep.
        Assert.Equal(bytes.Length > 0, Directory.GetFiles(storage.Folder).Any(path => File.ReadAllBytes(path).SequenceEqual(bytes)));
    }

    [Theory]
    [InlineData("nothing")]
    [InlineData("noise")]
    [InlineData("half a letter")]
    [InlineData("readable half way")]
    public void An_only_save_that_is_unreadable_is_kept_and_the_player_asked(string kind)
    {
        var bytes = unreadable(kind);
        save();
        File.WriteAllBytes(file, bytes);
        restart();
        load();
        // With nothing to fall back on, saving is switched off until the player has decided, so
        // the file is not overwritten.
        Assert.Equal((false, true), (VersionInfo.useSave, VersionInfo.SaveDataLoadError));
        SaveGameManager.instance.Save();
        // A request while saving is off is dropped and starts no write.
        Assert.False(SaveGameManager.instance.m_IsBusy);

        // "start a new save"
        VersionInfo.useSave = true;
        SaveGameManager.instance.Clear();
        save();
        // The second save pushes the first into the backup. The unreadable file has to outlive
        // that as well.
        save();
        Assert.Equal(bytes.Length > 0, Directory.GetFiles(storage.Folder).Any(path => File.ReadAllBytes(path).SequenceEqual(bytes)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_player_says_what_becomes_of_an_unreadable_save(bool isNewSave)
    {
        var bytes = unreadable("noise");
        save();
        File.WriteAllBytes(file, bytes);
        // Removes a backup if there is one, so that the loader has nothing to fall back on and
        // must ask. Delete is silent when the file is missing.
        File.Delete(file + ".bak");
        Pad? pad = null;
        var asked = 0;
        run(() =>
        {
            // Once the player has answered the error is settled, and useSave follows the choice.
            Assert.Equal((isNewSave, false), (VersionInfo.useSave, VersionInfo.SaveDataLoadError));
            finish(() => SaveGameManager.instance.m_IsBusy);
            // Without a new save the unreadable file must lie there untouched; with one it has
            // been replaced.
            Assert.Equal(!isNewSave, File.ReadAllBytes(file).SequenceEqual(bytes));
        }, _ =>
        {
            // Counts the steps from the moment the question is on the screen, so the answer does
            // not depend on how long the start takes.
            if (!UIBase.manager.hasInstanceOf<UI_SaveError>()) return;
            pad ??= Input.ConnectScriptedPad();
            asked++;
            // Each button is down for a single step: Right at step 140 moves to the other answer,
            // and South ten steps later confirms.
            if (isNewSave) Input.Send(pad, PadButton.Right, asked == 140);
            Input.Send(pad, PadButton.South, asked == 150);
        });
    }

    [Fact]
    public void A_dead_sector_anywhere_brings_back_the_save_before()
    {
        const int SECTOR = 512;
        foreach (var bp in new uint[] { 100, 200 })
        {
            progress.metaPlayerProfile.bp = bp;
            save();
        }
        // Read once before the loop, as each round deletes the folder's files and builds them
        // again from these two.
        var (good, older) = (File.ReadAllBytes(file), File.ReadAllBytes(file + ".bak"));
        for (var at = 0; at < good.Length; at += SECTOR)
        {
            var broken = (byte[])good.Clone();
            // Zeroes one sector, the last one perhaps shorter than 512 bytes.
            Array.Clear(broken, at, Math.Min(SECTOR, good.Length - at));
            // Also removes copies that an earlier round kept, which could otherwise help the
            // loader.
            foreach (var path in Directory.GetFiles(storage.Folder)) File.Delete(path);
            File.WriteAllBytes(storage.PathOf("QVXSave_SaveData"), broken);
            File.WriteAllBytes(storage.PathOf("QVXSave_SaveData.bak"), older);
            restart();
            load();
            // The offset stands on both sides so that a failure tells which sector went unnoticed.
            Assert.Equal((at, 100u), (at, progress.metaPlayerProfile.bp));
        }
    }

    [Fact]
    public void A_damaged_save_without_another_is_better_than_none_and_stays()
    {
        progress.metaPlayerProfile.bp = 100;
        // The file ends with its SHA-256 sum, so this flips one bit five bytes before that sum, in
        // text that still reads as JSON.
        var broken = SaveFile.write(progress.Save());
        // within a name: nobody but the sum can tell
        broken[^(SHA256.HashSizeInBytes + 5)] ^= 1;
        Assert.True(SaveFile.isDamaged(broken));
        save();
        File.WriteAllBytes(file, broken);
        restart();
        load();
        // There is no other save to prefer, so the damaged one is loaded, without an error.
        Assert.Equal((100u, true, false), (progress.metaPlayerProfile.bp, VersionInfo.useSave, VersionInfo.SaveDataLoadError));
        save();
        save();
        Assert.Contains(Directory.GetFiles(storage.Folder), path => File.ReadAllBytes(path).SequenceEqual(broken));
    }

    [Fact]
    public void Two_programs_with_one_save_lose_the_progress_of_neither()
    {
        // Each LocalSaveData stands for one program. The progress in memory is shared, so a
        // program is told apart by its slot and the number it writes.
        void play(LocalSaveData slot, uint bp)
        {
            ExternalAPIManager.saveData = slot;
            progress.metaPlayerProfile.bp = bp;
            save();
        }
        LocalSaveData open()
        {
            restart();
            load();
            return (LocalSaveData)ExternalAPIManager.saveData;
        }
        // The bp values of all files in the folder, sorted. It loads each file into the shared
        // progress, so the progress must be set again before it is saved.
        uint[] kept() => [.. Directory.GetFiles(storage.Folder).Select(path =>
        {
            progress.Load(SaveFile.read(File.ReadAllBytes(path)));
            return progress.metaPlayerProfile.bp;
        }).Order()];

        play(open(), 1);
        play(open(), 2);
        Assert.Equal([1, 2], kept());
        // Both have read the same state, and from here on neither knows what the other writes.
        var (early, late) = (open(), open());
        play(late, 10);
        play(late, 11);
        play(early, 3);
        play(early, 4);
        // 11 is the last word of the late program and must survive the two saves of the early one.
        // Its own older 10 may go.
        Assert.Superset(new HashSet<uint> { 3, 4, 11 }, kept().ToHashSet());
        play(late, 12);
        Assert.Superset(new HashSet<uint> { 3, 4, 11, 12 }, kept().ToHashSet());
        open();
        // Whoever starts next gets the save that was written last.
        Assert.Equal(12u, progress.metaPlayerProfile.bp);

        // a whole evening, in turn or as it comes
        (early, late) = (open(), open());
        var random = new Random(1);
        // The two programs alternate for the first fifty saves and then write in a random but
        // repeatable order.
        for (var bp = 100u; bp < 200; bp++) play((bp < 150 ? bp % 2 : random.Next(2)) == 0 ? early : late, bp);
        // Copies are kept for both sides, but their number stays bounded even after a hundred
        // saves.
        Assert.InRange(kept().Length, 4, 6);
        for (var bp = 200u; bp < 204; bp++) play(bp % 2 == 0 ? early : late, bp);
        Assert.Superset(new HashSet<uint> { 200, 201, 202, 203 }, kept().ToHashSet());
        // Replaces the newest save by zeros; the next start has to find another recent one.
        File.WriteAllBytes(file, new byte[512]);
        open();
        Assert.InRange(progress.metaPlayerProfile.bp, 190u, 203u);
    }

    [Fact]
    public void A_save_that_cannot_be_opened_survives_a_new_one()
    {
        progress.metaPlayerProfile.bp = 100;
        save();
        var good = File.ReadAllBytes(file);
        restart();
        // The file is intact but cannot be read, so the loader must report an error and not take
        // the save for missing.
        storage.BeforeStep = step => throw new IOException("locked by another program: " + step);
        load();
        storage.BeforeStep = null;
        Assert.True(VersionInfo.SaveDataLoadError);
        VersionInfo.useSave = true;
        save();
        save();
        // Two saves of the new game have passed through the backup, and the old file is still
        // there.
        Assert.Contains(Directory.GetFiles(storage.Folder), path => File.ReadAllBytes(path).SequenceEqual(good));
    }

    /// <summary>
    /// Throws from the call itself and not through the returned task, so the caller has to guard
    /// the call as well as the waiting.
    /// </summary>
    sealed class FailingSlot : ISaveData
    {
        public void Initialize(MetaSaveDataInit metaSaveDataInit) { }
        public bool Exists() => true;
        public Task<byte[]?> Load() => throw new InvalidOperationException("the cloud is gone");
        public Task Save(byte[] data) => throw new InvalidOperationException("the cloud is gone");
        public Task Delete() => Task.CompletedTask;
        public void Update() { }
    }

    [Fact]
    public void The_game_starts_whatever_the_storage_fails_with()
    {
        restart(new FailingSlot());
        load();
        Assert.True(VersionInfo.SaveDataLoadError);
        VersionInfo.useSave = true;
        // Passes when no exception gets out and the manager does not stay busy.
        save();
    }

    [Theory]
    [InlineData(true, true, 0u)]
    [InlineData(true, false, 0u)]
    [InlineData(false, false, 0u)]
    [InlineData(false, true, 50u)]
    public void A_new_save_or_none_can_be_asked_for(bool forceNew, bool useSave, uint bp)
    {
        progress.metaPlayerProfile.bp = 50;
        save();
        // The restart goes first because it switches useSave on.
        restart();
        (VersionInfo.DEBUG_ForceNewSaveData, VersionInfo.useSave) = (forceNew, useSave);
        load();
        // The old save is moved out of the way only when a new one is forced and saving is on.
        // With saving off nothing is loaded and the file stays in its place.
        Assert.Equal((bp, !(forceNew && useSave)), (progress.metaPlayerProfile.bp, ExternalAPIManager.saveData.Exists()));
    }

    [Fact]
    public void Behind_a_new_save_the_old_one_and_its_backup_are_kept_for_good()
    {
        foreach (var bp in new uint[] { 100, 200 })
        {
            progress.metaPlayerProfile.bp = bp;
            save();
        }
        var old = Directory.GetFiles(storage.Folder).Select(File.ReadAllBytes).ToArray();
        restart();
        VersionInfo.DEBUG_ForceNewSaveData = true;
        load();
        // Three saves fill the file and its backup with new content, so the old two must have been
        // kept elsewhere.
        for (var i = 0; i < 3; i++) save();
        var kept = Directory.GetFiles(storage.Folder).Select(File.ReadAllBytes).ToArray();
        Assert.Equal(2, old.Length);
        Assert.All(old, one => Assert.Contains(kept, other => other.SequenceEqual(one)));
    }

    [Fact]
    public void A_story_that_begins_anew_leaves_the_old_one_beside_it_and_its_songs_open()
    {
        progress.modelGameDifficulty = ModelGameDifficultyEnum.HARD;
        // Finishing the level on hard opens its song for playlists, and this has to outlast the
        // story.
        new MetaGameResult { metaLevelProgress = progress.metaStoryProgress.metaSongGroup.getMetaLevelFromOnModel(Level.VOLCAN_ENTRY_1) }.triggerComplete();
        progress.metaPlayerProfile.bp = 100;
        save();
        var old = File.ReadAllBytes(file);
        SaveGameManager.instance.ResetStory();
        for (var i = 0; i < 3; i++) save();
        // Only the story begins again; the points of the player stay.
        Assert.Equal((true, 100u), (progress.metaStoryProgress.isNewGame(), progress.metaPlayerProfile.bp));
        Assert.True(Level.VOLCAN_ENTRY_1.isUnlockedInPlaylist());
        Assert.Contains(Directory.GetFiles(storage.Folder), path => File.ReadAllBytes(path).SequenceEqual(old));
    }

    [Theory]
    [InlineData("", 0)]
    [InlineData("{\"a\":1}", 1)]
    [InlineData("Größe 音 🎵", 1)]
    [InlineData(null, 2)]
    public void The_container_gives_back_any_text(string? text, int lengthBytes)
    {
        // Null stands for 128 characters. That is the first length needing two bytes, since one
        // length byte holds seven bits, up to 127.
        text ??= new string('x', 128);
        var bytes = SaveFile.write(text);
        Assert.Equal(text, SaveFile.read(bytes));
        // The length in front decides where the text ends, so bytes after the sum do no harm.
        Assert.Equal(text, SaveFile.read([.. bytes, 1, 2, 3]));
        // as older builds wrote it
        var plain = bytes[..^SHA256.HashSizeInBytes];
        // Without the sum there is nothing to compare with, so such a file counts as whole.
        Assert.Equal((text, false), (SaveFile.read(plain), SaveFile.isDamaged(plain)));
        // The size is the UTF-8 size of the encoded text plus the length bytes, not the number of
        // characters.
        if (lengthBytes > 0) Assert.Equal(System.Text.Encoding.UTF8.GetByteCount(SimpleCrypto.EncryptDecryptXOR(text)) + lengthBytes, plain.Length);
        if (text.All(char.IsAscii)) Assert.Equal(text.Length + Math.Max(lengthBytes, 1), plain.Length);
    }

    [Fact]
    public void Without_a_length_that_fits_the_whole_block_is_text()
    {
        // The first two bytes say 1000 in groups of seven bits: 1000 is 7 * 128 + 104, low group
        // first with the high bit set. Only 200 bytes follow, so the length is not believed and
        // all 202 become text.
        var bytes = new byte[202];
        Array.Fill(bytes, (byte)'a');
        (bytes[0], bytes[1]) = (0x80 | 1000 & 0x7F, 1000 >> 7);
        Assert.Equal(bytes.Length, SaveFile.read(bytes).Length);
    }

    /// <summary>
    /// Its writes stay open until the test completes them, which lets a test act in the middle of
    /// one. Written holds the text of each.
    /// </summary>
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
            // The last source is the one just added, so every write gets a task of its own.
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
        // The three requests have started nothing yet; the first write is still open.
        Assert.Single(slot.Written);
        // Ending the first write must start the second within this call, since the next line takes
        // its source from the queue at once.
        slot.Open.Dequeue().SetResult();
        slot.Open.Dequeue().SetResult();
        Assert.Equal(2, slot.Written.Count);
        // One write answers all three requests, and it holds the last value.
        Assert.Contains("\"bp\":3", slot.Written[1].Replace(" ", ""));
        Assert.False(SaveGameManager.instance.m_IsBusy);
    }

    [Fact]
    public void A_word_stays_on_the_screen_until_a_save_works()
    {
        static bool isShown() => UIBase.manager.hasInstanceOf<SaveWarning>();
        storage.BeforeStep = _ => throw new IOException("No space left on device");
        save();
        save();
        // Two failed saves still show one warning, not one each.
        Assert.Equal(1, UIBase.manager.actorList.Count(actor => actor is SaveWarning));
        storage.BeforeStep = null;
        // it asks by itself
        for (var i = 0; i < 600; i++) UIBase.manager.update();
        finish(() => SaveGameManager.instance.m_IsBusy);
        // The warning goes away in an update after the save has worked, so one more is needed
        // here.
        UIBase.manager.update();
        Assert.False(isShown());
    }

    [Fact]
    public void A_failed_write_is_tried_once_more()
    {
        var slot = new SlowSlot();
        restart(slot);
        SaveGameManager.instance.Save();
        slot.Open.Dequeue().SetException(new IOException("full"));
        // Still busy after the first failure, because the second attempt has already begun.
        Assert.True(SaveGameManager.instance.m_IsBusy);
        slot.Open.Dequeue().SetException(new IOException("full"));
        Assert.False(SaveGameManager.instance.m_IsBusy);
        // It gives up after the second failure; the queue would otherwise hold a third write.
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
        // Text that is no number and a value that is too high both end at 1, while the number
        // written as text is read. An unknown keyboard falls back to qwerty.
        Assert.Equal(volume, settings.musicVolume);
        Assert.Equal(layout, settings.currentKBLayout.id, ignoreCase: true);
    }
}
