/*
 * Keeps a rounded wall in place until the message "move" arrives or, if the parameters say so,
 * until its warning is over. Both ways lead to startMoving, while "getOut" lets the art play to
 * its end and then destroys the actor.
 */
namespace Qvx.Game;

/// <summary>It stays until the song tells it to move or to leave.</summary>
public class WallRoundGoesTowardsPlayerOnMsg : RoundWall
{
    static readonly Messages<WallRoundGoesTowardsPlayerOnMsg> MESSAGES = new()
    {
        { "move", wall => wall.startMoving() },
        { "getOut", wall => wall.getOut() },
    };

    /// <summary>
    /// Serves as the facing, so the wall's turn is independent of the direction it moves in.
    /// </summary>
    public float rotOffset;
    /// <summary>Degrees.</summary>
    public float directionMove;
    public bool startMovingAfterWarning;

    public static Spawn create() => new WallRoundGoesTowardsPlayerOnMsg();

    public override ModelFlashAnimation animId => ModelFlashAnimationEnum.ENEMY_WALLROUND3_ANIM;
    protected override float radius => 15;
    protected override float facing => rotOffset;
    public override bool canAttack() => timeline.isWarningTimeComplete();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        rotOffset = m.getNumber(ModelParamEnum.ROTATION_OFFSET);
        scale = m.getNumber(ModelParamEnum.SIZE) * 0.01f;
        // The size is a percentage, 150 giving 1.5; zero or less counts as full size.
        if (scale <= 0) scale = 1;
        directionMove = m.getNumber(ModelParamEnum.DIRECTION_MOVE);
        startMovingAfterWarning = m.getBool(ModelParamEnum.START_MOVING_AFTER_WARNING);
        refresh();
    }

    public override void refresh()
    {
        if (destroyed) return;
        view.setScale(scale);
        base.refresh();
    }

    public override void onWarningTimeComplete()
    {
        if (startMovingAfterWarning) startMoving();
    }

    public override void receiveMessage(string str) => MESSAGES.receive(this, str);

    public void startMoving()
    {
        float cos = MyMath.myCos(directionMove), sin = MyMath.mySin(directionMove);
        // Velocity and pull point the same way, so it speeds up in a straight line. A second
        // "move" sets the velocity back to 3 instead of adding to it.
        physicComponent!.vx = cos * 3;
        physicComponent.vy = sin * 3;
        physicComponent.gravX = cos * 0.1f;
        physicComponent.gravY = sin * 0.1f;
    }

    /// <summary>Plays the rest of its art and ends.</summary>
    public void getOut()
    {
        logicSync.enabled = false;
        // A looping clip would start over; destroy waits for the end of the art.
        view.isLooping = false;
        view.play();
        view.addEndCallback(new Callback(destroy));
    }
}
