/*
 * Turns the devices of one holder into action states that can be asked for by name. Once a step
 * update works out held, down and value for each action from the holder's pads and, if allowed,
 * the keyboard; getButton, getButtonDown and getAxis only read that result until the next step.
 * isPressedOn, isUsedByKeyboard, getAnyButton and isSteering go past these states and look at the
 * devices themselves. InputMapping decides what is in joysticks and hasKeyboard.
 */
namespace Qvx.Game;

/// <summary>A set of keyboard maps for one layout; without an enabled one the keyboard is dead.</summary>
public class KeyboardLayoutRule(string tag)
{
    public readonly string tag = tag;
    public bool enabled = true;
}

/// <summary>Somebody who holds devices and does actions with them. Each device has one holder at a time.</summary>
public class InputPlayer
{
    class ActionState
    {
        public bool held, down;
        public float value;
    }

    /// <summary>
    /// From 0 for players, -1 for the system player.
    /// </summary>
    public readonly int index;
    public readonly List<Joystick> joysticks = [];
    public bool hasKeyboard;
    public readonly KeyboardLayoutRule[] layoutRules;
    readonly HashSet<string> enabledMaps = ["MenuNav/Default", "Assignment/Default"];
    readonly Dictionary<string, ActionState> states = [];
    readonly ActionState[] list;
    readonly ActionBinding[] usual, swapped;

    internal InputPlayer(int index)
    {
        this.index = index;
        layoutRules = [.. ModelKeyboardLayoutEnum.ALL.toArray().Select(layout => new KeyboardLayoutRule(layout.id!))];
        string[] names = [.. ModelControlActionEnum.ALL.toArray().Select(action => action.id!)];
        // list and states share the same objects, and one position in list, usual and swapped
        // means the same action, so all three must be built from names in the same order.
        list = [.. names.Select(name => states[name] = new ActionState())];
        (usual, swapped) = ([.. names.Select(ActionMap.get)], [.. names.Select(ActionMap.getSwapped)]);
    }

    /// <summary>As the signs have it that this pad shows.</summary>
    bool isSwapped(Joystick joystick) => joystick.acceptsOnTheRight || enabledMaps.Contains("MenuNav/ConfirmInvert");
    bool canUseKeyboard => hasKeyboard && Array.Exists(layoutRules, rule => rule.enabled);

    public void setMapEnabled(string category, string layout, bool enabled)
    {
        // Of these names only MenuNav/ConfirmInvert is read in this class, where it swaps the
        // buttons on all pads of this holder.
        var map = $"{category}/{layout}";
        if (enabled) enabledMaps.Add(map);
        else enabledMaps.Remove(map);
    }

    public void setKeyboardLayout(string? layoutId)
    {
        // Null or an unknown id matches no rule and so switches the keyboard off for this holder.
        foreach (var rule in layoutRules) rule.enabled = rule.tag == layoutId;
    }

    internal void update()
    {
        var keyboard = canUseKeyboard;
        for (var i = 0; i < list.Length; i++)
        {
            var state = list[i];
            var held = false;
            var value = 0f;
            foreach (var joystick in joysticks)
            {
                // A waking pad adds nothing, neither here nor in wasTapped.
                if (joystick.isWaking) continue;
                var binding = isSwapped(joystick) ? swapped[i] : usual[i];
                held |= binding.isHeld(joystick);
                take(binding.value(joystick));
            }
            if (keyboard)
            {
                held |= usual[i].isHeldOnKeyboard();
                take(usual[i].valueOnKeyboard());
            }
            // Needs held from the last step, so it must stand before the next line. A button down
            // for three steps gives down as true, false, false; one tapped between two steps gives
            // down true and held false, and only wasTapped sees it.
            state.down = held && !state.held || !state.held && wasTapped(i, keyboard);
            state.held = held;
            state.value = value;

            void take(float other)
            {
                // The strongest tilt wins, whatever its sign: -0.7 on one pad beats 0.4 on
                // another. At equal size the first one stays.
                if (Math.Abs(other) > Math.Abs(value)) value = other;
            }
        }
    }

    // down and up again between two steps
    bool wasTapped(int i, bool keyboard)
    {
        if (keyboard)
            foreach (var key in usual[i].keys)
                if (Input.Down(key))
                    return true;
        foreach (var joystick in joysticks)
            if (!joystick.isWaking && (isSwapped(joystick) ? swapped[i] : usual[i]).isTapped(joystick))
                return true;
        return false;
    }

    internal bool isActing => Array.Exists(list, state => state.held || state.down);
    /// <summary>
    /// A name that is not in ModelControlActionEnum.ALL answers false, as if nobody had pressed.
    /// </summary>
    public bool getButtonDown(string action) => states.TryGetValue(action, out var state) && state.down;
    public bool getButton(string action) => states.TryGetValue(action, out var state) && state.held;
    public float getAxis(string action) => states.TryGetValue(action, out var state) ? state.value : 0;

    public bool getAnyButton()
    {
        if (canUseKeyboard && Input.AnyKeyHeld) return true;
        foreach (var joystick in joysticks)
            if (joystick.pad.AnyHeld)
                return true;
        return false;
    }

    /// <summary>In this step, and not only held on.</summary>
    internal bool isTouched => canUseKeyboard && Input.AnyKeyDown || joysticks.Exists(joystick => joystick.isTouched);

    public bool isSteering()
    {
        foreach (var joystick in joysticks)
            if (InputMapping.isSteered(joystick))
                return true;
        return false;
    }

    /// <summary>In this step, whoever else holds the same button.</summary>
    public bool isPressedOn(string action, Joystick joystick) =>
        (isSwapped(joystick) ? ActionMap.getSwapped(action) : ActionMap.get(action)).isTapped(joystick);

    /// <summary>
    /// True as long as the key is held, not only when pressed anew; the swapped bindings are for
    /// pads and play no part.
    /// </summary>
    public bool isUsedByKeyboard(string action) => canUseKeyboard && ActionMap.get(action).isHeldOnKeyboard();

    public bool holds(int joystickId)
    {
        foreach (var joystick in joysticks)
            if (joystick.id == joystickId)
                return true;
        return false;
    }
}
