/*
 * Owns the scenery around the boss and passes orders on to whatever part of it exists.
 * LogicFinalBoss2Background holds one glow and at most one of three rings; each create method
 * destroys the earlier piece first, and orders to a missing piece are dropped. The two later rings
 * can be damaged, and their health is mapped onto one common bar. BossFinal2Background is the glow
 * itself: a separate effect whose frame sets the brightness, plus lines that swell on a pulse.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>What stands around the press: a glow behind everything and one of three rings. What is not there cannot be told anything.</summary>
public class LogicFinalBoss2Background(BossFinal2 boss) : ActorComponent
{
    /// <summary>Where the bar stands when the second ring, and when the first is broken.</summary>
    const float ROUND_FROM = 0.33f, FIRST_FROM = 0.66f, SHARE = 0.33f;

    public readonly BossFinal2 boss = boss;
    public BossFinal2Background? fxBackground { get; private set; }
    /// <summary>
    /// Of the three ring fields at most one is set, because each create method goes through
    /// destroyForeground.
    /// </summary>
    public BossFinal2Foreground? fxForeground { get; private set; }
    public BossFinal2ForegroundTillItsOver? fxForegroundTillItsOver { get; private set; }
    public BossFinal2ForegroundTillItsOverRound? fxForegroundTillItsOverRound { get; private set; }

    /// <summary>Every ring takes the place of the one before.</summary>
    BossFinal2Ring? ring => fxForeground ?? fxForegroundTillItsOver ?? (BossFinal2Ring?)fxForegroundTillItsOverRound;
    /// <summary>
    /// Leaves out fxForeground, so hits and damage have no effect while the first kind of ring
    /// stands.
    /// </summary>
    BossFinal2Ring? breakable => fxForegroundTillItsOver ?? (BossFinal2Ring?)fxForegroundTillItsOverRound;

    public override void destroy()
    {
        base.destroy();
        // The glow and the ring are effects of their own and have to be destroyed along with this
        // component.
        setBlack();
    }

    public void destroyForeground()
    {
        // One call is enough as only one ring can exist, but it must come before the fields are
        // cleared.
        ring?.destroy();
        fxForeground = null;
        fxForegroundTillItsOver = null;
        fxForegroundTillItsOverRound = null;
    }

    void destroyBackground()
    {
        fxBackground?.destroy();
        fxBackground = null;
    }

    public void setBlack()
    {
        destroyBackground();
        destroyForeground();
    }

    public void createForeground()
    {
        destroyForeground();
        fxForeground = new BossFinal2Foreground(boss);
    }

    public void createForegroundTillItsOver()
    {
        destroyForeground();
        fxForegroundTillItsOver = new BossFinal2ForegroundTillItsOver(boss);
    }

    public void createForegroundTillItsOverRound()
    {
        destroyForeground();
        // Comes after the old ring is destroyed and before the new one is built.
        AnimationManager.clearCache();
        fxForegroundTillItsOverRound = new BossFinal2ForegroundTillItsOverRound(boss);
        fxForegroundTillItsOverRound.animIntro();
    }

    public void createBackground()
    {
        destroyBackground();
        fxBackground = new BossFinal2Background();
    }

    public void showBackGround()
    {
        setBlack();
        AnimationManager.clearCache();
        createForeground();
        createBackground();
    }

    public void pulse()
    {
        ring?.pulse();
        fxBackground?.pulse();
    }

    /// <summary>
    /// Nothing is remembered here: a speed set while there is no ring does not reach a later one.
    /// </summary>
    public void setSpeed(float speed) => ring?.setSpeed(speed);
    public void fadePinkBackToBlack() => fxBackground?.fadeToBlack();
    public void showPinkBack() => fxBackground?.showIntro();
    public void popEggFromStr(string name) => fxForeground?.blinkToPopEgg(name);
    public void popEggTest() => popEggFromStr("rightMc2");
    public void startSlug() => fxForeground?.startSlug();

    public void stopBossFromFollowingForeBackground()
    {
        const int shake = 10;
        ring?.letGoOfBoss();
        EffectShake.addToActor(boss, shake, shake);
    }

    public void killRest() => breakable?.killRest();
    public void animHit() => breakable?.animHit();
    public void loseHPOnPart(int damage) => breakable?.loseHPOnPart(damage);

    /// <summary>
    /// Each breakable ring covers a third of the bar. The first at half health gives 0.66 + 0.33 *
    /// 0.5 = 0.825; the round one runs from 0.66 down to 0.33. With neither, the bar is full.
    /// </summary>
    public float getHpPrct() => breakable == null ? 1 : (fxForegroundTillItsOver != null ? FIRST_FROM : ROUND_FROM) + SHARE * breakable.getHpPrct();
    /// <summary>
    /// The round ring only follows the first, so its presence counts as finished; otherwise the
    /// first must be there and have no health left. With neither ring it is false.
    /// </summary>
    public bool hasFinishedPhase1() => fxForegroundTillItsOverRound != null || fxForegroundTillItsOver is { } first && first.getHpPrct() <= 0;
}

/// <summary>A glow that comes and goes behind everything, and lines that beat.</summary>
public class BossFinal2Background : GameEffect
{
    const float BEAT = 1.25f;

    public readonly GameEffect fxPinkBack;
    public readonly LogicGotoFrame logicGoto;

    public BossFinal2Background()
    {
        fxPinkBack = createFx(MainGame.instance, BOSS_FINAL_BOSS_2_BACKGROUND_ANIM, Canvas.WIDTH / 2f, Canvas.HEIGHT / 2f);
        fxPinkBack.renderComponent!.animView.sendToBack();
        // The clip must not play by itself, since logicGoto moves it between its first and last
        // frame.
        fxPinkBack.renderComponent.animView.stop();
        logicGoto = fxPinkBack.addComponent(new LogicGotoFrame(1, fxPinkBack.renderComponent.animView.anim));
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.backgroundVisual, BOSS_FINAL_BOSS_2_BACKGROUND_LINES_ANIM);
        setPos(CameraFlash.mainCamera.startingPos.x, CameraFlash.mainCamera.startingPos.y);
        showIntro();
        refresh();
    }

    public void showIntro() => logicGoto.setFrameToLast();
    public void fadeToBlack() => logicGoto.frame = 1;
    /// <summary>
    /// Acts on this effect only, so the lines swell while the glow keeps its size.
    /// </summary>
    public void pulse() => EffectScaleBackTo1.addToActor(this, BEAT, BEAT);

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The glow is a separate effect, not a component of this one, and would stay on the
        // screen.
        fxPinkBack.destroy();
    }
}
