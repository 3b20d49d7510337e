/*
 * Steers a hero by weighing, in each update, a set of points to walk to. goal names a wish and how
 * strongly it pulls, costOf adds up the way, the distance from the wish and the danger met, and
 * the cheapest point sets the stick. While a triangle is about, dashThrough may then overrule that
 * choice. Danger comes from the Foresight given, which is only asked here: its Look has to be
 * called elsewhere, or the threats stay as they were.
 */
namespace Qvx.Studio;

/// <summary>
/// Plays a hero as somebody does who reads the warnings: it walks where nothing will strike, dashes when nothing else helps, and fetches friends.
/// </summary>
sealed class CarefulHand(Foresight foresight) : ActorComponent
{
    /// <summary>
    /// With these, costOf samples a path at steps 0, 6, 12 up to 72, 13 times at most.
    /// </summary>
    const int DIRECTIONS = 16, AHEAD = 72, EVERY = 6;
    const float EDGE = 46;

    static readonly float[] DISTANCES = [50, 120, 210, 320];

    Hero hero = null!;
    float wantX, wantY;

    public override void start()
    {
        base.start();
        // This component has to sit on a Hero, as the cast throws for another actor.
        hero = (Hero)actor!;
        hero.heroInputLocal.enabled = false;
    }

    public override void update()
    {
        base.update();
        var control = hero.controlComponent;
        control.resetInput();
        var (goalX, goalY, pull) = goal();
        // Standing still is the choice to beat. If the hero is too near the edge, its cost is
        // float.MaxValue, so a point further in wins.
        var best = costOf(hero.px, hero.py, goalX, goalY, pull, float.MaxValue, out var firstHit);
        (wantX, wantY) = (0, 0);
        consider(goalX, goalY);
        for (var i = 0; i < DIRECTIONS; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2 * MathF.PI / DIRECTIONS);
            foreach (var distance in DISTANCES) consider(hero.px + cos * distance, hero.py + sin * distance);
        }
        control.moveInput.x = wantX;
        control.moveInput.y = wantY;
        // through it rather than into it
        control.isDashing = firstHit < 9;
        // Has to come last, because it overwrites the stick and the dash set above.
        if (GameScene.instance.itemManager.getFirst<TriangleToCollect>() != null) dashThrough(goalX, goalY);

        void consider(float x, float y)
        {
            var cost = costOf(x, y, goalX, goalY, pull, best, out var hit);
            // A tie keeps the earlier choice, so the hero does not walk without gain.
            if (cost >= best) return;
            // The lower bound of 1 avoids a division by zero, and lets a target nearer than 1 px
            // give a smaller push on the stick instead of a full one.
            float dx = x - hero.px, dy = y - hero.py, distance = MathF.Max(1, MathF.Sqrt(dx * dx + dy * dy));
            (best, firstHit, wantX, wantY) = (cost, hit, dx / distance, dy / distance);
        }
    }

    /// <summary>Something bars the way, and behind it all is well: up to it, and through.</summary>
    void dashThrough(float goalX, float goalY)
    {
        const int before = 8, lasts = HeroCooldown.DASH, after = 40;
        const float reach = 290;
        float dx = goalX - hero.px, dy = goalY - hero.py, distance = MathF.Max(1, MathF.Sqrt(dx * dx + dy * dy));
        // A goal nearer than the reach of a dash would be overshot.
        if (distance < reach) return;
        (dx, dy) = (dx / distance, dy / distance);
        // Looks along the straight walk for the first step with danger. If that is step 20, the
        // dash would begin at 20 - 8 = 12, so for now the hero only walks on; once danger is found
        // at step 8, begins is 0 and it dashes. With nothing up to step 72 the usual choice
        // stands.
        var meets = before;
        while (dangerAhead(meets * hero.controlComponent.speedNormal, meets) < 1)
            if ((meets += 4) > AHEAD)
                return;
        var begins = meets - before;
        var lands = begins * hero.controlComponent.speedNormal + reach;
        // The landing place must be free when the dash ends and also some time later, or the hero
        // would only change one danger for another.
        if (dangerAhead(lands, begins + lasts) >= 1 || dangerAhead(lands, begins + after) >= 1) return;
        (hero.controlComponent.moveInput.x, hero.controlComponent.moveInput.y, hero.controlComponent.isDashing) = (dx, dy, begins == 0);

        float dangerAhead(float way, int steps) => foresight.DangerAt(hero.px + dx * way, hero.py + dy * way, steps);
    }

    /// <summary>Where it would like to be, and how much.</summary>
    (float X, float Y, float Pull) goal()
    {
        // The pulls set the order of wishes: 100 px away from a triangle cost 1, from a ghost 0.4
        // and from the resting place 0.12.
        var items = GameScene.instance.itemManager;
        if (items.getFirst<TriangleToCollect>() is { } triangle) return (triangle.px, triangle.py, 0.01f);
        if (items.getFirst<HeroGhost>() is { } ghost) return (ghost.px, ghost.py, 0.004f);
        // friends keep some distance
        var (sin, cos) = MathF.SinCos(hero.modelPlayer.playerId * MathF.PI / 2 + 0.6f);
        // Player ids lie a quarter turn apart on an ellipse left of the middle of the view. Id 0
        // rests about 233 px to the left and 73 px below it.
        return (CameraFlash.mainCamera.px - 60 - cos * 210, CameraFlash.mainCamera.py + sin * 130, 0.0012f);
    }

    /// <summary>Of walking to a point and waiting there. Once it is too much, nobody needs to know how much.</summary>
    float costOf(float x, float y, float goalX, float goalY, float pull, float tooMuch, out int firstHit)
    {
        firstHit = int.MaxValue;
        var view = CameraFlash.mainCamera.boundsFOV;
        if (x < view.x + EDGE || x > view.right - EDGE || y < view.y + EDGE || y > view.bottom - EDGE) return float.MaxValue;
        float dx = x - hero.px, dy = y - hero.py, distance = MathF.Sqrt(dx * dx + dy * dy);
        var cost = distance * 0.0006f + MathF.Sqrt((x - goalX) * (x - goalX) + (y - goalY) * (y - goalY)) * pull;
        // Leaving early is harmless: the cost is then at least tooMuch, and consider rejects it.
        // An accepted point has had its whole path looked at, so its firstHit is complete.
        for (var step = 0; step <= AHEAD && cost < tooMuch; step += EVERY)
        {
            // Part of the way done by this step, held at 1 after arrival so that waiting there is
            // judged, too. Distance 0 would otherwise divide by zero.
            var part = distance == 0 ? 1 : MathF.Min(1, step * hero.controlComponent.speedNormal / distance);
            var danger = foresight.DangerAt(hero.px + dx * part, hero.py + dy * part, step);
            // Steps are multiples of 6, so the limit of 9 in update means danger at step 0 or 6.
            if (danger >= 1 && firstHit == int.MaxValue) firstHit = step;
            // Near danger weighs more: 1.6 times now, 1.1 at step 36 and 0.6 at step 72.
            cost += danger * (1.6f - step / (float)AHEAD);
        }
        return cost;
    }
}
