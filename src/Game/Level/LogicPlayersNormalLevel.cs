/*
 * Decides what follows the death of a hero. resurrectPlayer hooks heroDead to the hero's
 * collision; heroDead destroys him, then either starts a rewind because nobody is left, or leaves
 * a ghost. Collecting that ghost leads through onCollectGhost back to resurrectPlayer. Deaths,
 * rescues and rewinds are counted on the way.
 */
namespace Qvx.Game;

/// <summary>Death, ghosts and the rewind that follows when nobody is left.</summary>
public partial class LogicPlayersNormalLevel(ActorNormalLevelLogic pActorNormalGame) : LogicPlayers(pActorNormalGame)
{
    static MetaStatsProgress stats => MetaGameProgress.instance.metaStats;

    public static Hero? getPlayer(ModelPlayer m) => Hero.getHeroFromModelPlayer(m);

    public override Hero resurrectPlayer(ModelPlayer modelPlayer)
    {
        // The base may return a hero who already lives; the steps below then apply to him as well.
        var hero = base.resurrectPlayer(modelPlayer);
        hero.metaPlayer.RumbleController(0.5f, 0.8f);
        // Sets x alone; the row chosen by placeHeroToOriginalPosition stays.
        hero.px = camera.boundsFOV.x + 260;
        hero.heroCollisionWithEnemy.callbackOnDead = new Callback<Hero>(h => heroDead(h), hero);
        return hero;
    }

    public virtual void onCollectGhost(HeroGhost ghost)
    {
        var hero = resurrectPlayer(ghost.modelPlayer);
        hero.Resurect(isPartyMode() ? Hero.getLifeMax(actorNormalGame) : 1);
        playResurrectSound();
        // Comes after resurrectPlayer, which would otherwise put a new hero back at the start.
        appearAt(hero, ghost);
        stats.numRescue.value++;
    }

    public virtual void heroDead(Hero h)
    {
        // gone before they are counted: the last one leaves no ghost
        h.destroy();
        if (!rewindIfAllHeroesDead()) createGhost(h);
        stats.numPlayerDeath.value++;
    }

    public virtual bool rewindIfAllHeroesDead()
    {
        // False tells heroDead to leave a ghost, which happens while somebody lives or once the
        // game is over.
        if (!isAllHeroDead() || actorNormalGame.logicEndLevel.isGameOver) return false;
        actorNormalGame.logicRewindMusic.rewindMusic();
        stats.numRewind.value++;
        return true;
    }

    public virtual HeroGhost createGhost(Hero h)
    {
        var ghost = new HeroGhost(h.modelPlayer);
        // heroDead has destroyed h by now, so destroying a hero must leave his position and
        // modelPlayer readable.
        ghost.setPos(h.px, h.py);
        ghost.callbackOnCollect = new Callback<HeroGhost>(g => onCollectGhost(g), ghost);
        ghost.refresh();
        return ghost;
    }

    public void disconnectAllToDemoMode()
    {
        if (!actorNormalGame.logicEndLevel.isGameOver && !isAllHeroDead()) PlayerManager.instance.disconnectAll();
    }

    public void destroyAllPlayers() => forEachHero(hero => hero.destroy());
    public void refreshPlayersLives() => forEachHero(hero => hero.refreshLivesAndHeal(actorNormalGame));
    public void refreshPlayersLivesFromAssist() => forEachHero(hero => hero.refreshLivesAndHealGap(actorNormalGame));
    public void setCooldownAfterRespawn(int timeInFrame) => forEachHero(hero => hero.heroCooldown.timerInvincibilityFromRespawn.waitMax = timeInFrame);
    public void enableDash(bool b) => forEachHero(hero => hero.dashComponent.enabled = b);
    public void enableControl(bool b) => forEachHero(hero => hero.controlComponent.enabled = b);
    public void forcePushLeft(bool b) => forEachHero(hero => hero.heroPushedBack.forcePushLeft = b);
}
