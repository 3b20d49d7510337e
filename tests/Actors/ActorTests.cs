/*
 * Pins down the order in which actors and components start, update, refresh and go, and what the
 * pools hand back. Logging subclasses write each call into one shared log, and the tests compare
 * it as a line of words, so order counts as much as content. Several tests change the lists in the
 * middle of a pass, and game code that relies on the outcome would notice a change. xUnit makes a
 * new instance for each test, so log and manager start out empty.
 */
namespace Qvx.Tests.App;

public class ActorTests
{
    readonly List<string> log = [];
    readonly ActorObjectManager manager = new();

    /// <summary>
    /// Empties the log as well, so each assertion sees only what came after the one before.
    /// </summary>
    string played()
    {
        var text = string.Join(' ', log);
        log.Clear();
        return text;
    }

    Actor add(string name, Action<Actor>? onUpdate = null)
    {
        var actor = new LoggingActor(log, onUpdate) { name = name };
        manager.add(actor);
        return actor;
    }

    [Fact]
    public void Actors_added_during_the_pass_start_in_it_and_later_ones_are_refreshed_instead()
    {
        add("a", actor =>
        {
            // Two entries, a.start and a.update, exist only in the first pass. Later the log has
            // been emptied and holds one here, so b is added once.
            if (log.Count == 2) add("b");
        });
        manager.update();
        Assert.Equal("a.start a.update b.start b.update", played());

        add("late");
        manager.startNewChildren();
        Assert.Equal("late.start late.refresh", played());
        manager.update();
        Assert.Equal("a.update b.update late.update", played());
    }

    /// <summary>
    /// Until the pass drops it, first still counts as active and is found by name and by distance,
    /// whereas getNumNotDestroyed and getFirst pass over it.
    /// </summary>
    [Fact]
    public void Destroyed_actors_are_seen_by_some_queries_until_the_next_pass()
    {
        var first = add("first");
        var second = add("second");
        manager.update();
        first.destroy();

        Assert.Equal(2, manager.getNumActive());
        Assert.Equal(1, manager.getNumNotDestroyed());
        Assert.True(manager.hasInstanceOf<LoggingActor>());
        Assert.Same(first, manager.findActorByName("first"));
        Assert.Same(second, manager.getFirst<Actor>());
        Assert.Same(first, manager.getNearest(0, 0));

        manager.update();
        Assert.Equal([second], manager.actorList);
    }

    [Fact]
    public void An_actor_destroyed_before_its_start_never_starts()
    {
        add("a").destroy();
        manager.startNewChildren();
        manager.update();
        Assert.Equal("a.destroy", played());
        Assert.Empty(manager.actorList);
    }

    [Fact]
    public void A_disabled_manager_stands_still_but_its_new_actors_start()
    {
        manager.enabled = false;
        add("a");
        manager.update();
        manager.startNewChildren();
        Assert.Equal("a.start a.refresh", played());
    }

    /// <summary>
    /// When a goes, b slides into place 0 while the pass moves on to place 1, which is now c. So b
    /// gets no update, only the late start and refresh at the end of the same call.
    /// </summary>
    [Fact]
    public void Removing_an_actor_during_the_pass_skips_the_one_after_it()
    {
        add("a", actor => manager.remove(actor));
        add("b");
        add("c");
        manager.update();
        Assert.Equal("a.start a.update c.start c.update b.start b.refresh", played());
    }

    /// <summary>
    /// The number says how many to spare: of five, 4 and 5 stay. Subclasses count, as the actors
    /// are LoggingActors. The second call finds just the two that it must spare, and returns false.
    /// </summary>
    [Fact]
    public void Spares_the_latest_instances_and_destroys_the_others_from_the_back()
    {
        foreach (var name in "12345") add(name.ToString());
        Assert.True(manager.destroyFirstXOfClass(2, typeof(Actor)));
        Assert.Equal("3.destroy 2.destroy 1.destroy", played());
        manager.update();
        Assert.False(manager.destroyFirstXOfClass(2, typeof(Actor)));
    }

