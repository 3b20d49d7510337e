/*
 * Keeps a sound effect on an actor for as long as it is heard. The sound starts before its
 * component joins the actor; after that, update moves the volume towards gotoVolume and watches
 * for the end. A sound that has ended, or has faded out after fadeToDestroy, is removed there.
 */
namespace Qvx.Game;

/// <summary>A sound effect on an actor: it fades, ends and dies with its actor.</summary>
public class JukeboxSfxComponent : ActorComponent
{
    public readonly FlashSfx sfxView;
    public float gotoVolume = 1;
    public float gotoVolumeMod = 0.01f;
    /// <summary>Not called for a sound that dies with its actor.</summary>
    public Callback? callbackOnDestroy;
    bool destroyOnZeroVolume;

    public JukeboxSfxComponent() : this(new FlashSfx()) { }

    JukeboxSfxComponent(FlashSfx sfx)
    {
        sfxView = sfx;
        debugInfo = "SFX:> " + sfx.idSfx.id;
    }

    public static JukeboxSfxComponent? addToActor(Actor actor, ModelSound row, bool looping)
    {
        var sound = row.createSound();
        // A row that yields no sound adds no component, so callers must expect null.
        if (sound == null) return null;
        var component = addToActorSound(actor, sound, looping);
        component.sfxView.idSfx = row;
        component.debugInfo = "SFX:> " + row.id;
        return component;
    }

    public static JukeboxSfxComponent addToActorSound(Actor actor, Sound sound, bool looping)
    {
        var component = new JukeboxSfxComponent(new FlashSfx(sound) { looping = looping });
        component.sfxView.play();
        return actor.addComponent(component);
    }

    public void play() => sfxView.play();
    public void stop() => sfxView.stop();
    public void pause() => sfxView.pause();

    public void unpause()
    {
        if (!destroyed) sfxView.unpause();
    }

    public void fadeTo(float volume, int steps)
    {
        gotoVolume = volume;
        // Zero steps give an infinite step, which fade limits to the goal, so the volume arrives
        // at the next update.
        gotoVolumeMod = 1f / steps;
    }

    public void fadeToDestroy(int steps)
    {
        destroyOnZeroVolume = true;
        fadeTo(0, steps);
    }

    /// <summary>
    /// Drops the callback along with the fade. From silence the volume returns to 1 in about 10
    /// updates.
    /// </summary>
    public void cancelFade()
    {
        callbackOnDestroy = null;
        destroyOnZeroVolume = false;
        gotoVolume = 1;
        gotoVolumeMod = 0.1f;
    }

    public bool IsFading() => sfxView.volume != gotoVolume;

    /// <summary>
    /// Stops at the goal instead of passing it: 0.05 heading for 0 by 0.1 gives 0, not -0.05.
    /// </summary>
    internal static float fade(float volume, float to, float by) =>
        volume > to ? MathF.Max(to, volume - by) : MathF.Min(to, volume + by);

    public override void update()
    {
        base.update();
        sfxView.volume = fade(sfxView.volume, gotoVolume, gotoVolumeMod);
        if (!sfxView.hasFinishedPlaying && !(destroyOnZeroVolume && sfxView.volume <= 0))
        {
            sfxView.refresh();
            return;
        }
        // Runs while the component is still on its actor and its sound still exists; destroy
        // itself does not call it.
        callbackOnDestroy?.call();
        destroyAndRemoveFromActor();
    }

    public override void destroy()
    {
        base.destroy();
        sfxView.destroy();
    }
}
