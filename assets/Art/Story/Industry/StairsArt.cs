/*
 * Builds a symbol in which three triangles ring and a stair of 17 planks folds out towards a door.
 * Draw puts the planks along the points of STAIRS, then the door, then the triangles, so the
 * triangles stand in front. FOLDS ties them together: on each of its frames the triangles ring and
 * a group of planks begins to unfold. Map places are counted from the first stair point and from
 * WAY.
 */
using static Qvx.Assets.Palette;
using static Qvx.Assets.TowerYardArt;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Three corners ring, and stairs fold out, up to a door. It has only a slot.</summary>
static class StairsArt
{
    const int SIGN = 187, FRAMES = 479;
    /// <summary>A piece of the way folds out on each of them.</summary>
    static readonly int[] FOLDS = [300, 349, 401, 440];

    public static Symbol Draw(Document book)
    {
        float x(float at) => at - STAIRS[0].X;
        static float y(float at) => at - WAY;
        var scene = book.Symbol("TOWER_STAIRS", FRAMES);
        const int steps = 16;
        for (var i = 0; i <= steps; i++)
        {
            // Whole-number division deals the planks out to the four folds as 5, 4, 4 and 4.
            var (way, piece) = (i / (float)steps * (STAIRS.Length - 1), i * FOLDS.Length / (steps + 1));
            // The last plank has way = STAIRS.Length - 1. The clamp gives it the end of the last
            // stretch, with share 1, where it would otherwise read past the array. STAIRS needs at
            // least two points.
            var node = Math.Min((int)way, STAIRS.Length - 2);
            // The subtracted term rounds up to the first plank of the fold, 0, 5, 9 or 13, so each
            // fold begins on its own frame: plank 6 starts on 349 + 1 * 7 = 356.
            var (share, from) = (way - node, FOLDS[piece] + (i - (piece * (steps + 1) + FOLDS.Length - 1) / FOLDS.Length) * 7);
            float stepX = STAIRS[node].X + (STAIRS[node + 1].X - STAIRS[node].X) * share, stepY = STAIRS[node].Y
                + (STAIRS[node + 1].Y - STAIRS[node].Y) * share;
            var plank = new Sketch().Card(Outline.Box(72, 22).Soft(4), Tower.Accent, Tower.Edge, 12);
            scene.Put(plank).From(from).At(x(stepX), y(stepY) + 24 + 60).Scale(0.1f, 1).Turn(-80).To(from + 10, Ease.EaseOutBack).At(x(stepX), y(stepY) + 24)
                .Scale(1).Turn(0);
        }
        drawDoor(scene, x(DOOR_X), y(DOOR_Y));
        for (var i = 0; i < 3; i++)
        {
            float side = (i - 1) * 130, top = -330 - (i == 1 ? 40 : 0);
            var corner = scene.Put(Triangles.Card(46, 9)).During(2, FOLDS[^1] + 34).At(side * 2 + 200, 60).Scale(0).To(40 + i * 8, Ease.EaseOutBack)
                .At(200 + side, top).Scale(1.1f);
            // 93 is also the frame on which drawDoor lets the door appear. A swing takes 20
            // frames, which fits the shortest wait, 401 to 440.
            foreach (var ring in new[] { 93, FOLDS[0], FOLDS[1], FOLDS[2], FOLDS[3] })
            {
                corner.Hold(ring).To(ring + 4, Ease.EaseOutQuad).Turn(i % 2 == 0 ? 20 : -20).To(ring + 20).Turn(0);
                scene.Put(Triangles.Sound(book)).During(ring, Math.Min(ring + 39, FRAMES)).At(200 + side, top).Scale(0.8f);
            }
            corner.To(FOLDS[^1] + 34, Ease.EaseInQuad).At(x(DOOR_X) + side * 0.3f, y(DOOR_Y) - 340).Scale(0.2f);
        }
        scene.Put(book.Place(), "camFollowMc").At(60, -150).Scale(0.95f).Hold(SIGN - 40).To(SIGN).At(x(DOOR_X) - 80, y(DOOR_Y) - 130).Scale(0.85f).Hold(250)
            .To(FOLDS[0] - 6).At(120, -120).Scale(0.95f).To(FRAMES - 20).At(x(DOOR_X) - 240, y(DOOR_Y) - 90).Scale(1).Hold(FRAMES);
        return scene.Stop(1, FRAMES);
    }

    /// <summary>A letter box as large as a house. Whoever lives here gets no post.</summary>
    static void drawDoor(Symbol scene, float x, float y)
    {
        const float wide = 190, tall = 330;
        Piece there(Piece piece) => piece.From(93);
        there(scene.Flat(x - wide / 2 - 18, y - tall - 18, wide + 36, tall + 18, Tower.Tone(1.1f)));
        there(scene.Flat(x - wide / 2, y - tall, wide, tall, Tower.Tone(3.4f)));
        there(scene.Put(new Sketch(Outline.Box(132, 34).Soft(5), Tower.Top).Fill(Outline.Box(108, 14), NIGHT)).At(x, y - 120));
        // its bell plate lights up
        there(scene.Put(new Sketch(Outline.Card(120, 66, 0, 16, 0, 0), Tower.Tone(2)))).At(x, y - 240);
        var face = new Sketch().Strike(Outline.Box(78, 44).Soft(5), 4, false).Fill(Outline.Circle(8).At(-17, -3), Cream)
            .Fill(Outline.Circle(12).At(15, -3), Cream)
            .Fill(Outline.Circle(3.6f).At(-17, -2), Ink).Fill(Outline.Circle(4.6f).At(15, -2), Ink);
        // The face grows on the bell plate, at the same y - 240, on the frame when camFollowMc
        // arrives by the door.
        scene.Put(face).From(SIGN).At(x, y - 240).Scale(0).To(SIGN + 10, Ease.EaseOutBack).Scale(1);
    }
}
