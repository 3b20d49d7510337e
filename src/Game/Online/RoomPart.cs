namespace Qvx.Game;

/// <summary>
/// A room, or a part of one: where a line breaks, both sides go on with a host of their own. When they hear each other again one host goes to the other,
/// with all who are with it. Both compare the same, each for itself, and so choose the same.
/// </summary>
/// <param name="Run">0 in a lobby, otherwise one more than songs are won.</param>
/// <param name="HasCompany">The host is not alone.</param>
/// <param name="IsOpen">Its router lets in friends from everywhere.</param>
/// <param name="Arrival">How many had come into the room before its host.</param>
/// <param name="Host">His number, so that two parts are never alike.</param>
readonly record struct RoomPart(int Run, bool HasCompany, bool IsOpen, int Arrival, ulong Host)
{
    public bool goesTo(RoomPart other) => worth.CompareTo(other.worth) < 0;

    /// <summary>
    /// Nobody leaves a run for a lobby, nor friends for somebody who plays alone. Of two who play alone the one who has won more stays where he is.
    /// In all else the one who can be found does, and then the one who was there first. But friends cannot all follow to a closed door, so whoever is alone
    /// comes to theirs.
    /// </summary>
    (int, int, bool, bool, int, ulong) worth =>
        (Run == 0 ? 0 : HasCompany ? 2 : 1, HasCompany ? 0 : Run, IsOpen, !IsOpen && HasCompany, -Arrival, ~Host);

    public bool isRunOfFriends => Run > 0 && HasCompany;
}
