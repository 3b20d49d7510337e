/*
 * Describes blasts, closing rings and turning beams as threats, and holds the helpers that the
 * other parts of Foresight share. addOther chooses by type and adds nothing for a spawn it does
 * not match. band, disc and steps write to the common list, where DangerAt finds them, counting
 * each threat from 6 steps before its start to 3 after its end. strikesIn turns the frames of an
 * animation into such steps.
 */
namespace Qvx.Studio;

/// <summary>Blasts, things that close in and things that turn.</summary>
partial class Foresight
{
    /// <summary>
    /// Never passed by a step count, even with the allowance in DangerAt, so such a threat lasts
    /// until the list is cleared.
    /// </summary>
    const float FOREVER = float.MaxValue;

    void addOther(Spawn spawn, float from, float to)
    {
        float x = spawn.px, y = spawn.py, turn = spawn.renderComponent?.animView.rotation ?? 0;
        switch (spawn)
        {
            case BombShockwavePart:
                band(x, y, turn + 180, 50, from, to);
                break;
            case BombShockwaveGroup group:
                steps(x, y, group.modelSide.getAngle(), -7, 7, from);
                break;
            // Centred on the warning, not on the bomb, and only to one side: 14 bars from the
            // middle to 1300 px left, where the group above has 15 around its middle.
            case Bomb { fxWarning: { } warning }:
                steps(warning.px, warning.py, 90, -13, 0, 0);
                break;
            case RoundWall:
                band(x, y, turn + 180, 16, from, FOREVER);
                break;
            case SquareAppearStay stay:
                disc(x, y, stay.size * 0.5f, 0, FOREVER);
                break;
            case SquareWave wave when to > 0:
                disc(x, y, 105 * wave.scale, from, to);
                break;
            case Shockwave wave:
                addFlying(wave, 40 * wave.renderComponent!.animView.scaleX);
                break;
            // Both rings carry IsOutside, which disc does not set, so they are added directly.
            // This one counts from now on, the next only after its warning.
            case RingShrink when to > 0:
                threats.Add(new(x, y, 0, 0, 100, 0, 0, to, 0) { IsOutside = true });
                break;
            case CircleFromEdges circle when to > 0:
                threats.Add(new(x, y, 0, 0, 218 * circle.scale, 0, from, to, 0) { IsOutside = true });
                break;
            // Two wide bands back to back, in force from now on, although from may still lie
            // ahead.
            case BorderAppearSlow when to > 0:
                band(x, y, turn + 90, 180, 0, to);
                band(x, y, turn - 90, 180, 0, to);
                break;
            // Four rays a quarter turn apart. The speed is scaled by 0.01 here, but taken as it is
            // for LazerRotate.
            case Laser4 laser when to > 0:
                for (var ray = 0; ray < 360; ray += 90) band(x, y, turn + ray, laser.radius, from, to, laser.rotateItselfSpeed * 0.01f);
                break;
            case LazerRotate laser when to > 0:
                for (var end = 0; end < 360; end += 180) band(x, y, turn + end, laser.height * 3.2f, from, to, laser.rotateSpeed);
                break;
            case SawOnRail { cancelDamage: false } saw:
                // Two arms at right angles to saw.angle, at 90 and 270 degrees, each 40 longer
                // than widthRotate.
                for (var end = 90; end < 360; end += 180) band(x, y, saw.angle + end, 40 * saw.scale, 0, FOREVER, length: saw.widthRotate + 40);
                break;
        }
    }

    void addPiece(AppearingPiece piece)
    {
        const int outro = 150;
        // From frame 150 on it adds nothing. Before that the disc has no end, as the piece is
        // looked at anew each time.
        if (piece.renderComponent!.animView.getCurrentFrame() < outro) disc(piece.px, piece.py, piece.size * 0.6f, strikesIn(piece), FOREVER);
    }

    static float strikesIn(AppearingPiece piece)
    {
        const int strike = 120;
        var view = piece.renderComponent!.animView;
        // Frames left until 120, divided by the frames a second: at frame 90 and 30 fps that is
        // one second of steps. After the strike it is 0, not negative.
        return MathF.Max(0, strike - view.getCurrentFrame()) * EngineTime.STEPS_PER_SECOND / view.fps;
    }

    /// <summary>Bars 100 apart, each 50 further back than the last.</summary>
    void steps(float x, float y, float degrees, int first, int last, float from)
    {
        const int between = 3, lasts = 52;
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        for (var i = first; i <= last; i++)
        {
            // With 90 degrees and i = -2 the bar lies 200 px to the left and 100 px higher, and
            // hurts from 6 to 58 steps after from. So the blast runs outwards by 3 steps a bar.
            float across = i * 100, back = Math.Abs(i) * -50, start = from + Math.Abs(i) * between;
            band(x + across * sin + back * cos, y - across * cos + back * sin, degrees, 50, start, start + lasts);
        }
    }

    /// <summary>
    /// Starts at the point and runs one way, radius wide to either side. Angles and turns come in
    /// degrees and are stored as a unit direction and radians.
    /// </summary>
    void band(float x, float y, float degrees, float radius, float from, float to, float turns = 0, float length = 2000)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        threats.Add(new(x, y, cos, sin, radius, length, from, to, 0) { Turns = turns * MathF.PI / 180 });
    }

    /// <summary>
    /// Length 0 makes it round. The two zeros after the position are its velocity, so a disc stands
    /// still; what moves is added to threats directly.
    /// </summary>
    void disc(float x, float y, float radius, float from, float to) => threats.Add(new(x, y, 0, 0, radius, 0, from, to, 0));
}
