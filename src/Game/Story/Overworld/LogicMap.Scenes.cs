namespace Qvx.Game;

/// <summary>The words in which a script tells its scenes.</summary>
public abstract partial class LogicMap
{
    const int FADE_TO_MAP = 120;

    // in the order in which they came; a map has only a few
    readonly List<object> holders = [];
    object? carrier;
    LogicCamFollowMovieClip? sceneView;
    bool isLeaving, isCelebrating;

    public CameraLogicOnMap camera => actorMapLogic.cameraLogic;
    protected bool isRiding => carrier is VehicleTryToEnter;

    /// <summary>The players have no say, but a way that has begun is walked to its end. The hero walks again when nobody holds it any more.</summary>
    public void hold(object who)
    {
        if (!holders.Contains(who)) holders.Add(who);
        logicNavigateInMap.enabled = false;
    }

    /// <summary>Holds the hero and moves it by other means than a walk. Whoever did that before has lost it.</summary>
    public void carry(object who, bool canTurn = true)
    {
        if (carrier != null) holders.Remove(carrier);
        carrier = who;
        hero.heroRenderer.canUpdateDirection = canTurn;
        hero.physicComponent!.stopMovement();
        actorMapLogic.controlFromMap.enabled = false;
        hold(who);
    }

    /// <summary>A hero that was carried goes on from here, to the end of its way.</summary>
    public void release(object who)
    {
        holders.Remove(who);
        if (carrier == who)
        {
            carrier = null;
            hero.heroRenderer.canUpdateDirection = true;
            hero.physicComponent!.stopMovement();
            actorMapLogic.controlFromMap.enabled = true;
        }
        logicNavigateInMap.enabled = holders.Count == 0 && !isLeaving;
        if (isCelebrating && logicNavigateInMap.enabled && hasShownAll) endCelebration();
    }

    /// <summary>Everything has begun that the map shows on its own.</summary>
    public void awaitEndOfScenes() => isCelebrating = !logicNavigateInMap.enabled;

    /// <summary>Whoever came from that level has seen the arrival here to its end, and closed the game before the next level.</summary>
    public static bool hasSeenArrivalAfter(ModelStoryCheckpoint level) => story.lastEnteredSong.isEquals(level) && progressOf(level).isCompletedButNotNew();

    /// <summary>For scenes that let the hero walk before they go on.</summary>
    protected virtual bool hasShownAll => true;

    /// <summary>Whoever stops from here on finds itself in front of that level, as after a defeat, and sees nothing again that led there.</summary>
    public static void goOnBefore(ModelStoryCheckpoint level)
    {
        if (!story.lastEnteredSong.isEquals(level) && !progressOf(level).isCompleted()) story.standBefore(level);
    }

    // seen to its end: it does not come again for those who stop here and go on later
    void endCelebration()
    {
        isCelebrating = false;
        story.metaSongGroup.ClearNewlyCompletedFlags();
        story.lastCompletedSong = ModelStoryCheckpointEnum.NULL;
        SaveGameManager.instance.Save();
    }

    /// <summary>It has been carried there, and the node hears of it at once.</summary>
    public void landHeroOn(MetaMapNode node, object who)
    {
        release(who);
        actorMapLogic.controlFromMap.instantPlaceOnPosition(node.x, node.y);
        actorMapLogic.controlFromMap.callCallback();
    }

    /// <summary>Something is about to strike there, and it can be seen. Computer heroes ask before they step.</summary>
    public virtual bool isMarked(MetaMapNode node) => false;

    public void showHero(bool b = true) => hero.heroRenderer.Show(b);

    /// <summary>The view belongs to a scene; null gives it back to the hero.</summary>
    public void lookWith(LogicCamFollowMovieClip? view)
    {
        if (sceneView != null) sceneView.enabled = false;
        sceneView = view;
        if (view != null) view.enabled = true;
        camera.enabled = camera.follow.enabled = view == null;
        logicCamStatic.enabled = view == null && logicCamStatic.spots.length > 0;
    }

    public bool isLookingWith(LogicCamFollowMovieClip? view) => view != null && sceneView == view;

    public void shakeCam(float force) => EffectShake.addToActor(CameraFlash.mainCamera.actorForTransform, force, force);

    /// <summary>The story goes on elsewhere. What is over here is written down and saved first: whoever quits then does not see it again.</summary>
    public void leaveFor(ModelMap map, ModelStoryCheckpoint? completed = null, int fade = FADE_TO_MAP, uint color = 0)
    {
        if (isLeaving) return;
        isLeaving = true;
        logicNavigateInMap.enabled = false;
        if (completed != null)
        {
            story.completeUpToSongAndIncluding(completed, true);
            SaveGameManager.instance.Save();
        }
        EffectFlashColorFadeIn.create(color, fade, new Callback(() => UI_Map.current?.SwitchMap(map, color)));
    }
}
