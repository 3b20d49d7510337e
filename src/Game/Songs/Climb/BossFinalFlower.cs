using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>A flower of the tower. It grows out of an edge, sways on the beat, and can throw itself into the view and burst there.</summary>
public class BossFinalFlower : Enemy
{
    const int BURSTS_AT = 84;
    /// <summary>Where its art has got to when it bursts.</summary>
    const int INWARDS = 492;
    /// <summary>Two beats of its song, in milliseconds.</summary>
    const float CYCLE = 922;

    static readonly Cues<BossFinalFlower> INTRO = new(BOSS_FINAL_BOSS_1_FLOWER_INTRO_ANIM, flower => flower.sway());
    static readonly Cues<BossFinalFlower> JUMP = new(BOSS_FINAL_BOSS_1_FLOWER_JUMP_ANIM, flower => flower.sway()) { { BURSTS_AT, flower => flower.burst() } };
    static readonly Cues<BossFinalFlower> JUMP_WALL = new(BOSS_FINAL_BOSS_1_FLOWER_JUMP_WALL_ANIM, flower => flower.sway());

    public readonly bool isOnHalfBeat;
    public readonly float firstbeatOffset = 1100;
    public readonly ModelSide modelSide;
    /// <summary>Counted from its edge into the view.</summary>
    public float offsetXFromSide;
    /// <summary>To the right, whichever edge it grows on.</summary>
    public float offsetX;
    readonly Callback onCycle;

    public BossFinalFlower(ModelSide side, bool isOnHalfBeat, float offsetXFromSide, float offsetX)
    {
        (modelSide, this.isOnHalfBeat, this.offsetXFromSide, this.offsetX) = (side, isOnHalfBeat, offsetXFromSide, offsetX);
        onCycle = new Callback(keepTime);
        logicDestroyOutSideOfCamBounds!.enabled = false;
        playHide();
    }

    FlashAnimationView view => renderComponent!.animView;
    bool shows(ModelFlashAnimation row) => renderComponent!.isPlayingAnim(row);

    /// <summary>Where its shots leave; the height is its own.</summary>
    public float burstX => px + (modelSide.isLeft() ? INWARDS : -INWARDS);
    public bool isIdle() => shows(BOSS_FINAL_BOSS_1_FLOWER_IDLE_ANIM);
    public bool isJumping() => shows(BOSS_FINAL_BOSS_1_FLOWER_JUMP_ANIM);
    public bool isIntro() => shows(BOSS_FINAL_BOSS_1_FLOWER_INTRO_ANIM);
    public bool isHidden() => shows(EMPTY);
    public bool isAwake() => isIdle() || isIntro();
    public bool isOOB() => LogicDestroyOutsideOfCamBounds.isOutsideOfScreen(this, 0, 0);

    // its column places it
    public override void setRandomPos() { }

    public override void start()
    {
        base.start();
        refresh();
    }

    public override void refresh()
    {
        if (destroyed || modelSide == null) return;
        modelSide.setToCamEdgeWithOffset(this, offsetX + (modelSide.isLeft() ? offsetXFromSide : -offsetXFromSide));
        view.rotation = modelSide.getNextCounterClockWise().getAngle();
        base.refresh();
        if (isIdle() && timeline.music != null) view.gotoAndPlay(frameOfBeat());
    }

    /// <summary>Neighbours are half a cycle apart.</summary>
    int frameOfBeat()
    {
        var time = timeline.getJukeboxPosition() - firstbeatOffset + (isOnHalfBeat ? CYCLE / 2 : 0);
        return Math.Max(1, MathFlash.ceilInt(time % CYCLE / CYCLE * view.getNbFrames()));
    }

    public void playIntro() => act(INTRO);
    public void jump() => act(JUMP);
    public void jumpWall() => act(JUMP_WALL);

    void act(Cues<BossFinalFlower> cues)
    {
        cues.play(view, this);
        setHurts(true);
        refresh();
    }

    void sway()
    {
        view.setAnim(BOSS_FINAL_BOSS_1_FLOWER_IDLE_ANIM);
        view.isLooping = true;
        keepTime();
    }

    void keepTime()
    {
        refresh();
        view.addEndCallback(onCycle);
    }

    public void playHide()
    {
        view.setAnim(EMPTY);
        setHurts(false);
    }

    public void reset()
    {
        playHide();
        offsetXFromSide = offsetX = 0;
        refresh();
    }

    // nobody is hurt by what is not there
    void setHurts(bool b) => circleColComponent!.enabled = b;

    void burst()
    {
        var (count, velocity) = BossMoves.byDifficulty((30, 10f), (40, 12f), (40, 15f));
        var home = px;
        px = burstX;
        BossMoves.ring(this, count, velocity, 0);
        px = home;
    }
}
