/*
 * Previews the shape, trail and firework a player can choose. CustomizationView copies the
 * player's info, and the next and previous methods of its subclasses go through step, which
 * changes that copy and then refreshes. The refresh reads row and rows from the subclass to draw
 * the lock, the fading and the position in the catalogue, and ShapeView and FireworkView then
 * update their own animation. ShapeView and the base class also put back on destroy what they
 * changed on the container. The experience views at the end stand apart from this.
 */
namespace Qvx.Game;

/// <summary>Shows one look of a player out of a catalogue, and whether it is locked. It changes a copy, never what the player wears.</summary>
public abstract class CustomizationView : ViewBase
{
    const float LOCKED = 0.25f;

    public readonly MetaPlayer metaPlayer;
    public readonly MetaPlayerInfo metaPlayerInfoCopy;
    public bool selected;
    protected readonly MovieClip? container;
    bool isLocked;

    protected abstract ModelPlayerCustomization row { get; }
    protected abstract int rows { get; }

    protected CustomizationView(Actor pActor, DisplayObject? pVisual, MetaPlayer pMetaPlayer, string containerName) : base(pActor, pVisual)
    {
        metaPlayer = pMetaPlayer;
        // Selecting works on this copy, so browsing leaves the info in metaPlayer untouched.
        metaPlayerInfoCopy = new MetaPlayerInfo(pMetaPlayer.metaPlayerInfo);
        container = child(containerName);
        foreach (var arrow in new[] { "aLeft", "aRight" }) child(arrow)?.gotoAndStop(1);
    }

    public override void refresh()
    {
        base.refresh();
        // The copy is made in the constructor body, and row reads from it, so a refresh that came
        // earlier would fail on null.
        if (metaPlayerInfoCopy == null || destroyed) return;
        // Asked anew on each refresh, because every step can land on another row.
        isLocked = !row.IsUnlocked();
        visualMc?.gotoAndStop(selected ? 10 : 1);
        if (child("lock") is { } padlock) padlock.visible = isLocked;
        if (container != null) container.alpha = isLocked ? LOCKED : 1;
        write("lock>txt_UnlockLvl", $"unlocked at lvl {row.levelToUnlock}");
        // Shows the place in the catalogue, such as 3/12 for index 3 of 12 rows.
        write("mcCustomizationTxt>CustomizationTxt", $"{row.index}/{rows}");
    }

    protected void step(Action select)
    {
        select();
        refresh();
    }

    public override void destroy()
    {
        // Checked before base.destroy, so that the container is put back only the first time.
        if (destroyed) return;
        base.destroy();
        // The container belongs to the screen's clip and not to this view, so it must not stay
        // faded from a locked row.
        if (container != null) container.alpha = 1;
    }
}

public class ShapeView : CustomizationView
{
    readonly FlashAnimationView? shape;
    readonly Point pShapePos = new();

    protected override ModelPlayerCustomization row => metaPlayerInfoCopy.GetShape();
    protected override int rows => ModelPlayerShapeEnum.ALL.length;

    public ShapeView(Actor pActor, DisplayObject? pVisual, MetaPlayer pMetaPlayer) : base(pActor, pVisual, pMetaPlayer, "ShapeContainer")
    {
        // Without a container there is no animation to show, and the refresh at the end of this
        // constructor is left out too.
        if (container == null) return;
        shape = new FlashAnimationView(container);
        shape.setAnim(ModelFlashAnimationEnum.HERO_SHAPE);
        Utils.setColorOknar(shape.anim, pMetaPlayer.modelPlayer.color);
        (pShapePos.x, pShapePos.y) = (container.x, container.y);
        // Centres the shape on the container's old place: one of 80 by 60 moves it by -40 and -30.
        // The place is stored just before, since destroy needs the unmoved one.
        container.moveBy(-shape.anim!.width / 2, -shape.anim.height / 2);
        refresh();
    }

    public override void refresh()
    {
        base.refresh();
        // shape is null when the container is missing, and also in any refresh that runs before
        // the constructor has set it.
        shape?.gotoAndStop(metaPlayerInfoCopy.GetShape().frame);
    }

