/*
 * Shows a web on the cavern map and breaks it when the first level has just been completed.
 * checkNewlyComplete plays BREAK, which holds the map until AfterWebBreak removes the web and
 * gives the map back. If the level was completed earlier, refresh removes the web without a scene.
 * A touch of its collision part plays HIT, during which the players go on.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>A web across the way down. What is won in the first level goes right through it, and its owner is annoyed.</summary>
public class ActorFirstWeb : LogicCompleteNode
{
    static readonly Cues<ActorFirstWeb> BREAK = new(FX_FIRST_WEB_BREAK, scene => scene.AfterWebBreak())
    {
        { "break", scene => scene.logicMapCavern.shakeCam(20) },
        { "break", SFX_YUB_MAP_TRIANGLE_UNLOCK_HIT, 0.5f },
        { 185, SFX_SMALL_TRIANGLE_MOVE_FAST_V01 },
        { 240, SFX_YUB_MAP_TRIANGLE_BREAK_SPIDERWEB_V01 },
        { 300, scene => scene.owner?.playAnnoyedSpider() },
        { 300, SFX_SPIDER_PISSED_V01 },
    };

    static readonly Cues<ActorFirstWeb> HIT = new(FX_FIRST_WEB_HIT, scene => scene.FirstWeb.wait(FX_FIRST_WEB_IDLE));

    readonly LogicMapCavern logicMapCavern;
    public readonly CavernActor FirstWeb;
    readonly LogicMapCavern_WebCollisionPart webCol;

    static MetaSongProgress level => LogicMapCavern.levelOf(CAVERN_1);
    LogicMapCavernSpider? owner => logicMapCavern.logicAmbienceGameplay.logicSpiderGroup.getAt(0);

    public ActorFirstWeb(MovieClip parent, LogicMapCavern i_LogicMapCavern)
    {
        logicMapCavern = i_LogicMapCavern;
        FirstWeb = new CavernActor(logicMapCavern, parent, FX_FIRST_WEB_IDLE);
        webCol = logicMapCavern.logicColWeb.addCol(parent.getChildByName("colMc")!);
        webCol.onHitCallback.addCallback(new Callback(onHitWeb));
    }

    public override void refresh()
    {
        base.refresh();
        if (level.isCompletedButNotNew()) remove();
    }

    /// <summary>
    /// View and collision go together, or the players would run into a web that they cannot see.
    /// </summary>
    void remove() => FirstWeb.view.anim!.visible = webCol.enabled = false;

    void onHitWeb()
    {
        // Further touches while the hit animation is set are ignored, so they do not restart it.
        // Its end sets the idle one, and the web can be hit again.
        if (!HIT.row.isEquals(FirstWeb.view.modelAnim)) FirstWeb.act(HIT, this);
    }

    public override void checkNewlyComplete()
    {
        if (!level.isNewlyCompleted()) return;
        FirstWeb.play(BREAK, this);
        owner?.forceDanglingSpider();
    }

    void AfterWebBreak()
    {
        remove();
        logicMapCavern.logicMapCavernLight.setScaleWithEase(1.25f);
        // Ends the hold that play took on the map, so each play needs it once its scene is over.
        FirstWeb.giveBack();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        FirstWeb.destroy();
    }
}