    [Fact]
    public void A_component_that_removes_itself_does_not_cost_the_next_one_its_turn()
    {
        var actor = new Actor();
        component(actor, "a", self => self.destroyAndRemoveFromActor());
        component(actor, "b", _ =>
        {
            // Two are left once a has removed itself, so this adds "new", which still gets its
            // turn in the same pass.
            if (actor.components.Count == 2) component(actor, "new");
        });
        var last = component(actor, "c");
        actor.update();
        Assert.Equal("a b c new", played());

        // With a gone, place 0 holds b; disabled, it neither logs nor adds another component.
        actor.components[0].enabled = false;
        component(actor, "d", _ => actor.removeComponent(last));
        component(actor, "e");
        actor.update();
        // c had its turn before d took it away, so e moves into a place that was passed
        Assert.Equal("c new d", played());
    }

    [Fact]
    public void Removing_destroys_and_detaches_only_what_is_attached()
    {
        var actor = new Actor();
        var mine = component(actor, "mine");
        var foreign = component(new Actor(), "foreign");
        actor.removeComponent(foreign);
        actor.removeComponent(mine);
        Assert.False(foreign.destroyed);
        Assert.True(mine.destroyed);
        Assert.Null(mine.actor);
    }

    /// <summary>
    /// First in, first out, and null when empty. Components and flags are reset but the name is
    /// kept, so whoever reuses an actor has to name it anew.
    /// </summary>
    [Fact]
    public void Pools_give_back_the_oldest_one_as_if_it_were_new()
    {
        var pool = new ActorPool<Actor>();
        Assert.Null(pool.Unpool());
        var actor = new Actor { name = "kept", enabled = false };
        component(actor, "a");
        actor.start();
        pool.Pool(actor);
        pool.Pool(new Actor());
        Assert.Same(actor, pool.Unpool());
        Assert.Equal((0, false, true, "kept"), (actor.components.Count, actor.started, actor.enabled, actor.name));

        var components = new ActorComponentPool<ActorComponent>();
        var used = component(actor, "b");
        actor.destroy();
        components.Pool(used);
        Assert.Same(used, components.Unpool());
        Assert.Equal((null, false, false), (used.actor, used.started, used.destroyed));
    }

    /// <summary>
    /// Uses plain actors, since the logging ones build strings. Two rounds fill the pool and grow
    /// the lists; the ten after them must not allocate a byte on this thread.
    /// </summary>
    [Fact]
    public void Adding_and_removing_allocates_nothing_once_the_pools_are_warm()
    {
        var pool = new ActorPool<Actor>();
        void step()
        {
            for (var i = 0; i < 200; i++)
            {
                var actor = pool.Unpool() ?? new Actor();
                actor.addComponent(actor.physicComponent ??= new PhysicComponent());
                manager.add(actor);
            }
            manager.update();
            for (var i = 0; i < 200; i++)
            {
                var actor = manager.actorList[i];
                actor.destroy();
                pool.Pool(actor);
            }
            // Drops the destroyed actors from actorList before the next round takes them from the
            // pool and adds them again; that round also counts on its own 200 being at the front.
            manager.update();
        }
        step();
        step();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 10; i++) step();
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    ActorComponent component(Actor actor, string name, Action<ActorComponent>? onUpdate = null) =>
        actor.addComponent(new LoggingComponent(log, name, onUpdate));

    sealed class LoggingComponent(List<string> log, string name, Action<ActorComponent>? onUpdate) : ActorComponent
    {
        public override void update()
        {
            base.update();
            log.Add(name);
            onUpdate?.Invoke(this);
        }
    }

    sealed class LoggingActor(List<string> log, Action<Actor>? onUpdate) : Actor
    {
        public override void start()
        {
            base.start();
            log.Add($"{name}.start");
        }

        /// <summary>
        /// Leaves out base.update, so components on such an actor would get no turn; the component
        /// tests use a plain Actor.
        /// </summary>
        public override void update()
        {
            log.Add($"{name}.update");
            onUpdate?.Invoke(this);
        }

        public override void refresh() => log.Add($"{name}.refresh");

        public override void destroy()
        {
            // Asked before the base class marks the actor, so that only the first destroy is
            // logged.
            if (!destroyed) log.Add($"{name}.destroy");
            base.destroy();
        }
    }
}
