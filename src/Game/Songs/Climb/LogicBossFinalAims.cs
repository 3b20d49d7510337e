/*
 * Shows beforehand where the climbing boss will fire, by reading the spawn messages of the next
 * 750 ms. Each update starts the count of marks at 0, walks the entries from the creator's next
 * one, places a mark for each coming ray and hides the marks left over. The angles come from the
 * boss's own attack components, so a change in how they turn or aim has to be followed here.
 */
namespace Qvx.Game;

/// <summary>Reads ahead in the song, and marks each ray that the climbing boss will fire. The marks go and turn with it.</summary>
public class LogicBossFinalAims(BossFinal1 boss) : ActorComponent
{
    const float AHEAD = 750;

    readonly List<GameEffect> marks = [];
    int shown;

    LogicBossFinalAtk attack => boss.logicBossAtk;

    public override void update()
    {
        base.update();
        shown = 0;
        var creator = ActorNormalLevelLogic.getNormalLevelLogic()?.logicEnemyCreator;
        if (creator is { enabled: true, sfxView: { } music, metaSong.allSpawnsInOrder: { } entries }) readAhead(entries, creator.indexOfNext, music.position);
        for (var i = shown; i < marks.Count; i++) marks[i].renderComponent!.animView.anim!.visible = false;
    }

    void readAhead(List<MetaSpawn> entries, int next, float now)
    {
        var angle = attack.logicJump.aimWhenLanded;
        float? up = null;
        // Stops at the first entry too far ahead, which relies on the list being sorted by time.
        for (; next < entries.Count && entries[next].getTimeline().timeWithWarning() <= now + AHEAD; next++)
        {
            var entry = entries[next];
            if (entry.modelSpawn != ModelSpawnEnum.SPAWN_MSG) continue;
            // 300 ms before the shot this is 1 - 300 / 750 = 0.6. An entry let in early by its
            // warning can give less than 0, which the clamp in mark turns into frame 1.
            var isNear = Math.Min(1, 1 - (entry.getTimeline().time() - now) / AHEAD);
            switch (entry.metaParams.getString(ModelParamEnum.TEXT))
            {
                case "shootLazer":
                    // Turns before marking, as shootLaser does, and carries the angle on, so the
                    // second laser ahead is marked two turns on.
                    mark(angle -= attack.logicCannon.rotationBetweenShot, isNear);
                    break;
                case "shootCannon":
                    markThree(angle, isNear);
                    break;
                // where it is easier, its art does so
                case "rampDownLazer" or "rampDownIntro" when BossMoves.byDifficulty(false, true, true):
                    var steps = (1 - isNear) * AHEAD * EngineTime.STEPS_PER_SECOND / 1000;
                    // it holds still from the first shot on
                    markThree(up ??= attack.logicRampDown.aimIn(steps), isNear, boss.logicBossMove.logicRampDown.sinksIn(steps));
                    break;
            }
        }
    }

    void markThree(float angle, float isNear, float below = 0)
    {
        for (var side = -1; side <= 1; side++) mark(angle + side * LogicBossFinalAtkCannon.SPREAD, isNear, below);
    }

    /// <param name="isNear">From 0 to 1, when it fires.</param>
    /// <param name="below">How much deeper it will be then.</param>
    void mark(float angle, float isNear, float below = 0)
    {
        // The marks are a pool that grows to the largest number shown at once and is reused from
        // the front.
        if (shown == marks.Count) marks.Add(GameEffect.createFx(CameraFlashContainers.instance.backFxVisual, ModelFlashAnimationEnum.ENEMY_BEAM_ANIM));
        var line = marks[shown++];
        var view = line.renderComponent!.animView;
        var frame = Math.Clamp((int)(isNear * AttackFrames.BEAM.strike), 1, AttackFrames.BEAM.strike - 1);
        view.anim!.visible = true;
        view.rotation = angle;
        view.gotoAndStop(frame);
        if (view.anim.getChildByName("beamMc") is MovieClip beam)
        {
            // or the next frame of the art would take the size back
            beam.updateInternal = false;
            beam.scaleY = LogicBossFinalAtkCannon.THICK;
            beam.gotoAndStop(frame);
        }
        const int muzzle = LogicBossFinalAtkCannon.MUZZLE;
        line.setPos(boss.px + muzzle * MyMath.myCos(angle), boss.py + below + muzzle * MyMath.mySin(angle));
        line.refresh();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        foreach (var line in marks) line.destroy();
    }
}
