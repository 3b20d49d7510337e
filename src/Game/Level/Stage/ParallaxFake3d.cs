/*
 * Builds a corridor from five mirrored pairs of looping bands and scrolls them by moving the actor
 * that owns them. The constructor creates the bands and sets the speed; each band then works out
 * its own scroll from the actor's position. Updates only shift the bands vertically, by the value
 * of tweenOffset.
 */
namespace Qvx.Game;

/// <summary>Bands along the top and the bottom, deeper ones darker and slower: the level rushes through a corridor.</summary>
public class ParallaxFake3d : Actor
{
    const int BANDS = 5, HALF_HEIGHT = 360, STEP = 25, WIDTH = 300;

    /// <summary>How fast new ones scroll.</summary>
    public static float speed = -15;

    public readonly List<ParallaxLoopComponent> topParallax = [], bottomParallax = [];
    public readonly TweenNumberComponent tweenOffset;

    public ParallaxFake3d()
    {
        var depth = 0f;
        for (var i = 0; i < BANDS; i++)
        {
            // Sizes run 1, 0.875, 0.75, 0.625, 0.5, so the depths are 0, 25, 46.875, 65.625 and
            // 81.25.
            var size = 1 - 0.125f * i;
            topParallax.Add(createBand(size, size, depth - HALF_HEIGHT));
            bottomParallax.Add(createBand(size, -size, HALF_HEIGHT - depth));
            depth += size * STEP;
        }
        GameScene.instance.fxManager.add(this);
        tweenOffset = TweenNumberComponent.addToActor(this);
        tweenOffset.ease = 1;
        physicComponent = PhysicComponent.addToActor(this);
        // The static speed is read only here; a corridor that already exists changes through
        // setSpeed.
        setSpeed(speed);
    }

    ParallaxLoopComponent createBand(float size, float scaleY, float offsetY)
    {
        var band = ParallaxLoopComponent.addToActor(
            this, size * WIDTH, CameraFlashContainers.instance.fake3dVisual, ModelFlashAnimationEnum.FX_BACKGROUND_PARALLAX1_ANIM);
        band.scale(MathFlash.random() < 0.5f ? size : -size, scaleY);
        // Squaring makes far bands lag more: the last one, of size 0.5, gets 0.25.
        band.speed = size * size;
        band.visualOffset.y = offsetY;
        band.setColor(0, 0, 0, 1 - size);
        return band;
    }

    public override void update()
    {
        base.update();
        updateBackPosition();
    }

    public void updateBackPosition()
    {
        var depth = 0f;
        for (var i = 0; i < BANDS; i++)
        {
            topParallax[i].visualOffset.y = tweenOffset.value - HALF_HEIGHT + depth;
            bottomParallax[i].visualOffset.y = HALF_HEIGHT - (int)tweenOffset.value - depth;
            // Gives the same sizes as the constructor, 1 down to 0.5; change both together or the
            // bands jump on the first update.
            depth += (1 - 0.5f * i / (BANDS - 1)) * STEP;
        }
    }

    public void setSpeed(float n) => physicComponent!.vx = n;
}
