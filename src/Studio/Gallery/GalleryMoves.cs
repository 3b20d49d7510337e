/*
 * Fills a table of pages that move an actor. Many begin with toGoal, which frames the goal and
 * hands back the piece, so the picture shows whether the move arrives. Effects that take a target
 * get GOAL_X and GOAL_Y as arguments, while components that hold a Point are added first and then
 * filled through aim. Where a component only works out a point or an angle, an on.everyStep
 * callback copies it to the actor.
 */
namespace Qvx.Studio;

/// <summary>Ways from one place to another.</summary>
static class GalleryMoves
{
    /// <summary>
    /// The frame and the targets both read these, so a change here moves the mark and the move
    /// together.
    /// </summary>
    const float GOAL_X = 400, GOAL_Y = 150;

    public static readonly GalleryPage[] ALL =
    [
        new("EffectGotoEaseOut", "glides: a part of the way that is left", 12, on => EffectGotoEaseOut.addToActor(toGoal(on), GOAL_X, GOAL_Y)),
        new("EffectGotoElastic", "swings there in 20 steps and stays", 3, on => EffectGotoElastic.addToActor(toGoal(on), GOAL_X, GOAL_Y)),
        new("EffectGotoElastic2", "a spring that calms down with each crossing", 10, on =>
        {
            // A push of 0, 0 adds no motion; it gives the piece a velocity for the spring to work
            // on.
            on.push(toGoal(on), 0, 0);
            // The casts cut off a fraction. 400 and 150 lose nothing, but a goal of 400.5 would
            // end half a unit beside the middle of its frame.
            EffectGotoElastic2.addToActor(on.piece, (int)GOAL_X, (int)GOAL_Y);
        }),
        new("EffectGotoEaseOutUI", "a display object glides", 12, on => EffectGotoEaseOutUI.addToActor(toGoal(on), GOAL_X, GOAL_Y, on.clip)),
        new("EffectGotoElasticUI", "a display object swings", 5, on => EffectGotoElasticUI.addToActor(toGoal(on), GOAL_X, GOAL_Y, on.clip)),

        new("LogicGoto", "walks at a steady speed", 12, on => aim(toGoal(on).addComponent(new LogicGoto()).pos)),
        new("LogicGotoEaseInOut", "speeds up far away and slows down near", 16, on =>
        {
            // The initializer sets thrust before the component is added and before resetSpeed
            // runs.
            var walk = toGoal(on).addComponent(new LogicGotoEaseInOut { thrust = 0.1f });
            walk.resetSpeed();
            aim(walk.pos);
        }),
        new("LogicGotoEaseIn", "speeds up all the way, and ends there", 28, on => aim(toGoal(on).addComponent(new LogicGotoEaseIn()).gotoPos)),
        new("LogicGotoEaseIn2", "follows a tween that starts slowly", 12, on =>
        {
            var walk = toGoal(on).addComponent(new LogicGotoEaseIn2());
            // The goal goes in through the call that starts the tween, so aim is not used here.
            walk.startEaseIn(GOAL_X, GOAL_Y);
        }),
        new("LogicGotoEaseInEasing", "there after one second", 8, on => LogicGotoEaseInEasing.addToActor(toGoal(on), new Point(GOAL_X, GOAL_Y), 1000)),
        new("BehaviorGoto", "steers the velocity, at a top speed", 12, on =>
        {
            // The component steers a velocity, so the piece gets one first, of zero, and all
            // motion seen comes from the steering.
            on.push(toGoal(on), 0, 0);
            aim(on.piece.addComponent(new BehaviorGoto { speed = 12 }).gotoPos);
        }),

        new("LogicArcMove", "a jump that lands on step 52", 7, on =>
        {
            // Marks the landing level: 120 wide, from 340 to 460, with the goal in its middle.
            on.line(GOAL_X - 60, GOAL_Y, GOAL_X + 60, GOAL_Y);
            on.piece.addComponent(LogicArcMove.create(0, 0, GOAL_X, GOAL_Y, 200));
        }),
        new("LogicDropMove", "a straight drop with a spin", 4, on =>
        {
            on.line(GOAL_X - 60, GOAL_Y, GOAL_X + 60, GOAL_Y);
            on.piece.addComponent(new LogicDropMove { startY = -250, landX = GOAL_X, landY = GOAL_Y });
        }),
        new("LogicMoveLeftRight", "a point that wanders in the view; the piece stands on it", 20, on =>
        {
            on.frame(-590, -260, 1180, 520);
            var wander = on.piece.addComponent(new LogicMoveLeftRight());
            // The component only moves its own gotoPos. Without this copy the piece would stand
            // still.
            on.everyStep(() => on.piece.setPos(wander.gotoPos.x, wander.gotoPos.y));
        }),
        new("LogicReboundOnWalls", "turns round at the edges of the view", 20, on =>
        {
            on.push(on.piece, 20, 13);
            on.piece.addComponent(new LogicReboundOnWalls());
        }),
        new("LogicJointBetweenActor", "a rod that pulls the second actor along", 20, on =>
        {
            EffectRotate.addToActorAdvanced(on.piece, 250, 100, 3, 3);
            var second = on.add(GalleryArt.SPIKES, 100, 150);
            // The second actor starts with no speed of its own, so what moves it is the rod.
            on.push(second, 0, 0);
            second.addComponent(LogicJointBetweenActor.create(on.piece, second, 150));
        }),
        new("LogicJointBetweenPoint", "a rope: slack while the points are near", 20, on =>
        {
            EffectRotate.addToActorAdvanced(on.piece, 300, 100, 3, 3);
            var end = on.add(GalleryArt.SPIKES, 0, 100);
            // The joint knows these two points and no actor. The second begins where the end piece
            // stands, at 0, 100, so that piece does not jump on the first step.
            Point from = new(), to = new(0, 100);
            end.addComponent(LogicJointBetweenPoint.create(from, to, 150));
            // Carries places in both directions: the orbiting piece goes into from, and to goes
            // out to the end piece. Without the first the rope has nothing to follow, and without
            // the second its result is not seen.
            on.everyStep(() =>
            {
                (from.x, from.y) = (on.piece.px, on.piece.py);
                end.setPos(to.x, to.y);
            });
        }),
        new("LogicGoAwayFromActor", "keeps ahead of the one that follows", 14, on =>
        {
            on.piece.setPos(-350, 0);
            var hunter = on.add(GalleryArt.SPIKES, -550, 0);
            // The hunter starts 200 behind and makes 6 * 126 = 756 units while the page lasts, so
            // it would run past a piece that stayed.
            on.push(hunter, 6, 0);
            on.piece.addComponent(new LogicGoAwayFromActor(hunter));
        }),
        new("LogicSetOnSides", "knows a side and its angle", 10, on =>
        {
            var sides = LogicSetOnSides.addToActor(on.piece);
            on.after(20, () => sides.setFromModel(ModelSideEnum.UP));
            on.after(40, () => sides.setFromModel(ModelSideEnum.RIGHT));
            on.after(60, () => sides.setFromModel(ModelSideEnum.DOWN));
            // Turns the angle into a place on an ellipse. With the minus signs, 0 gives (-400, 0)
            // on the left and 90 gives (0, -200) at the top.
            on.everyStep(() => on.piece.setPos(-400 * MyMath.myCos(sides.angle), -200 * MyMath.mySin(sides.angle)));
        }),
    ];

    /// <summary>The piece, with a mark where it is to go.</summary>
    static Actor toGoal(GalleryStand on)
    {
        // The corner is half the size before the goal, so the frame runs from 355 to 445 and from
        // 105 to 195, around the goal.
        on.frame(GOAL_X - 45, GOAL_Y - 45, 90, 90);
        return on.piece;
    }

    /// <summary>
    /// Writes into the Point that the component already holds instead of replacing it. This relies
    /// on Point being shared by reference; with a copy the component would keep its old target.
    /// </summary>
    static void aim(Point at) => (at.x, at.y) = (GOAL_X, GOAL_Y);
}
