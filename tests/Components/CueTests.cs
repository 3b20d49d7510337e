/*
 * Plays cue tables on art built in memory and compares what the cues wrote into a log. JUMP is
 * played as a whole scene on a view, SPIDER watches a clip nested inside a map, and one test makes
 * a small table of its own. Each test puts its document into the flash manager before it plays or
 * creates an animation. The expected strings therefore prove both which cues fired and in which
 * order.
 */
using System.Runtime.CompilerServices;
using Qvx.Assets;
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;

namespace Qvx.Tests.Components;

public class CueTests
{
    const int LONG_ENOUGH = 2000;

    /// <summary>
    /// A key may be a label, a frame number, a place counted from the end (^2) or a label with an
    /// offset: ("phew", -1) fires one frame before "phew". Both entries for "land" run, in the
    /// order of the table. Cues that play a sound leave nothing in the log.
    /// </summary>
    static readonly Cues<Witness> JUMP = new(FX_FRIENDSECTION_JUMP, scene => scene.log += " end")
    {
        { "land", scene => scene.log += " shake" },
        { "flip", SFX_YUB_GENERIC_ZOLEM_FLIP_2 },
        { "bird", SFX_BIRD_SHOUT_V01, 0.5f },
        { "land", scene => scene.log += " dust" },
        { "land2", scene => scene.log += " land2" },
        { "crack", SFX_CAVERN_PLATFORM_CRACK_V01 },
        { ("phew", -1), scene => scene.log += " breath" },
        { "phew", scene => scene.log += " phew" },
        { 40, scene => scene.log += " forty" },
        { ^2, scene => scene.log += " soon" },
        { "jump", SFX_PLAYER_EJECTED_FROM_VOID_V01 },
        { "cranking", SFX_ROPE_STRETCH_03_V01 },
    };

    /// <summary>
    /// A plain number fires only when the clip stands on that frame. EachLabel answers every frame
    /// that bears the label, OrPast also fires when its frame was jumped over, and EachLoop fires
    /// again after the clip has gone back.
    /// </summary>
    static readonly Cues<Witness> SPIDER = new(FX_FRIENDSECTION_IDLE, "sceneMc>spiderMc", scene => scene.log += " end")
    {
        { 5, scene => scene.log += " five" },
        { [6, 8], scene => scene.log += " step" },
        { "bounce", scene => scene.log += " bounce", Cue.EachLabel },
        { 7, scene => scene.log += " past", Cue.OrPast },
        { 9, scene => scene.log += " loop", Cue.EachLoop },
    };

    readonly Witness scene = new();

    /// <summary>
    /// No game loop runs here to measure time, so the length of one step is set by hand.
    /// </summary>
    public CueTests()
    {
        GameStatics.reset();
        Presentation.TestGame.start();
        FlashUtils.lastDeltaTime = EngineTime.STEP;
    }

    /// <summary>
    /// The document always goes in under the fla of FX_FRIENDSECTION_JUMP, so a table played here
    /// needs a row from that same fla.
    /// </summary>
    static void use(Document document) =>
        KarvoskFlashManager.getInstance().metaFlaGroup.getMetaFlaFromModel(FX_FRIENDSECTION_JUMP.modelFla)!.use(document.Build());

    /// <summary>Art made from nothing but the scene's own table.</summary>
    static void generate(ICues cues)
    {
        var document = new Document(cues.row.modelFla!);
        var contract = new Contract();
        contract.Ask(cues);
        // The contract gathers what the table asks for, the placeholder draws it, and the check
        // must then have no complaint.
        Assert.Empty(contract.Check(document, new Placeholder(document).Draw(cues.row.id!, contract)));
        use(document);
    }

    [Fact]
    public void A_scene_runs_to_its_end_on_generated_art()
    {
        generate(JUMP);
        var view = new FlashAnimationView(new FlashSprite("stage"));
        JUMP.play(view, scene);
        // Stops at the closing cue; the limit keeps a scene that never ends from hanging the test.
        for (var i = 0; i < LONG_ENOUGH && !scene.log.EndsWith("end"); i++) view.update();
        Assert.Equal(" shake dust land2 breath phew forty soon end", string.Join(' ', scene.log.Split(' ')));
    }

