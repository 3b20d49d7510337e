/*
 * Creates heroes for the local player slots, places them and changes the living ones together.
 * createHeroesAccordingToPlayers walks through the slots and resurrectPlayer finds or makes the
 * hero; resurrectAllPlayers first turns ghosts into heroes on the spot, then fills the slots that
 * still have none. No list of heroes is kept here: they are looked up in the hero manager of the
 * current GameScene. Derived classes change single steps by overriding the virtual methods.
 */
namespace Qvx.Game;

/// <summary>Turns player slots into heroes, and back.</summary>
public class LogicPlayers(ActorNormalLevelLogic pActorNormalGame) : ActorComponent
{
    /// <summary>From the left of the view.</summary>
    public const int BEGINS_AT = 260;
    const int BETWEEN_ROWS = 100;

    public readonly ActorNormalLevelLogic actorNormalGame = pActorNormalGame;

    protected static ActorObjectManager heroManager => GameScene.instance.heroManager;
    protected static CameraFlash camera => CameraFlash.mainCamera;

    protected void forEachHero(Action<Hero> action)
    {
        // Goes through a copy, so that an action may destroy or create heroes without breaking the
        // loop. Destroyed heroes still in the list are skipped.
        foreach (var actor in heroManager.actorList.ToArray())
            if (actor is Hero { destroyed: false } hero)
                action(hero);
    }

    public virtual void createHeroesAccordingToPlayers(bool invincibleFromRespawn, bool playRespawnAnim, bool invincibleFromRewind)
    {
        foreach (var slot in PlayerManager.instance.metaPlayers)
        {
            // A slot whose hero lives is passed over, so a second call makes no second hero and
            // gives no new invincibility.
            if (!slot.modelPlayerType.isLocal() || !isPlayerResurectable(slot.modelPlayer) || Hero.getHeroFromModelPlayer(slot.modelPlayer) != null) continue;
            var hero = resurrectPlayer(slot.modelPlayer);
            if (playRespawnAnim)
            {
                hero.start();
                hero.heroRenderer.respawnAnim();
            }
            if (invincibleFromRespawn)
            {
                hero.heroCooldown.setInvincibleFromRespawn();
                hero.heroCooldown.setCannotCollectGhostFromRespawn();
                hero.heroRenderer.SetResurectState();
            }
            if (invincibleFromRewind) hero.heroCooldown.setInvincibleFromRewind();
        }
    }

    public virtual Hero resurrectPlayer(ModelPlayer modelPlayer)
    {
        // A living hero is returned as he is, not moved and not healed. Callers that want him
        // elsewhere set the position afterwards, as appearAt does.
        if (Hero.getHeroFromModelPlayer(modelPlayer) is { } alive) return alive;
        var hero = new Hero(modelPlayer, actorNormalGame);
        hero.heroDisconnect.callbackOnDisconnect = new Callback(OnHeroDisconnect);
        placeHeroToOriginalPosition(hero);
        return hero;
    }

    /// <summary>One row for every shape.</summary>
    public virtual void placeHeroToOriginalPosition(Hero h)
    {
        var players = PlayerManager.instance.getNumActivePlayers();
        // Rows are centred on the camera. Four players with shape frames 1 to 4 get rows -1.5,
        // -0.5, 0.5 and 1.5, which is 150 and 50 above and 50 and 150 below. The shape decides,
        // not the slot: two players with frames 1 and 4 get -0.5 and 2.5. One player gets the
        // middle whatever his shape.
        var row = players <= 1 ? 0 : h.metaPlayer.metaPlayerInfo.GetShape().frame - 1 - 0.5f * (players - 1);
        h.setPos(camera.boundsFOV.x + BEGINS_AT, camera.py + row * BETWEEN_ROWS);
    }

    public void OnHeroDisconnect()
    {
        // A party in an arcade level goes on without heroes. Elsewhere the last hero to disconnect
        // causes a rewind, just as the last one to die does.
        if (actorNormalGame is not ActorArcadeLevelLogic { isParty: true }) actorNormalGame.logicPlayers.rewindIfAllHeroesDead();
    }

