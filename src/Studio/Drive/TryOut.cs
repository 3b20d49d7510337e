namespace Qvx.Studio;

/// <summary>
/// Somebody takes up a device, pushes and presses, and expects that something obeys: a screen, a ride, the hero of a map, or in play one hero,
/// its own.
/// </summary>
sealed class TryOut(Driver driver, Hands hands, string device)
{
    /// <summary>In songs of a room a second device is heard after three seconds.</summary>
    const int PATIENCE = 6 * Host.STEPS_A_SECOND;
    /// <summary>On a ride a friend's pad that lies on its stick steers for ten.</summary>
    const int AMONG_FRIENDS = 12 * Host.STEPS_A_SECOND;
    /// <summary>Then nobody has listened: the scene is long, or the hero is down.</summary>
    const int LONGEST = 60 * Host.STEPS_A_SECOND;
    const int PUSH = 8, REST = 6, LEAST = 5;

    static readonly string[] DEEDS = ["right", "left", "down", "up", "confirm"];

    bool isPad => Hands.IsPad(device);
    string? pad => isPad ? device : null;

    MetaPlayer? owner => Array.Find(PlayerManager.instance.metaPlayers.toArray(), player => hands.DeviceOf(player) == device);

    /// <summary>Nobody else plays here, so nobody else can be meant.</summary>
    bool isExpected => owner != null || driver.Devices.Length < 2;

    public void Run()
    {
        if (isPad && hands.Plug(device)) driver.Run(REST);
        for (int i = 0, waited = 0, began = driver.Witness.Steps; !driver.IsClosed && driver.Witness.Steps - began < LONGEST; i++)
        {
            var before = driver.Witness.Steps;
            var obeys = listen();
            if (act(i, obeys ?? (() => false))) return;
            // what has closed meanwhile, or was not for this device, is no reason to complain
            waited = obeys == null || !isExpected ? 0 : waited + driver.Witness.Steps - before;
            if (waited > (driver.Devices.Length < 2 ? PATIENCE : AMONG_FRIENDS))
                throw new DriveException($"Somebody has taken up {device}, and nothing obeys: {scene()}");
        }
    }

    /// <summary>True when it has been obeyed.</summary>
    bool act(int turn, Func<bool> obeys)
    {
        var deed = DEEDS[turn % DEEDS.Length];
        if (device == "mouse")
        {
            var (x, y) = Pointer.Choose(turn);
            driver.Do($"click {x} {y}");
            return obeys();
        }
        var key = !isPad ? deed : deed == "confirm" ? "a" : "stick" + deed;
        var hasObeyed = false;
        for (var step = 0; step < PUSH + REST; step++)
        {
            if (step is 0 or PUSH) hands.Send(pad, key, step == 0);
            driver.Run(1);
            hasObeyed |= obeys();
        }
        return hasObeyed;
    }

    /// <summary>What should obey just now, as the question whether it has; null while nothing listens.</summary>
    Func<bool>? listen()
    {
        if (UIBase.hasAPopupOrMenuUI() || UI_Map.current == null && !Witness.Heroes.Any()) return screens();
        if (device == "mouse") return null;
        if (UI_Map.current == null) return heroes();
        if (Witness.Vehicle is { } vehicle)
        {
            // some other pad may lie on its stick
            var before = (vehicle.moveInput.x, vehicle.moveInput.y);
            return () => vehicle.isMoving() && before != (vehicle.moveInput.x, vehicle.moveInput.y);
        }
        return Witness.Node is { } node ? () => Witness.Node != node : null;
    }

    Func<bool>? screens()
    {
        var listens = UIBase.manager.actorList.OfType<UIBase>().Any(screen => screen.isInFront() && screen.getComponent<LogicListScroll>() != null);
        if (!listens && (device != "mouse" || Pointer.Targets().Count == 0)) return null;
        var before = look();
        return () => look() != before || device != "mouse" && isHeard();
    }

    /// <summary>Some lists show nothing of it in words.</summary>
    static bool isHeard() =>
        InputManager.inputUiRight() || InputManager.inputUiLeft() || InputManager.inputUiDown() || InputManager.inputUiUp() || InputManager.inputOk();

    /// <summary>All that a press can change on a screen.</summary>
    static string look() => string.Join(' ',
        UIBase.manager.actorList.OfType<UIBase>().Select(screen => screen.GetType().Name + screen.getComponent<Menu>()?.index)
            .Concat(PlayerManager.instance.metaPlayers.toArray().Select(player => player.modelPlayerControlType.id + player.getControllerId()))
            .Concat(MetaGameProgress.instance.metaOptions.metaOptionsSettings.encode().Values.Select(value => value?.ToString()))
            .Concat(Witness.Texts));

    Func<bool>? heroes()
    {
        Hero[] all =
            [.. Witness.Heroes.Where(hero => hero.controlComponent.enabled && hero.heroInputLocal is { enabled: true, metaPlayer: not null })];
        // whoever is down waits for friends
        var isAway = all.Length == 0 || owner is { } mine && !Array.Exists(all, hero => hero.metaPlayer == mine);
        if (isAway || HeroControl.PAUSE_CONTROL || Witness.Level?.isPaused() == true) return null;
        var places = all.Select(hero => (hero.px, hero.py)).ToArray();
        // some other pad may lie on its stick
        Hero[] steered = [.. all.Where(hero => hero.metaPlayer != owner && isSteered(hero))];
        return () =>
        {
            Hero[] moved = [.. all.Where((hero, i) => isSteered(hero) && !steered.Contains(hero)
                && MathF.Abs(hero.px - places[i].px) + MathF.Abs(hero.py - places[i].py) > LEAST)];
            if (moved.Length > 1) throw new DriveException($"{device} moves {moved.Length} heroes: {scene()}");
            return moved.Length == 1 && moved[0].metaPlayer == owner;
        };
    }

    string scene()
    {
        var screens = UIBase.manager.actorList.OfType<UIBase>().Select(screen => screen.GetType().Name);
        var players = PlayerManager.instance.metaPlayers.toArray().Where(player => player.isActive())
            .Select(player => $"player {player.modelPlayer.playerId} has {hands.DeviceOf(player) ?? "a friend"}");
        return $"{Witness.Place}, {string.Join(' ', screens)}; {string.Join(", ", players)}";
    }

    static bool isSteered(Hero hero) => hero.heroInputLocal.getHorizontalAxisInput() != 0 || hero.heroInputLocal.getVerticalAxisInput() != 0;
}
