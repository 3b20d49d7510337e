/*
 * Checks the packet format and several rules around online play. A packet is written by
 * toByteArray, an empty one of the same kind comes from modelPacket.record, and fromByteArray
 * fills it or answers false. examples() supplies the packets for the round trip and for the
 * damaged input. The other tests cover room codes, the saved last room, router addresses and the
 * order of player records. Static game state is reset around each test.
 */
namespace Qvx.Tests.Online;

/// <summary>What travels between machines, byte by byte, and what becomes of everything else.</summary>
public sealed class PacketTests : IDisposable
{
    public PacketTests() => GameStatics.reset();
    public void Dispose() => GameStatics.reset();

    static ModelStoryCheckpoint song => ModelStoryCheckpointEnum.ALL_MULTI[0];

    /// <summary>
    /// The group with two updates must stay at index 0, since two tests pick it by position. A
    /// field left at its default would come back equal even if it were not written, so a new field
    /// deserves a value of its own here.
    /// </summary>
    static MetaMultiplayerPacket[] examples()
    {
        var group = new MetaMultiplayerPacketUpdateGroup { clientId = 7, musicPos = 1234, inLobby = true };
        group.addUpdatePacket(new MetaMultiplayerPacketUpdate { px = 3, py = -4, hasDashed = true, life = 2 });
        group.addUpdatePacket(new MetaMultiplayerPacketUpdate { clientId = 99, isHitted = true });
        var votes = new MetaMultiplayerPacketSendVotes { clientId = 7 };
        votes.votesInId.AddRange([song.id!, song.id!]);
        var offer = new MetaMultiplayerPacketVoteStarted();
        offer.m_songsForVote.AddRange([song, song, song]);
        var room = new MultiplayerRoomData { mode = MultiplayerModeEnum.OnlineWithFriends, id = "12", seed = -5, diff = 1, songsPlayedInRun = [3, 9] };
        var story = new SongStory();
        story.add(1000.5, Deed.Returns, 0);
        story.add(2000, Deed.Rescues, 0, 8, 5);
        return [
            group, votes, offer, new MetaMultiplayerPacketCheckpoint { checkPointPos = 40_000 }, new MetaMultiplayerPacketResurrectPlayer { playerId = 1 },
            new MetaMultiplayerPacketRewind { rewindLeft = 2 }, new MetaMultiplayerPacketLevelStart { songStarted = song.nId, rewindLeft = 3 },
            new MetaMultiplayerPacketLobbyUpdate { waitTimeLeft = 7.5f }, new MetaMultiplayerPacketStartBoss { bossSong = song },
            new MetaMultiplayerPacketVoteWinner { modelSong = song }, new MetaMultiplayerPacketRoomData { roomData = room },
            new MetaMultiplayerPacketRoomTopo { roomData = room }, new MetaMultiplayerPacketPing(),
            new MetaMultiplayerPacketRibbonsAwarded { clientId = 7, awardedRibbons = new() { [1] = [4, 5] }, awardedRanks = new() { [1] = 2 }, story = story }];
    }

    [Fact]
    public void Bytes_are_those_that_every_version_understands()
    {
        // Two bytes of packet id come first, low byte first (0x13 is 19), then eight bytes of
        // client id.
        Assert.Equal("13000500000000000000", Convert.ToHexString(new MetaMultiplayerPacketPing { clientId = 5 }.toByteArray()));
        // Id 16 and client 5, then 0x0102 as 02 01 and 3 as 03 00: the last two fields take two
        // bytes each, again low byte first.
        Assert.Equal("100005000000000000000201" + "0300",
            Convert.ToHexString(new MetaMultiplayerPacketLevelStart { clientId = 5, songStarted = 0x0102, rewindLeft = 3 }.toByteArray()));
        Assert.Equal(19, new MetaMultiplayerPacketUpdateGroup().toByteArray().Length);
        // An empty group takes 19 bytes and an update 28, so the two updates of the example make
        // 75.
        Assert.Equal(19 + 2 * 28, examples()[0].toByteArray().Length);
        var writer = new PacketWriter();
        writer.writeText(new string('a', 200));
        // The length goes ahead in groups of seven bits, lowest first, and a set top bit says that
        // more follow: 200 is 72 + 1 * 128, so 72 + 0x80 gives 0xC8, and then comes 1.
        Assert.Equal([0xC8, 1], writer.written[..2].ToArray());
    }

