/*
 * Follows a song from its JSON text to the ordered list of entries that is played, and back
 * through its stored form. Decoding fills the layers, expands groups into single entries, sorts
 * all by time and numbers them in idInSong. The tests then check the parts on their own: ties, the
 * limit on groups, broken entries, selections and the numbering of layers.
 */
namespace Qvx.Tests.Timeline;

public class MetaSongTests
{
    /// <summary>Two layers as a tool writes them: values bare or in dictionaries, an unknown type, a group of four squares, ties.</summary>
    const string SONG =
        """
        {
          "songName": "Test Tune",
          "layer0": {
            "spawn0": { "modelSpawn": "Beam", "params": {
              "timeline": { "timeInMs": "4000", "warningTime": "2000", "outroTime": "350", "modelUnique": "unique2", "name": "boss" },
              "pos": { "x": "640", "y": "300+30*2", "xRandomMargin": 20 },
              "modelSide": { "value": "left" }, "size": 120, "visual": { "value": "ENEMY_BEAM_2_ANIM" } } },
            "spawn1": { "modelSpawn": "NoSuchThing", "params": {} },
            "spawn2": { "modelSpawn": "CheckPoint", "params": {
              "timeline": { "timeInMs": "9000", "warningTime": "5000", "outroTime": "0", "modelUnique": "unique1", "name": "" }, "modelBackground": "3" } }
          },
          "layer1": {
            "spawn0": { "modelSpawn": "EnemyGroupCreator", "params": {
              "timeline": { "timeInMs": "1001", "warningTime": "1", "outroTime": "1000", "modelUnique": "unique1", "name": "" },
              "pos": { "x": "12.5", "y": "100" }, "num": 4, "start": -3, "step": 2, "limitToOutro": "1",
              "enemySelect": { "value":
        "{\"modelSpawn\":\"Square\",\"params\":{\"timeline\":{\"timeInMs\":\"[i]*200\",\"warningTime\":\"50\"},\"pos\":{\"x\":\"[x]+[i]\",\"y\":\"[y]\"}}}"
              } } },
            "spawn1": { "modelSpawn": "Bomb", "params": { "timeline": { "timeInMs": "3000", "warningTime": "1000", "outroTime": "500" } } }
          }
        }
        """;

    /// <summary>
    /// Decoding alone leaves allSpawnsInOrder ready to read; no refresh is needed after it.
    /// </summary>
    static MetaSong decode(string json)
    {
        var song = new MetaSong();
        song.decode(DataManager.stringToDictionnary(json));
        return song;
    }

    /// <summary>
    /// One line for each entry, easy to compare. The x stays empty where the type has no position,
    /// as with a checkpoint.
    /// </summary>
    static string[] describe(MetaSong song) =>
    [
        .. song.allSpawnsInOrder!.Select(e =>
            $"{e.idInSong} {e.modelSpawn.id} {e.getTimeline().time()} -{e.getTimeline().warningAsNumber()} "
                + $"x{e.metaParams.getPosition()?.xAsNumber()} r{e.randomOffset}"),
    ];

    [Fact]
    public void A_written_song_is_expanded_and_ordered()
    {
        var song = decode(SONG);
        // The squares fit i = 0, 2 and 4, despite the start of -3. Their time is the group's
        // start, 1001 - 1 = 1000, plus 200 * i, plus their own warning of 50: for i = 2 that is
        // 1450. Their x is 12 + i, from 12.5 without its fraction. The fourth, i = 6, would come
        // at 2250, past the group's end at 2001, and is left out. The unknown type vanishes and
        // takes no number.
        Assert.Equal(
        [
            "0 Square 1050 -50 x12 r0",
            "1 Square 1450 -50 x14 r2",
            "2 Square 1850 -50 x16 r4",
            "3 Bomb 3000 -1000 x0 r0",
            "4 Beam 4000 -2000 x640 r0",
            "5 CheckPoint 9000 -5000 x r0",
        ], describe(song));
        Assert.Same(song.allSpawnsInOrder![5], Assert.Single(song.allCheckPoints));

        var beam = song.allSpawnsInOrder[4].metaParams;
        Assert.Equal((120, 360, "left"), (beam.getNumber(ModelParamEnum.SIZE), beam.getPosition()!.yAsNumber(), beam.getSide().id));
        // A missing parameter reads as 0, and a value wrapped in a dictionary reads like a bare
        // one.
        Assert.Equal((0, "ENEMY_BEAM_2_ANIM"), (beam.getNumberStr("nothing"), beam.getStringStr("visual")));
        Assert.True(beam.getTimeline().modelUnique.isDestroyByName());
        // The text does not mention this parameter; the type's default fills it in.
        Assert.True(beam.getBool(ModelParamEnum.AUTO_SHAKE_CAM));
    }

