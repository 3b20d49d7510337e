/*
 * Brings a row of saws in on one clip, holds it, and sends it off when told to. The constructor
 * sets up the clip and the camera component, applyParams places and turns the row, and start wraps
 * the saw clips in components that turn by themselves. Messages then drive it: animBump goes on to
 * the saws, and fadeOut plays the end of the clip.
 */
namespace Qvx.Game;

/// <summary>A row of saws that floats at a place of the view, whatever the camera does.</summary>
public class VedoRoruvevSawGroup : Prop
{
    const int COMES = 15, REST = 140, LEAVES = 145;
    const float MID_X = ResolutionManager.FLASH_WIDTH / 2f, MID_Y = ResolutionManager.FLASH_HEIGHT / 2f;

    static readonly Messages<VedoRoruvevSawGroup> MESSAGES = new()
    {
        { "animBump", group => group.animBump() },
        { "fadeOut", group => group.leave() },
    };

    /// <summary>Degrees.</summary>
    public float rotOffset;
    public readonly LogicStickToCam logicStickToCam;
    public readonly List<VedoRoruvevSaw> saws = [];

    public VedoRoruvevSawGroup()
    {
        show(layers.enemy2Visual, ModelFlashAnimationEnum.FX_COOL_FRIENDS_SAW_ANIM);
        view.fps = COMES;
        view.addCallbackOnFrame(new Callback(onStop), REST);
        endWithClip();
        logicStickToCam = addComponent(new LogicStickToCam());
    }

    public static Spawn create() => new VedoRoruvevSawGroup();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        rotOffset = m.getNumber(ModelParamEnum.ROTATION_OFFSET);
        var place = m.getPosition()!;
        logicStickToCam.pos.setTo(place.xAsNumber() - MID_X, place.yAsNumber() - MID_Y);
        refresh();
    }

    public override void refresh()
    {
        if (destroyed) return;
        view.rotation = rotOffset;
        base.refresh();
    }

    public override void start()
    {
        base.start();
        initSaws();
    }

    /// <summary>
    /// The count is both the next number to look up and the progress of the loop: clips saw0, saw1
    /// and saw2 give three saws, and a gap in the numbers ends the search. The saw's constructor
    /// reads the same count before Add runs, so its index equals the number of its clip.
    /// </summary>
    void initSaws()
    {
        while (getSaw(saws.Count) is { } saw) saws.Add(addComponent(new VedoRoruvevSaw(this, saw)));
    }

    MovieClip? getSaw(int i) => (clip?.getChildByName("sawGroupMc") as MovieClip)?.getChildByName("saw" + i) as MovieClip;

    public void onStop() => view.gotoAndStop(REST);

    public void animBump()
    {
        foreach (var saw in saws) saw.animBump();
    }

    void leave()
    {
        // Four times as fast as it came. LEAVES lies behind REST, so playing on from there does
        // not meet onStop again.
        view.fps = 60;
        view.gotoAndPlay(LEAVES);
    }

    public override void receiveMessage(string str) => MESSAGES.receive(this, str);

    public override void foretell(Foretold danger, float from, float to) =>
        danger.both(px, py, renderComponent!.animView.rotation, 100, from, Foretold.FOREVER, 330);
}

/// <summary>Lets one saw of a group wobble.</summary>
public class VedoRoruvevSaw(VedoRoruvevSawGroup group, MovieClip visual) : ActorComponent
{
    const int BUMP = 5;

    public readonly MovieClip visual = visual;
    public EffectRotateMC? effectRotate;
    readonly int index = group.saws.Count;

    public override void start()
    {
        base.start();
        visual.stop();
        effectRotate = EffectRotateMC.addToActorAdvanced(group, 10, 30, 1, 2, visual);
        // Saw 0 takes draws 0 and 5, saw 1 takes 1 and 6, so the first five saws share no draw.
        effectRotate.rotX = BossMoves.draw(group, index) * 360;
        effectRotate.rotY = BossMoves.draw(group, index + 5) * 360;
    }

    public void animBump() => EffectShakeRotateUI.addToActor(group, visual, BUMP);
}
