namespace Qvx.Game;

// Who is host. When one is gone, the first one of those whom it has lined up behind itself is the next one. Where a room has come apart, RoomPart decides.
public sealed partial class RoomCircle
{
    const double CALLS_EVERY = 2000, GUESTS_HEAR_WITHIN = 500, NOT_AGAIN_WITHIN = 10_000, WORD_HOLDS_FOR = 10_000;
    /// <summary>Whoever comes back hears first what friends play, and says whether that takes him through the lobby.</summary>
    const double JOINS_IN_AFTER = 2000;

    double? handsOverAt;
    double callsAt;
    /// <summary>To whom no host makes way: friends were sent there and did not get in, or he was thrown out once.</summary>
    readonly HashSet<ulong> passedBy = [];

    /// <summary>How far the run here is: 0 in a lobby, otherwise one more than songs are won.</summary>
    public Func<int> getRun = () => 0;

    /// <summary>What others hear of the part of this machine.</summary>
    internal RoomPart part => new(getRun(), members.Count(member => !member.isAway) > 1, !line.Outside.IsNone, me!.arrival, ownId);

    void updateLead(double time)
    {
        // whoever was to lead may have gone meanwhile
        if (handsOverAt != null && members[0] == me) handsOverAt = null;
        if (time >= handsOverAt) stepDown();
        if (!isIn || isLooking || time < callsAt) return;
        callsAt = time + CALLS_EVERY;
        lost.ForEach(calls.call);
        // not all notice at once that the last host has gone
        if (isHost) members.FindAll(member => member.isAway).ForEach(calls.call);
        // whoever has another address by now may still be near by
        if (isHost && lost.Count > 0) way.askAll(room.id);
    }

    /// <summary>
    /// Who is next: who plays before who still loads, and both before who waits in a lobby; then whose router has opened a port, then who came first.
    /// Only the host puts them in order, while it is there, so that nobody has to agree on anything when it is gone.
    /// </summary>
    void lineUp()
    {
        var first = members.IndexOf(me!) + 1;
        var next = members.Skip(first).OrderBy(guest => !guest.isInRun).ThenBy(guest => !plays(guest))
            .ThenBy(guest => !guest.isOpen).ThenBy(guest => guest.arrival).ToArray();
        members.RemoveRange(first, next.Length);
        members.AddRange(next);
    }

    /// <summary>Whoever has just come to the lobby is ready, but does not know yet how far the run is.</summary>
    bool plays(CircleMember guest) => guest.isReady && (guest.isInRun || !me!.isInRun) && (guest.isLevelLoaded || !me!.isLevelLoaded);

    /// <summary>Also among those who are in another part of the room.</summary>
    internal CircleMember? findAnywhere(ulong id) => find(id) ?? lost.Find(missing => missing.id == id);

    void hearFriend(FriendAnswer word)
    {
        line.SeenAt(word.SeenAt);
        learnWhere(word);
        if (isLooking)
        {
            if (word.Friend == host) hearWhileLooking(word);
            return;
        }
        calls.answerBack(word);
        if (!isHost && word.IsHost) tellOfFriend(word);
        // a new host waits until it knows who has followed, and whoever has just left may still pass for a guest
        if (isHost && handsOverAt == null && lost.Contains(word.Friend) && !members.Exists(member => member.isAway)) compareWith(word.Friend, word);
    }

    /// <summary>
    /// The way to whoever leads the other part. He alone says where he is: whoever has left is still called, and may say anything of others. One only calls
    /// where they are said to be.
    /// </summary>
    void learnWhere(FriendAnswer word)
    {
        if ((isLooking && word.Host == host!.id ? host : lost.Find(missing => missing.id == word.Host)) is not { } leader) return;
        if (!word.IsHost)
        {
            calls.tryAt(word.Inside);
            calls.tryAt(word.Outside);
            return;
        }
        // where nobody has opened a port for him he is still seen
        var outside = word.Outside.IsNone && !line.IsNear(word.From) ? word.From : word.Outside;
        if (outside.IsNone) outside = leader.outside;
        if ((leader.inside, leader.outside) == (word.Inside, outside)) return;
        (leader.inside, leader.outside, areMembersNew) = (word.Inside, outside, true);
    }

    /// <summary>Perhaps the host of this part has not found him.</summary>
    void tellOfFriend(FriendAnswer word)
    {
        begin(Kind.FriendHeard);
        CircleMember.writeAddress(writer, word.Friend.inside);
        CircleMember.writeAddress(writer, word.Friend.outside);
        line.Send(ILine.HOST, writer.written, true);
    }

    void hearOfFriend()
    {
        var (inside, outside) = (CircleMember.readAddress(reader), CircleMember.readAddress(reader));
        if (reader.isBroken) return;
        calls.tryAt(inside);
        calls.tryAt(outside);
    }

    void hearWhileLooking(FriendAnswer word)
    {
        if (word.IsHost) way.knock(word);
        // he has found a host meanwhile
        else if (findAnywhere(word.Host) is { } other && other != me && line.Now >= other.notBefore) goAloneTo(other);
    }

