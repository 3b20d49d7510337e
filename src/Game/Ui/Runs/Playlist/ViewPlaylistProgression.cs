/*
 * Fills four song name views from one challenge result and places a marker on a frame timeline.
 * setMeta comes first: it stores the result that setSongWithIndexOffset reads, and sets the frame
 * that the start methods add to.
 */
namespace Qvx.Game;

/// <summary>Four songs of the playlist, and a marker that hops from one to the next.</summary>
public class ViewPlaylistProgression : ViewBase
{
    const int HOP = 98, HALF_HOP = 50, SECOND = 99, THIRD = 198;

    public readonly LogicGotoFrame logicProgressTriangle;
    readonly ViewPlaylistSongName[] songs;
    MetaBeatPointChallengeResult? metaResult;

    public ViewPlaylistProgression(Actor actor, DisplayObject? visual) : base(actor, visual)
    {
        logicProgressTriangle = actor.addComponent(new LogicGotoFrame(1, visualMc));
        songs = [.. Enumerable.Range(1, 4).Select(i => new ViewPlaylistSongName(actor, child($"songMc{i}")))];
    }

    public void setMeta(MetaBeatPointChallengeResult result)
    {
        metaResult = result;
        // One song done gives frame 1, two give 99, and any other count gives 198.
        logicProgressTriangle.quickGoto(result.isOnlyFirstLvlCompleted() ? 1 : result.hasExactlyXLevelCompleted(2) ? SECOND : THIRD);
        // Up to three done, the window starts at song 0. With five done it starts at index 2 and
        // shows 2 to 5, so the last finished song stays in the third slot.
        setSongWithIndexOffset(Math.Max(0, result.getNumCompleted() - 3));
    }

    public void setSongWithIndexOffset(int offset)
    {
        for (var i = 0; i < songs.Length; i++)
        {
            songs[i].modelSong = metaResult!.getModelSoundtrackOfIndex(offset + i);
            songs[i].refresh();
        }
    }

    public void startProgressAnim() => logicProgressTriangle.frame += HOP;
    public void startProgressAnimNoComplete() => logicProgressTriangle.frame += HALF_HOP;
    public void quickGoto() => logicProgressTriangle.quickGoto();
    public void animDance() => EffectKickBackUI.addToActor(actor!, visualRaw!, 0, -5);
}
