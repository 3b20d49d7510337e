/*
 * Lowers a pot into place during the warning and plays its pouring animation at the strike or on a
 * "shoot" message. The animation's frames, not a timer, switch LogicTelvoCauldronBubble on and
 * off. While it is on, that emitter drops RoundSpikes below the pot's current position.
 */
namespace Qvx.Game;

/// <summary>A pot comes down at the right edge, tips over on the beat, and pours burrs.</summary>
public class Telvo_Cauldron : Prop
{
    const int POURS = 110, EMPTY = 165, ABOVE = 200;

    static readonly Messages<Telvo_Cauldron> MESSAGES = new() { { "shoot", cauldron => cauldron.shoot() } };

    public readonly LogicGotoFrame logicGotoFrame;
    public readonly EffectRotate effectRotate;
    public float startPosY;
    public readonly LogicTelvoCauldronBubble logicCauldronBubble;

    public Telvo_Cauldron()
    {
        show(layers.enemyVisual, ModelFlashAnimationEnum.FX_TELVO_CAULDRON);
        view.gotoAndStop(1);
        logicGotoFrame = addComponent(new LogicGotoFrame(1, clip));
        effectRotate = EffectRotate.addToActorAdvanced(this, 10, 0, 0.17f, 0);
        logicCauldronBubble = addComponent(new LogicTelvoCauldronBubble(this) { enabled = false });
    }

    public static Spawn create() => new Telvo_Cauldron();

    public override void setRandomPos() => px = CameraFlash.mainCamera.boundsFOV.right;

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        // Keeps the height of rest, from which refreshPos works out py anew each time, so the
        // descent does not add up.
        startPosY = py;
    }

    public override void update()
    {
        refreshPos();
        base.update();
        if (destroyed) return;
        // Between the two frames neither branch applies and the emitter stays as it was, so burrs
        // fall from frame 110 until frame 165.
        if (clip!.currentFrame == POURS) logicCauldronBubble.enabled = true;
        else if (clip.currentFrame == EMPTY) logicCauldronBubble.enabled = false;
    }

    void refreshPos()
    {
        var left = timeline.getTimeLeftWarningPrct();
        // Squaring makes the pot slow down as it arrives: it is 200 above its place with all the
        // warning left, 50 with half, and 0 with none.
        py = startPosY - ABOVE * left * left;
    }

    public override void onWarningTimeComplete()
    {
        base.onWarningTimeComplete();
        shoot();
    }

    public void shoot()
    {
        // Goes back to the first frame before heading for the last, so a message during a pour
        // starts the tipping over again.
        logicGotoFrame.quickGoto(1);
        logicGotoFrame.setFrameToLast();
    }

    public override void onOutroTimeComplete() => fadeAway();

    public override void receiveMessage(string str) => MESSAGES.receiveWhole(this, str);

    public override void foretell(Foretold danger, float from, float to)
    {
        danger.disc(px, py, 130, from, Foretold.FOREVER);
        danger.band(px, py, 90, 100, from, Foretold.FOREVER);
    }
}

/// <summary>Burrs out of a pot.</summary>
public class LogicTelvoCauldronBubble(Spawn spawn) : LogicEmit(BossMoves.onHard(2, 1))
{
    const int WIDTH = 100, BELOW = 10;

    public int numBubbles;

    protected override void emit(float force)
    {
        float draw(int after) => BossMoves.draw(spawn, numBubbles + after);
        var burr = new RoundSpikes { hasFxOnStart = false, modelFlashAnim = ModelFlashAnimationEnum.ENEMY_ROUND_SPIKES_3_ANIM, size = draw(4) * 20 + 10 };
        // Spreads the burrs up to 50 to either side of the pot's middle.
        burr.setPos(spawn.px - WIDTH / 2f + draw(0) * WIDTH, spawn.py + BELOW);
        burr.physicComponent!.vx = (draw(2) * 4 - 2) * BossMoves.onHard(1, 2) * force;
        // Negative is upward: the burr hops a little before its gravity takes it down.
        burr.physicComponent.vy = (-1 - draw(3)) * force;
        burr.physicComponent.gravY = BossMoves.onHard(0.15f, 0.25f);
        burr.refresh();
        // A burr uses draws 0 to 4, with the size on 4, so the next one must start five further
        // on.
        numBubbles += 5;
    }
}