    [Fact]
    public void A_stored_song_comes_back_as_it_was()
    {
        var song = decode(SONG);
        // Size is not among a square's own parameters, so this shows that an added one is stored
        // too.
        song.allSpawnsInOrder![0].metaParams.setStringToKey(ModelParamEnum.SIZE, "5");
        var loaded = SongFile.read(SongFile.write(song));
        var level = ModelStoryCheckpointEnum.TUTO_1;
        level.SetMetaSong(loaded);

        Assert.Same(level, loaded.modelSong);
        Assert.Equal(describe(song), describe(loaded));
        for (var i = 0; i < song.allSpawnsInOrder.Count; i++)
        {
            var (stored, back) = (song.allSpawnsInOrder[i], loaded.allSpawnsInOrder![i]);
            Assert.Equal(Json.Write(stored.encode()), Json.Write(back.encode()));
            // The encoded texts could agree while the numbers read from them differ, so both are
            // compared.
            Assert.Equal(
                stored.metaParams.metaParams.Select(p => p.getSimpleValueAsNumber()),
                back.metaParams.metaParams.Select(p => p.getSimpleValueAsNumber()));
            // The timeline must be the first parameter itself and not a copy, or a change to one
            // would miss the other.
            Assert.Same(back.getTimeline(), back.metaParams.metaParams[0]);
        }
        Assert.True(loaded.isLastCheckPoint(loaded.allSpawnsInOrder![5]));
        // Checkpoints are compared by identity: an equal clone is not the last one.
        Assert.False(loaded.isLastCheckPoint(loaded.allSpawnsInOrder[5].cloneWithRef()));
        Assert.Equal(9000, loaded.getEndOfSong());
        // The level is shared by all tests in the process, so the song must be taken off it again.
        level.SetMetaSong(null);
    }

    [Fact]
    public void Ties_keep_the_order_of_their_layers()
    {
        var song = new MetaSong();
        // The x tells the equal entries apart. There are 40 because .NET's unstable sort handles
        // up to 16 by insertion, which keeps ties in order by chance; a shorter list would prove
        // nothing.
        for (var i = 0; i < 40; i++)
        {
            var entry = MetaSpawn.createInTime(ModelSpawnEnum.SQUARE, 100);
            entry.metaParams.setX(i);
            song.metaLayerGroup!.getAt(0)!.addSpawn(entry);
        }
        song.refreshAllSpawnInOrder();
        Assert.Equal(Enumerable.Range(0, 40).Select(i => (float)i), song.allSpawnsInOrder!.Select(e => e.metaParams.getPosition()!.xAsNumber()));
    }

    [Fact]
    public void A_huge_group_is_cut()
    {
        var group = MetaSpawn.createInTime(ModelSpawnEnum.ENEMY_GROUP_CREATOR, 100);
        group.metaParams.setNumberToParam(ModelParamEnum.NUM, 1e12f);
        // Two steps of this size already exceed an int, and the number above is far beyond one;
        // the group must still end, at 10 000 entries.
        group.metaParams.getMetaParamStr("step").setValue("2000000000");
        group.metaParams.getMetaParam(ModelParamEnum.ENEMY_SELECT).setValue("""{"modelSpawn":"Bomb","params":{}}""");
        List<MetaSpawn> output = [];
        EnemyGroupCreator.extractEnemyGroup(0, group, output);
        Assert.Equal(10_000, output.Count);
    }

    [Fact]
    public void Entries_without_a_timeline_are_left_out_before_the_rest_is_numbered()
    {
        // An empty parameter list leaves this entry without a timeline, so it has no time to be
        // sorted by.
        var broken = new MetaSpawn(ModelSpawnEnum.BOMB.indexInEnum, new MetaSpawnParamGroup(ModelSpawnEnum.BOMB.indexInEnum, []));
        var checkpoint = new MetaSpawn(ModelSpawnEnum.CHECKPOINT) { idInSong = 1 };
        var song = new MetaSong([broken, checkpoint]);
        song.RefreshReferences();
        Assert.Same(checkpoint, Assert.Single(song.allSpawnsInOrder!));
        Assert.Same(checkpoint, Assert.Single(song.allCheckPoints));
        // The checkpoint came second, with number 1, and moves up to 0 since the broken entry is
        // removed first.
        Assert.Equal(0, checkpoint.idInSong);
    }

    [Fact]
    public void A_selection_is_changed_together()
    {
        MetaSpawn late = MetaSpawn.createInTime(ModelSpawnEnum.SQUARE, 900), early = MetaSpawn.createInTime(ModelSpawnEnum.BOMB, 100);
        var selection = new MetaSpawnGroup();
        // The entry given twice is taken once, or 900 would appear twice below.
        selection.addArray(new([late, early, late]));
        selection.copyParamToAll(new MetaParam("speed", "7"));
        selection.sortByTime();
        var values = new VectorFlash<float>();
        selection.timeMsValues(values);
        Assert.Equal([100, 900], values.toArray());
        selection.getValuesOfSimpleParam(values, ModelParamEnum.SPEED);
        // The bomb, now first, still reads 0: the copied speed reached the square, whose type has
        // that parameter. The list is emptied by each call, so the times are gone.
        Assert.Equal([0, 7], values.toArray());
    }

    [Fact]
    public void Layers_stay_numbered()
    {
        var layers = new MetaSong().metaLayerGroup!;
        var entry = new MetaSpawn(ModelSpawnEnum.BOMB);
        layers.getAt(2)!.addSpawn(entry);
        Assert.Equal(2, entry.encodeForLevelEditor()["layerId"]);
        layers.removeLayer(layers.getAt(1)!);
        // The layers after the removed one move up, so the entry's layer 2 is now 1, and a shift
        // of -1 brings it to 0.
        Assert.Equal([0, 1], layers.metaLayers.Select(l => l.index));
        layers.setLayerOfMetaSpawnWithMod(entry, -1);
        Assert.True(layers.getAt(0)!.hasSpawn(entry) && !layers.getAt(1)!.hasSpawn(entry));
    }
}
