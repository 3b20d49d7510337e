/*
 * Draws the map at the foot of the tower as one symbol that stops at frame 170. The still scenery
 * goes in first, sky before rock, because later pieces lie on top. Then four stairs land one BEAT
 * apart between the open drum at y 200 and the boss drum at 0, which pops up last.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>Stairs build themselves up to the gate of the tower, and something opens its eyes there.</summary>
static class TowerFootArt
{
    const int FRAMES = 170, BEAT = 24, STAIRS = 4;
    static readonly Land land = Land.Tower;

    public static void Draw(Document book)
    {
        var map = book.Symbol(MAP_TOWER, FRAMES).Stop(FRAMES);
        map.Put(new Sketch(Outline.Square(100), land.Tone(3))).Scale(26, 18);
        var place = new Diorama(book, map, land);
        var sky = place.Plane(1.4f, isFlat: true);
        sky.Stars(-700, -360, 1400, 420, 30);
        sky.Moon(-420, -220, 60);
        place.Plane(1.7f).Tower(60, 90, 900);
        var rock = place.Plane(4);
        rock.Isle(0, 16, 300, 16, flat: 0.24f);
        rock.Isle(0, 236, 620, 22, flat: 0.22f);
        rock.Rock(-520, 420, 260, 5);
        rock.Rock(560, 440, 330, 6, 2);
        for (var i = 0; i < STAIRS; i++)
        {
            var plank = new Sketch().Card(Outline.Box(112 - i * 10, 18).Soft(3), Palette.Cream, Palette.CreamEdge, 7);
            // Stair i starts at 24 * (i + 1) and lands 12 frames later: 36, 60, 84, 108. The boss
            // drum waits until 138, when the way up to it is complete.
            map.Put(plank).At(0, 160 - i * 34).From(BEAT * (i + 1)).Lands(BEAT * (i + 1) + 12, 260);
        }
        map.Put(Trails.Drum(92, Trails.Look.Open(land))).At(0, 200);
        map.Put(Trails.Drum(92, Trails.Look.Boss)).At(0, 0).From(BEAT * 6 - 6).Pops(BEAT * 6 - 6);
        // code hides them: the picture has drums of its own
        var node = book.Symbol("TOWER_NODE", 2);
        map.Put(node, "towerNode_0").At(0, 200);
        map.Put(node, "towerNode_1");
    }
}
