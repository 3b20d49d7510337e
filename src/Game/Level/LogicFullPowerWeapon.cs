/*
 * Arms a hero with two weapons that shoot straight up. A timer read in update fires the ordinary
 * ammo, while the laser is fired by the spawn message "lazer" or by a call to lazerAtk. The
 * constructor starts listening for messages, start hangs the weapons and the timer on the hero,
 * and destroyAndRemoveFromActor takes them off again.
 */
namespace Qvx.Game;

/// <summary>In the last fight a hero shoots upwards as long as this is switched on, and fires a laser when told to.</summary>
public class LogicFullPowerWeapon : ActorComponent
{
    const int PAUSE = 5, KICK = 50;

    public readonly Point directionShootUp = new(0, -1);
    /// <summary>Towards the last boss. Its shots go straight up, so that players have to find their place.</summary>
    public readonly Point directionShootBoss = new(0, -1);
    /// <summary>
    /// Until speedShotLazer is set, the laser is shot with velocity (0, 0), while the ammo gets 10
    /// * (0, -1) = (0, -10).
    /// </summary>
    public float speedShot = 10, speedShotLazer;
    public LogicListenToSpawnMsg? listen;
    public WeaponSpreadComponent? weaponComponent = arm(typeof(FullPowerAmmo)), weaponComponentLazer = arm(typeof(FullPowerAmmoLazer));
    public SimpleTimer? simpleTimer = new() { waitMax = PAUSE };
    public readonly Hero hero;

    public LogicFullPowerWeapon(Hero hero)
    {
        this.hero = hero;
        listen = LogicListenToSpawnMsg.addToActor(hero);
        listen.onReceiveMsg.addCallback(new Callback(onMsg));
    }

    static WeaponSpreadComponent arm(Type ammo) => new() { angle = 1, ammoClass = ammo, targets = Enemy.allCollision };

    public override void start()
    {
        base.start();
        actor!.addComponent(weaponComponent!);
        actor.addComponent(weaponComponentLazer!);
        actor.addComponent(simpleTimer!);
    }

    public override void update()
    {
        base.update();
        findBoss();
        // After destroyAndRemoveFromActor the timer is null, and nothing is fired.
        if (simpleTimer is not { } timer || !timer.isCompleted()) return;
        timer.reset();
        shootAmmo();
    }

    void findBoss()
    {
        // Set to straight up first, so that without a boss no old direction remains.
        directionShootBoss.copyFrom(directionShootUp);
        if (GameScene.instance.enemyManager.getFirst<BossFinal2>() is not { } boss) return;
        directionShootBoss.setTo(boss.px - hero.px, boss.py - hero.py);
        // Scaled to length 1: an offset of (30, -40) becomes (0.6, -0.8).
        directionShootBoss.normalize(1);
    }

    public bool canShoot() => enabled;
    public void shootAmmo() => shoot(weaponComponent, speedShot);
    public void shootLazer() => shoot(weaponComponentLazer, speedShotLazer);

    // not yet started, it has no weapons
    void shoot(WeaponSpreadComponent? weapon, float speed)
    {
        if (weapon is { actor: not null }) weapon.shoot(speed * directionShootUp.x, speed * directionShootUp.y);
    }

    /// <summary>
    /// The callback carries no argument, so the text is fetched from the listener.
    /// </summary>
    public void onMsg() => receiveMsg(listen!.lastMsg);

    public void receiveMsg(string lastMsg)
    {
        if (lastMsg == "lazer") shootLazer();
    }

    public void lazerAtk()
    {
        if (!enabled) return;
        shootLazer();
        EffectKickBack.addToActor(hero, 0, KICK);
    }

    public override void destroyAndRemoveFromActor()
    {
        base.destroyAndRemoveFromActor();
        ActorComponent?[] parts = [listen, weaponComponent, weaponComponentLazer, simpleTimer];
        // A weapon that was never started has no actor and is passed over.
        foreach (var part in parts)
            if (part is { actor: not null })
                part.destroyAndRemoveFromActor();
        listen = null;
        weaponComponent = weaponComponentLazer = null;
        simpleTimer = null;
    }
}