    [Fact]
    public void Every_kind_comes_back_as_it_was_sent()
    {
        // Comparing bytes covers whatever is written without naming the fields: a value that the
        // reader drops shows up as a difference when the copy is written again.
        foreach (var packet in examples())
        {
            var copy = packet.modelPacket.record!();
            Assert.True(copy.fromByteArray(new PacketReader(packet.toByteArray())), packet.modelPacket.id);
            // the topology is written from the slots of this machine
            if (packet is not MetaMultiplayerPacketUpdateGroup and not MetaMultiplayerPacketRoomTopo)
                Assert.Equal(packet.toByteArray(), copy.toByteArray());
        }
        // The group is left out of the comparison above, so a few fields are checked here. The
        // second update was given client 99 and comes back with 7, the id of its group.
        var group = new MetaMultiplayerPacketUpdateGroup();
        group.fromByteArray(new PacketReader(examples()[0].toByteArray()));
        Assert.Equal((1234, true, 7ul, -4f), (group.musicPos, group.inLobby, group.updatePackets[1].clientId, group.updatePackets[0].py));
    }

    /// <summary>Cut off, and with any one byte replaced: it may be refused, but it must never harm.</summary>
    [Fact]
    public void Nobody_reads_past_the_end()
    {
        // A fixed seed makes a failure come back in the same place on the next run.
        var random = new Random(1);
        foreach (var packet in examples())
        {
            var bytes = packet.toByteArray();
            var copy = packet.modelPacket.record!();
            // No shorter piece may pass, from zero bytes up to one less than the whole. One copy
            // serves for all tries, so it has to bear being partly filled by an earlier one.
            for (var length = 0; length < bytes.Length; length++) Assert.False(copy.fromByteArray(new PacketReader(bytes.AsSpan(0, length))));
            for (var i = 0; i < 2000; i++)
            {
                var broken = (byte[])bytes.Clone();
                broken[random.Next(bytes.Length)] = (byte)random.Next(256);
                // The answer is ignored, since a changed byte may still leave a valid packet; only
                // an exception fails the test.
                copy.fromByteArray(new PacketReader(broken));
            }
        }
    }

    /// <summary>
    /// Each row spoils one value: not a number, infinite, too far away, and life below or above
    /// what is accepted. The writer lets them through, so the refusal has to come from
    /// fromByteArray.
    /// </summary>
    [Theory]
    [InlineData(float.NaN, 0, 3)]
    [InlineData(float.PositiveInfinity, 0, 3)]
    [InlineData(0, 200_000, 3)]
    [InlineData(0, 0, -1)]
    [InlineData(0, 0, 999)]
    public void Impossible_heroes_are_refused(float x, float y, float life)
    {
        var packet = new MetaMultiplayerPacketUpdate { px = x, py = y, life = life };
        Assert.False(new MetaMultiplayerPacketUpdate().fromByteArray(new PacketReader(packet.toByteArray())));
    }

    /// <summary>
    /// Two songs are written without complaint and refused on reading, while the three songs in
    /// examples() pass.
    /// </summary>
    [Fact]
    public void An_offer_of_two_songs_is_none()
    {
        var offer = new MetaMultiplayerPacketVoteStarted();
        offer.m_songsForVote.AddRange([song, song]);
        Assert.False(new MetaMultiplayerPacketVoteStarted().fromByteArray(new PacketReader(offer.toByteArray())));
    }

    [Fact]
    public void Kinds_are_told_apart_by_number()
    {
        Assert.Same(ModelPacketEnum.LOBBY_UPDATE, ModelPacketEnum.getFromId("LobbyUpdate"));
        Assert.Same(ModelPacketEnum.REWIND, ModelPacketEnum.getFromPacketId(18));
        Assert.Equal("errorGettingLobbyData", ModelSteamErrorEnum.ALL[22].id);
        // A kind's packetId must equal its place in ALL, so a new kind belongs at the end; put in
        // between, it would change the numbers of those behind it on the wire.
        Assert.All(ModelPacketEnum.ALL, (row, i) => Assert.Equal(i, row.packetId));
    }

