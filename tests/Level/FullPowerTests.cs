/*
 * Checks the full power weapon: how often it shoots, where it aims and what makes its laser fire.
 * The tests first call setFullPower on the director's players, then either let the game run or
 * call the weapon directly, and count the actors that appear in the enemy manager's list. Messages
 * stand for words of the song, and the laser answers them only after lazerAtk.
 */
namespace Qvx.Tests.Levels;

public sealed class FullPowerTests : IDisposable
{
    readonly LevelGame game = new();

    public void Dispose() => game.Dispose();

    // shots are in there, too
    static int count<T>() => GameScene.instance.enemyManager.actorList.OfType<T>().Count();

    [Fact]
    public void Heroes_shoot_in_every_fifth_step_of_their_attack()
    {
        var players = LevelGame.Director.logicPlayers;
        players.setFullPower();
        game.Run(10);
        players.startAtk(true);
        var shots = "";
        for (var i = 0; i < 11; i++)
        {
            game.Run(1);
            shots += count<FullPowerAmmo>();
        }
        // One digit per step: the first shot comes in step 1, the next in steps 6 and 11. The
        // count never falls, so no shot has vanished yet.
        Assert.Equal("11111222223", shots);
        players.startAtk(false);
        game.Run(5);
        Assert.Equal(3, count<FullPowerAmmo>());
    }

    [Fact]
    public void It_knows_where_the_last_boss_is()
    {
        LevelGame.Director.logicPlayers.setFullPower();
        var hero = LevelGame.Hero(1);
        var weapon = hero.getComponent<LogicFullPowerWeapon>()!;
        // Called directly instead of through Run, so nothing moves between placing the boss and
        // reading the direction.
        weapon.update();
        // Without a boss the weapon points straight up, as y grows downwards.
        Assert.Equal((0, -1), (weapon.directionShootBoss.x, weapon.directionShootBoss.y));
        BossFinal2.create().setPos(hero.px + 30, hero.py - 40);
        weapon.update();
        // The offset (30, -40) is 50 long, which gives the direction (0.6, -0.8).
        Assert.Equal(0.6f, weapon.directionShootBoss.x, 3);
        Assert.Equal(-0.8f, weapon.directionShootBoss.y, 3);
    }

    [Fact]
    public void A_word_of_the_song_fires_the_laser_and_the_last_boss_gets_two_strands_of_light()
    {
        var players = LevelGame.Director.logicPlayers;
        players.setFullPower();
        var weapon = LevelGame.Hero(1).getComponent<LogicFullPowerWeapon>()!;
        weapon.receiveMsg("lazer");
        players.startAtk(true);
        game.Run(1);
        players.startAtk(false);
        players.lazerAtk();
        weapon.receiveMsg("lazer_1");
        // Nothing has fired: the first message came before lazerAtk, and the one after it has a
        // different text.
        Assert.Equal(0, count<FullPowerAmmoLazer>());

        weapon.receiveMsg("lazer");
        game.Run(1);
        Assert.Equal((1, 0), (count<FullPowerAmmoLazer>(), count<FxDNALine>()));
        BossFinal2.create();
        weapon.receiveMsg("lazer");
        game.Run(1);
        // The earlier laser is still there, so two lasers are counted; the two strands belong to
        // the second one.
        Assert.Equal((2, 2), (count<FullPowerAmmoLazer>(), count<FxDNALine>()));
        Assert.Equal([false, true], GameScene.instance.enemyManager.actorList.OfType<FxDNALine>().Select(line => line.reversed).Order());
    }
}
