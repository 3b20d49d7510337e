namespace Qvx.Game;

/// <summary>A friend's hero walks to where the last packet saw it, as smoothly as all others, and jumps only when that is too far.</summary>
public class HeroInputMultiplayer(MetaMultiplayerHero metaMulti, ActorMultiplayerLevelLogic? actorMultiLogic) : ActorComponent
{
    const int JUMPS = 50, FAR = 4;
    const float CATCH_UP = 1.5f, CLOSE_IN = 0.5f;

    public Hero hero = null!;
    public readonly MetaMultiplayerHero metaMultiplayer = metaMulti;
    public readonly ActorMultiplayerLevelLogic? m_actorMultiplayerLogic = actorMultiLogic;
    public MetaMultiplayerPacketUpdate? lastPacket;
    /// <summary>Steps since the last one arrived.</summary>
    public int samePacketCount;
    /// <summary>Steps since it began.</summary>
    public int numTimeUpdated;
    /// <summary>Closer than that is there.</summary>
    public int thresholdDead = 5;

    HeroControl control => hero.controlComponent;

    public override void start()
    {
        base.start();
        hero = (Hero)actor!;
        hero.heroInputLocal.enabled = false;
    }

    public override void update()
    {
        base.update();
        numTimeUpdated++;
        checkForNewPacket();
        if (lastPacket is not { } packet)
        {
            control.resetInput();
            return;
        }
        // the death of a remote player is told by its own computer
        if (packet.life <= 0) return;
        if (isNewPacket()) apply(packet);
        else coast(packet);
        if (!packet.isHitted) approach(packet);
    }

    public void checkForNewPacket()
    {
        var newest = metaMultiplayer.getLastPacket();
        if (newest == lastPacket || newest == null) samePacketCount++;
        else (lastPacket, samePacketCount) = (newest, 0);
    }

    public bool isNewPacket() => samePacketCount < 1;

    void apply(MetaMultiplayerPacketUpdate packet)
    {
        control.moveInput.setTo(packet.px - hero.px, packet.py - hero.py);
        control.isDashing = packet.hasDashed;
        hero.circleColComponentEnemy.enabled = false;
        if (hero.lifeComponent.hp > packet.life && ShouldCheckLifeChanges())
        {
            // for as long as he is safe there he blinks
            hero.heroCooldown.setInvincibleFromHit();
            hero.heroCollisionWithEnemy.animHit();
        }
        hero.lifeComponent.hp = packet.life;
        hero.heroPushedBack.setRotate(packet.isHitted);
        control.enabled = !packet.isHitted;
        if (!packet.isHitted) return;
        control.moveInput.normalize(1);
        hero.setPos(packet.px, packet.py);
    }

    /// <summary>Between two packets a push goes on.</summary>
    void coast(MetaMultiplayerPacketUpdate packet)
    {
        control.isDashing = false;
        if (packet.isHitted) hero.moveBy(control.moveInput.x * hero.heroPushedBack.speedPushed, control.moveInput.y * hero.heroPushedBack.speedPushed);
    }

    void approach(MetaMultiplayerPacketUpdate packet)
    {
        var near = (int)control.speed + 1;
        thresholdDead = near / 2;
        var isNear = false;
        if (!packet.hasDashed)
        {
            isNear |= arrive(ref control.moveInput.x, ref hero.px, packet.px, near);
            isNear |= arrive(ref control.moveInput.y, ref hero.py, packet.py, near);
        }
        if (!control.isMoving()) return;
        float x = control.moveInput.x, y = control.moveInput.y, length = MathF.Sqrt(x * x + y * y);
        if (length >= JUMPS * control.speed) gotoPacketInstant();
        else control.moveInput.normalize(length >= FAR * control.speed ? CATCH_UP : isNear ? CLOSE_IN : 1);
    }

    /// <summary>On one axis; true when it is near but not there.</summary>
    bool arrive(ref float input, ref float place, float wanted, int near)
    {
        var distance = MathF.Abs(wanted - place);
        if (distance > thresholdDead) return distance <= near;
        (input, place) = (0, wanted);
        return false;
    }

    public void gotoPacketInstant()
    {
        control.moveInput.setTo(0, 0);
        if (lastPacket != null) hero.setPos(lastPacket.px, lastPacket.py);
    }

    /// <summary>After a rewind everybody has more life again, which is no hit.</summary>
    public bool ShouldCheckLifeChanges() =>
        m_actorMultiplayerLogic is { modelSong.isNull: false, music.sfxViewDynamic.isPlaying: true } director && !director.logicRewindMusic.isRewinding()
        && director.logicMultiplayerRewind.IsPostRewindTimerComplete();
}

/// <summary>Moves the ghost of a player on another computer.</summary>
public class HeroInputGhostMultiplayer(MetaMultiplayerHero metaMulti) : ActorComponent
{
    public HeroGhost hero = null!;
    public readonly MetaMultiplayerHero metaMultiplayer = metaMulti;
    public MetaMultiplayerPacketUpdate? lastPacket;
    public int samePacketCount;

    public override void start()
    {
        base.start();
        hero = (HeroGhost)actor!;
    }

    public override void update()
    {
        base.update();
        var newest = metaMultiplayer.getLastPacket();
        if (newest == lastPacket || newest == null) samePacketCount++;
        else (lastPacket, samePacketCount) = (newest, 0);
        if (isNewPacket() && lastPacket != null) hero.setPos(lastPacket.px, lastPacket.py);
    }

    public bool isNewPacket() => samePacketCount < 1;
}
