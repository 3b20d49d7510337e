namespace Qvx.Studio;

/// <summary>What friends on a sofa would call out: that two songs sound at once, or that the shape of one of them does not come or does not obey.</summary>
sealed class Complaints
{
    const int PATIENCE = 6 * Host.STEPS_A_SECOND;
    /// <summary>From the edges of the picture, against which anybody may push.</summary>
    const int EDGE = 60;

    sealed class Seat
    {
        public bool HasComeIn;
        public float X, Y;
        /// <summary>Steps for which nothing has moved that should.</summary>
        public int Waits;
    }

    readonly Seat[] seats = [.. ModelPlayerEnum.ALL.toArray().Select(_ => new Seat())];
    int noise;

    /// <param name="steps">Since the last look.</param>
    public void Look(int steps)
    {
        if (Witness.Level is not { } level)
        {
            noise = 0;
            return;
        }
        noise = Witness.Songs > 1 ? noise + steps : 0;
        if (noise > PATIENCE) throw new DriveException($"{Witness.Songs} songs sound at once");
        if (!isPlayed(level)) return;
        foreach (var player in PlayerManager.instance.metaPlayers)
            if (follow(player, seats[player.modelPlayer.playerId - 1], steps) > PATIENCE)
                throw new DriveException($"player {player.modelPlayer.playerId} has joined and cannot move");
    }

    static bool isPlayed(ActorNormalLevelLogic level) =>
        level is { logicEnemyCreator.enabled: true, music.sfxViewDynamic.isPlaying: true, logicEndLevel.isGameOver: false }
            && !level.isPaused() && !level.logicRewindMusic.isRewinding() && !UIBase.manager.hasInstanceOf<UI_NewPlayer>()
            // among friends the song goes on while somebody is asked whether to quit
            && !UIBase.manager.hasInstanceOf<UI_PopUpNew>()
            // the last song shows nobody at first
            && Witness.Heroes.Any();

    static int follow(MetaPlayer player, Seat seat, int steps)
    {
        var hero = Witness.Heroes.FirstOrDefault(hero => hero.modelPlayer.isEquals(player.modelPlayer));
        if (!player.modelPlayerType.isLocal()) (seat.HasComeIn, seat.Waits) = (false, 0);
        // whoever is down waits for friends, or for the next checkpoint; without a device in hand he may go down, too
        else if (hero == null) seat.Waits = seat.HasComeIn || !player.isActive() ? 0 : seat.Waits + steps;
        else
        {
            var (x, y) = Witness.PlaceOf(hero);
            // computer hands stay in a place by going to and fro
            var hasMoved = x != seat.X || y != seat.Y || hero.physicComponent!.isMoving();
            (seat.HasComeIn, seat.X, seat.Y) = (true, x, y);
            if (hasMoved || x < EDGE || y < EDGE || x > Canvas.WIDTH - EDGE || y > Canvas.HEIGHT - EDGE) seat.Waits = 0;
            else if (isSteered(hero)) seat.Waits += steps;
        }
        return seat.Waits;
    }

    static bool isSteered(Hero hero) => hero.controlComponent.isMoving()
        || hero.heroInputLocal is { enabled: true } hand && (hand.getHorizontalAxisInput() != 0 || hand.getVerticalAxisInput() != 0);
}
