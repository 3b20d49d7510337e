/*
 * Draws the choice of chapters: the pictures, the round world that carries the rows of drums, and
 * the buttons and texts over it. DrawPictures, DrawWorld and DrawScreen are separate entries that
 * fill their own symbols, each stopped on its first frame. SIDES drives the first two: its order
 * sets the angle of a side on the world, the frame at which it is up, and the run of frames its
 * pictures take. The globe turns as one piece, while rows and picture places are moved along
 * circles by keys, and both must keep the same speed.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;
using Group = Qvx.Game.ModelChapterGroupEnum;

namespace Qvx.Assets;

/// <summary>
/// All chapters on a small world with eight sides. Each side has its row of drums, its landmarks, and a picture that hangs over it; a turn brings the
/// next one up.
/// </summary>
static class ChapterArt
{
    /// <summary>
    /// The middle of the world is at (640, TOP + RADIUS), or (640, 1330). PICTURES is the radius on
    /// which the pictures hang, so the upright one is at y 278. Eight times SIDE must make 360.
    /// </summary>
    const float MID_X = 640, TOP = 570, RADIUS = 760, SIDE = 45, PICTURES = 1052;
    /// <summary>
    /// Side i is up at frame 1 + i * TURN, so the eighth is up at 141, the last frame. TURN must be
    /// a multiple of KEYS_EVERY for a key to fall on each of these frames.
    /// </summary>
    const int TURN = 20, FRAMES = 141, KEYS_EVERY = 4;

    /// <summary>
    /// Chapters counts both the drums in a row and the picture frames, 33 in sum. To insert or move
    /// a side shifts the frames of those after it.
    /// </summary>
    static readonly (ModelChapterGroup Group, Land Land, string View, int Chapters)[] SIDES =
    [
        (Group.TUTO, Land.Isle, "ISLE", 3), (Group.PARADISE, Land.Paradise, "PARADISE", 2), (Group.ISLAND, Land.Paradise, "BOAT", 4),
        (Group.VOLCANO, Land.Volcano, "VOLCANO", 6), (Group.INDUSTRY, Land.Industry, "INDUSTRY", 6), (Group.TOWER, Land.Tower, "TOWER", 4),
        (Group.ENDING, Land.Isle, "MORNING", 2), (Group.CAVERN, Land.Cavern, "CAVERN", 6),
    ];

    // the pictures

    const float WIDTH = ViewChapterPreview.WIDTH, HEIGHT = ViewChapterPreview.HEIGHT;

    /// <summary>A frame for each chapter: the land of its side, a little nearer each time.</summary>
    public static void DrawPictures(Document book)
    {
        var pictures = book.Symbol(FX_STORY_SELECT_CHAPTERS, SIDES.Sum(side => side.Chapters)).Stop(1);
        var frame = 0;
        foreach (var (_, _, view, chapters) in SIDES)
            for (var chapter = 0; chapter < chapters; chapter++)
            {
                frame++;
                // The first chapter just fills the width, and each further one is 16 percent of
                // that nearer. Even chapters show more of the left of the view, odd ones more of
                // the right.
                float zoom = WIDTH / 1280 * (1 + chapter * 0.16f), shift = chapter % 2 == 0 ? -1 : 1;
                float spareX = 1280 * zoom - WIDTH, spareY = 720 * zoom - HEIGHT;
                // The spare is what sticks out of the window. With shift -1 a tenth of it is cut
                // off at the left, with 1 nine tenths; 70 percent of the height to spare goes off
                // the top.
                pictures.Put("VIEW_" + view).During(frame, frame).At(-WIDTH / 2 - spareX * (0.5f + shift * 0.4f), -HEIGHT / 2 - spareY * 0.7f).Scale(zoom);
            }
        // A second pass, so that the skies are put after the views and cover what sticks out. One
        // sky serves all chapters of its side: frames 1 to 3 for the first, 4 and 5 for the
        // second.
        frame = 1;
        foreach (var (group, land, _, chapters) in SIDES)
        {
            pictures.Put(drawSky(book, group, land)).During(frame, frame + chapters - 1);
            frame += chapters;
        }
    }

    /// <summary>Around the picture. What stands beside its stage stays behind the frame.</summary>
    static Symbol drawSky(Document book, ModelChapterGroup group, Land land)
    {
        const float wide = 1500, high = 1000;
        // A little smaller than the picture, so its edge lies under the ground and the cream line.
        var opening = Outline.Box(WIDTH - 6, HEIGHT - 6).Soft(20);
        var sky = book.Symbol("CHAPTER_SKY_" + group.id);
        sky.Put(new Sketch(Outline.Box(wide * 2, high * 2), land.Ground).Cut(opening));
        sky.Put(new Sketch { Detail = 0.5f }.Fill(Outline.Circle(470), land.Layer1).Cut(opening));
        for (var i = 0; i < 60; i++)
        {
            // The seed comes from the colour of the land, not from the group, so sides that share
            // a land share their dots, and a new ground colour scatters them anew.
            var chance = new Chance(land.Ground % 1000, i);
            float x = chance.Between(-760, 760), y = chance.Between(-330, 330);
            // Dots in the window or within 24 of it are left out, so fewer than 60 may appear.
            if (Math.Abs(x) > WIDTH / 2 + 24 || Math.Abs(y) > HEIGHT / 2 + 24)
                sky.Put(new Sketch(Outline.Circle(3), land.Middle)).At(x, y).Scale(chance.Between(0.6f, 1.7f));
        }
        sky.Put(new Sketch().Line(opening, Cream, 8));
        return sky;
    }

    // the world

    public static void DrawWorld(Document book)
    {
        var world = book.Symbol(FX_STORY_SELECT, FRAMES).Stop(1);
        // their frames hide a lot, so they hang behind the world, and those aside are folded away
        for (var i = 0; i < SIDES.Length; i++) circles(world.Put(book.Place(), SIDES[i].Group.id + "_preview"), i, PICTURES, true);
        // It turns 315 degrees in 140 frames, 2.25 a frame. That is the pace at which circles
        // moves the rows, and it must be even, or the drums would slide over the ground.
        world.Put(drawGlobe(book)).At(MID_X, TOP + RADIUS).To(FRAMES, Ease.Linear).Turn(-(SIDES.Length - 1) * SIDE);
        for (var i = 0; i < SIDES.Length; i++)
            circles(world.Put(drawRow(book, SIDES[i].Group, SIDES[i].Land, SIDES[i].Chapters), SIDES[i].Group.id!), i, RADIUS, false);
    }

    /// <summary>Around the middle of the world, upright when its side is up.</summary>
    static void circles(Piece piece, int side, float radius, bool isFolded)
    {
        // Between keys a piece moves on a straight line. With one each 4 frames, or 9 degrees, it
        // strays from the circle by about 2 pixels for the rows and 3 for the pictures.
        for (var frame = 1; frame <= FRAMES; frame += KEYS_EVERY)
        {
            // Zero is upright. Side 2 starts at 90 and comes to 0 at frame 41. The angle is not
            // wrapped: side 7 starts at 315, so it keeps turning one way and counts as far off
            // when folded.
            var angle = (side - (frame - 1) / (float)TURN) * SIDE;
            var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
            if (frame > 1) piece.To(frame, Ease.Linear);
            piece.At(MID_X + radius * sin, TOP + RADIUS - radius * cos).Turn(angle);
            // Full size when upright, half at 22.5 degrees, and nothing from the neighbouring side
            // on.
            if (isFolded) piece.Scale(Math.Max(0, 1 - Math.Abs(angle) / SIDE));
        }
    }

    /// <summary>The drums follow the curve of the ground.</summary>
    static Symbol drawRow(Document book, ModelChapterGroup group, Land land, int chapters)
    {
        const float apart = 112;
        var row = book.Symbol("ROW_" + group.id);
        var node = Trails.Node(book, "CHAPTER_" + group.id, land, 66);
        // Centres the row: three chapters stand at -112, 0 and 112. Halves and quarters give
        // places between the drums.
        float x(float i) => (i - (chapters - 1) / 2f) * apart;
        // How far the ground has dropped at x, seen from the top of the world: about 8 at 112 and
        // 54 at 280. It needs x within RADIUS.
        static float y(float x) => RADIUS - MathF.Sqrt(RADIUS * RADIUS - x * x);
        // Three dots between two drums. Quarters are exact as floats, so the remainder test finds
        // the places of the drums reliably.
        for (var dot = 0.25f; dot < chapters - 1; dot += 0.25f)
            if (dot % 1 != 0) row.Put(new Sketch(Outline.Ellipse(6, 3.4f), land.Top)).At(x(dot), y(x(dot)) + 3);
        for (var i = 0; i < chapters; i++) row.Put(node, $"{group.id}_{i}").At(x(i), y(x(i)));
        // Only the cavern has locks, one in each gap between two drums; lock_0 stands between the
        // drums 0 and 1.
        for (var i = 0; group == Group.CAVERN && i < chapters - 1; i++) row.Put(drawLock(book), "lock_" + i).At(x(i + 0.5f), y(x(i + 0.5f)) - 14);
        return row;
    }

    static Symbol drawLock(Document book) => book.Once("CHAPTER_LOCK", closed => closed.Put(
        new Sketch().Line(new VectorPath().MoveTo(-10, -8).CubicTo(-10, -32, 10, -32, 10, -8), Mist, 6, false)
            .Card(Outline.Box(36, 28).Soft(6).At(0, 4), Cream, CreamEdge, 6)
            .Fill(Outline.Circle(4.5f).At(0, 2), Ink)));

    static Symbol drawGlobe(Document book)
    {
        var globe = book.Symbol("CHAPTER_GLOBE");
        for (var i = 0; i < SIDES.Length; i++)
        {
            var (group, land, _, _) = SIDES[i];
            var side = book.Symbol("GROUND_" + group.id);
            // From the outside in, as each smaller wedge covers the middle of the one before and
            // leaves a band of it.
            foreach (var (depth, colour) in new[] { (0f, land.Edge), (16, land.Layer2), (90, land.Layer1), (220, land.Ground) })
                side.Put(new Sketch(wedge(RADIUS - depth), colour));
            foreach (var (angle, size) in new[] { (-19f, 0.9f), (-12.5f, 0.6f), (12, 0.7f), (18.5f, 1f) })
            {
                var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
                // Sunk by 4, so that the flat foot does not float over the curve.
                side.Put(drawLandmark(group, land)).At(RADIUS * sin, -RADIUS * cos + 4).Turn(angle).Scale(size);
            }
            globe.Put(side).Turn(i * SIDE);
        }
        return globe;
    }

    static VectorPath wedge(float radius)
    {
        // The small addition makes neighbouring wedges overlap by about a pixel and a half on each
        // side at the rim, so no seam shows.
        var (sin, cos) = MathF.SinCos(SIDE / 2 * MathF.PI / 180 + 0.002f);
        // the bow of a circle, as a curve
        var bow = radius * (4f / 3) * MathF.Tan(SIDE / 4 * MathF.PI / 180);
        return new VectorPath().MoveTo(0, 0).LineTo(-radius * sin, -radius * cos)
            .CubicTo(-radius * sin + bow * cos, -radius * cos - bow * sin, radius * sin - bow * cos, -radius * cos - bow * sin, radius * sin, -radius * cos);
    }

    /// <summary>One sees from afar which land it is.</summary>
    static Sketch drawLandmark(ModelChapterGroup group, Land land)
    {
        // The foot is at (0, 0) and the mark grows towards negative y, so the globe can set it on
        // the rim and turn it there.
        var mark = new Sketch();
        if (group == Group.PARADISE || group == Group.ISLAND || group == Group.ENDING)
        {
            mark.Line(new VectorPath().MoveTo(0, 0).QuadTo(10, -70, 0, -130), land.Edge, 14, false);
            // 1.05 radians are about 60 degrees, so the place and the turn of a leaf agree.
            for (var leaf = 0; leaf < 6; leaf++)
                mark.Fill(Outline.Ellipse(46, 11).At(38 * MathF.Cos(leaf * 1.05f), -130 + 26 * MathF.Sin(leaf * 1.05f), leaf * 60), land.Middle);
            return mark;
        }
        if (group == Group.TUTO)
            return mark.Line(new VectorPath().MoveTo(0, 0).LineTo(0, -110), land.Middle, 10, false).Fill(Outline.Star(8, 52, 30).At(0, -120), land.Far)
                .Fill(Outline.Circle(16).At(0, -120), land.Ground);
        if (group == Group.VOLCANO)
            return mark.Fill(Outline.Polygon(-90, 0, -26, -150, 26, -150, 90, 0), land.Middle).Fill(
                Outline.Polygon(-26, -150, 26, -150, 10, -104, -8, -124), land.Accent);
        if (group == Group.INDUSTRY)
            return mark.Fill(Outline.Star(10, 74, 56).At(0, -62), land.Middle).Fill(Outline.Circle(26).At(0, -62), land.Ground);
        if (group == Group.TOWER)
        {
            for (var floor = 0; floor < 5; floor++)
                mark.Fill(Outline.Bar(-44 + floor * 6, -40 * (floor + 1), 88 - floor * 12, 34), floor % 2 == 0 ? land.Middle : land.Far);
            return mark;
        }
        // What is left is the cavern: three spikes, the middle one 120 high and those beside it
        // 76.
        for (var i = -1; i <= 1; i++)
            mark.Fill(Outline.Polygon(i * 34 - 20, 0, i * 34, -120 + Math.Abs(i) * 44, i * 34 + 20, 0), i == 0 ? land.Far : land.Middle);
        return mark;
    }

    // the screen over it

    public static void DrawScreen(Document book)
    {
        const int both = 9, last = 10;
        var screen = book.Symbol(UI_MAINMENU_STORYSELECT_ANIM, last).Stop(1);
        // The left key is hidden at first and grows from frame 6 to 9; the right one is gone at
        // 10. So frame 1 shows only the right, 9 both, and 10 only the left.
        screen.Put(book.Glyph(Press.Left, "qKeyMc/qKeyTxt"), "lTriggerMc").At(150, 270).Scale(0).Hold(both - 6).To(both).Scale(1);
        screen.Put(book.Glyph(Press.Right, "eKeyMc/eKeyTxt"), "rTriggerMc").At(1130, 270).Hold(both).Scale(1).Hold(last).Scale(0);
        screen.Put(drawSign(book), "newChapterAnimMc").At(1130, 180);
        screen.Words("titleTxt", 640, 76, 48, 900, align: "c");
        screen.Places("multiplayersSwitchMc");
        screen.PutJoin(72, 680);
        // the world turns behind them
        screen.Put(book.Card(560, 120, Stock.Low, Corner.TopLeft)).At(740, 644);
        screen.Put(book.PromptRow("CHAPTER_PROMPTS", 236), "optionsMc").At(800, 684).Scale(0.85f);
    }

    /// <summary>Something has not been seen yet. Once it is found, the mark bursts.</summary>
    static Symbol drawSign(Document book)
    {
        const int frames = 60;
        var sign = book.Symbol("CHAPTER_SIGN", frames).Stop(1);
        var mark = new Sketch().Card(Outline.Star(9, 44, 34), Gold, GoldEdge, 7).Fill(Outline.Box(9, 26).At(0, -7), Ink)
            .Fill(Outline.Circle(5.5f).At(0, 15), Ink);
        sign.Put(mark).To(14, Ease.EaseOutQuad).Scale(1.6f).To(24, Ease.EaseInQuad).Scale(0);
        // The nine bits start at frame 20, while the mark is still shrinking, and fly 170 out, 40
        // degrees apart. The six player colours repeat after the sixth.
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 9);
            sign.Put(new Sketch(Outline.Player(i % 6 + 1, 10), Player[i % 6 + 1]))
                .From(20)
                .To(frames - 4, Ease.EaseOutQuad).At(sin * 170, cos * 170).Scale(0.2f);
        }
        // The sign is wrapped so that it has a name of its own, pancarteMc, inside
        // newChapterAnimMc, and a timeline apart from its holder.
        var group = book.Symbol("CHAPTER_SIGN_GROUP");
        group.Put(sign, "pancarteMc");
        return group;
    }
}
