namespace Qvx.Game;

/// <summary>Gives the heroes of a level to computer players.</summary>
public class LogicUnitTest_SomehowIntelligent : ActorComponent
{
    public ActorNormalLevelLogic? actorLogic;
    /// <summary>Of the next hero that is handed over.</summary>
    public int maxHP = 6;
    /// <summary>Fills the empty seats.</summary>
    public bool hasToForce4Players = true;
    public bool cannotBeNone = true;
    /// <summary>Off: with a life more for each hero nobody would die after an hour, and no song would be lost.</summary>
    public bool growingUpInHP;

    public override void update()
    {
        base.update();
        actorLogic = ActorNormalLevelLogic.getNormalLevelLogic();
        if (actorLogic?.logicPlayers == null) return;
        if (hasToForce4Players) force4Players(actorLogic.logicPlayers);
        checkIfHeroHasAI();
    }

    static void force4Players(LogicPlayers players)
    {
        foreach (var slot in PlayerManager.instance.metaPlayers)
        {
            if (slot.isActive()) continue;
            slot.setControlType(ModelPlayerControlTypeEnum.AI);
            players.resurrectPlayer(slot.modelPlayer);
        }
    }

    void checkIfHeroHasAI()
    {
        foreach (var hero in GameScene.instance.heroManager.actorList.OfType<Hero>())
        {
            if (hero.destroyed || PlayerManager.instance.getFromModel(hero.modelPlayer) is not { } slot) continue;
            if (!canPlayerPlayerAI(slot))
            {
                removeAIIfHasit(hero);
                return;
            }
            if (hero.getComponent<HeroAI_SomehowIntelligent>() != null) continue;
            hero.addComponent(new HeroAI_SomehowIntelligent());
            if (!growingUpInHP) continue;
            hero.lifeComponent.maxHp = maxHP++;
            hero.lifeComponent.heal(1);
        }
    }

    bool canPlayerPlayerAI(MetaPlayer slot) => !slot.modelPlayerType.isOnline() && !(cannotBeNone && slot.modelPlayerType.isNone());

    static void removeAIIfHasit(Hero hero) => hero.destroyAndRemoveAllComponent<HeroAI_SomehowIntelligent>();
}