    void compareWith(CircleMember friend, FriendAnswer word)
    {
        // who waits in a lobby is no witness of a run
        (friend.hostNamed, friend.namedAt) = (word.Run > 0 ? word.Host : 0, line.Now);
        if (!word.IsHost || line.Now < friend.notBefore) return;
        if (!part.goesTo(new(word.Run, word.HasCompany, !word.Outside.IsNone, friend.arrival, friend.id))) return;
        if (members.Count == 1)
        {
            goAloneTo(friend);
            way.knock(word);
        }
        // all must find the door, not only the one for whom a router has opened it; and friends leave a run for no claim of a single one
        else if ((line.IsNear(word.From) || word.From.Ip == word.Outside.Ip)
            && (!part.isRunOfFriends || hasCompanyThatSaysSo(friend) || makesWayFor(friend, !word.Outside.IsNone))) takeAllTo(friend);
    }

    bool hasCompanyThatSaysSo(CircleMember friend) =>
        lost.Exists(guest => guest != friend && guest.hostNamed == friend.id && line.Now - guest.namedAt < WORD_HOLDS_FOR);

    /// <summary>Unless he lets this machine in: his door may not open, or he lies.</summary>
    void notAgain(CircleMember friend) => friend.notBefore = line.Now + NOT_AGAIN_WITHIN;

    /// <summary>As a guest.</summary>
    void goAloneTo(CircleMember friend)
    {
        members.Remove(friend);
        members.Insert(0, friend);
        lookFor(friend);
        notAgain(friend);
        if (lost.Remove(friend)) onJoined?.Invoke(friend);
        onHostChanged?.Invoke(friend);
    }

    /// <summary>Guests follow whoever is first in their list, so that is what they are told before this host goes.</summary>
    void takeAllTo(CircleMember friend)
    {
        // taken by somebody who is silent, and will soon be free
        if (door.freeSeat(friend) is var seat && seat < 0) return;
        (friend.seat, friend.isAway, friend.heardAt) = (seat, true, line.Now);
        lost.Remove(friend);
        handOverTo(friend);
        onJoined?.Invoke(friend);
    }

    void handOverTo(CircleMember friend)
    {
        members.Remove(friend);
        members.Insert(0, friend);
        notAgain(friend);
        handsOverAt = line.Now + GUESTS_HEAR_WITHIN;
        areMembersNew = true;
    }

    void makeWay()
    {
        if (handsOverAt != null || members.Count < 2 || members.Exists(member => member.isAway)) return;
        var next = members[1];
        // a song that only he still plays would take the others out of theirs
        var isWithUs = plays(next) && next.isLevelLoaded == me!.isLevelLoaded && line.Now - next.cameAt >= JOINS_IN_AFTER;
        if (isWithUs && makesWayFor(next, next.isOpen)) handOverTo(next);
    }

    /// <summary>
    /// Through a closed door nobody comes from elsewhere. Whoever was there before, and has an open one, leads again when she is back: as a guest, or with
    /// those who have found her first, and perhaps cannot be heard here.
    /// </summary>
    bool makesWayFor(CircleMember friend, bool isOpen) => isOpen && !me!.isOpen && friend.arrival < me.arrival && !passedBy.Contains(friend.id);

    /// <summary>Friends have gone on without a host that stood still. It goes after them, before it hears one by one that they have left.</summary>
    void followAfterStandstill(double time)
    {
        if (!isHost || members.Count < 2 || time - lastUpdate <= HOST_SILENT) return;
        hasStoodStill = true;
        stepDown();
    }

    void stepDown()
    {
        handsOverAt = null;
        line.Drop(ILine.EVERYBODY, GOES_ON_ELSEWHERE);
        followNextAfter(me!);
    }

    /// <summary>Who leads no more stays in the room.</summary>
    void followNextAfter(CircleMember former)
    {
        // whoever has made way stands behind the next one already, and leads again if that one is not found
        if (members[0] == former)
        {
            members.Remove(former);
            members.Add(former);
        }
        // until he lets this machine in: whoever may lead next knows, too
        if (members[0] != me) passedBy.Add(members[0].id);
        followOrLead(members[0]);
    }

    void loseHost()
    {
        var gone = host!;
        host = null;
        remove(gone);
        followOrLead(members[0]);
    }

    /// <summary>Whoever should be host now does not answer either, or does not open.</summary>
    internal void passOver()
    {
        var silent = host!;
        miss(silent);
        loseHost();
    }

    /// <summary>Others have taken it meanwhile: asking again and again would not help.</summary>
    void giveUpSeat()
    {
        var full = host!;
        passOver();
        lost.Remove(full);
    }

    void followOrLead(CircleMember next)
    {
        if (next == me) takeOver();
        else
        {
            lookFor(next);
            onHostChanged?.Invoke(next);
        }
    }

    void lookFor(CircleMember at)
    {
        host = at;
        way.follow(at);
    }

    void takeOver()
    {
        way.end(0);
        line.Drop(ILine.HOST, GOES_ON_ELSEWHERE);
        host = me;
        clock.forgetAnswers();
        door.renewSeal();
        line.Open(isForHost: true);
        line.OpenToOutside();
        locate();
        foreach (var guest in members)
        {
            if (guest == me) continue;
            (guest.isAway, guest.heardAt) = (true, line.Now);
            // their routers let in only whom they have heard of, and mine does the same
            calls.call(guest);
        }
        callsAt = line.Now + GUESTS_HEAR_WITHIN;
        areMembersNew = true;
        // a new host decides anew
        unsent.Clear();
        Log.Tell($"The room goes on here: {code}");
        onHostChanged?.Invoke(me!);
    }
}
