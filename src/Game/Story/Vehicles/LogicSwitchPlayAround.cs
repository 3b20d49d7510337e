using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>Whoever is not needed rests a while, plays something, and rests again.</summary>
public abstract class LogicSwitchPlayAround(ModelFlashAnimation idle, ModelFlashAnimation[] arrayOfAnim) : ActorComponent
{
    const int SHORTEST_REST = 60, LONGEST_REST = 300;

    public readonly List<ModelFlashAnimation> arrayOfAnimToPlay = [.. arrayOfAnim];
    public ModelFlashAnimation lastAnimPlayed = arrayOfAnim[0];

    FlashAnimationView view => actor!.renderComponent!.animView;

    public override void start()
    {
        base.start();
        then(onEndAnim);
    }

    void then(Action next) => view.addEndCallback(new Callback(() =>
    {
        if (!destroyed) next();
    }));

    void onEndAnim()
    {
        view.setAnim(idle);
        CallbackWaitEffect.addWaitCallFctToActor(
            actor!, setIdleToNextPlay, Utils.pickIntBetween(MathFlash.random(), SHORTEST_REST, LONGEST_REST));
    }

    void setIdleToNextPlay()
    {
        if (!destroyed) then(setNextAnimRandom);
    }

    /// <summary>Never the same twice in a row, if there is another.</summary>
    void setNextAnimRandom()
    {
        if (arrayOfAnimToPlay.Count > 1) arrayOfAnimToPlay.Remove(lastAnimPlayed);
        lastAnimPlayed = arrayOfAnimToPlay[(int)(MathFlash.random() * arrayOfAnimToPlay.Count)];
        view.setAnim(lastAnimPlayed);
        then(onEndAnim);
        if (arrayOfAnimToPlay.Count <= 1) refill();
    }

    void refill()
    {
        arrayOfAnimToPlay.Clear();
        arrayOfAnimToPlay.AddRange(arrayOfAnim);
    }

    public void StartRotation()
    {
        refill();
        setNextAnimRandom();
    }
}

/// <summary>The boat plays that it is a car, a rocket or a brick.</summary>
public class LogicBoatSwitchPlayAround() : LogicSwitchPlayAround(FX_BOAT_IDLE_ANIM, [FX_BOAT_PLAY_CAR, FX_BOAT_PLAY_ROCKET, FX_BOAT_PLAY_BLOCK]);

/// <summary>The helicopter tries to fly, and there is no wind.</summary>
public class LogicHelicoSwitchTryToLand() : LogicSwitchPlayAround(FX_HELICO_SAD_IDLE, [FX_HELICO_SAD_ANIM]);
