/*
 * Translates attacks of particular songs into discs and bands on the shared list of threats, which
 * DangerAt later sums up. addEffect picks the shape by the type of the spawn, with times in steps
 * from now, and answers whether a case took it. both and addBone build on band for lines that run
 * two ways or between two points. Since the positions are those of this moment, the threats have
 * to be built anew as things move.
 */
namespace Qvx.Studio;

/// <summary>The attacks that grow out of single songs.</summary>
partial class Foresight
{
    /// <summary>
    /// True means that a case matched, even if it added no threat. A spawn that fails a guard, such
    /// as to &gt; 0, goes on to the later cases and can end at false.
    /// </summary>
    bool addEffect(Spawn spawn, float from, float to)
    {
        float x = spawn.px, y = spawn.py, turn = spawn.renderComponent?.animView.rotation ?? 0;
        switch (spawn)
        {
            case FxSquareAppearPreParadise piece when to > 0:
                disc(x, y, piece.size * 0.6f, from, to);
                break;
            // The list must not be empty, as the last piece tells when the rod strikes. The wiggle
            // widens the band by its absolute size, so both directions of the sway are covered.
            case FxLineOfRoundSpikes { allSquares: { Count: > 0 } pieces } rod when pieces[^1].target is AppearingPiece last:
                band(x, y, rod.rotation, rod.size * 0.6f + MathF.Abs(rod.wiggle), strikesIn(last), FOREVER, rod.rotationSpeed, pieces.Count * rod.distBetween);
                break;
            case FxHexagonLine line:
                // Here a frame counts as a step: at frame 100 it hurts from 20 to 50 steps from
                // now. Past frame 120 the start is negative, which means that it hurts already.
                var frame = line.renderComponent!.animView.getCurrentFrame();
                both(x, y, turn, 28, 120 - frame, 150 - frame);
                break;
            // Once the warning is over and it is not striking, nothing is added, but the spawn
            // still counts as handled.
            case TryThisBlackHole hole:
                // it may open where it is, or a little further on
                if (hole.isStriking() || !hole.logicWarning.simpleTimer.isCompleted()) disc(x, y, 190 * hole.size, 0, FOREVER);
                break;
            case LastTile_Spike bar:
                // The start sinks with the frames, from 20 steps at frame 41 to 0 at frame 61.
                // Scale stretches width and length alike.
                band(x, y, bar.rotationOffset, bar.radius * bar.scale, 61 - bar.renderComponent!.animView.getCurrentFrame(), FOREVER, length: 780 * bar.scale);
                break;
            case FxSpectrumBar row:
                band(x, y, row.rotation, 32 * row.size, 0, to, length: (row.widthOffset + row.widthRandom) * row.size);
                break;
            case FxPiston piston:
                // Size 100 gives a band 52 to either side and 370 long.
                band(x, y, turn, 52 * piston.size / 100, 0, FOREVER, length: 3.7f * piston.size);
                break;
            case FxPlus plus:
                disc(x, y, plus.size, 0, FOREVER);
                break;
            case FxBubble:
                disc(x, y, 130, from, from + 30);
                break;
            case FxShootingStar star:
                addFlying(star, 100);
                break;
            case FxDerirDiamond diamond:
                disc(x, y, 60 * diamond.scale, from, FOREVER);
                break;
            case FxChaosGame game:
                disc(x, y, game.size * 0.55f, 0, to);
                // Each band starts in the middle and is game.size long, however far away its
                // corner is.
                foreach (var corner in game.randomPoints) band(x, y, MyMath.GetRotation(corner.x, x, corner.y, y), 70, 0, to, length: game.size);
                break;
            case FxLunarWhale whale:
                // Two overlapping discs stand for the long body until it bursts at to; then one
                // large disc takes over for timeExploding, turned from milliseconds into steps.
                disc(x - 90, y, 125, from, to);
                disc(x + 90, y, 125, from, to);
                disc(x, y, 5.5f * whale.size, to, to + whale.timeExploding * EngineTime.STEPS_PER_SECOND / 1000);
                break;
            case FxLunarWhaleExplosion { logicGroup: { destroyed: false } pieces } burst:
                // What is left of the tween divided by its progress a step: at 0.25 with an ease
                // of 0.05, 0.75 / 0.05 = 15 steps. A destroyed group does not match.
                disc(x, y, 5.5f * burst.size, 0, (1 - pieces.prct) / pieces.tweenNumber.ease);
                break;
            case FxLunarWhaleBar bar:
                both(x, y, turn, 34, from, to + 20);
                break;
            default:
                return false;
        }
        return true;
    }

    /// <summary>
    /// A band runs one way only from its point, so a line through the middle takes two, and covers
    /// twice the length given.
    /// </summary>
    void both(float x, float y, float degrees, float radius, float from, float to, float length = 2000)
    {
        band(x, y, degrees, radius, from, to, length: length);
        band(x, y, degrees + 180, radius, from, to, length: length);
    }

    /// <summary>It turns and grows, so only the next moments are sure.</summary>
    void addBone(FxBoneSkeletonBeamLink bone)
    {
        const int sure = 40;
        float dx = bone.p2.x - bone.p1.x, dy = bone.p2.y - bone.p1.y;
        // The band begins at p1 and reaches 60 px beyond p2, so a bone of 200 px is covered for
        // 260.
        band(bone.p1.x, bone.p1.y, MyMath.GetRotationFromVelocity(dx, dy), 40, 0, sure, length: MathF.Sqrt(dx * dx + dy * dy) + 60);
    }
}
