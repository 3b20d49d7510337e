/*
 * Ties a music track to an actor and moves its volume a little with each update. The volume heads
 * for gotoVolume by gotoVolumeMod and is then refreshed, which also carries changed settings to
 * the channel.
 */
namespace Qvx.Game;

/// <summary>A music track on an actor.</summary>
public class JukeboxDynamicMusicComponent(SoundClip? clip = null) : ActorComponent
{
    public readonly DynamicMusic sfxViewDynamic = new(clip);
    public float gotoVolume = 1;
    public float gotoVolumeMod = 0.01f;
    const float BEHIND = 0.4f;

    bool destroyOnZeroVolume;

    public static JukeboxDynamicMusicComponent addToActor(Actor actor, SoundClip? clip) =>
        actor.addComponent(new JukeboxDynamicMusicComponent(clip));

    public void play()
    {
        if (!destroyed) sfxViewDynamic.play();
    }

    public void stop()
    {
        if (!destroyed) sfxViewDynamic.stop();
    }

    /// <summary>Something else must be heard; the track comes back by itself.</summary>
    public void giveWay()
    {
        // With the default goal and step, a volume cut to 0.4 is back at 1 after about 60 updates.
        // A track fading to its end is left alone.
        if (!destroyOnZeroVolume) sfxViewDynamic.volume = MathF.Min(sfxViewDynamic.volume, BEHIND);
    }

    public void fadeTo(float volume, int steps)
    {
        gotoVolume = volume;
        // The step is a share of the full range, not of the remaining way: with 50 steps, going
        // from 0.5 to 0 takes about 25 updates.
        gotoVolumeMod = 1f / steps;
    }

    public void fadeToDestroy(int steps)
    {
        destroyOnZeroVolume = true;
        fadeTo(0, steps);
    }

    public override void update()
    {
        base.update();
        sfxViewDynamic.volume = JukeboxSfxComponent.fade(sfxViewDynamic.volume, gotoVolume, gotoVolumeMod);
        // Reaching zero ends the track just when fadeToDestroy asked for it; after a plain
        // fadeTo(0, steps) it lives on in silence.
        if (destroyOnZeroVolume && sfxViewDynamic.volume <= 0) destroyAndRemoveFromActor();
        else sfxViewDynamic.refresh();
    }

    public override void destroy()
    {
        base.destroy();
        sfxViewDynamic.destroy();
    }
}
