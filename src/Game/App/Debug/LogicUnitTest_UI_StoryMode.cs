/*
 * Plays through the story menus and maps. Whenever its timer completes, walk tests for open
 * screens in a fixed order and acts on the first one found, so pause and options screens take over
 * from a map that is open with them. In the chapter menu it heads for modelChapterToGo, which
 * stays chosen from one walk to the next. On maps it presses at random, but boats and helicopters
 * are steered by writing to their controls directly. Both flights share the counter numWait.
 */
using static Qvx.Game.ModelControlActionEnum;

namespace Qvx.Game;

/// <summary>Chooses chapters, walks over their maps and steers what sails or flies there.</summary>
public class LogicUnitTest_UI_StoryMode : LogicUnitTest_UI
{
    /// <summary>
    /// Counted in calls of flyTo, which come only when the timer in walk completes, so they last
    /// longer than as many updates.
    /// </summary>
    const int FLIGHT_STEPS = 100, LANDING_STEPS = 50;

    static readonly Point FLIGHT_ENDS = new(258, 1030);

    /// <summary>
    /// Five actions with ten entries each and a single UI_OPTIONS make 51, so the options open in
    /// about one press of 51.
    /// </summary>
    static readonly ModelControlAction[] randomMapActions =
        [.. new[] { LEFT, RIGHT, UP, DOWN, UI_CONFIRM }.SelectMany(action => Enumerable.Repeat(action, 10)), UI_OPTIONS];

    /// <summary>Whatever players can do, but for what only developers and fairs need.</summary>
    static readonly ModelControlAction[] playersActions =
        [.. ALL.toArray().Where(action => !action.isNull && action != DEBUG_OPTIONS_PANEL && action != UI_DISCONNECT && !isSecret(action))];

    readonly SimpleTimer simpleTimer = new() { waitMax = 3 };
    /// <summary>
    /// NULL means that no chapter is chosen yet; walk returns to it when it finds none of its
    /// screens.
    /// </summary>
    public ModelChapter modelChapterToGo = ModelChapterEnum.NULL;
    int numWait;

    /// <summary>
    /// Needs an action with an id, so playersActions has to test isNull before it calls this.
    /// </summary>
    static bool isSecret(ModelControlAction action) =>
        action.id!.StartsWith("DisconnectAll", StringComparison.Ordinal) || action == UI_SECRET_PROMO_ACTION || action == UI_SECRET_SKIP_ACTION;

    protected override void walk()
    {
        simpleTimer.update();
        // The base update has cleared the old presses already, so until the wait is over nothing
        // is pressed.
        if (!simpleTimer.isCompleted()) return;
        simpleTimer.reset();
        if (find<UI_MainMenu_Intro>() is { } intro)
        {
            if (intro.isListeningToInput) intro.skipToMainMenu();
        }
        else if (find<UI_GameOver>() != null) passInput(LogicUnitTest.pickRandom(playersActions));
        else if (find<UI_GameOver_FakeTillItsOver>() is { } end)
        {
            if (!end.hasFinishNoes) passInput(UI_CONFIRM);
        }
        else if (find<UI_PauseNew>() is { } pause) updatePauseNew(pause);
        else if (find<UI_OptionsNew>() is { } options) goTo(options.menu, "closeBtn");
        else if (find<UI_OptionsMap>() is { } mapOptions) goTo(mapOptions.menu, "backtotitleBtn");
        else if (find<UI_Map>() is { } map) updateMap(map.logicMap);
        else if (find<UI_MainMenu02>() is { } menu)
        {
            if (!menu.isPartySelected()) goTo(menu.menu, "storyModeBtn");
        }
        else if (find<UI_MainMenu_StorySelect>() is { } select) updateStorySelect(select);
        else modelChapterToGo = ModelChapterEnum.NULL;
    }

    static void updatePauseNew(UI_PauseNew pause)
    {
        // there is no way out of the last song
        if (pause.menu.selected?.name == "exitBtn" && pause.modelSong.isEquals(ModelStoryCheckpointEnum.TOWER_BOSS_3)) passInput(UI_BACK);
        else goTo(pause.menu, "exitBtn");
    }

