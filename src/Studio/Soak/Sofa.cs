namespace Qvx.Studio;

/// <summary>
/// Who sits at a machine, what they hold, and what they do with it besides playing. Whatever is taken up has to move something, in each new place,
/// and whoever plays alone stays one.
/// </summary>
sealed class Sofa
{
    const string KEYS = "keys", MOUSE = "mouse";
    const int TITLE = 0, MENUS = 1, PLAY = 2;
    /// <summary>Once in so many looks they think of something without a reason.</summary>
    const int RESTLESS = 60;

    /// <summary>What somebody holds who is alone: at the title, in menus, and in play.</summary>
    static readonly string[][] WAYS =
    [
        [KEYS, KEYS, KEYS], [KEYS, "pad1", "pad1"], [KEYS, MOUSE, "pad1"], ["pad1", "pad1", "pad1"], ["pad2", "pad2", "pad2"],
        [MOUSE, MOUSE, KEYS], [MOUSE, MOUSE, "pad1"], [MOUSE, "pad1", "pad1"],
    ];

    /// <summary>In hundredths of all new places of play.</summary>
    static readonly (int Often, Func<Sofa, string[]?> Do)[] HABITS =
    [
        (15, sofa => sofa.loseBattery()),
        (50, sofa => IsSongOver ? sofa.loseBattery() : null),
        (40, sofa => sofa.comeBack()),
        (15, sofa => sofa.takeUpOther()),
    ];

    /// <summary>What a word for the keyboard is on a pad.</summary>
    static readonly Dictionary<string, string> BUTTONS = new()
    {
        ["confirm"] = "a", ["enter"] = "start", ["dash"] = "a", ["back"] = "b", ["pause"] = "start", ["o"] = "start", ["q"] = "x", ["e"] = "rb",
        ["tab"] = "leftstick", ["c"] = "back", ["left"] = "stickleft", ["right"] = "stickright", ["up"] = "stickup", ["down"] = "stickdown",
    };

    readonly Random chance;
    string[] way = [];
    /// <summary>Where something was taken up last.</summary>
    string? place;
    /// <summary>Who steers a ride does so to its end.</summary>
    string helm = KEYS;
    string? flat;
    string[] held = [];
    string click = "";
    bool isOne, hasTried, isOther;

    /// <summary>Each machine of a room has a sofa of its own, for one.</summary>
    public Sofa(Random chance)
    {
        this.chance = chance;
        SitDown(isAlone: true);
    }

    /// <summary>Otherwise friends' pads come and go as they like.</summary>
    public bool IsAlone { get; private set; }

    /// <summary>Nobody has just come to where they are, and nobody has to wait for anything.</summary>
    public bool IsSettled => place != null && place == placeNow();

    static bool isOnScreen => UIBase.hasAPopupOrMenuUI() || UI_Map.current == null && !Witness.Heroes.Any();
    static bool isPlay => Witness.Level != null || UI_Map.current != null;
    public static bool IsSongOver => GameScene.instance?.itemManager.getFirst<TriangleToCollect>() != null;
    static bool isTitle => UIBase.manager.hasInstanceOf<UI_MainMenu_Intro>() || UIBase.manager.hasInstanceOf<UI_PhotosensitiveMode>();

    string hand => !IsAlone ? UI_Map.current != null && Witness.Node == null ? helm : KEYS
        : isTitle ? way[TITLE] : !isPlay || isOnScreen && way[MENUS] == MOUSE ? way[MENUS] : way[PLAY];

    /// <summary>The program has started.</summary>
    public void SitDown(bool isAlone)
    {
        (IsAlone, isOne, place, flat, hasTried, isOther) = (isAlone, isAlone, null, null, false, false);
        way = [.. WAYS[chance.Next(WAYS.Length)]];
    }

