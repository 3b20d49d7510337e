/*
 * Holds a rounded wall on its edge until the outro time is over, then accelerates it along that
 * edge. applyParams reduces side and chosen direction to invert, which both refresh and
 * startMoving read, so that the mirrored art and the way it slides agree. The inner clip does not
 * run by itself: update sets it to the frame of the outer art.
 */
namespace Qvx.Game;

/// <summary>After its time it speeds up along its edge until it has left the view.</summary>
public class WallRoundGoesTowardsPlayer : RoundWall
{
    const int DANGEROUS_FROM = 78;

    /// <summary>Which way it slides.</summary>
    public ModelDirection modelDirection = ModelDirectionEnum.LEFT;
    /// <summary>Mirrored, and sliding the other way.</summary>
    public bool invert;

    /// <summary>
    /// The wall must outlive the end of its synchronised art, since only then does it begin to
    /// slide.
    /// </summary>
    public WallRoundGoesTowardsPlayer() => logicSync.destroyActorOnEnd = false;

    public static Spawn create() => new WallRoundGoesTowardsPlayer();

    public override ModelFlashAnimation animId => ModelFlashAnimationEnum.ENEMY_WALLWITHROUNDONTOP_ANIM;
    protected override float radius => 10;
    protected override float facing => modelSide.getAngle();
    /// <summary>
    /// Goes by the frame of the art, not by the timeline: frame 77 is harmless, 78 is not.
    /// </summary>
    public override bool canAttack() => view.getCurrentFrame() >= DANGEROUS_FROM;

    MovieClip? animMc => view.anim?.getChildByName("animMc") as MovieClip;

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        scale = m.hasParam(ModelParamEnum.SIZE) ? m.getNumber(ModelParamEnum.SIZE) * 0.01f : 1;
        // Set again so that parameters without a direction do not keep an earlier choice.
        modelDirection = ModelDirectionEnum.LEFT;
        if (m.hasParam(ModelParamEnum.DIRECTION_SELECT))
        {
            modelDirection = ModelDirectionEnum.getFromId(m.getString(ModelParamEnum.DIRECTION_SELECT));
            if (modelDirection.hasToPickRandom()) modelDirection = ModelDirectionEnum.pickRandom(draw(1));
        }
        var isLeftOrUp = modelSide.getAngle() >= 180;
        // True when both tests agree: a side at 180 with RIGHT, or a side at 0 with LEFT. A side
        // at 180 with LEFT gives false.
        invert = isLeftOrUp == modelDirection.isEquals(ModelDirectionEnum.RIGHT);
        refresh();
    }

    public override void refresh()
    {
        base.refresh();
        if (animMc is not { } clip) return;
        clip.updateInternal = false;
        clip.scaleX = scale;
        clip.scaleY = invert ? -scale : scale;
    }

    public override void update()
    {
        base.update();
        animMc?.gotoAndStop(view.getCurrentFrame());
    }

    public override void onOutroTimeComplete() => startMoving();

    public void startMoving()
    {
        // A quarter turn from the facing: facing 0 slides towards -90, or towards 90 when
        // inverted.
        var along = facing + (invert ? 90 : -90);
        physicComponent!.gravX = MyMath.myCos(along);
        physicComponent.gravY = MyMath.mySin(along);
    }
}

/// <summary>The same with or without spikes.</summary>
public class WallRoundGoesTowardsPlayer2 : WallRoundGoesTowardsPlayer
{
    public bool showSpikes;

    public static Spawn createTowardP2() => new WallRoundGoesTowardsPlayer2();

    public override ModelFlashAnimation animId =>
        showSpikes ? ModelFlashAnimationEnum.ENEMY_WALLROUND2_ANIM : ModelFlashAnimationEnum.ENEMY_WALLROUND2_NOSPIKES;

    public override void applyParams(MetaSpawnParamGroup m)
    {
        // Set before the base call, which ends in refresh, because animId depends on it.
        showSpikes = m.getBool(ModelParamEnum.SHOWSPIKES);
        base.applyParams(m);
    }
}
