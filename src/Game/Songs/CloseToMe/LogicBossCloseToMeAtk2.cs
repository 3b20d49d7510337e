/*
 * Runs the saw attack: playAnimAtk puts on the pose, and update then drives everything from the
 * clip's current frame. From FROM to TO each saw found in the clip throws chips, while turn spins
 * the blades. Both read timerRotPrct, the run-up that scales blade turn as well as the speed and
 * size of the main chips.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>Four saws around the bag run up and throw chips, hundreds at once.</summary>
public class LogicBossCloseToMeAtk2() : LogicBossCloseToMeAtk(BOSS_CLOSETOME_ATK_2_SELECTED_ANIM)
{
    const int FROM = 85, TO = 229, RADIUS = 76;
    const float STRAYS = 0.05f;

    static readonly Cues<BossCloseToMe> SAW = new(BOSS_CLOSETOME_ATK_2_ANIM) { { 80, _ => BossCloseToMe.shakeCamera(20, 50) } };

    // each throws to its own side; up and down there is less room to spread
    static readonly (string Name, int Angle, int Spread)[] SAWS = [("saw1", 180, 20), ("saw2", 90, 10), ("saw3", 0, 20), ("saw4", 270, 10)];

    /// <summary>How fast the saws run, from 0 to 1.</summary>
    public readonly TweenNumberComponent timerRotPrct = new() { value = 0, gotoValue = 1, ease = 0.05f };
    public int numParticle;

    public override void start()
    {
        base.start();
        boss.addComponent(timerRotPrct);
    }

    public override void playAnimAtk()
    {
        boss.SetAnimAndCol(SAW);
        (timerRotPrct.value, timerRotPrct.gotoValue) = (0, 1);
    }

    public override void update()
    {
        base.update();
        if (boss.view is not { anim: { } clip } view || !view.modelAnim.isEquals(BOSS_CLOSETOME_ATK_2_ANIM)) return;
        var frame = view.getCurrentFrame();
        var isSawing = frame is >= FROM and <= TO;
        // A group is one chip from each of the four saws, so an update throws 4, 12 or 20 by
        // difficulty, strays not counted.
        for (var groups = isSawing ? BossMoves.byDifficulty(1, 3, 5) : 0; groups > 0; groups--)
            foreach (var (name, angle, spread) in SAWS)
                if (clip.getChildByName(name) is { } saw) throwChip(saw, angle, spread);
        turn(clip, frame);
        if (isSawing && frame % 4 == 0) BossCloseToMe.shakeCamera(0, 10);
    }

    void turn(FlashAnimation clip, int frame)
    {
        // Held at 0 until FROM, so that the run-up starts with the chips and not with the pose;
        // past TO the blades run down.
        if (frame < FROM) (timerRotPrct.value, timerRotPrct.gotoValue) = (0, 1);
        else if (frame > TO) timerRotPrct.gotoValue = 0;
        foreach (var (name, _, _) in SAWS)
            if (clip.getChildByName(name) is DisplayObjectContainer { firstChild: { } blade }) blade.rotation -= 10 * timerRotPrct.value;
    }

    void throwChip(DisplayObject saw, int side, int spread)
    {
        var speed = timerRotPrct.value;
        // More force makes a chip faster but smaller: at full run 0 gives speed 15 and size 50, 1
        // gives 30 and 10. For saw1 an aim of 0.5 means 180 - 30 - 10 = 140 degrees.
        float aim = BossMoves.draw(boss, numParticle), force = BossMoves.draw(boss, numParticle + 1);
        var chip = fly(saw, side, side - 30 - aim * spread, (15 + 15 * force) * speed, (50 - 40 * force) * speed);
        // The pull is a quarter turn on from the saw's side, which bends the path; for saw1 it
        // points straight up.
        chip.gravX = MyMath.myCos(side + 90);
        chip.gravY = MyMath.mySin(side + 90);
        if (aim < STRAYS)
        {
            // a slow one to the side before
            fly(saw, side - 90, side - 90 - 135 * aim, 3 + 2 * force, 25 - 5 * force);
            numParticle += 2;
        }
        numParticle += 2;
    }

    PhysicComponent fly(DisplayObject saw, int side, float towards, float speed, float size)
    {
        var chip = RoundSpikes.throwFrom(
            boss.px + saw.x + RADIUS * MyMath.myCos(side + 30), boss.py + saw.y + RADIUS * MyMath.mySin(side + 30), size).physicComponent!;
        chip.vx = speed * MyMath.myCos(towards);
        chip.vy = speed * MyMath.mySin(towards);
        return chip;
    }
}
