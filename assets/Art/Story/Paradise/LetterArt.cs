using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The letter on its ways: it swims as it sits, with the players in its pocket, and climbs ashore like a dog.</summary>
static class LetterArt
{
    public const float SIZE = 0.52f, SHORE_X = 4430;
    const int CLIMBS = 44, STEPS_DOWN = 68, SHAKES = 106, GONE = 190;

    /// <summary>With all four in its pocket; on foot the first goes ahead.</summary>
    public static Figure Full(Document book) => FriendArt.Letter(book, 1, 2, 3, 4);

    /// <summary>A symbol of it as large as it is on the map.</summary>
    public static Symbol Moves(Document book, Figure letter, string id, int frames, string movement) =>
        letter.Play(book.Symbol(id, frames), movement);

    public static void DrawWays(Document book)
    {
        var letter = Full(book);
        foreach (var (row, frames, movement) in new[]
        {
            (FX_FRIEND_WALK_HAPPY, 24, "1 stepl 7 passl 13 stepr 19 passl 25 stepl"),
            (FX_FRIEND_WALK_SAD, 48, "1 trudgel 25 trudger 49 trudgel"),
            // a long way, and a good joke: whoever is carried jumps
            (FX_FRIEND_IDLEWATER_HAPPY, 220, "1 happy 31 calm 61 happy 91 calm 116 carry 136 carry 148 hop 160 carry 172 hop 184 happy 221 happy"),
            (FX_FRIEND_IDLEWATER_SAD, 60, "1 sad 31 slump 61 sad"),
        })
            book.Symbol(row, frames).Put(Moves(book, letter, row.id + "_LETTER", frames, movement)).Scale(SIZE);
    }

    /// <summary>The card that they were cut from is in its pocket. They sit down in it, one after the other, and fit.</summary>
    public static Symbol DrawCard(Document book)
    {
        const int rises = 22, sits = 66, hops = 150, frames = 182;
        // up out of the waves
        const float step = 62, high = -166, lift = -36;
        var scene = book.Symbol("PARADISE_CARD", frames);
        var letter = FriendArt.Letter(book);
        letter.Add("card", null, EnvelopeArt.Card(step, 27), 0, 0, "body").Under().Placed(pose => new Spot(0, high + pose["rider0.y"] * 1.2f));
        scene.Put(Moves(book, letter, "PARADISE_LETTER_CARD", frames,
            $"1 emptyhappy {rises} emptyhappy {rises + 14} happy~ {hops + 10} happy {hops + 24} emptyhappy~ {frames} emptyhappy")).Scale(SIZE)
            .Hold(rises - 8).To(rises + 10, Ease.EaseOutBack).At(0, lift).Hold(hops + 8).To(frames - 6).At(0, 0);
        for (var i = 0; i < 4; i++)
        {
            float x = (i - 1.5f) * step * SIZE, pocket = -122 * SIZE, hole = high * SIZE + lift;
            var (up, sit, hop) = (rises - 8 + i * 3, sits + i * 10, hops + i * 4);
            scene.Put(book.Player(i + 1, 20)).At(x, pocket).Scale(0.7f)
                .Hold(up).To(up + 12, Ease.EaseOutQuad).At(x * 1.7f, hole - 56)
                .To(sit - 12).At(x * 1.7f, hole - 48 - i % 2 * 8).To(sit, Ease.EaseInQuad).At(x, hole)
                .Hold(hop).To(hop + 8, Ease.EaseOutQuad).At(x, hole - 34).To(hop + 20, Ease.EaseInQuad).At(x, pocket);
        }
        scene.Put(book.Place(), "camFollowMc").At(0, -230).Scale(1).To(30).At(0, -84).Scale(0.34f).Hold(hops).To(frames).At(0, -230).Scale(1);
        return scene.Stop(frames);
    }

    public static Symbol DrawAshore(Document book)
    {
        var ashore = book.Symbol("PARADISE_ASHORE", GONE);
        var letter = Full(book);
        const float x = 150, y = -122;
        // from the water onto the sand, where it shakes itself dry
        ashore.Put(Moves(book, letter, "PARADISE_LETTER_ASHORE", GONE,
                $"1 happy {CLIMBS} calm {STEPS_DOWN - 8} happy~ {STEPS_DOWN} alone {SHAKES - 12} alone {SHAKES} shakel {SHAKES + 5} shaker "
                    + $"{SHAKES + 10} shakel "
                + $"{SHAKES + 15} shaker {SHAKES + 20} shakel {SHAKES + 25} shaker {SHAKES + 30} shakel {SHAKES + 36} alone {GONE} alone"))
            .Scale(SIZE).To(CLIMBS).At(70, -10).To(STEPS_DOWN - 6, Ease.EaseOutQuad).At(110, -140).To(STEPS_DOWN + 4, Ease.EaseInQuad).At(x, y);
        var (nodeX, nodeY) = (ParadiseArt.WALK[8].X - SHORE_X, ParadiseArt.WALK[8].Y - ParadiseArt.SEA + 20);
        ashore.Put(book.Player(1, 20)).During(STEPS_DOWN - 14, STEPS_DOWN).At(100, -190)
            .To(STEPS_DOWN - 8, Ease.EaseOutQuad).At((100 + nodeX) / 2, -260).Turn(-180).To(STEPS_DOWN, Ease.EaseInQuad).At(nodeX, nodeY).Turn(-360);
        Drops(book, ashore, x, y - 40, SHAKES, SHAKES + 34, 22, 190);
        ashore.Put(book.Place(), "friendRespawnPosition").At(x, y);
        return ashore.Stop(GONE);
    }

    /// <summary>Water that flies off in all directions.</summary>
    public static void Drops(Document book, Symbol scene, float x, float y, int from, int to, int count, float reach)
    {
        var drop = book.Once("PARADISE_DROP", card => card.Put(new Sketch(Cuts.Drop(30, 1, 8), 0xFFCFEFE8)));
        for (var i = 0; i < count; i++)
        {
            var chance = new Chance(reach, i);
            var frame = from + (to - from) * i / count;
            float side = i % 2 == 0 ? 1 : -1, wide = side * reach * chance.Between(0.5f, 1.2f), high = reach * chance.Between(0.3f, 1);
            scene.Put(drop).During(frame, frame + 34).At(x + side * 40, y).Scale(chance.Between(0.6f, 1.3f)).Turn(side * 60)
                .To(frame + 14, Ease.EaseOutQuad).At(x + wide * 0.7f, y - high).Turn(side * 20).To(frame + 34, Ease.EaseInQuad).At(x + wide, y + 130).Turn(0);
        }
    }
}
