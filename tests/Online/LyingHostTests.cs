/*
 * Plays the complete game as machine 2 against a bare circle as machine 1, which can send any
 * packet at any time. The driver of the guest sets the pace: after each of its steps, step moves
 * the clock, carries the letters across and updates the host. playTogether brings both into the
 * same song, and the tests then tell lies or half-truths and watch what the guest makes of them.
 */
using Qvx.Studio;

namespace Qvx.Tests.Online;

/// <summary>The whole game as a guest, and a host that says whatever it likes.</summary>
public sealed class LyingHostTests : IDisposable
{
    const double STEP_MS = 1000.0 / Host.STEPS_A_SECOND;

    /// <summary>
    /// Shared by both directions; To is 1 for the host and 2 for the guest.
    /// </summary>
    readonly Queue<(int To, byte[] Bytes)> letters = new();
    readonly TestLine line;
    /// <summary>
    /// Made late in the constructor, while the guest is already running steps, which is why step
    /// must cope with its absence.
    /// </summary>
    readonly RoomCircle host = null!;
    readonly MachineLink link;
    readonly Driver guest;
    double now;

    public LyingHostTests()
    {
        GameStatics.reset();
        line = new TestLine(1, 0, 0, (_, bytes, _) => letters.Enqueue((2, bytes)));
        link = new MachineLink(2, "", step, (_, bytes, _) => letters.Enqueue((1, bytes)));
        guest = new Driver(DriveCommand.OptionsOf([]) with { Link = link });
        guest.Do("start +connect_lobby machine1 --name Bob");
        // the levels are known by now
        guest.Do("until screen UI_SeizureWarning");
        // Has to match the levels of the guest, or the room would count as one of another version
        // and turn it away.
        host = new RoomCircle(line, levels: SocketMatchmaker.sumOfLevels());
        host.open(new CircleRoom { name = "ROOM", mode = MultiplayerModeEnum.OnlineWithFriends }, "", new CircleMember { name = "Eve" });
    }

    public void Dispose()
    {
        // A static flag would stay set for the tests that follow.
        VersionInfo.DEBUG_NoHitHero = false;
        guest.Dispose();
        host?.destroy();
        GameStatics.reset();
    }

    /// <summary>After each one of the guest.</summary>
    void step()
    {
        now += STEP_MS;
        line.Tick(now);
        link.Tick(now);
        // Only as many letters as were waiting at the start. Replies posted meanwhile stay for the
        // next step; otherwise question and answer could chase each other within a single one.
        for (var left = letters.Count; left > 0; left--)
        {
            var (to, bytes) = letters.Dequeue();
            if (to == 1) line.Receive(bytes);
            else link.Receive(bytes);
        }
        host?.update();
    }

    void say(MetaMultiplayerPacket packet) => host.send(packet.toByteArray(), isReliable: true);

    /// <summary>All the way from the title into the middle of a song.</summary>
    ModelStoryCheckpoint playTogether()
    {
        var song = DirectStart.findLevel("FOX")!;
        // Nobody plays for the guest, so it must survive the song on its own.
        guest.Do("invincible on");
        guest.Do("until screen UI_PhotosensitiveMode");
        guest.Do("wait 150");
        guest.Do("confirm");
        // The room is announced again every 60 steps until the lobby is open, since the guest may
        // not be ready for the first one.
        while (!UIBase.manager.hasInstanceOf<UI_Lobby>())
        {
            guest.Do("wait 60");
            say(new MetaMultiplayerPacketRoomTopo { roomData = new() { id = $"{host.room.id}", mode = host.room.mode, seed = 1 } });
        }
        say(new MetaMultiplayerPacketLevelStart { songStarted = song.nId, rewindLeft = 3 });
        guest.Do("wait 300");
        host.agreeOnStart(song);
        guest.Do("until music 12000");
        // Puts the host at the 12 seconds the guest has just reached, so both start the test at
        // the same place.
        host.placeSong(song, 12_000);
        guest.Do("wait 60");
        return song;
    }

    [Fact]
    public void A_friend_who_is_hit_blinks_here_too()
    {
        playTogether();
        host.tell(me => me.isReady = true);
        guest.Do("wait 10");
        void haveLives(int life)
        {
            var update = new MetaMultiplayerPacketUpdateGroup();
            update.addUpdatePacket(new MetaMultiplayerPacketUpdate { px = 300, py = 300, life = life });
            say(update);
            guest.Do("wait 5");
        }
        // The guest must know of 3 lives first; only then is the 2 that follows a loss.
        for (var i = 0; i < 3; i++) haveLives(3);
        guest.Do("wait 200");
        var eve = GameScene.instance.heroManager.actorList.OfType<Hero>().Single(hero => hero.metaPlayer.clientId == host.ownId);
        haveLives(2);
        var (blinks, wasThere) = (0, true);
        for (var i = 0; i < 2 * Host.STEPS_A_SECOND; i++)
        {
            guest.Run(1);
            var isThere = eve.heroRenderer.heroMc!.visible;
            // Counts the moments of vanishing and not the steps without the hero: seen, gone,
            // gone, seen, gone makes two.
            if (wasThere && !isThere) blinks++;
            wasThere = isThere;
        }
        Assert.InRange(blinks, 4, 12);
    }

    [Fact]
    public void Whoever_still_plays_when_friends_meet_the_boss_leaves_the_song_behind()
    {
        playTogether();
        var boss = ModelStoryCheckpointEnum.ALL_MULTI.toArray().First(level => level.isBossBattle());
        say(new MetaMultiplayerPacketStartBoss { bossSong = boss });
        guest.Do("until screen UI_ChallengeBossWarning");
        guest.Do("wait 10");
        // The song must be over although the guest was still in the middle of it.
        Assert.Equal(0, Witness.Songs);
    }

    [Fact]
    public void Whoever_has_never_fallen_crosses_checkpoints_too()
    {
        playTogether();
        guest.Do("until text checkpoint");
        var told = MetaGameProgress.instance.metaBeatPointResult.pendingLvl!.ownStory!.all.Select(moment => moment.What.Deed);
        // The guest is invincible and has not fallen, yet its own story must tell of the
        // checkpoint.
        Assert.Contains(Deed.Leads, told);
    }

    [Fact]
    public void Nobody_is_thrown_back_and_forth()
    {
        var song = playTogether();
        var (position, thrownBack) = (0.0, 0);
        for (var i = 0; i < 12 * Host.STEPS_A_SECOND; i++)
        {
            // Every 6 steps the host claims another place, 13 seconds and 11 seconds in turn, and
            // so jumps back once in 12 steps. Over the whole loop that is STEPS_A_SECOND times.
            if (i % 6 == 0) host.placeSong(song, i % 12 == 0 ? 13_000 : 11_000);
            guest.Run(1);
            var next = Witness.MusicMs;
            // Counts only falls of more than half a second within one step. The guest may follow
            // the host back at least once, but at most four times.
            if (next < position - 500) thrownBack++;
            position = next;
        }
        Assert.InRange(thrownBack, 1, 4);
    }
}
