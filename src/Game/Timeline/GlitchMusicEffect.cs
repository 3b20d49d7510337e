/*
 * Joins the enemy manager, and once parameters arrive adds a LogicGlitchMusic for the current
 * music. That component's end callback is destroy, which also hands the music a tempo of 1.
 */
namespace Qvx.Game;

/// <summary>A glitch of the music at a moment of the song.</summary>
public class GlitchMusicEffect : Spawn
{
    LogicGlitchMusic? tweenMusic;

    public GlitchMusicEffect() => GameScene.instance.enemyManager.add(this);

    public static Spawn create() => new GlitchMusicEffect();

    public override void setRandomPos() { }

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        tweenMusic = addComponent(new LogicGlitchMusic(JukeBox.currentMusicComponent)
        {
            speedStart = metaSpawn.metaParams.getNumber(ModelParamEnum.SPEED),
            callbackOnEnd = new Callback(destroy),
        });
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // Also runs when the spawn is destroyed early; tweenMusic is null if applyParams never
        // ran.
        SongTempo.setMusic(tweenMusic?.music, 1);
    }
}
