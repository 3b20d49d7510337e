using System.Globalization;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>
/// A fight in a lift, which climbs as long as its song plays. The song's timeline gives orders, and a table says what they mean. A hit takes no life:
/// time runs back a few seconds, as often as it happens.
/// </summary>
public abstract class LogicMapElevator(ModelStoryCheckpoint song, float endMs, int floors) : LogicMap
{
    const int BACK_STEPS = 120, SHAKE = 20;

    static CameraFlashContainers layers => CameraFlashContainers.instance;

    NodeRider[] riders = [];
    int shownFloor;
    public LogicMap_Music music = null!;
    /// <summary>The hero has the lift, and whatever hits it counts.</summary>
    public bool isFighting { get; private set; }

    protected abstract (ModelSpawn Order, Action Deed)[] orders { get; }

    public override void start()
    {
        base.start();
        music = LogicMap_Music.create(song, new Callback(onOrder));
        hold(this);
        showHero(false);
        lookWith(null);
        camera.follow.actorToFollow = null;
        camera.quickZoom(1);
        CameraFlash.mainCamera.setPos(0, 0);
        EffectRotate.addToActorAdvanced(CameraFlash.mainCamera, 0, 7.5f, 0, 3);
    }

    public override bool isAllAssetsLoaded() => music.isAssetLoaded;

    /// <summary>Nodes that ride on clips of the lift, with the hero on one of them.</summary>
    protected void rideOn(VectorFlash<MetaMapNode> nodes, MetaMapNode first)
    {
        riders = [.. nodes.toArray().Select(node => add(new NodeRider(this, node, node.visual)))];
        putHeroOn(first);
    }

    protected void putHeroOn(MetaMapNode node)
    {
        foreach (var rider in riders)
        {
            rider.hasHero = rider.node == node;
            rider.update();
        }
    }

    void onOrder()
    {
        if (destroyed || music.lastMetaSpawn?.modelSpawn is not { } given) return;
        foreach (var (order, deed) in orders)
            if (order.isEquals(given))
                deed();
    }

    /// <summary>From 1 on; the song counts them.</summary>
    public int floor => Math.Clamp((int)(music.getPosition() / endMs * floors) + 1, 1, floors);

    public override bool isMarked(MetaMapNode node)
    {
        foreach (var component in actor!.components)
            if (component is ElevatorAttack { destroyed: false } attack && attack.threatens(node))
                return true;
        return false;
    }

    protected void startFight()
    {
        isFighting = true;
        release(this);
        GameEffectPlayOnce.createStaticFx(layers.foreFxVisual, HERO_RESPAWN1_ANIM, hero.px, hero.py);
    }

    /// <summary>The wall behind the lift counts them.</summary>
    void showFloor(int number)
    {
        shownFloor = number;
        (clip.getChildByName("floorMc") as MovieClip)?.gotoAndStop(number);
        clip.write("floorMc>txt", number.ToString(CultureInfo.InvariantCulture));
    }

    public override void update()
    {
        base.update();
        if (floor != shownFloor) showFloor(floor);
        if (!isFighting || !isSongOver || isBossBusy) return;
        isFighting = false;
        hold(this);
        leave();
    }

    /// <summary>It may finish its blow before the fight ends.</summary>
    protected virtual bool isBossBusy => false;

    /// <summary>Also a track that ends too early is over.</summary>
    bool isSongOver => music.musicComponent?.sfxViewDynamic is { } track && track.position >= MathF.Min(endMs, track.length * 1000 - 100);

    /// <summary>Called when the fight is won.</summary>
    protected abstract void leave();

    // a hit

    /// <summary>Counts only while the hero can do something about it.</summary>
    public void Rewind()
    {
        if (!isFighting || VersionInfo.DEBUG_NoHitHero) return;
        RegisterManager.instance.RegisterHit(hero.modelPlayer, hero.lifeComponent.hp);
        isFighting = false;
        hold(this);
        onHit();
        music.enableSpawnDetect(false);
        JukeBox.playSound(ModelSoundEnum.ID_SFX_EXPLOSION_5);
        EffectShake.addToActor(CameraFlash.mainCamera, SHAKE, SHAKE);
        GameEffectPlayOnce.createStaticFx(layers.foreFxVisual, HERO_DIE_ANIM, hero.px, hero.py);
        showHero(false);
        LogicMapCavern_Elevator_RewindMusic.addToActor(actor!, new Callback(AfterRewind), music.musicComponent).callbackOnRewind = new Callback(MidRewind);
    }

    /// <summary>Called when a hit has landed, and time slows down.</summary>
    protected virtual void onHit() { }

    /// <summary>From now on time runs backwards.</summary>
    protected virtual void MidRewind() { }

    /// <summary>As far back as a blow is ordered ahead, and once more: so the one that hit comes again.</summary>
    protected virtual void AfterRewind()
    {
        actor!.destroyAndRemoveAllComponent<ElevatorAttack>();
        music.pushMusicByFrame(-BACK_STEPS);
        music.resetCheckSpawnToMusicPos();
        music.enableSpawnDetect(true);
        showHero();
        startFight();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        music.fadeToDestroy();
    }
}
