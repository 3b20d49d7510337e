/*
 * Builds a player's hero out of components and keeps them as fields for other classes to reach.
 * The constructor adds the hero to the hero manager and its two circles to the shared lists
 * allCollisionEnemy and allCollisionItem; destroy takes the circles out again. In between, the
 * methods here set life to suit the level, revive the hero, swap its particles and find heroes by
 * their model. PlayerManager must already know the player when the hero is created.
 */
namespace Qvx.Game;

/// <summary>One player's shape. The order in which its components are attached is the order in which they act.</summary>
public class Hero : Actor
{
    public const int HERO_NORMAL_DIFFICULTY_LIFE = 3;
    public const int HERO_BOSS_NORMAL_DIFFICULTY_LIFE = 6;
    const int RADIUS = 8;

    /// <summary>What hazards attack: one circle of every hero.</summary>
    public static readonly VectorFlash<CollisionCircleComponent> allCollisionEnemy = new();
    /// <summary>What collectables look for.</summary>
    public static readonly VectorFlash<CollisionCircleComponent> allCollisionItem = new();

    public readonly CollisionCircleComponent circleColComponentEnemy, circleColComponentItem;
    public readonly HeroControl controlComponent;
    public readonly HeroInputLocal heroInputLocal;
    public readonly HeroInputDisconnect heroDisconnect;
    public readonly HeroCollisionWithEnemy heroCollisionWithEnemy;
    public readonly HeroDashComponent dashComponent;
    public HeroParticuleComponent particuleComponent { get; private set; }
    public readonly HeroRenderer heroRenderer;
    public readonly HeroCooldown heroCooldown;
    public readonly HeroPushedBack heroPushedBack;
    public readonly LifeComponent lifeComponent;
    public readonly LogicLockToCamBounds logicLimitToCamBounds;
    public readonly HeroNameDisplay nameDisplay;
    public ModelPlayer modelPlayer;
    public readonly MetaPlayer metaPlayer;
    /// <summary>Null on the story map.</summary>
    public ActorNormalLevelLogic? actorNormalLevelLogic { get; private set; }

    /// <summary>
    /// HeroControl looks up HeroDashComponent in its start, though that is attached after it here,
    /// so start can only run once the set is complete. Control also acts before dash: a dash begun
    /// in one step changes the speed in the next.
    /// </summary>
    public Hero(ModelPlayer pModelPlayer, ActorNormalLevelLogic? pLevelLogic)
    {
        modelPlayer = pModelPlayer;
        metaPlayer = PlayerManager.instance.getFromModel(pModelPlayer)!;
        GameScene.instance.heroManager.add(this);
        var layer = CameraFlashContainers.instance.heroVisual;
        physicComponent = PhysicComponent.addToActor(this);
        renderComponent = heroRenderer = HeroRenderer.addHeroRendererToActor(this, layer, ModelFlashAnimationEnum.HERO_ANIM);
        circleColComponentEnemy = CollisionCircleComponent.addToActor(this);
        circleColComponentEnemy.circleCol.radius = RADIUS;
        // Takes circleColComponentEnemy from the hero while it is being constructed, so that
        // circle has to exist by now.
        heroCollisionWithEnemy = addComponent(new HeroCollisionWithEnemy(this));
        heroInputLocal = HeroInputLocal.addToActor(this);
        heroDisconnect = addComponent(new HeroInputDisconnect(this));
        circleColComponentItem = CollisionCircleComponent.addToActor(this);
        controlComponent = HeroControl.addToActor(this);
        dashComponent = HeroDashComponent.addToActor(this, pLevelLogic);
        particuleComponent = HeroParticuleComponent.addToActor(this);
        actorNormalLevelLogic = pLevelLogic;
        heroCooldown = HeroCooldown.addToActor(this);
        heroPushedBack = addComponent(new HeroPushedBack());
        lifeComponent = LifeComponent.addToActor(this, getLifeMax(pLevelLogic));
        nameDisplay = HeroNameDisplay.addToActor(this, layer, ModelFlashAnimationEnum.HERO_NAME);
        nameDisplay.Hide();
        nameDisplay.SetName(metaPlayer.playerName);
        allCollisionEnemy.push(circleColComponentEnemy);
        allCollisionItem.push(circleColComponentItem);
        logicLimitToCamBounds = LogicLockToCamBounds.addToActor(this);
    }

