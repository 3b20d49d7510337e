/*
 * Gives other tests a running level whose song holds nothing but checkpoints. The constructor
 * starts the game, joins the players and enters the level, and startSong then puts the made song
 * in place of the level's own. From there a test drives the game by steps, pad input and blows;
 * Push and Hit run no step themselves, so their effect needs a Run after them. Players are counted
 * from 1, while Pads begins at 0.
 */
using Level = Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Tests.Levels;

/// <summary>The real game in a level without attacks, with scripted pads: its song has checkpoints at 10, 20 and 30 seconds.</summary>
sealed class LevelGame : IDisposable
{
    public const int FIRST_CHECKPOINT = 10_000, END = 30_000;

    static readonly StartVariant START = new("Test", VersionInfo.VersionType.Normal, _ => { }) { flags = () => VersionInfo.useSave = false };

    readonly Host host = new(new HostOptions { HasWindow = false });
    readonly SteadyGame game;
    public readonly List<Pad> Pads = [];

    public LevelGame(int players = 1, Action<LevelGame>? before = null)
    {
        game = new SteadyGame(host, START).startUp();
        for (var i = 0; i < players; i++)
        {
            Pads.Add(Input.ConnectScriptedPad());
            Run(1);
            PlayerManager.instance.assignControllerToNextPlayer(Pads[i].Id);
        }
        // The players have joined but the level is not entered yet, so what is changed here is
        // already there when the level is made.
        before?.Invoke(this);
        NormalLevelScene.enter(Level.TUTO_1);
        Run(2);
        startSong();
    }

    void startSong()
    {
        Director.modelSong.SetMetaSong(song());
        RunUntil(() => Director is { logicEnemyCreator.enabled: true, music.sfxViewDynamic.isPlaying: true }, "the level starts");
        // what the level's own song has made so far
        LogicSpawnCreator.destroyAllEnemies(false);
    }

    /// <summary>The next song of a run, from its first beat.</summary>
    public ModelStoryCheckpoint NextSong()
    {
        // The song that has just ended still says that it is over, so this wait keeps the new song
        // from being put into the old level.
        RunUntil(() => Director is { modelSong.metaSong: not null, logicEndLevel.isGameOver: false }, "a song is loaded");
        startSong();
        return Director.modelSong;
    }

    public void PlayToLastCheckpoint()
    {
        // This is 22,000, past the checkpoint at 20,000, so the one at 30,000 comes next.
        Director.logicEnemyCreator!.putMusicTo(END - 8000);
        RunUntil(() => Director.logicEndLevel.isGameOver, "the last checkpoint");
    }

    /// <summary>Plays the song to its end, and touches the triangle if one comes.</summary>
    public void FinishSong()
    {
        var end = Director.logicEndLevel;
        PlayToLastCheckpoint();
        if (Director is ActorArcadeLevelLogic { isParty: true }) return;
        RunUntil(() => end.triangle is { destroyed: false }, "the triangle");
        // The condition acts as well as asks: before each step it puts the hero where the triangle
        // is now, so the hero follows it if it moves.
        RunUntil(() =>
        {
            Hero(1).setPos(end.triangle!.px, end.triangle.py);
            return end.triangle.destroyed;
        }, "it is touched", 600);
    }

    static MetaSong song()
    {
        var entries = new List<MetaSpawn>();
        for (var time = FIRST_CHECKPOINT; time <= END; time += FIRST_CHECKPOINT) entries.Add(MetaSpawn.createInTime(ModelSpawnEnum.CHECKPOINT, time));
        return new MetaSong(entries);
    }

    public static ActorNormalLevelLogic Director => ActorNormalLevelLogic.getNormalLevelLogic()!;
    /// <summary>
    /// Inside this class the name Hero means this method, so the static members of the type are
    /// reached as Game.Hero.
    /// </summary>
    public static Hero Hero(int player) => Qvx.Game.Hero.getHeroFromModelPlayer(ModelPlayerEnum.getFromPlayerId(player))!;
    public static bool IsShown<T>() where T : Actor => UIBase.manager.hasInstanceOf<T>();

    /// <summary>While another window is in front.</summary>
    public bool PlaysBehind => host.PlaysBehind!();

    public void Run(int steps) => host.RunSteps(steps);

    public void RunUntil(Func<bool> isReached, string what, int most = 6000)
    {
        for (var i = 0; i < most; i++)
        {
            if (isReached()) return;
            Run(1);
        }
        Assert.Fail($"Not within {most} steps: {what}");
    }

    public void Push(int player, float x, float y)
    {
        Input.Send(Pads[player - 1], PadAxis.LeftX, x);
        Input.Send(Pads[player - 1], PadAxis.LeftY, y);
    }

    public void Press(int player, PadButton button, int steps = 1)
    {
        Input.Send(Pads[player - 1], button, true);
        Run(steps);
        // The release gets a step of its own, so that two presses in a row are seen as two.
        Input.Send(Pads[player - 1], button, false);
        Run(1);
    }

    /// <summary>Something hits a hero where it stands.</summary>
    public void Hit(int player)
    {
        var hero = Hero(player);
        // A hero that has just come back or been rewound cannot be hurt until these timers end,
        // and the blow would be lost.
        hero.heroCooldown.timerInvincibilityFromRespawn.complete();
        hero.heroCooldown.timerInvincibilityFromRewind.complete();
        CollisionCircleComponent.attackTargets(new Actor(), Game.Hero.allCollisionEnemy, hero.px, hero.py, 4, 0, 0);
    }

    public void Kill(int player)
    {
        Hero(player).lifeComponent.hp = 1;
        Hit(player);
        Run(1);
    }

    public void Dispose()
    {
        game.Dispose();
        host.Dispose();
    }
}
