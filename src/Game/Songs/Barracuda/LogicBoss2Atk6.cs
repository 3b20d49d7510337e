/*
 * Plays the drill animation of a boss and acts on its frames. startAtk starts DRILL, puts the view
 * on the front effects layer and hides the holes. From then on update reads the current frame to
 * shake the boss and send out PyramidSnake spawns, and the cue at 230 calls initHolesAppear to
 * bring the holes in. Boss2Atk6Ammo is a separate shot that grows as it flies.
 */
namespace Qvx.Game;

/// <summary>The fish drills in front of everybody: snakes leave in three directions, and holes stay.</summary>
public class LogicBoss2Atk6 : ActorComponent
{
    const int WIDTH = 325, AHEAD = 50, SHOTS_FROM = 186, SHOTS_TO = 281, HOLE_EVERY = 25;

    static readonly Cues<LogicBoss2Atk6> DRILL = new(ModelFlashAnimationEnum.BOSS_BARRACUDA_ATK_6_ANIM)
    {
        { 125, drill => EffectShake.addToActor(drill.actor!, 10, 10) },
        { 187, _ => BossMoves.flash(30, 0.5f) },
        { 230, drill => drill.initHolesAppear() },
    };

    public LogicAlphaOnOffGroup? logicMakeHoleVisible;
    public int numShoot;

    Boss2 fish => (Boss2)actor!;
    FlashAnimationView view => actor!.renderComponent!.animView;
    MovieClip? holes => view.anim?.getChildByName("holesMc") as MovieClip;

    public void startAtk()
    {
        DRILL.play(view, this);
        view.addChildOnNewParent(CameraFlashContainers.instance.foreFxVisual);
        if (view.anim is { } clip) fish.CheckNewCollisions(clip);
        enabled = true;
        removeHoles();
        // The holes are a child of the running animation, so they are looked up after play and
        // stay hidden until initHolesAppear.
        if (holes is { } group) group.visible = false;
    }

    void removeHoles()
    {
        if (logicMakeHoleVisible is { destroyed: false } group) group.destroyAndRemoveFromActor();
        logicMakeHoleVisible = null;
    }

    public void initHolesAppear()
    {
        removeHoles();
        if (holes is not { } clip) return;
        var children = new VectorFlash<DisplayObject>();
        for (var hole = clip.firstChild; hole != null; hole = hole.nextSibling) children.push(hole);
        logicMakeHoleVisible = fish.addComponent(new LogicAlphaOnOffGroup(children));
        logicMakeHoleVisible.randomlyPutOnWithDelay(HOLE_EVERY);
        clip.visible = true;
        fish.RemoveVisualCollisions();
    }

    public override void update()
    {
        base.update();
        if (!view.modelAnim.isEquals(ModelFlashAnimationEnum.BOSS_BARRACUDA_ATK_6_ANIM)) return;
        var frame = view.getCurrentFrame();
        // Both ends are excluded: drilling covers frames 187 to 280.
        var isDrilling = frame is > SHOTS_FROM and < SHOTS_TO;
        if (isDrilling || frame is > 93 and < 155) EffectShake.addToActor(actor!, 3, 3);
        if (!isDrilling) return;
        // The count runs 1, 2, 3, 4, 5, 0 and fires on even values: 2 gives 210 degrees, 4 gives
        // 330 and 0 gives 90.
        numShoot = (numShoot + 1) % 6;
        // one in two steps, a third of a turn on
        if (numShoot % 2 == 0) shootAt2(90 + 60 * numShoot, frame);
    }

    public void shootAt2(float rotation, int frame)
    {
        // The keys are frame + 1 to frame + 5, so for one boss the same frame draws the same
        // values.
        float draw(int key) => BossMoves.draw(fish, frame + key);
        float cos = MyMath.myCos(rotation), sin = MyMath.mySin(rotation);
        var snake = new PyramidSnake
        {
            rotationBase = rotation,
            rotSpeed = 12 * draw(5) - 6,
            wiggleAngle = (int)(120 * draw(4) - 60),
            speed = (int)(6 * draw(3) + 18),
        };
        // The snake starts 50 ahead along its direction and up to 162.5 to either side. At 90
        // degrees, a first draw of 1 gives x - 162.5 and y + 50.
        snake.setPos(
            fish.px + WIDTH * (draw(1) - 0.5f) * MyMath.myCos(rotation + 90) + AHEAD * cos,
            fish.py + WIDTH * (draw(2) - 0.5f) * MyMath.mySin(rotation + 90) + AHEAD * sin);
    }

    public override void destroy()
    {
        base.destroy();
        // The group is a component of the fish, so it is only let go here and lives on.
        logicMakeHoleVisible = null;
    }
}

/// <summary>A single chip of the drill, for whoever wants one.</summary>
public class Boss2Atk6Ammo : Ammo
{
    public Boss2Atk6Ammo()
    {
        renderComponent!.setAnim(ModelFlashAnimationEnum.FX_BARRACUDA_ATK_6_AMMO_ANIM);
        renderComponent.animView.gotoAndPlayRandomFrame();
        physicComponent = PhysicComponent.addToActor(this);
    }

    protected override bool hurtsByCircle => false;

    public override void start()
    {
        base.start();
        renderComponent!.animView.rotation = physicComponent!.getAngle();
    }

    public override void update()
    {
        base.update();
        // base.update may have destroyed the shot, and then its view must not be touched.
        if (!destroyed) renderComponent!.animView.setScale(renderComponent.animView.scaleX + 0.05f);
    }
}
