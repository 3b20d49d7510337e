using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>How one scene hands over to the next.</summary>
public partial class LogicMapParadise
{
    const float LANDS_NEAR_SIGN = 200, SIGN_WAITS_MS = 2000, SIGN_Y = 70, SAD_SWIM = 215, CRASH_X = 6400, FAR_ZOOM = 0.8f;

    const float LIES_DEEP = 20;

    public MetaMapNode slideNode => node(SLIDE);
    public MetaMapNode plantNode => node(PLANT);
    public MetaMapNode bellNode => node(BELL);
    public MetaMapNode islandNode => node(ISLAND);

    static CameraFlashContainers layers => CameraFlashContainers.instance;

    /// <summary>The opening is over: the player may go.</summary>
    public void ParadiseFinishAppear()
    {
        logicCamStatic.canZoom = true;
        takeCamera();
        letWalk(true);
        ActivateFollowFriend(0, 0, 0);
        GameEffectPlayOnce.createStaticFx(layers.foreFxVisual, HERO_RESPAWN1_ANIM, hero.px, hero.py);
        JukeBox.playSound(ModelSoundEnum.SFX_YUB_PLAYER_ZOLEM_HERO_CONTROL);
    }

    static bool isGoingOn => story.feastNode is ISLAND or PLANT or BELL;

    /// <summary>Whoever stops from here on finds itself on that node.</summary>
    void goOnAt(int i)
    {
        if (story.feastNode >= i) return;
        story.feastNode = i;
        SaveGameManager.instance.Save();
    }

    void skipToNode(int i)
    {
        paradiseAppear.skipToEnd();
        friendSlide.skipToEnd();
        if (i >= PLANT) openPlant.skipToEnd();
        ActivateFollowFriend(hero.px + LogicMapParadise_FriendFollow.WAITS, hero.py + LogicMapParadise_FriendFollow.ABOVE, 1);
    }

    public void onFriendAshore() => goOnAt(ISLAND);
    public void onBridgeLaid() => goOnAt(PLANT);

    /// <summary>The feast is one story: whichever scene has the word holds the hero for all of them.</summary>
    public void letWalk(bool b)
    {
        if (b) release(this);
        else hold(this);
    }

    /// <summary>The view belongs to the hero.</summary>
    public void takeCamera() => logicCamStatic.enabled = camera.enabled = camera.follow.enabled = true;

    /// <param name="numActivate">0 makes the friend, who waits unseen; 1 lets it walk along, glad, as far as the bell; any other sadly on the first
    /// isle.</param>
    public void ActivateFollowFriend(float friendX, float friendY, int numActivate)
    {
        if (numActivate == 0)
        {
            friendFollow = new LogicMapParadise_FriendFollow(this, friendX, friendY, get("friendMaxPos"));
            friendFollow.Hide();
        }
        else if (numActivate == 1) friendFollow!.Teleport(friendX, friendY, get("friendMaxPosBoss"), FX_FRIEND_WALK_HAPPY);
        else friendFollow!.Teleport(friendX, friendY, get("friendMaxPos"), FX_FRIEND_WALK_SAD);
    }

    public void DisactivateFollowFriend() => friendFollow?.Hide();
    public void startFirework() => logicFirework.enabled = true;
    public void stopFirework() => logicFirework.enabled = false;
    public void onSpit() => logicMusic.startMusic();
    public void CamIntense() => logicCamBreath.setForIntenseMoment();

    public void ActivateFriendIdleWaterFromSlide() =>
        friendIdleWater.Goto(get("anim_Friend_ReturnOnGround").x, new Callback(GetOnGround), FX_FRIEND_IDLEWATER_HAPPY);

    public void ActivateFriendIdleWaterFromIsland(float startPointX, float startPointY)
    {
        friendIdleWater.Teleport(startPointX, startPointY);
        friendIdleWater.Goto(get("anim_Friend_BackOnGround2").x, new Callback(GetOnGround2), FX_FRIEND_IDLEWATER_SAD);
        camera.follow.easeX = 0.02f;
        friendIdleWater.speed = SAD_SWIM;
        friendIdleWater.addComponent(new LogicCallbackOnReachX(get("anim_designBy").x + LANDS_NEAR_SIGN, new Callback(zoomOnDesignBy)));
    }

    public void zoomOnDesignBy()
    {
        CallbackTimerEffect.addWaitCallFctToActor(actor!, logicDesignByFx.startAnim, SIGN_WAITS_MS, true);
        friendIdleWater.followCamSpot = false;
        friendIdleWater.camFollowActor.setPos(get("anim_designBy").x, SIGN_Y);
    }