    public void NextShape() => step(metaPlayerInfoCopy.SelectNextShape);
    public void PrevShape() => step(metaPlayerInfoCopy.SelectPrevShape);

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // Undoes the centring. Otherwise a new view on the same container would start from the
        // moved place and shift it again.
        if (container != null) (container.x, container.y) = (pShapePos.x, pShapePos.y);
        shape?.destroy();
    }
}

public class TrailView : CustomizationView
{
    const float AROUND = 10;

    protected override ModelPlayerCustomization row => metaPlayerInfoCopy.GetTrail();
    protected override int rows => ModelPlayerTrailEnum.ALL.length;

    /// <summary>
    /// Has no animation of its own to set up, so the refresh draws only the common parts; the trail
    /// itself appears through update.
    /// </summary>
    public TrailView(Actor pActor, DisplayObject? pVisual, MetaPlayer pMetaPlayer) : base(pActor, pVisual, pMetaPlayer, "TrailContainer") => refresh();

    public void NextTrail() => step(metaPlayerInfoCopy.SelectNextTrail);
    public void PrevTrail() => step(metaPlayerInfoCopy.SelectPrevTrail);

    public override void update()
    {
        base.update();
        // About every second update sends out a particle, which gives an uneven trail instead of a
        // steady beat.
        if (MathFlash.random() < 0.5f) createParticule(3, 0, 0.05f);
    }

    public void createParticule(float force, float wait, float alphaSpeed)
    {
        if (container == null) return;
        // The look comes from the copy and so follows the browsing, while the colour below is that
        // of the player.
        var looks = metaPlayerInfoCopy.GetTrail().particuleAnim;
        var particle = UI_Particule.createParticule(container, looks, HeroParticuleComponent.around(AROUND), HeroParticuleComponent.around(AROUND));
        HeroParticuleComponent.fly(particle, metaPlayer, 180, force, wait, alphaSpeed);
        Utils.setColorOknar(particle.renderComponent!.animView.anim, metaPlayer.modelPlayer.color);
    }
}

public class FireworkView : CustomizationView
{
    readonly FlashAnimationView? firework;

    protected override ModelPlayerCustomization row => metaPlayerInfoCopy.GetFirework();
    protected override int rows => ModelPlayerFireworkEnum.ALL.length;

    public FireworkView(Actor pActor, DisplayObject? pVisual, MetaPlayer pMetaPlayer) : base(pActor, pVisual, pMetaPlayer, "FireworkContainer")
    {
        if (container == null) return;
        // Sits 50 below the container's origin and is scaled to 0.35. The animation itself is
        // chosen in refresh, because it changes with each step.
        firework = new FlashAnimationView(container) { y = 50 };
        firework.setScale(0.35f);
        refresh();
    }

    public override void refresh()
    {
        base.refresh();
        firework?.setAnim(metaPlayerInfoCopy.GetFirework().fireworkAnimId);
    }

    public void NextFirework() => step(metaPlayerInfoCopy.SelectNextFirework);
    public void PrevFirework() => step(metaPlayerInfoCopy.SelectPrevFirework);

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        firework?.destroy();
    }
}

/// <summary>The experience of a player. It never fills.</summary>
public class PlayerExpView(Actor pActor, DisplayObject? pVisual, MetaPlayer pMetaPlayer, ActorNormalLevelLogic? pChallengeLevelLogic, TextField? pTotalExp)
    : ViewBase(pActor, pVisual)
{
    public readonly MetaPlayer metaPlayer = pMetaPlayer;
    public readonly TextField? totalExp = pTotalExp;

    public void InitXpBar() { }
    public void AddExp(uint pXpToAdd) { }
    /// <summary>
    /// Gives the online points only under a multiplayer logic. With another logic or none at all
    /// the test is false and the result is 0.
    /// </summary>
    public uint GetOnlinePlayerExp() => pChallengeLevelLogic is ActorMultiplayerLevelLogic ? metaPlayer.onlinePlayerBp : 0;
}

public class ProgressPlayerExpView(Actor pActor, DisplayObject? pVisual, uint pXp) : ViewBase(pActor, pVisual)
{
    public readonly uint xp = pXp;

    public void InitXpBar() { }
}
