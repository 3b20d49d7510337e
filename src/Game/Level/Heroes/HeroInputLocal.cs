namespace Qvx.Game;

/// <summary>A player at this computer steers.</summary>
public class HeroInputLocal : ActorComponent
{
    public MetaPlayer metaPlayer = null!;
    public Hero hero = null!;

    static bool oneHandMode => MetaGameProgress.instance.metaOptions.metaOptionsSettings.oneHandMode;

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
        if (length > 1)
        {
            input.x /= length;
            input.y /= length;
        }
        RegisterManager.instance.RegisterMove(hero.modelPlayer, input);
        hero.controlComponent.isDashing = isDashingInput();
    }

    public float getHorizontalAxisInput() => axis(ModelControlActionEnum.AXIS_MOVE_X, ModelControlActionEnum.AXIS_MOVE_X_ALT);
    public float getVerticalAxisInput() => axis(ModelControlActionEnum.AXIS_MOVE_Y, ModelControlActionEnum.AXIS_MOVE_Y_ALT);
    public bool isDashingInput() => metaPlayer.isDashingInput();

    float axis(ModelControlAction main, ModelControlAction oneHand)
    {
        var value = metaPlayer.getAxisOfAction(main);
        return value == 0 && oneHandMode ? metaPlayer.getAxisOfAction(oneHand) : value;
    }
}
