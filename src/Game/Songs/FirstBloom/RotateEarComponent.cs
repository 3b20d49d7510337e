/*
 * Carries one ear clip of a boss's intro round its head, and fires RoundSpikes from the spot that
 * the ear has reached. Each update eases speedRotation toward speedGoto, adds it to rotation and
 * calls refresh, which turns the angle into v and places the clip. Shots are worked out from
 * rotation alone, so they need no clip. Boss1Eye stands apart from this: it swings an angle to and
 * fro and adds it to the aim of the squares it throws.
 */
namespace Qvx.Game;

/// <summary>An ear that turns around the head and shoots spiked balls. It can be seen only in the intro's art, but shoots in every pose.</summary>
public class RotateEarComponent : ActorComponent
{
    const int HEAD_RADIUS = 108, SHOT_SPEED = 10;

    public float speedRotation, speedGoto;
    public float speedRotationEase = 0.01f;
    /// <summary>Degrees around the head.</summary>
    public float rotation;
    public readonly Point v = new();

    FlashAnimation? intro;
    DisplayObject? clip;

    /// <summary>
    /// The clip's own updateInternal is switched off when it is found. A child that is not found
    /// leaves clip null, and the ear then turns and shoots without a visual.
    /// </summary>
    public static RotateEarComponent addToActor(Actor boss, string child)
    {
        var ear = new RotateEarComponent { intro = boss.renderComponent!.animView.anim };
        ear.clip = ear.intro?.getChildByName(child);
        if (ear.clip != null) ear.clip.updateInternal = false;
        return boss.addComponent(ear);
    }

    /// <summary>None while the head shows another pose: the clip may be somebody else's by then.</summary>
    DisplayObject? earVisual => actor?.renderComponent?.animView.anim == intro ? clip : null;

    public void show(bool isVisible)
    {
        if (earVisual is { } ear) ear.visible = isVisible;
    }

    public override void update()
    {
        base.update();
        // Closes a fixed share of the gap each time: from 0 toward 4 at an ease of 0.01, the speed
        // becomes 0.04, then 0.0796.
        speedRotation += (speedGoto - speedRotation) * speedRotationEase;
        rotation += speedRotation;
        // Taking off a full turn keeps the overshoot: 361.5 goes on as 1.5, without a jump.
        if (rotation >= 360) rotation -= 360;
        refresh();
    }

    public override void refresh()
    {
        base.refresh();
        // Set before the check for the visual, so v follows rotation in every pose.
        v.x = MyMath.myCos(rotation);
        v.y = MyMath.mySin(rotation);
        if (earVisual is not { } ear) return;
        ear.x = v.x * HEAD_RADIUS;
        ear.y = v.y * HEAD_RADIUS;
        ear.rotation = rotation + 90;
    }

    public void shoot(float angleOffset)
    {
        float angle = rotation + angleOffset, cos = MyMath.myCos(angle), sin = MyMath.mySin(angle);
        var ball = new RoundSpikes { size = BossMoves.byDifficulty(50, 60, 70) };
        ball.setPos(actor!.px + cos * HEAD_RADIUS, actor.py + sin * HEAD_RADIUS);
        ball.physicComponent!.vx = cos * SHOT_SPEED;
        ball.physicComponent.vy = sin * SHOT_SPEED;
        ball.refresh();
        show(true);
        fireAnim();
    }

    public void tripleShot()
    {
        shoot(0);
        shoot(30);
        shoot(-30);
    }

    public void fireAnim()
    {
        if (earVisual is not { } ear) return;
        var pop = EffectScaleBackTo1.addToActorWithSpecificMc(actor!, ear, 1, 1);
        pop.scaleGotoX = pop.scaleGotoY = 0.5f;
        EffectFadeOut.addToActorWithSpecificMc(actor!, ear, 5, 0xFFFFFF);
    }
}

/// <summary>The eye wanders, and could shoot where it looks.</summary>
public class Boss1Eye : ActorComponent
{
    public float angleOffset, angleOffsetRot;

    public static Boss1Eye addToActor(Actor boss) => boss.addComponent(new Boss1Eye());

    public override void update()
    {
        base.update();
        angleOffsetRot += 1;
        if (angleOffsetRot > 360) angleOffsetRot -= 360;
        // Swings between -90 and 30 degrees, since the sine is scaled to 60 and then shifted by
        // -30.
        angleOffset = MyMath.mySin(angleOffsetRot) * 60 - 30;
    }

    public void shootAtHero() =>
        shootAt(GameScene.instance.getRandomHero() is { } hero ? MyMath.GetRotationFromVelocity(hero.px - actor!.px, hero.py - actor.py) : 50);
    public void shootAt(float rotation) => BossMoves.throwSquare(actor!.px, actor.py, rotation + angleOffset, 20);
}
