/*
 * Catches the hero at webs and sends him back to the node he came from. update() asks each web in
 * turn whether he is near its middle; the web that finds him calls getHitByEnemy(), which holds
 * the controls, waits, and then walks him back. The flag hit stops the search from that moment
 * until he has had time to get clear.
 */
namespace Qvx.Game;

/// <summary>Webs across the ways. Whoever runs into one sticks for a moment, and walks back.</summary>
public class LogicMapCavern_CollisionWithWeb(LogicMap pLogicMap) : ActorComponent
{
    const int STICKS = 10, WALKS_BACK = 30, SHAKE = 5;

    public readonly List<LogicMapCavern_WebCollisionPart> allCols = [];
    public readonly LogicMap logicMap = pLogicMap;
    /// <summary>Somebody sticks.</summary>
    public bool hit;

    public LogicMapCavern_WebCollisionPart addCol(DisplayObject mc)
    {
        var part = new LogicMapCavern_WebCollisionPart(this, mc);
        allCols.Add(part);
        return part;
    }

    public override void update()
    {
        base.update();
        // The loop ends as soon as one web has him, so two that overlap cannot both catch him.
        for (var i = 0; i < allCols.Count && !hit; i++) allCols[i].update();
    }

    public void getHitByEnemy(LogicMapCavern_WebCollisionPart part)
    {
        var walk = logicMap.logicNavigateInMap;
        // With no node to go back to nothing happens here, and hit stays false. The node is kept
        // in back because lastNode is overwritten below.
        if (!enabled || walk.lastNode is not { } back) return;
        hit = true;
        var hero = logicMap.actorMapLogic.heroCursor;
        logicMap.hold(this);
        logicMap.actorMapLogic.controlFromMap.stopWhereYouAre();
        // The walk was broken off, so whatever waited for its arrival must not be called when he
        // arrives elsewhere.
        logicMap.actorMapLogic.controlFromMap.callbackOnArrive = null;
        (walk.currentNode, walk.lastNode, walk.HasDestination) = (walk.gotoNode, walk.gotoNode, false);
        EffectShake.addToActor(hero, SHAKE, SHAKE);
        JukeBox.playSound(ModelSoundEnum.SFX_YUB_ISLAND_ZOLEM_JUMP_LAVA_HIT);
        CallbackWaitEffect.addWaitCallFctToActorRelatedToGameSpeed(hero, () =>
        {
            logicMap.release(this);
            walk.selectNode(back);
            // He is still within the web when he turns round. hit stays true for STICKS and then
            // WALKS_BACK, 10 + 30 = 40 in all, or he would be caught again at once.
            CallbackWaitEffect.addWaitCallFctToActorRelatedToGameSpeed(hero, onLandedAfterCrash, WALKS_BACK, false);
        }, STICKS, false);
    }

    public void onLandedAfterCrash() => hit = false;
}

/// <summary>The middle of a web.</summary>
public class LogicMapCavern_WebCollisionPart(LogicMapCavern_CollisionWithWeb logic, DisplayObject visual)
{
    const float RADIUS = 60;

    readonly Point p = new();
    public bool enabled = true;
    /// <summary>The square of its radius.</summary>
    public float dist = RADIUS * RADIUS;
    public readonly CallbackGroup onHitCallback = new();

    public void update()
    {
        if (!enabled) return;
        CameraFlashContainers.instance.placeInWorld(visual, p);
        var hero = logic.logicMap.actorMapLogic.heroCursor;
        // Squares are compared, which spares a root: at 50 away 2500 is below 3600 and he sticks,
        // at exactly 60 he does not.
        if (MyMath.distSquared(p.x, p.y, hero.px, hero.py) >= dist) return;
        logic.getHitByEnemy(this);
        onHitCallback.call();
    }
}
