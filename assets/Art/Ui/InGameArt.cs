/*
 * Builds the overlays of a running level, each as its own symbol with its motion laid out in
 * keyframes. Draw calls one helper for each larger group and makes the checkpoint news and the
 * assist card itself. Progress is nested, with the cursor inside the marks inside the progress
 * bar, and is stretched only at the outermost level, so everything within keeps to the short bar's
 * own measure. The lives clip is one strip of equal parts, one for each number of lives.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>What stands over a level: progress, credits, rewinds left, and the news of a checkpoint.</summary>
static class InGameArt
{
    // code moves marks and cursor over this length, from this start, at this height
    const float BAR = 518, LEFT = 13, MIDDLE = 12.4f;
    /// <summary>
    /// About 2.47, the stretch that makes a bar of 518 span the screen's 1280.
    /// </summary>
    const float WIDER = 1280 / BAR;

    public static void Draw(Document book)
    {
        drawProgress(book);
        drawCredits(book);
        drawLives(book);
        JoinTutorialArt.Draw(book);

        var reached = book.Symbol(FX_CHECKPOINT_REACHED_ANIM, 90);
        var news = book.Symbol("CHECKPOINT_NEWS");
        news.Put(new Sketch().Card(Outline.Card(300, 60, 0, 26, 0, 0), Cream, CreamEdge, 8));
        news.Text("AUTO_CHECKPOINT_0", 32, 270, Ink, "c");
        // It overshoots to 78 and settles at 66 by frame 20, stands until 70 and is gone at 90.
        reached.Put(news).At(640, -60).To(14, Ease.EaseOutQuad).At(640, 78).To(20).At(640, 66).Hold(70).To(90, Ease.EaseInQuad).At(640, -60);

        var casual = book.Symbol("ASSIST_DETAILS");
        casual.Put(new Sketch().Card(Outline.Card(420, 56, 0, 24, 0, 0), Cream, CreamEdge, 6)).At(190, 0);
        casual.Text("assistTxt", 28, 360, Ink).At(24, -20);
        casual.Put(book.Symbol("ASSIST_SUN"), "sunAnimMc");
        book.Symbol(UI_ASSISTMODE, 60).Put(casual, "detailsMc").At(-560, 0).To(16, Ease.EaseOutQuad).At(-100, 0).Hold(40).To(60, Ease.EaseInQuad).At(-560, 0);
    }

    static void drawProgress(Document book)
    {
        const int intro = 120;
        var bar = book.Symbol("PROGRESS_INTRO", intro);
        bar.Put(new Sketch(Outline.Bar(LEFT, MIDDLE - 4, BAR, 8), Ink)).Scale(0, 1).To(intro, Ease.EaseOutQuad).Scale(1);

        var cursor = book.Symbol("PROGRESS_CURSOR");
        // It trails 558 to the left of its own origin, so wherever the cursor stands, the bar
        // behind it is filled; even at the far end, 531, the tail reaches back to -27, before the
        // bar's start.
        cursor.Put(new Sketch(Outline.Bar(-BAR - 40, -4, BAR + 40, 8), Cream));
        var marks = book.Symbol("PROGRESS_MARKS");
        marks.Put(cursor, "cursorSquareMc").At(LEFT, MIDDLE);

        var progress = book.Symbol("PROGRESS");
        progress.Put(bar, "progressIntroMc");
        progress.Put(marks, "progressCheckPointMc");
        // The stretch also moves the bar's start from 13 to about 32, which the negative offset
        // takes back to 0. Only the width is stretched, and the bar lies from 712 to 720.
        book.Symbol(UI_INGAME_ANIM).Put(progress, "progressMc").At(-LEFT * WIDER, 716 - MIDDLE).Scale(WIDER, 1);
        // Divided by the stretch, so that a mark inside the stretched bar is again 4 wide.
        book.Symbol(FX_CHECKPOINTINUI_ANIM).Put(new Sketch(Outline.Box(4 / WIDER, 16), Cream)).At(0, -4);
    }

    static void drawCredits(Document book)
    {
        // At idle everything stands still: the title since 44, the badges since 50, the artist
        // since 55. An earlier idle would cut into these entrances, as the exits are counted from
        // it.
        const int idle = 59, frames = 84;
        var title = book.Symbol("CREDITS_TITLE");
        title.Put(new Sketch().Card(Outline.Bar(-20, -46, 840, 92), Cream, CreamEdge, 8));
        title.Text("titleTxt", 48, 740, Ink).At(64, -33);
        var artist = book.Symbol("CREDITS_ARTIST");
        artist.Put(new Sketch().Card(Outline.Card(520, 52, 0, 0, 26, 0).At(240, 0), Layer2, Ink, 6));
        artist.Text("byTxt", 22, 90, Mist).At(64, -15);
        artist.Text("artistTxt", 26, 320, Cream).At(160, -18);

        var credits = book.Symbol(UI_INGAMELEVELCREDITS_ANIM, frames);
        // The first step goes nowhere and only delays the artist until 34, behind the title, which
        // sets off at 18.
        credits.Put(artist, "artistMc").At(-700, 598)
            .To(34, Ease.EaseOutQuad).At(-700, 598)
            .To(idle - 4, Ease.EaseOutQuad).At(0, 598)
            .Hold(idle + 6)
            .To(frames, Ease.EaseInQuad).At(-700, 598);
        credits.Put(title, "titleMc").At(-880, 520).Hold(18).To(44, Ease.EaseOutQuad).At(0, 520).Hold(idle).To(frames - 6, Ease.EaseInQuad).At(-880, 520);
        credits.Put(badge(book, "CREDITS_HARD", "AUTO_HARD_0", Shade, Rim, 14), "hardModeMc").At(64, 440).Scale(0)
            .Hold(36)
            .To(50, Ease.EaseOutQuad).Scale(1)
            .Hold(idle)
            .To(idle + 10).Scale(0);
        credits.Put(badge(book, "CREDITS_CASUAL", "AUTO_OPTION_CASUAL_MODE_MENU_OPTION", Layer2, Cream), "casualModeMc").At(64, 440).Scale(0)
            .Hold(36)
            .To(50, Ease.EaseOutQuad).Scale(1)
            .Hold(idle)
            .To(idle + 10).Scale(0);
        // Hard and casual share one place, 64. This copy stands at 310, which is 64 + 220 + 26, so
        // that it fits beside a badge there.
        credits.Put(badge(book, "CREDITS_CASUAL_TOO", "AUTO_OPTION_CASUAL_MODE_MENU_OPTION", Layer2, Cream), "casualModeAddMc").At(310, 440).Scale(0)
            .Hold(36)
            .To(50, Ease.EaseOutQuad).Scale(1)
            .Hold(idle)
            .To(idle + 10).Scale(0);
    }

    static Symbol badge(Document book, string id, string text, uint ground, uint letters, int frames = 1)
    {
        var badge = book.Symbol(id, frames);
        // Moved by half its width so that it starts at 0; scaled from nothing, a badge grows out
        // of its left edge.
        badge.Put(new Sketch().Card(Outline.Card(220, 46, 0, 20, 0, 0).At(110, 0), ground, Ink, 5));
        badge.Text(text, 26, 180, letters).At(20, -18);
        return badge;
    }

    /// <summary>
    /// A part of 200 frames for each number of lives, from four down to none. The card comes in, one of its beats breaks off 110 frames
    /// before the part ends, and the card leaves.
    /// </summary>
    static void drawLives(Document book)
    {
        // a song gives two rewinds
        const int part = 200, breaks = 90, most = 4, usual = 2;
        var lives = book.Symbol(UI_LIVES_ANIM, (most + 1) * part);
        var card = new Sketch().Card(Outline.Card(470, 132, 0, 34, 0, 0), Layer2, Ink, 8);
        var arrow = new Sketch(Outline.Polygon(18, -30, -22, 0, 18, 30).Soft(6), Cream);
        var beat = new Sketch(Outline.Circle(19), Cream);
        var gone = new Sketch().Add(new VectorShape(Outline.Circle(18)) { Stroke = Mist, StrokeWidth = 4, DashOn = 9, DashOff = 6 });
        for (var stage = 0; stage <= most; stage++)
        {
            // For stage 2 that is frames 401 to 600, with left 1 and beats 2. In the last stage
            // left is -1, so both places are hollow and nothing breaks.
            int first = stage * part + 1, last = first + part - 1, left = most - stage - 1, beats = Math.Max(most - stage, usual);
            // Puts a new piece that exists only within this part, comes from the left in 14 frames
            // and leaves to the right in the last 16. Sharing these steps keeps card, arrows and
            // beats together.
            Piece slide(Sketch sketch, float x, float y = 0) =>
                lives.Put(sketch)
                    .During(first, last).At(x - 1100, y)
                    .To(first + 14, Ease.EaseOutQuad).At(x, y)
                    .Hold(last - 16)
                    .To(last, Ease.EaseInQuad).At(x + 1100, y);
            slide(card, 0);
            slide(arrow, -170);
            slide(arrow, -132);
            for (var i = 0; i < beats; i++)
            {
                // Each beat short of four moves the row by 31, half a step, so its middle stays at
                // 37: four stand from -56 to 130, two at 6 and 68.
                var x = -56 + i * 62 + (most - beats) * 31;
                // The hollow ring is also laid under the beat that will break, and stays behind
                // when it is gone.
                if (i >= left) slide(gone, x);
                if (i < left) slide(beat, x);
                // the one that this rewind costs
                if (i != left) continue;
                // Enters exactly as slide does, to travel with the card, but then swells and fades
                // from 90 to 107 frames into the part instead of leaving with it.
                lives.Put(beat)
                    .During(first, first + breaks + 16).At(x - 1100, 0)
                    .To(first + 14, Ease.EaseOutQuad).At(x, 0)
                    .Hold(first + breaks - 1)
                    .To(first + breaks + 16, Ease.EaseOutQuad).Scale(2.2f).Alpha(0);
            }
        }
    }
}