    public void GetOnGround()
    {
        camera.followHero();
        logicCamStatic.enabled = true;
        friendReturnGround.ActivateReturnOnGround();
    }

    public void GetOnGround2() => friendReturnGround2.ActivateReturnOnGround();

    public void bumpWaterOnFriendLand()
    {
        var place = get("anim_Friend_Idle_Water");
        fxWater.fakeWaveBig(place.x, 2);
        friendSlide.splashBig(place.x, place.y);
        GameEffectPlayOnce.createStaticFx(layers.mapBackVisual, FX_MAP_PARADISE_BIG_SPLASH_FRIEND_LAND_ANIM, place.x, place.y);
        CameraFlash.mainCamera.kickback(90, 50);
    }

    /// <summary>The tree comes up out of the sea.</summary>
    public void bumpWaterOnTreeAppear() => fxWater.fakeWaveBig(CameraFlash.mainCamera.px, 2);

    public void onCrashBridge()
    {
        fxWater.activated = true;
        bridge.Crash();
        logicMusic.onCrashBridge();
        logicMusicByFx.startDance();
        logicDesignByFx.startDance();
        openPlant.Hide();
        plantPunched.Show();
        logicBG.setDark();
        fxWater.fakeWaveBig(CRASH_X, 2);
        FxParadiseMeteor.splash(CRASH_X + 20, 450);
        FxParadiseMeteor.splashBig(CRASH_X + 20, 450);
        friendSlide.hide();
    }

    public void onCrashPlayer()
    {
        logicRain.enabled = logicMeteor.enabled = true;
        var follow = camera.follow;
        camera.followHero();
        takeCamera();
        logicCamStatic.enabled = false;
        (follow.easeX, follow.easeY, follow.maxY) = (0.2f, 0.2f, 150);
        camera.zoomEase.ease = 0.02f;
        camera.zoomAt(FAR_ZOOM);
        logicNavigateInMap.setPosOfHeroOnNode(node(THROWN));
        hero.heroRenderer.Show(true);
        new LogicPlayerCrashFromBridge(this, node(ISLAND), CrashEnded).CrashPlayer();
        get("anim_PlantGetPunched").visible = true;
    }

    public void CrashEnded()
    {
        JukeBox.playSound(ModelSoundEnum.SFX_YUB_PLAYER_BOUNCE);
        logicNavigateInMap.setPosOfHeroOnNode(node(ISLAND));
        openWay(PLANT, false);
        logicCamStatic.enabled = true;
        plantPunched.Activate();
        DEBUG_skipAfterCrash();
    }

    // what several scenes do

    public void openWayFromPlant(bool b) => openWay(PLANT, b);
    public void placeHeroOnIsland() => logicNavigateInMap.setPosOfHeroOnNode(node(ISLAND));

    /// <summary>The view belongs to a scene that an effect plays, and the hero stands still.</summary>
    public LogicCamFollowMovieClip followSceneOf(GameEffect scene)
    {
        logicCamStatic.enabled = camera.follow.enabled = false;
        letWalk(false);
        return lookAt(scene.renderComponent!.animView.anim!);
    }

    LogicCamFollowMovieClip lookAt(MovieClip scene) =>
        actor!.addComponent(new LogicCamFollowMovieClip((MovieClip)scene.getChildByName("camFollowMc")!));

    /// <summary>The same for a scene of the map.</summary>
    public LogicCamFollowMovieClip followClip(MovieClip scene)
    {
        releaseCamera();
        return lookAt(scene);
    }

    /// <summary>The land is gone, and its sea.</summary>
    public void hideAll()
    {
        clip.visible = back.visible = false;
        fxWater.destroy();
    }

    /// <summary>The friend who was in a scene now walks along, from where the scene left it.</summary>
    public void followFrom(MovieClip scene, string place, int numActivate)
    {
        var spot = (MovieClip)scene.getChildByName(place)!;
        ActivateFollowFriend(scene.x + spot.x, scene.y + spot.y, numActivate);
    }

    /// <summary>Where something at that place floats in this step: it follows the waves slowly.</summary>
    public float floatAt(float x, float y)
    {
        var surface = fxWater.destroyed ? float.MinValue : fxWater.getYat(x);
        var gap = surface - LIES_DEEP - y;
        return surface == float.MinValue || MathF.Abs(gap) <= 1 ? y : y + MathF.Sign(gap);
    }
}
