namespace Qvx.Game;

/// <summary>The bosses and the set pieces of single songs.</summary>
public static class BossSpawns
{
    public static readonly SpawnTable TABLE = new()
    {
        // FIRST_BLOOM
        { "Boss1", Boss1.create },
        { "Boss1Arm", Boss1Arm.create },
        { "Boss1Spin", Boss1Spin.create },
        { "Boss1HeadGoingDown", Boss1HeadGoingDown.create },
        { "Boss1HeadKarvosk", Boss1HeadKarvosk.create },
        { "Boss1LazerAnim", Boss1LazerAnim.create },

        // BARRACUDA
        { "Boss2", Boss2.create },
        { "Boss2_Atk5", Boss2_Atk5.create },

        // BREAK_AND_BURN and TILL_ITS_OVER
        { "bossFinalBoss2", BossFinal2.create },
        { "bossFinalBoss3", BossFinal2.createTillItsOver },

        // NEW_GAME
        { "BossNewGame", BossNewGame.create },
    };
}
