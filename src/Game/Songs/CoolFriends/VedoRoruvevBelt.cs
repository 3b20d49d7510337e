/*
 * Lays a belt along the bottom of the view, standing still until a message starts it. Its clip
 * plays in and is stopped at REST by onStop; the fadeOut message sends it on from LEAVES.
 * Meanwhile update moves the belt on whenever the camera's left edge has passed it.
 */
namespace Qvx.Game;

/// <summary>It looks endless because its parts are alike: after one of them it starts again.</summary>
public class VedoRoruvevBelt : Prop
{
    public const int PART = 1112;
    /// <summary>
    /// LEAVES must lie after REST, or the fade would run into the callback there and stop again.
    /// </summary>
    const int PARTS = 3, REST = 145, LEAVES = 150;

    static readonly Messages<VedoRoruvevBelt> MESSAGES = new()
    {
        { "playBelt", belt => belt.playBelt(true) },
        { "stopBelt", belt => belt.playBelt(false) },
        { "fadeOut", belt => belt.view.gotoAndPlay(LEAVES) },
    };

    public VedoRoruvevBelt()
    {
        show(layers.enemyVisual, ModelFlashAnimationEnum.FX_COOL_FRIENDS_BELT_ANIM);
        setPos(CameraFlash.mainCamera.px, CameraFlash.mainCamera.boundsFOV.bottom);
        playBelt(false);
        view.addCallbackOnFrame(new Callback(onStop), REST);
        endWithClip();
        refresh();
    }

    public static Spawn create() => new VedoRoruvevBelt();

    public void onStop() => view.stop();

    public void playBelt(bool on)
    {
        // Covers belt0 to belt2, each with its two wheels; a child that the clip lacks is passed
        // over.
        for (var i = 0; i < PARTS; i++) playBeltPart(on, (clip?.getChildByName("beltMc") as MovieClip)?.getChildByName("belt" + i) as MovieClip);
    }

    static void playBeltPart(bool on, MovieClip? part)
    {
        playMc(on, part);
        for (var i = 1; i <= 2; i++) playMc(on, part?.getChildByName("wheel" + i) as MovieClip);
    }

    static void playMc(bool on, MovieClip? visual)
    {
        if (on) visual?.play();
        else visual?.stop();
    }

    public override void update()
    {
        base.update();
        // With the edge at 2000, a belt at 1990 goes to 3102. It moves one part at most per
        // update.
        if (!destroyed && px < CameraFlash.mainCamera.boundsFOV.left) px += PART;
    }

    public override void receiveMessage(string str) => MESSAGES.receive(this, str);

    public override void foretell(Foretold danger, float from, float to) =>
        danger.both(px, CameraFlash.mainCamera.boundsFOV.bottom, 0, 125, from, Foretold.FOREVER);
}