    /// <summary>
    /// Gives 3, or 6 in a boss battle, and assist mode doubles that to 6 or 12. Without level logic
    /// it is 3.
    /// </summary>
    public static int getLifeMax(ActorNormalLevelLogic? actorNormal)
    {
        if (VersionInfo.DEBUG_1000HP) return 999;
        var life = getLifeMaxWthoutAssist(actorNormal);
        return actorNormal != null && actorNormal.isAssistModeOn() ? life * 2 : life;
    }

    /// <summary>
    /// A song without metaSong is not asked about a boss battle and gets the normal life.
    /// </summary>
    public static int getLifeMaxWthoutAssist(ActorNormalLevelLogic? actorNormal) =>
        actorNormal is { modelSong: { metaSong: not null } song } && song.isBossBattle() ? HERO_BOSS_NORMAL_DIFFICULTY_LIFE : HERO_NORMAL_DIFFICULTY_LIFE;

    /// <summary>Brings the hero back to life; the caller places it.</summary>
    public void Resurect(float i_HpToGo)
    {
        lifeComponent.hp = i_HpToGo;
        // Two timers start anew: this one keeps hits off, the next makes HeroCooldown.update hold
        // the item circle off until it has run out.
        heroCooldown.setInvincibleFromRespawn();
        heroCooldown.setCannotCollectGhostFromRespawn();
        heroRenderer.SetResurectState();
    }

    public void refreshLivesAndHeal(ActorNormalLevelLogic? actorNormalGame)
    {
        // The maximum has to be set first, since healToMax fills up to it.
        lifeComponent.maxHp = getLifeMax(actorNormalGame);
        lifeComponent.healToMax();
    }

    /// <summary>More room for life is filled at once; less takes nothing away.</summary>
    public void refreshLivesAndHealGap(ActorNormalLevelLogic? actorNormalGame)
    {
        // Read before maxHp changes, because only the gap is healed: going from 3 to 6, a hero
        // with 1 hp gains 3 and has 4.
        var before = lifeComponent.maxHp;
        lifeComponent.maxHp = getLifeMax(actorNormalGame);
        if (lifeComponent.maxHp > before) lifeComponent.addHp(lifeComponent.maxHp - before);
    }

    public void setFullPowerForEnding()
    {
        heroRenderer.setFullPowerForEnding();
        switchParticleComponent(new HeroParticuleComponentFullPower());
    }

    public void switchParticleComponent(HeroParticuleComponent p)
    {
        // The old component leaves before the new one joins. The new one is attached last, so it
        // acts after those already there.
        particuleComponent.destroyAndRemoveFromActor();
        particuleComponent = addComponent(p);
    }

    public static Hero? getHeroFromModelPlayer(ModelPlayer m)
    {
        // Players are compared with isEquals and not by reference. Destroyed heroes are passed
        // over even if still listed, and null means that no living hero matches.
        foreach (var actor in GameScene.instance.heroManager.actorList)
            if (actor is Hero { destroyed: false } hero && hero.modelPlayer.isEquals(m))
                return hero;
        return null;
    }

    public static void ShowPlayersNames()
    {
        foreach (var actor in GameScene.instance.heroManager.actorList) (actor as Hero)?.nameDisplay.Show();
    }

    public static void HidePlayersNames()
    {
        foreach (var actor in GameScene.instance.heroManager.actorList) (actor as Hero)?.nameDisplay.Hide();
    }

    public void removeCollisionEnemy() => remove(circleColComponentEnemy, allCollisionEnemy);
    public void removeCollisionItem() => remove(circleColComponentItem, allCollisionItem);

    static void remove(CollisionCircleComponent circle, VectorFlash<CollisionCircleComponent> list)
    {
        // HeroCollisionWithEnemy.onCollision tests enabled, so a touch reported after this no
        // longer counts. For the item circle HeroCooldown.update writes enabled anew in each step,
        // so there the removal from the list is what lasts.
        circle.enabled = false;
        list.remove(circle);
    }

    public override void destroy()
    {
        // A second call ends here, so the teardown runs once.
        if (destroyed) return;
        // before the circles go to their pool
        removeCollisionEnemy();
        removeCollisionItem();
        base.destroy();
        // Cleared after base.destroy, so the teardown can still read it. From here on onCollision
        // lets no enemy take life.
        actorNormalLevelLogic = null;
    }
}