    void updateStorySelect(UI_MainMenu_StorySelect select)
    {
        if (modelChapterToGo.isNull) modelChapterToGo = LogicUnitTest.pickRandom(ModelChapterEnum.ALL.toArray());
        // Leaves when there is no selected chapter or it is the null one; otherwise here is set
        // for the comparison.
        if (select.getModelChapterSelected() is not { isNull: false } here) return;
        var way = modelChapterToGo.getFrameOfPreview() - here.getFrameOfPreview();
        // Frames stand for the order of the chapters: from frame 2 to a target at 4 the difference
        // is 2, so RIGHT. At 0 the chapter is reached and gets confirmed.
        passInput(way > 0 ? RIGHT : way < 0 ? LEFT : UI_CONFIRM);
    }

    void updateMap(LogicMap? map)
    {
        if (map is LogicMapIndustry_Entry { introTunnel.boat: { destroyed: false } ship }) sail(ship, 1);
        if (map is LogicMapVolcan_Entry { boat: { destroyed: false } boat })
        {
            sail(boat, -1);
            boat.boatControl.DEBUG_isAlwaysJump = true;
        }
        // Part 2 gets no random presses, and part 3 only when its method returns true. Other maps,
        // and null, get one each time.
        if (map is LogicMapIndustry_Part2 flight) updateIndustryPart2(flight);
        else if (map is not LogicMapIndustry_Part3 landing || updateIndustryPart3(landing)) passInput(LogicUnitTest.pickRandom(randomMapActions));
    }

    /// <summary>
    /// Takes the boat from the controller and sets its direction, 1 or -1, by hand.
    /// </summary>
    static void sail(Boat boat, int way)
    {
        boat.boatControl.isListenToController = false;
        boat.boatControl.moveInput.x = way;
    }

    void updateIndustryPart2(LogicMapIndustry_Part2 map)
    {
        if (!map.logicHelico.enabled || map.logicHelico.helico is not { } helico || !isFlying(helico)) return;
        helico.helicoControl.isListeningToInput = false;
        // The flip of the collisions comes only when flyTo loses patience, so phases with and
        // without walls take turns.
        if (flyTo(helico, FLIGHT_ENDS, FLIGHT_STEPS)) helico.helicoCollisionsPhysic.enabled ^= true;
    }

    /// <summary>Whether its nodes can be walked.</summary>
    bool updateIndustryPart3(LogicMapIndustry_Part3 map)
    {
        // Once the rescue trigger is off there is nothing left to fly, and random presses may walk
        // the nodes.
        if (!map.logicRescueTrigger.enabled) return true;
        if (!map.logicIntro.introEnded || !isFlying(map.helico)) return false;
        // it lands only while it listens
        if (!flyTo(map.helico, map.logicRescueTrigger.landingPos, LANDING_STEPS)) return false;
        map.helico.helicoCollisionsPhysic.enabled ^= true;
        // Flipped together with the collisions, so listening lasts for one whole round of patience
        // and then stops for the next.
        map.helico.helicoControl.isListeningToInput ^= true;
        return false;
    }

    static bool isFlying(Helico helico) => helico.helicoControl.enabled && helico.helicoRender.animView.anim is { visible: true };

    /// <summary>Straight there; walls stand in the way, so from time to time they must let it through. True when they change their mind.</summary>
    bool flyTo(Helico helico, Point to, int patience)
    {
        // Off, so that the direction written below is not reset while the control does not listen.
        helico.helicoControl.resetInputIfNotListen = false;
        // The lower bound of 1 avoids a division by zero at the target. With dx 30 and dy 40 the
        // distance is 50 and the input 0.6 and 0.8.
        float dx = to.x - helico.px, dy = to.y - helico.py, distance = MathF.Max(1, MathF.Sqrt(dx * dx + dy * dy));
        helico.helicoControl.moveInput.setTo(dx / distance, dy / distance);
        // From 0 the first true comes at call patience + 1. Since the counter restarts at 1, later
        // ones come every patience calls.
        if (++numWait <= patience) return false;
        numWait = 1;
        return true;
    }
}
