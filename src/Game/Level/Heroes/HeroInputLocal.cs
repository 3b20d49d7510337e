/*
 * Turns the player's axes into the hero's movement input on each update, registers that input and
 * passes on the dash button. It works on the hero and metaPlayer that start takes from the actor,
 * so start has to come first.
 */
namespace Qvx.Game;

/// <summary>A player at this computer steers.</summary>
public class HeroInputLocal : ActorComponent
{
    public MetaPlayer metaPlayer = null!;
    public Hero hero = null!;

    public static HeroInputLocal addToActor(Actor actor) => actor.addComponent(new HeroInputLocal());

    public override void start()
    {
        base.start();
        hero = (Hero)actor!;
        metaPlayer = hero.metaPlayer;
    }

    public override void update()
    {
        base.update();
        listenToController();
    }

    public void listenToController()
    {
        var input = hero.controlComponent.moveInput;
        input.x = getHorizontalAxisInput();
        input.y = getVerticalAxisInput();
        var length = MathF.Sqrt(input.x * input.x + input.y * input.y);
        // Only a vector that is too long is cut: (1, 1) becomes about (0.71, 0.71), so diagonals
        // are no faster, while a half-tilted stick at (0.5, 0) stays slow.
        if (length > 1)
        {
            input.x /= length;
            input.y /= length;
        }
        RegisterManager.instance.RegisterMove(hero.modelPlayer, input);
        hero.controlComponent.isDashing = isDashingInput();
    }

    public float getHorizontalAxisInput() => metaPlayer.getAxis(ModelControlActionEnum.AXIS_MOVE_X, ModelControlActionEnum.AXIS_MOVE_X_ALT);
    public float getVerticalAxisInput() => metaPlayer.getAxis(ModelControlActionEnum.AXIS_MOVE_Y, ModelControlActionEnum.AXIS_MOVE_Y_ALT);
    public bool isDashingInput() => metaPlayer.isDashingInput();
}
