namespace Qvx.Game;

/// <summary>Something that attacks a lift. It belongs to the map's actor and ends with its picture, or when time has run back.</summary>
public abstract class ElevatorAttack(LogicMapElevator fight) : ActorComponent
{
    const float REACH = 100;
    /// <summary>Half of one.</summary>
    protected const float HERO = 20;

    GameEffect? picture;

    protected Hero hero => fight.actorMapLogic.heroCursor;
    /// <summary>0 before there is a picture.</summary>
    protected int frame => clip?.currentFrame ?? 0;
    protected MovieClip? clip => picture?.renderComponent?.animView.anim;

    protected void hit() => fight.Rewind();

    /// <summary>Whether it hurts or not: for whoever holds what hits against what is drawn.</summary>
    protected void tellWitness(float x, float y, float radius) => CollisionCircleComponent.witness?.circle(picture ?? actor!, x, y, radius, 0, 0);

    /// <summary>So near that a blow there hits it.</summary>
    protected bool isHeroOn(MetaMapNode node)
    {
        tellWitness(node.x, node.y - HERO, HERO);
        float dx = hero.px - node.x, dy = hero.py - node.y;
        return dx * dx + dy * dy <= REACH * REACH;
    }

    /// <summary>It will hit whoever stays there, and one can see it.</summary>
    public abstract bool threatens(MetaMapNode node);

    protected GameEffect show(DisplayObjectContainer layer, ModelFlashAnimation row, float x, float y, bool endsWithIt = true)
    {
        hide();
        picture = GameEffect.createFx(layer, row, x, y);
        if (endsWithIt) picture.AddEndCallback(new Callback<GameEffect>(_ => destroyAndRemoveFromActor()));
        return picture;
    }

    protected void hide()
    {
        picture?.destroy();
        picture = null;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        hide();
    }
}

/// <summary>A blow on one node: it is marked for a second and a half, and then something strikes there. Both follow the node.</summary>
public abstract class ElevatorBlow(LogicMapElevator fight, MetaMapNode node) : ElevatorAttack(fight)
{
    const float MARKED = 90;

    public readonly MetaMapNode nodeToAttack = node;
    GameEffect? mark, blow;
    float left = MARKED;

    protected abstract GameEffect createMark();
    protected abstract GameEffect createBlow();
    /// <summary>The frame of the blow on which it hits.</summary>
    protected abstract int strikes { get; }
    /// <summary>It has struck there, whether or not somebody was hit.</summary>
    protected virtual void onStrike(bool isHit) { }

    public override bool threatens(MetaMapNode node) => mark != null && node == nodeToAttack;

    public override void start()
    {
        base.start();
        mark = createMark();
    }

    public override void update()
    {
        base.update();
        left -= GameSpeed.forward;
        if (left <= 0) blow ??= createBlow();
        mark?.setPos(nodeToAttack.x, nodeToAttack.y);
        blow?.setPos(nodeToAttack.x, nodeToAttack.y);
        if (blow != null && mark != null && frame >= strikes) strike();
    }

    void strike()
    {
        hideMark();
        var isHit = isHeroOn(nodeToAttack);
        onStrike(isHit);
        if (isHit) hit();
    }

    void hideMark()
    {
        mark?.destroy();
        mark = null;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        hideMark();
    }
}
