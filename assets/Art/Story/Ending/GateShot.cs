/*
 * Lets seven guests leap through lit holes in a wall, then has the last guest jump at the letter's
 * hole and bounce off. Draw paints the wall and the holes first, so that everybody passes in front
 * of them. The holes are only shapes in the colour of light; slips makes a guest seem to go
 * through by shrinking and fading it there. Holes and SLIPS share one index: 0 to 3 are the
 * players, then the pinwheel, the boat and the letter.
 */
using static Qvx.Assets.Reel;
using static Qvx.Game.EndingFilm;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The feast is behind a wall with a hole for each guest. Everybody slips through; one is left, and no hole.</summary>
static class GateShot
{
    /// <summary>
    /// Public since LeftShot shows the wall again and takes its light and ground from here.
    /// </summary>
    public const uint WALL = 0xFF143F4A, SEAM = 0xFF0B2A34, SKY = 0xFF0F3450, LIGHT = 0xFFFFD98F, GROUND = 0xFF08222C;
    const float FLOOR = 600, END = 770;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("GATE", 2);
        Wall(shot, END, FLOOR);
        shot.Garland(-20, 60, END, 60, 13, 50);

        // in the order in which they go; the largest waits longest
        (Sketch Hole, float X, float Y, float Size)[] holes =
        [
            (hole(1), 110, 500, 0.8f), (hole(2), 208, 500, 0.8f), (hole(3), 306, 500, 0.8f), (hole(4), 404, 500, 0.8f),
            (wheel(), 390, 290, 1.4f), (VehicleArt.Shadow(LIGHT, 1), 150, 320, 0.62f), (letter(), 620, 420, 0.9f),
        ];
        foreach (var hole in holes) shot.Put(hole.Hole).At(hole.X, hole.Y).Scale(hole.Size);

        // Each guest is given the size of its hole as well as the place, so that it covers the
        // shape when it arrives.
        slips(shot.Plays(FriendArt.Letter(book), "0 emptyhappy 2 emptykind 2.5 emptykind 3 emptyslim~ 3.5 emptyslim"), SLIPS[6], 880, LetterFront.FOOT,
            holes[6].X, holes[6].Y, 0.9f);
        slips(shot.Plays(VehicleArt.Boat(book), "0 happy 1.5 breath 3 happy"), SLIPS[5], 660, 100, holes[5].X, holes[5].Y, 0.62f);
        slips(shot.Plays(PinwheelArt.Pinwheel(book), "0 happy 2.5 breath 3 round"), SLIPS[4], 480, PinwheelArt.GROUND, holes[4].X, holes[4].Y, 1.4f);
        for (var player = 1; player <= 4; player++) slips(shot.Hero(player, 0, 0), SLIPS[player - 1], 60 + player * 66, 53, holes[player - 1].X,
            holes[player - 1].Y, 0.8f);

        // it takes the largest hole, and does not fit
        const float size = 0.95f, stands = FLOOR + 26 - LastGuest.FOOT * size;
        // It rises for 8 ticks and strikes on the bump at y 531 - 110 = 421, level with the
        // letter's hole at 420. There it is squeezed to 0.7 of its width, then falls back to the
        // ground by beat 6.2.
        var bumps = On(BUMPS);
        shot.Press(1130, FLOOR + 26, size, "0 beams 1 smiles 3.5 beams 4 hopes 4.7 searches~ 5.2 crouch 5.5 hopa 5.8 startled= 6.2 crouch 6.6 searchesr 7 "
            + "sinks~")
            .HopsTo(On(4.2f), On(5), 880, stands, 12, 30)
            .Hold(bumps - 14).To(bumps - 6, Ease.EaseOutQuad).At(800, stands - 130).To(bumps, Ease.EaseInQuad).At(664, stands - 110)
                .Scale(size * 0.7f, size * 1.2f)
            .Hold(bumps + 7).To(On(6.2f), Ease.EaseInQuad).At(850, stands).Scale(size);
        shot.Tock(BUMPS, 610, stands - 110, 1.3f);
        return shot;
    }

    /// <summary>
    /// The ground comes last because it has to cover the lower end of wall and seam. The wall
    /// begins at -60, hence the width of end + 60: for 770 it is 830.
    /// </summary>
    public static void Wall(Symbol shot, float end, float floor)
    {
        shot.Paint(SKY);
        shot.Flat(-60, -60, end + 60, 800, WALL);
        shot.Flat(end, -60, 12, 800, SEAM);
        shot.Floor(floor, GROUND);
    }

    /// <summary>Crouches, leaps, and is through on its beat.</summary>
    static void slips(Piece who, float beat, float fromX, float foot, float x, float y, float size)
    {
        // The leap takes 20 ticks before the beat, after a crouch of 8. For an early beat the two
        // Max calls keep the times in order: if On(beat) is 22, it holds until 2, crouches by 3,
        // peaks at 13 and arrives at 22. In the crouch the middle sinks by a fifth of the foot
        // distance, just what the 0.8 in height takes away, so the feet stay put. The peak is 60
        // above the higher end; y grows downwards, hence Min.
        var (leaves, startY) = (On(beat) - 20, FLOOR + 26 - foot * size);
        who.Until(On(beat) + 6).At(fromX, startY).Scale(size).Hold(Math.Max(2, leaves - 8))
            .To(Math.Max(3, leaves), Ease.EaseOutQuad).At(fromX, startY + foot * size * 0.2f).Scale(size * 1.14f, size * 0.8f)
            .To(leaves + 11, Ease.EaseOutQuad).At((fromX + x) / 2, MathF.Min(startY, y) - 60).Scale(size * 0.94f, size * 1.08f)
            .To(On(beat), Ease.EaseInQuad).At(x, y).Scale(size).To(On(beat) + 6, Ease.EaseInQuad).Scale(size * 0.86f).Alpha(0);
    }

    static Sketch hole(int player) => new(Outline.Player(player, 54), LIGHT);

    /// <summary>
    /// One blade drawn four times, a quarter turn apart, around a hub.
    /// </summary>
    static Sketch wheel()
    {
        var wheel = new Sketch(Outline.Circle(32), LIGHT);
        for (var i = 0; i < 4; i++) wheel.Fill(PinwheelArt.Blade.At(0, 0, i * 90), LIGHT);
        return wheel;
    }

    /// <summary>
    /// Body, peak and both feet are joined into one outline, so the hole has no inner edges.
    /// </summary>
    static Sketch letter() => new(Curves.Join(Outline.Box(250, 226).Pillow(30, 0.012f),
        Cuts.Out("-108 -100, -24 -222 ~0.05, -9 -238 9 -238 24 -222, 108 -100 ~0.05"),
        Outline.Bar(-102, 100, 88, 48).Soft(14), Outline.Bar(14, 100, 88, 48).Soft(14)), LIGHT);
}