    /// <summary>What they do before they go on.</summary>
    public IEnumerable<string> Look(Driver driver)
    {
        // back at the title everybody has stood up
        if (isTitle) (isOne, flat) = (IsAlone, null);
        // where all put their devices down, a lost pad is a friend's from then on
        if (UIBase.hasReassignControllersUI()) flat = null;
        // who has taken up something else as a menu came has joined there
        isOne &= isPlay || !isOther;
        if (isOne && hasTried) yield return "expect here 1";
        hasTried = isOther = false;
        var now = placeNow();
        if (now == null || isTitle || now == place && chance.Next(RESTLESS) > 0) yield break;
        place = now;
        held = driver.Devices;
        if (isOne && isPlay)
            foreach (var (often, deed) in HABITS)
                if (chance.Next(100) < often && deed(this) is { } phrases)
                {
                    yield return "hands off";
                    foreach (var phrase in phrases) yield return phrase;
                    break;
                }
        if (!IsAlone) helm = held.Length > 0 ? held[chance.Next(held.Length)] : KEYS;
        yield return "try " + (IsAlone ? hand : helm);
        hasTried = true;
    }

    /// <summary>The same phrase with what somebody has in hand.</summary>
    public string Say(string phrase)
    {
        var words = phrase.Split(' ');
        var keys = words[0] == "hold" ? 1 : 0;
        var isPress = words.Length > keys && Array.TrueForAll(words[keys].Split('+'), BUTTONS.ContainsKey);
        // whoever leaves the place that is played with is soon somebody else
        if (IsAlone && (isPlay || !isOne) && isPress && words[keys] == "c") return "wait 10";
        // a second press would choose something in the menu that the first has opened
        if (isPress && UIBase.manager.getFirst<UI_MainMenu_Intro>() is { } intro && !intro.isIntroDone()) return "wait 10";
        if (isTitle && isPress && hand != MOUSE) (words, keys, phrase) = ([words[keys]], 0, words[keys]);
        if (hand == KEYS) return phrase;
        if (!isPress) return words[0] is "type" or "f11" ? "wait 10" : phrase;
        if (hand == MOUSE)
        {
            // a pointer that lies there can be clicked again
            if (click == "" || chance.Next(5) > 0)
            {
                var (x, y) = Pointer.Choose(chance.Next(100));
                click = $"click {x} {y}";
            }
            return click;
        }
        words[keys] = $"{hand} {string.Join('+', words[keys].Split('+').Select(key => BUTTONS[key]))}";
        return string.Join(' ', words);
    }

    string[]? loseBattery()
    {
        if (!Hands.IsPad(way[PLAY]) || !held.Contains(way[PLAY])) return null;
        var lost = way[PLAY];
        take(chance.Next(3) == 0 ? another() : KEYS);
        // another pad takes the place for good
        flat = way[PLAY] == KEYS ? lost : null;
        return [lost + " unplug"];
    }

    string[]? comeBack()
    {
        if (flat is not { } pad) return null;
        take(pad);
        return [pad + " plug"];
    }

    /// <summary>
    /// The old one lies there, still switched on, perhaps on its stick. Where friends may join that makes two, who then keep to what they have.
    /// </summary>
    string[]? takeUpOther()
    {
        if (isOnScreen) return null;
        var old = way[PLAY];
        take(way[PLAY] != KEYS && chance.Next(2) == 0 ? KEYS : another());
        isOne &= Witness.Level?.logicCheckForNewPlayers is not { enabled: true };
        // on a map the first press may enter a song, and there two pads are two people
        return Witness.Vehicle != null && Hands.IsPad(old) && chance.Next(2) == 0 ? [old + " stuck stickup", "wait 10"] : [];
    }

    void take(string device)
    {
        way = [.. way.Select(old => old == way[PLAY] ? device : old)];
        flat = null;
        isOther = true;
    }

    string another() => way[PLAY] == "pad3" ? "pad4" : "pad3";

    /// <summary>Null while nothing listens: a scene plays, or something is loaded.</summary>
    static string? placeNow()
    {
        if (isOnScreen)
            return UIBase.manager.actorList.OfType<UIBase>()
                .FirstOrDefault(screen => screen.isInFront() && screen.getComponent<LogicListScroll>() != null)?.GetType().Name;
        if (UI_Map.current != null) return Witness.Vehicle?.GetType().Name ?? (Witness.Node == null ? null : Witness.Map!.id);
        if (HeroControl.PAUSE_CONTROL || Witness.Level?.isPaused() == true || !Witness.Heroes.Any(hero => hero.controlComponent.enabled)) return null;
        var screens = UIBase.manager.actorList.OfType<UIBase>().Select(screen => screen.GetType().Name);
        return $"{Witness.Level?.modelSong.id} {string.Join(' ', screens)} {IsSongOver}";
    }
}