    [Fact]
    public void A_code_finds_every_wrong_letter_and_every_swap()
    {
        var random = new Random(1);
        for (var room = 0; room < 200; room++)
        {
            // Upper bounds are exclusive: addresses run from 1 to 0xFFFFFFFF and ports from
            // FIRST_PORT to FIRST_PORT + PORTS - 1.
            var address = new LineAddress((uint)random.NextInt64(1, 1L << 32), (ushort)(LineAddress.FIRST_PORT + random.Next(LineAddress.PORTS)));
            var invitation = new Invitation(address, random.Next(RoomCode.SECRETS));
            var code = RoomCode.Write(invitation);
            Assert.Equal((RoomCode.LENGTH, invitation), (code.Length, RoomCode.Read(code.ToLowerInvariant())));
            // At each position the 31 other letters of the alphabet are tried, and each must make
            // the whole code unreadable instead of leading to another room.
            for (var i = 0; i < code.Length; i++)
            {
                foreach (var letter in "0123456789ABCDEFGHJKMNPQRSTVWXYZ")
                    if (letter != code[i])
                        Assert.True(RoomCode.Read(code[..i] + letter + code[(i + 1)..]).IsNone);
                // Equal neighbours are skipped, because swapping them gives the same valid code
                // again.
                if (i > 0 && code[i] != code[i - 1]) Assert.True(RoomCode.Read(code[..(i - 1)] + code[i] + code[i - 1] + code[(i + 1)..]).IsNone);
            }
        }
    }

    [Fact]
    public void Friends_who_come_and_go_wait_for_no_disk()
    {
        var before = Storage.Player;
        var slow = Storage.Player = new Storage(Directory.CreateTempSubdirectory("qvx").FullName);
        using var disk = new ManualResetEventSlim();
        // Holds the write step until the event is set, or for 5 seconds at most; other steps wait
        // for zero time and go on. If write() waited for the disk, the folder would no longer be
        // empty below.
        slow.BeforeStep = step => disk.Wait(step == "write" ? 5000 : 0);
        try
        {
            foreach (var friend in new[] { "Bob", "Eve" })
                new LastRoom { identity = new byte[LastRoom.IDENTITY], friends = [new CircleMember { name = friend }] }.write();
            Assert.Empty(Directory.GetFiles(slow.Folder));
            // There is no file yet, so this answer comes from what is still waiting to be written,
            // and the later of the two writes wins.
            Assert.Equal("Eve", LastRoom.read()?.friends[0].name);
            disk.Set();
            Assert.True(SpinWait.SpinUntil(() => Storage.IsIdle, 5000));
            // A new Storage on the same folder has nothing waiting in memory, so this read has to
            // come from the file.
            Storage.Player = new Storage(slow.Folder);
            Assert.Equal("Eve", LastRoom.read()?.friends[0].name);
            LastRoom.forget();
            Assert.Null(LastRoom.read());
        }
        finally
        {
            // Pending writes must end before the folder is deleted beneath them.
            SpinWait.SpinUntil(() => Storage.IsIdle);
            Storage.Player = before;
            Directory.Delete(slow.Folder, recursive: true);
        }
    }

    /// <summary>
    /// Private ranges, the range that providers share among their customers and the zero address
    /// count as not public. The row with 172.20 shows that the private part of 172 does not end at
    /// 172.16.
    /// </summary>
    [Theory]
    [InlineData("192.168.1.2", false)]
    [InlineData("100.64.0.1", false)]
    [InlineData("0.0.0.0", false)]
    [InlineData("172.20.0.1", false)]
    [InlineData("203.0.113.9", true)]
    public void A_router_behind_a_router_lets_nobody_in(string address, bool isPublic) =>
        Assert.Equal(isPublic, RouterPort.IsPublic(LineAddress.From(new(System.Net.IPAddress.Parse(address), 1))));

    [Fact]
    public void Records_stay_in_an_order_that_all_machines_share()
    {
        var group = new MetaMultiplayerHeroGroup();
        MultiplayerClient seven = new() { clientId = 7 }, three = new() { clientId = 3 };
        var first = group.addPlayer(seven, 1, ModelPlayerEnum.PLAYER_1);
        group.addPlayer(three, 0, ModelPlayerEnum.PLAYER_2);
        group.addPlayer(seven, 0, ModelPlayerEnum.PLAYER_3);
        // The same client and player number give back the existing record, whatever model is
        // passed, so four calls leave three records.
        Assert.Same(first, group.addPlayer(seven, 1, ModelPlayerEnum.PLAYER_4));
        // Sorted by client id and then by player number, independent of the order of adding: (7,
        // 1) was added first and stands last.
        Assert.Equal([(3, 0), (7, 0), (7, 1)], group.metas.Select(record => ((int)record.metaClient.clientId, record.playerID)));
        // Twelve updates go in and nine are kept, with the newest, px 11, as the last packet.
        for (var i = 0; i < 12; i++) first.decodeUpdatePacket(new MetaMultiplayerPacketUpdate { px = i });
        Assert.Equal((9, 11f), (first.lastReceivedPacket.packetList.Count, first.getLastPacket()!.px));
        // True says that something was removed: both records of client 7 go and the one of client
        // 3 stays.
        Assert.True(group.removePlayersIfClientNotIn([three]));
        Assert.Single(group.metas);
    }
}