    /// <summary>Rows and tables stay for ever, and must not hold on to what they were last played on.</summary>
    [Fact]
    public void A_document_that_is_unloaded_leaves_the_memory()
    {
        var record = playOnce();
        // as the next scene does
        AnimationManager.clearCache();
        KarvoskFlashManager.getInstance().metaFlaGroup.unloadFla(FX_FRIENDSECTION_JUMP.modelFla!);
        GC.Collect();
        Assert.False(record.IsAlive);
    }

    /// <summary>
    /// Must not be inlined: its locals would otherwise live in the caller's frame and could keep
    /// the asset alive through the collection. Only a weak reference leaves it.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    WeakReference playOnce()
    {
        generate(JUMP);
        var view = new FlashAnimationView(new FlashSprite("stage"));
        JUMP.play(view, scene);
        view.destroy();
        return new(FX_FRIENDSECTION_JUMP.getMetaDisplayObject()!.modelFlaAsset);
    }

    [Fact]
    public void A_scene_starts_anew_when_it_is_played_again()
    {
        generate(JUMP);
        var view = new FlashAnimationView(new FlashSprite("stage"));
        JUMP.play(view, scene);
        for (var i = 0; i < 10; i++) view.update();
        JUMP.play(view, scene);
        // The second play goes back to frame 1 and arms the cues again, which is why "shake dust"
        // is heard twice.
        Assert.Equal(1, view.getCurrentFrame());
        for (var i = 0; i < 5; i++) view.update();
        Assert.Equal(" shake dust shake dust", scene.log);
    }

    /// <summary>
    /// In the second row the jump from 4 to 8 misses 5 and 6, so "five" is never heard, while 8
    /// gives "step" and 7 is caught up as "past". Standing still on 8 or 9 repeats nothing. Going
    /// back to 3 gives "bounce", and the next 9 gives "loop" again but no second "past".
    /// </summary>
    [Theory]
    [InlineData("1 2 3 4 5 6 7 8 9 10 11 12", " bounce five step past step loop bounce end")]
    [InlineData("4 8 8 9 9 3 9 12", " step past loop bounce loop end")]
    [InlineData("12", " past end")]
    public void A_clip_of_a_map_is_listened_to_by_its_path(string frames, string heard)
    {
        var document = new Document(SPIDER.row.modelFla!);
        var spider = document.Symbol("SPIDER", 12).Label("bounce", 3).Label("bounce", 10);
        var inner = document.Symbol("SCENE");
        inner.Put(spider, "spiderMc");
        document.Symbol(SPIDER.row).Put(inner, "sceneMc");
        use(document);
        var map = AnimationManager.createAnimation(SPIDER.row);
        SPIDER.watch(map, scene, scene);
        foreach (var frame in frames.Split(' '))
        {
            ((MovieClip)map.getChildByPath("sceneMc>spiderMc")!).gotoAndStop(int.Parse(frame));
            scene.update();
        }
        Assert.Equal(heard, scene.log);
        // After the last frame the watching component has removed itself from the actor.
        Assert.Empty(scene.components);
    }

    /// <summary>
    /// A cue whose value is a string sends the clip to that label. The fourth update would reach
    /// "again" on frame 5 and shows "back" on frame 3 instead, so frame 7 and its cue are never
    /// reached.
    /// </summary>
    [Fact]
    public void A_clip_can_be_sent_on()
    {
        var loop = new Cues<Witness>(FX_FRIENDSECTION_JUMP) { { "again", "back" }, { 7, scene => scene.log += " 7" } };
        var document = new Document(loop.row.modelFla!);
        document.Symbol(loop.row, 9).Label("back", 3).Label("again", 5);
        use(document);
        var view = new FlashAnimationView(new FlashSprite("stage"));
        loop.play(view, scene);
        var shown = Enumerable.Range(0, 8).Select(_ =>
        {
            view.update();
            return view.getCurrentFrame();
        });
        Assert.Equal([2, 3, 4, 3, 4, 3, 4, 3], shown);
    }

    class Witness : Actor
    {
        public string log = "";
    }
}
