namespace Qvx.Game;

/// <summary>Large quiet shapes far behind a level. They drift with the camera and change at every checkpoint.</summary>
public class Scenery : Actor
{
    const float DRIFT = 0.25f, REACH = 40;
    /// <summary>How much of a climb is seen of something so far away, and how far it can sink.</summary>
    const float SINKS = 0.025f, DEEPEST = 450;
    /// <summary>Nothing climbs that fast: the camera was put somewhere else.</summary>
    const float LEAP = 60;

    static CameraFlash camera => CameraFlash.mainCamera;

    FlashAnimationView view => renderComponent!.animView;
    Place place;
    float shift, sunk, height = camera.py;

    public Scenery(ModelSoundTrack track)
    {
        GameScene.instance.logicManager.add(this);
        name = "Scenery";
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.backgroundVisual, ModelFlashAnimationEnum.FX_BG_INGAME_ANIM);
        view.stop();
        showFor(track);
    }

    public void showFor(ModelSoundTrack track) => show(Places.of(track));

    void show(Place next)
    {
        place = next;
        view.gotoAndStop((int)place);
        shift = -REACH;
    }

    public void showNext() => show(Places.next(place));

    public override void update()
    {
        base.update();
        // at the end of a level there is nothing but light
        if (view.anim is { } clip) clip.visible = FxBackground.instance?.modelBackGround != ModelBackGroundEnum.WHITE;
        if (shift < REACH) shift += DRIFT * 0.1f * GameSpeed.speed;
        var climbed = height - camera.py;
        height = camera.py;
        if (MathF.Abs(climbed) < LEAP) sunk = Utils.minMax(sunk + climbed * SINKS, 0, DEEPEST);
        setPos(camera.px + shift, camera.py + sunk);
        // the camera may have jumped
        refresh();
    }
}
