namespace Qvx.Game;

/// <summary>Fills the stage with turning fighters. Whoever wants to see how much the drawing can take makes one and updates it each step.</summary>
public class DebugShortcutRezAder
{
    const int BUNCH = 50;

    public readonly VectorFlash<MovieClip> luikangs = new();

    public void createBunchOfRezaders()
    {
        for (var i = 0; i < BUNCH; i++) luikangs.push(createRezader());
    }

    public MovieClip createRezader()
    {
        var clip = AnimationManager.factoryCache.createFlashInstance(ModelFlashAnimationEnum.ENEMY_REZADER_BICYCLEKICK_ANIM);
        clip.x = MathFlash.random() * 1280 - 640;
        clip.y = MathFlash.random() * 720 - 360;
        clip.rotation = MathFlash.random() * 360;
        clip.gotoAndStop((int)(MathFlash.random() * clip.totalFrames) + 1);
        MainGame.stage.addChild(clip);
        return clip;
    }

    public void update()
    {
        for (var i = 0; i < luikangs.length; i++) luikangs[i].rotation += 2;
    }
}