    public virtual bool isPlayerResurectable(ModelPlayer modelPlayer) => true;
    public virtual bool isPartyMode() => false;

    public void playResurrectSound()
    {
        if (isPartyMode()) return;
        JukeBox.playSound(ModelSoundEnum.ID_SFX_POWERUP_2);
        JukeBox.playSound(ModelSoundEnum.ID_SFX_POWERUP_2);
    }

    public virtual void resurrectAllFromCheckPoint() => resurrectAllPlayers(true);

    public void resurrectAllPlayers(bool invincibleOnRespawn)
    {
        // Ghosts come first: their players then have a hero and are skipped below, so they appear
        // where the ghost was and not in the starting row.
        foreach (var ghost in GameScene.instance.itemManager.appendAllInstanceOf<HeroGhost>([]))
        {
            if (ghost.destroyed) continue;
            // The new hero takes his position from the ghost, so the ghost is destroyed
            // afterwards.
            onCollectGhostFromResurrectAll(ghost);
            ghost.destroy();
        }
        createHeroesAccordingToPlayers(invincibleOnRespawn, false, false);
    }

    public virtual void onCollectGhostFromResurrectAll(HeroGhost ghost)
    {
        var hero = resurrectPlayer(ghost.modelPlayer);
        var isBoss = actorNormalGame.modelSong.isBossBattle();
        // Outside a party a hero comes back with a single life; at a party the amount depends on
        // whether the song is a boss battle.
        hero.Resurect(!isPartyMode() ? 1 : isBoss ? Hero.HERO_BOSS_NORMAL_DIFFICULTY_LIFE : Hero.HERO_NORMAL_DIFFICULTY_LIFE);
        appearAt(hero, ghost);
    }

    protected static void appearAt(Hero hero, HeroGhost ghost)
    {
        hero.setPos(ghost.px, ghost.py);
        hero.heroRenderer.refresh();
        EffectShake.addToActor(hero, 30, 30);
    }

    /// <summary>
    /// Heals local heroes whatever b is, then turns their collision with enemies off when b is true
    /// and on again when it is false.
    /// </summary>
    public void makeAllPlayersInvincible(bool b) => forEachHero(hero =>
    {
        if (!hero.metaPlayer.modelPlayerType.isLocal()) return;
        hero.lifeComponent.healToMax();
        hero.circleColComponentEnemy.enabled = !b;
    });

    public void stopInvincibleAll() => forEachHero(hero =>
    {
        hero.heroCooldown.stopInvincibleTimer();
        hero.heroCooldown.stopCannotCollectGhostFromRespawn();
        hero.heroRenderer.RemoveResurrectState();
    });

    public void setColisionEnabled(bool b) => forEachHero(hero => hero.circleColComponentEnemy.enabled = hero.heroCooldown.enabled = b);
    /// <summary>
    /// Changes the current lives and leaves the maximum alone, unlike setLivesMaxAndHeal.
    /// </summary>
    public void setLives(int num) => forEachHero(hero => hero.lifeComponent.hp = num);

    public void setLivesMaxAndHeal(int num) => forEachHero(hero =>
    {
        // The maximum is raised before healing, which fills up to it.
        hero.lifeComponent.maxHp = num;
        hero.lifeComponent.healToMax();
    });

    public void ApplyPositionOffsetToHeroes(float offsetX, float offsetY) => forEachHero(hero => hero.moveBy(offsetX, offsetY));
    public void placeAllHeroToOriginalPosition() => forEachHero(hero => placeHeroToOriginalPosition(hero));
    public int getNumNotDestroyed() => heroManager.getNumNotDestroyed();
    /// <summary>
    /// Also true before the first hero has been created.
    /// </summary>
    public bool isAllHeroDead() => getNumNotDestroyed() < 1;
}
