/*
 * Brings up a saw that waits through its warning time and then rolls off, to the left unless
 * reversed. The clip's frame BREAKS_THROUGH sets off a burst of chips through onFrame, and in idle
 * time update adds one more each time. All chips come from createParticle, which numbers its draws
 * with numParticle. The saw goes at the end of its outro, or once it is far enough outside the
 * camera.
 */
namespace Qvx.Game;

/// <summary>It breaks through the floor, and on the beat rolls away in a shower of chips.</summary>
public class VedoRoruvevHugeSaw : Prop
{
    const int BREAKS_THROUGH = 21, CHIPS = 20, SPEED = 7, FORCE = 10, FAR_OUTSIDE = 500;

    public int numParticle;
    public readonly EffectShakeConstant effefctConstant;
    /// <summary>It rolls to the right.</summary>
    public bool reversed;

    public VedoRoruvevHugeSaw()
    {
        show(layers.enemyVisual, ModelFlashAnimationEnum.FX_COOL_FRIENDS_HUGE_SAW_ANIM);
        view.isLooping = false;
        physicComponent = PhysicComponent.addToActor(this);
        effefctConstant = EffectShakeConstant.addToActorConstant(this, FORCE, FORCE);
        effefctConstant.enabled = false;
        LogicDestroyOutsideOfCamBounds.addToActor(this).offset = FAR_OUTSIDE;
        setPos(CameraFlash.mainCamera.px, CameraFlash.mainCamera.boundsFOV.bottom);
        saw?.stop();
        view.addCallbackOnFrame(new Callback(onFrame), BREAKS_THROUGH);
        refresh();
    }

    public static Spawn create() => new VedoRoruvevHugeSaw();

    MovieClip? saw => clip?.getChildByName("saw") as MovieClip;
    /// <summary>
    /// The saw's speed is multiplied by minus this and a chip's by plus this, so chips fly out
    /// behind it.
    /// </summary>
    int side => reversed ? -1 : 1;

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        reversed = m.getBool(ModelParamEnum.REVERSED);
        view.scaleX = side;
        refresh();
    }

    public void onFrame()
    {
        // Makes 40 chips, half of them turned round to fly the other way and placed anew between
        // px and px + 100.
        for (var i = 0; i < CHIPS; i++)
        {
            createParticle();
            var other = createParticle();
            other.physicComponent!.vx *= -1;
            other.px = px + 100 - draw(numParticle++) * 100;
        }
    }

    public override void onWarningTimeComplete()
    {
        base.onWarningTimeComplete();
        saw?.play();
        physicComponent!.vx = -SPEED * side;
        effefctConstant.enabled = true;
    }

    public override void onOutroTimeComplete() => destroy();

    public override void update()
    {
        base.update();
        // The base update may have destroyed the saw, and then no chip may follow.
        if (!destroyed) checkParticle();
    }

    void checkParticle()
    {
        if (timeline.isInIdleTime()) createParticle();
    }

    /// <summary>A chip that flies up and back, in a straight line.</summary>
    public RoundSpikes createParticle()
    {
        var chip = new RoundSpikes();
        chip.syncWithMusic(ModelSpawnEnum.ROUND_SPIKES, this);
        chip.modelFlashAnim = ModelFlashAnimationEnum.ENEMY_SQUARE_ANIM;
        // Unreversed, a chip flies right at 5 to 10 and up at 5 to 10, from 100 to 200 to the
        // right of the saw.
        chip.physicComponent!.vx = (draw(numParticle++) * 5 + 5) * side;
        chip.physicComponent.vy = -5 - 5 * draw(numParticle++);
        chip.py = py - 30 * draw(numParticle++);
        chip.px = px + (100 + 100 * draw(numParticle++)) * side;
        chip.refresh();
        return chip;
    }

    public override void foretell(Foretold danger, float from, float to)
    {
        // and its chips behind it
        danger.add(new(px, py, physicComponent!.vx, 0, 230, 0, 0, Foretold.FOREVER, 0));
        // Rolling left at -7 puts this 140 to the right, amid the places where chips start.
        danger.disc(px - physicComponent.vx * 20, py - 60, 190, 0, Foretold.SURE);
    }

    /// <summary>
    /// Goes by type alone: chips count as announced, and other newcomers do not.
    /// </summary>
    public override int hasAnnounced(Actor newcomer) => newcomer is RoundSpikes ? ALWAYS : 0;
}
