/*
 * Takes the boss through three messages in order: animSelecting rummages, animHasSelected takes an
 * attack from allAtks and shows it, animPlaySelected strikes with it. While the rummaging pose is
 * on, update shakes the bag at each run of the timer; the strike switches this component off until
 * the next rummage.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>Rummages in the bag, shows what it found, and uses it. Each attack comes once before any comes again.</summary>
public class LogicBossCloseToMeAtkSelect : ActorComponent
{
    const int RUMMAGES = 15;

    public readonly List<LogicBossCloseToMeAtk> allAtks = [];
    public LogicBossCloseToMeAtk? logicNextAtk;
    public SimpleTimer logicTimer = null!;
    public int numAtk;

    BossCloseToMe boss => (BossCloseToMe)actor!;

    public override void start()
    {
        base.start();
        logicTimer = SimpleTimer.addToActor(RUMMAGES, boss);
    }

    public void animSelecting()
    {
        boss.SetAnimAndCol(BOSS_CLOSETOME_ATK_HEAD_ANIM);
        enabled = true;
    }

    public void animHasSelected()
    {
        if (allAtks.Count == 0) refill();
        // Taken from the end of the shuffled list. The last of one round can still be the first of
        // the next.
        logicNextAtk = allAtks[^1];
        allAtks.RemoveAt(allAtks.Count - 1);
        logicNextAtk.playAnimSelected();
        EffectKickBack.addToActor(boss, 0, -25);
    }

    public void animPlaySelected()
    {
        if (logicNextAtk == null) return;
        logicNextAtk.playAnimAtk();
        // Comes after playAnimAtk, which has removed the shake, so that the strike starts upright.
        boss.view.rotation = 0;
        enabled = false;
    }

    void refill()
    {
        allAtks.AddRange([boss.logicAtk1, boss.logicAtk2, boss.logicAtk4]);
        for (var i = allAtks.Count - 1; i > 0; i--)
        {
            // Picks from 0 to i: with i = 2 a draw of 0.5 gives 1. A refill uses two draws, so
            // numAtk counts draws and not attacks.
            var other = (int)(BossMoves.draw(boss, numAtk++) * (i + 1));
            (allAtks[i], allAtks[other]) = (allAtks[other], allAtks[i]);
        }
    }

    public override void update()
    {
        base.update();
        if (!logicTimer.isCompleted()) return;
        logicTimer.reset();
        if (!boss.view.modelAnim.isEquals(BOSS_CLOSETOME_ATK_HEAD_ANIM)) return;
        boss.shakeClip(30);
        boss.kickBackOnce();
        BossCloseToMe.shakeCamera(10, 10);
    }
}
