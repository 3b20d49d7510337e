/*
 * Draws a boat made of a party hat and two napkins, and puts it on a map: three clips of parts
 * stuck in the sand, and one long clip in which they become a tent, turn over and sail away. Draw
 * places these under names, while drawPitch only makes its symbol in the Document. Inside the long
 * clip the tent, the letter and the passengers are put before the waking boat, which therefore
 * lies in front of them. Some frames come from Scene, so the drawing moves with the game's timing.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;
using Scene = Qvx.Game.LogicMapVolcan_Entry_BoatConstruction;

namespace Qvx.Assets;

/// <summary>
/// A napkin, a party hat, another napkin: all that the sea has brought back from the feast. They lean on each other and are nearly a tent; somebody
/// turns it over, and it is a boat. It finds that it has eyes.
/// </summary>
static class HatBoatArt
{
    const float SIZE = 0.6f, X = -3060, Y = WaxSeaArt.YARD_Y, SITS = -54;
    // it creaks before it gives way
    const int CREAKS = 60, BREAKS = 87, FALLS = 108, FREE = 150;
    /// <summary>
    /// TURNS follows the game's TENT. The keys in drawTent need it from 58, when the last blow has
    /// ended, to 63, so that TURNS + 5 still comes before BUILT - 1.
    /// </summary>
    const int TURNS = Scene.TENT + 1, BUILT = 70, AWAKE = 77, WAKES = 96, SEES = 170, GLAD = 216, BACK = 244, BOARDS = 314, REVS = 430, RUNS = 500,
        LEAPS = 530, SPLASH = 596, FRAMES = 652;

    /// <summary>Where each of the three lies, before the terrace.</summary>
    static readonly (string Name, float X, float Y)[] PARTS =
        [("anim_BotVoile_Unlock", -2755, -44), ("anim_Body_Unlock", -2965, -50), ("anim_TopVoile_Unlock", -3160, -44)];

    /// <summary>
    /// Shares its index with PARTS, restY and drawTent: 1 is the hat, 0 the napkin on the right, 2
    /// the one on the left. Reordering PARTS alone would put the wrong thing in each place.
    /// </summary>
    static Sketch part(int i) => i == 1 ? VehicleArt.Hat() : VehicleArt.Napkin(i == 2);

    public static void Draw(Document book, Symbol map)
    {
        for (var i = 0; i < PARTS.Length; i++) map.Put(drawStuck(book, i), PARTS[i].Name).At(PARTS[i].X, PARTS[i].Y);
        map.Put(drawBoat(book), "anim_Boat_Assemble").At(X, Y);
        map.Put(book.Place(), "anim_Boat_IdleHandler").At(X, Y);
        map.Put(ParadiseArt.Button(book), "btn_ActivateBoat").At(WaxSeaArt.ISLAND[15], Y - 130);
        drawPitch(book);
    }

    /// <summary>Head first in the sand, until a triangle rings it free.</summary>
    static Symbol drawStuck(Document book, int i)
    {
        var scene = book.Symbol("HAT_PART" + i, FREE);
        var (stuckX, stuckY, turn) = i == 1 ? (0f, -18f, 158f) : (i == 0 ? -20 : -16, 40f, i == 0 ? 70f : 128f);
        var thing = scene.Put(part(i)).Scale(SIZE).At(stuckX, stuckY).Turn(turn);
        for (var wiggle = 0; wiggle < 4; wiggle++) thing.Hold(28 + wiggle * 7).To(32 + wiggle * 7, Ease.Linear).Turn(turn + (wiggle % 2 == 0 ? 8 : -8));
        // The step of 5 makes creak even and odd by turns, so it swings 5 to either side. A swing
        // takes 4 frames, hence the limit of BREAKS - 4: the last runs from 80 to 84 and is over
        // before the hold at 87.
        for (var creak = CREAKS; creak < BREAKS - 4; creak += 5) thing.Hold(creak).To(creak + 4, Ease.Linear).Turn(turn + (creak % 2 == 0 ? 5 : -5));
        // It lands at restY after 720, two full turns, and so stands upright. drawTent starts it
        // at the same height and size with no turn, and nothing jumps between the two clips.
        thing.Hold(BREAKS).To(BREAKS + 11, Ease.EaseOutQuad).At(0, -250).Turn(turn + 300).To(FALLS, Ease.EaseInQuad).At(0, restY(i)).Turn(720)
            .To(FALLS + 4, Ease.EaseOutQuad).Scale(SIZE * 1.14f, SIZE * 0.8f).To(FALLS + 16).Scale(SIZE);
        var sand = new Sketch(Outline.Ellipse(52, 15), Land.Mix(WaxSeaArt.Land.Top, WaxSeaArt.Land.Edge, 0.3f)).Cut(Outline.Bar(-60, 4, 120, 20));
        scene.Put(sand).At(0, 56).Hold(BREAKS).To(BREAKS + 10, Ease.EaseOutQuad).Scale(1.3f, 0.3f).Until(BREAKS + 10);
        var dust = book.Once("BEACH_DUST", puff => puff.Smoke(90, WaxSeaArt.Land.Top), Puffs.FRAMES);
        scene.Put(dust).At(0, 40).During(BREAKS, BREAKS + Puffs.FRAMES - 1);
        scene.Put(dust).At(0, 40).During(FALLS, FALLS + Puffs.FRAMES - 1).Scale(1.5f);
        var small = scene.Put(Triangles.Card(30, 7)).At(100, -60).Scale(0).Until(BREAKS + 30).Hold(4).To(18, Ease.EaseOutQuad).Scale(1);
        // The triangle strikes where the wiggling starts, at 28, and where the creaking starts, at
        // 60. The first hold, 28 - 10 = 18, is just the end of its entrance, so an earlier ring
        // would cut into that.
        foreach (var ring in new[] { 28, CREAKS })
        {
            small.Hold(ring - 10).To(ring, Ease.EaseInQuad).At(54, 6).Turn(-30).To(ring + 12, Ease.EaseOutQuad).At(104, -66).Turn(0);
            scene.Put(Triangles.Sound(book)).At(40, 0).During(ring, ring + 39);
        }
        small.To(BREAKS + 30, Ease.EaseInQuad).At(160, -420).Scale(0.3f);
        return scene.Stop(FREE);
    }

    static float restY(int i) => i == 1 ? 34 : 44;

    static Symbol drawBoat(Document book)
    {
        var scene = book.Symbol("HAT_BOAT", FRAMES);
        drawTent(scene);
        drawIdea(book, scene);
        drawPassengers(book, scene);
        // One boat serves twice at the same place and size: asleep in its own looping clip from
        // BUILT, then acting from AWAKE. The sleeper's last key, 141, is one past its 140 frames
        // and repeats the pose of frame 1, which closes the loop.
        var hat = VehicleArt.Boat(book);
        // it rests here until somebody wakes it
        scene.Put(hat.Play(book.Symbol("HAT_BOAT_RESTS", 140), "1 block 71 dozes 141 block")).During(BUILT, AWAKE - 1).Scale(SIZE).At(0, SITS);
        var boat = scene.Act(
            hat, AWAKE, FRAMES,
            $"{AWAKE} block 84 block {WAKES} peeks~ {WAKES + 20} peeks {WAKES + 28} catch! {WAKES + 50} happy {SEES - 20} happy {SEES} sorry~ {GLAD - 8} sorry "
                + $"{GLAD} fling! {GLAD + 24} happy {BOARDS} happy {BOARDS + 20} catch~ {BOARDS + 34} happy {BOARDS + 48} catch~ {BOARDS + 62} happy "
                + $"{BOARDS + 76} catch~ {BOARDS + 90} proud "
                + Acting.Round(REVS, RUNS, 10, "coil", "breath") + $"{RUNS} fling! {LEAPS} proud {LEAPS + 20} fling~ {FRAMES} fling")
            .Scale(SIZE).At(0, SITS).Hold(WAKES + 28).HopsTo(WAKES + 28, WAKES + 50, 0, SITS, 22, 40)
            .Hold(SEES - 36).To(SEES - 30).Scale(-SIZE, SIZE).HopsTo(SEES - 28, SEES - 4, -120, SITS, 24, 30)
            // that is me!
            .HopsTo(GLAD, GLAD + 24, -120, SITS, 12, 60).HopsTo(BACK, BACK + 30, 0, SITS, 15, 40).Hold(REVS);
        for (var shake = REVS; shake < RUNS; shake += 4) boat.To(shake + 4, Ease.Linear).At(shake % 8 == 0 ? 8 : 0, SITS);
        boat.To(LEAPS, Ease.EaseInQuad).At(-190, SITS - 10).Turn(0)
            .To(LEAPS + 34, Ease.EaseOutQuad).At(-390, -230).Turn(10).To(SPLASH, Ease.EaseInQuad).At(-550, 330).Turn(-50).Until(SPLASH + 2);
        // Centred on the x where the boat goes down and begun 6 frames before, so there are drops
        // in front of it when it disappears after SPLASH + 2.
        LetterArt.Drops(book, scene, -550, 290, SPLASH - 6, SPLASH + 10, 30, 260);
        scene.Put(book.Place(), "camFollowMc").At(70, -70).Scale(0.95f).To(WAKES + 30).At(-10, -60).Scale(0.56f).Hold(SEES - 36)
            .To(SEES).At(-130, -30).Scale(0.56f).Hold(GLAD + 20).To(BOARDS - 30).At(110, -50).Scale(0.74f).Hold(REVS).To(RUNS).At(-30, -50).Scale(0.7f)
            .To(LEAPS + 20).At(-260, 0).Scale(1).To(SPLASH).At(-550, 130).Scale(1.2f).To(FRAMES - 10).At(-550, 140).Scale(1.33f);
        return scene.Stop(FRAMES);
    }

    /// <summary>The hat in the middle, a napkin on each side, four blows, and over it goes.</summary>
    static void drawTent(Symbol scene)
    {
        foreach (var i in new[] { 1, 0, 2 })
        {
            // Turns a place on the map into one in this clip, which sits at X, Y: the right napkin
            // starts at -2755 + 3060 = 305. restY is added because that is where drawStuck left
            // it.
            var (fromX, fromY) = (PARTS[i].X - X, PARTS[i].Y - Y + restY(i));
            var (x, y, turn) = i switch { 0 => (122f, 4f, -128f), 1 => (0, -20, 0), _ => (-124, 4, 46f) };
            var thing = scene.Put(part(i)).Until(BUILT - 1).Scale(SIZE).At(fromX, fromY).To(8, Ease.EaseOutQuad).At((fromX + x) / 2, -150).Turn(turn / 2)
                .To(16, Ease.EaseInQuad).At(x, y).Turn(turn);
            // Five blows, 7 frames apart. Each takes 2 frames down and 5 back, so one ends where
            // the next begins and no two fight over the same keys.
            foreach (var blow in new[] { 23, 30, 37, 44, 51 })
                thing.Hold(blow).To(blow + 2, Ease.Linear).At(x, y + 7).Scale(SIZE * 1.08f, SIZE * 0.86f).To(blow + 7).At(x, y).Scale(SIZE);
            // They end at BUILT - 1 close to 0, SITS, where drawBoat shows the finished boat one
            // frame later. The hat stops at half a turn, upside down; the napkins come full
            // circle.
            thing.Hold(TURNS).To(TURNS + 5, Ease.EaseOutQuad).At(x * 0.4f, -110).Turn(turn + 90)
                .To(BUILT - 1, Ease.EaseInQuad).At(i == 1 ? 0 : -9, i == 1 ? SITS : SITS - 12).Turn(i == 1 ? 180 : 360);
        }
        var dust = scene.Document.Once("BEACH_DUST", puff => puff.Smoke(90, WaxSeaArt.Land.Top), Puffs.FRAMES);
        foreach (var side in new[] { -1, 1 })
        {
            scene.Put(dust).At(side * 80, 4).During(16, 15 + Puffs.FRAMES);
            scene.Put(dust).At(side * 90, 4).During(TURNS, 71).Scale(1.4f);
        }
    }

    /// <summary>The letter looks at the tent from one side and from the other. Then it knows. It goes on playing when the scene waits for it.</summary>
    static void drawIdea(Document book, Symbol scene)
    {
        // These frames count in the letter's own clip, which runs on while the scene waits at
        // TENT. After a wait of IDEA frames the clip stands at hits just as the scene goes on to
        // TURNS, so the tent tips when the letter comes down on it. hits must lie after jumps + 14
        // = 174, the top of the leap.
        const int sees = 62, knows = 134, jumps = 160, hits = Scene.TENT + Scene.IDEA, glad = hits + 14;
        const int goes = glad + 54, ashore = goes + 36, gone = ashore + 90;
        const float high = -78, near = 236;
        var moves = Acting.Round(1, sees - 10, 8, "runl", "runr") + $"{sees} frowns {sees + 26} frowns {sees + 34} puzzled "
            + $"{knows - 12} puzzled {knows} happy! {jumps - 6} happy {jumps} brave~ {hits} leaps! {glad} happy! {goes - 20} happy "
            + Acting.Round(goes - 12, gone, 8, "stepl", "stepr");
        var idea = book.Symbol("HAT_IDEA", gone);
        idea.Put(FriendArt.Letter(book, 2, 3, 4).Play(book.Symbol("HAT_IDEA_LETTER", gone), moves + $"{gone} stepr").Stop(gone))
            .Until(gone - 1).Scale(LetterArt.SIZE).At(520, high + 190).HopsTo(6, 36, 330, high, 15, 150).To(sees - 6, Ease.Linear).At(near, high)
            .HopsTo(knows, knows + 20, near, high, 20, 60).Hold(jumps)
            .To(jumps + 14, Ease.EaseOutQuad).At(150, -270).To(hits, Ease.EaseInQuad).At(96, -130)
            .To(hits + 8, Ease.EaseOutQuad).At(170, -210).To(glad + 4, Ease.EaseInQuad).At(near, high).HopsTo(glad + 10, glad + 34, near, high, 12, 40)
            .HopsTo(goes - 6, ashore, 560, high + 190, 20, 90).To(gone, Ease.EaseInQuad).At(1700, high + 190);
        // The letter is gone after gone - 1 and the clip stops on gone, so once it has ended it
        // shows nothing, however long the scene still holds it.
        scene.Put(idea.Stop(gone)).During(1, Scene.ASSEMBLED);
    }

    /// <summary>The letter brings the others. It stays ashore, and waves.</summary>
    static void drawPassengers(Document book, Symbol scene)
    {
        const float high = -78;
        scene.Act(
            FriendArt.Letter(book, 2, 3, 4), GLAD, FRAMES,
            Acting.Round(GLAD, BOARDS - 20, 8, "runl", "runr") + $"{BOARDS - 16} happy! {BOARDS + 20} happy {BOARDS + 28} emptyhappy= {REVS} emptyhappy "
                + Acting.Round(REVS + 10, FRAMES - 20, 16, "emptykind", "emptyhappy") + $"{FRAMES} emptyhappy")
            .Scale(LetterArt.SIZE).At(520, high + 190).HopsTo(GLAD + 16, GLAD + 44, 330, high, 28, 150).To(BOARDS - 20, Ease.Linear).At(262, high);
        // the hero goes first
        var (heroX, heroY) = (WaxSeaArt.ISLAND[15] - X, 0f);
        for (var i = 0; i < 4; i++)
        {
            // The first leaves at 314, the others at 342, 356 and 370, and each flies for 24
            // frames. The boat's catch poses at 334, 362 and 390 come 4 frames before the landings
            // at 338, 366 and 394, so the script in drawBoat has to move with these.
            var start = i == 0 ? BOARDS : BOARDS + 14 + i * 14;
            scene.Put(book.Player(i + 1, 20)).During(start, start + 24).At(i == 0 ? heroX : 232 + i * 30, i == 0 ? heroY : high - 60)
                .To(start + 12, Ease.EaseOutQuad).At(90, -210).Turn(-180).To(start + 24, Ease.EaseInQuad).At(8, -64).Turn(-360);
        }
    }

    /// <summary>It shakes its head, apologises, and throws them at the mountain. It looks to the left, so the game turns it round.</summary>
    static void drawPitch(Document book)
    {
        const int frames = 440, throws = 359;
        var pitch = book.Symbol(FX_BOAT_PITCH_PLAYER, frames);
        for (var i = 0; i < 4; i++)
        {
            // four heads over the rim; code throws the first
            float x = -44 + i * 27, y = -24;
            // The heads are put before the boat is played into this clip, so the hull covers them
            // until they rise. The first vanishes at throws, on the frame of the fling, for code
            // to take over; the other three live 46 frames longer to finish their flight.
            var head = pitch.Put(book.Player(i + 1, 17)).At(x, 10).During(14, i == 0 ? throws : throws + 46).To(30 + i * 4, Ease.EaseOutQuad).At(x, y)
                .Hold(300).To(340).At(x, y + 22).Hold(throws - 3 + i * 3);
            if (i > 0) head.To(throws + 46, Ease.EaseOutQuad).At(520 + i * 90, -860).Turn(900);
        }
        VehicleArt.Boat(book).Play(pitch,
            "1 scared 50 scared 70 lookup~ 110 lookup 126 nol 138 nor 150 nol 162 nor 174 nol 190 sorry~ 250 sorry 268 happy 296 happy 316 coil~ "
                + $"{throws - 6} coil {throws} fling! {throws + 36} happy {frames} happy");
    }
}
