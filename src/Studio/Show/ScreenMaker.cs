/*
 * Finds a game screen by reflection and opens it with invented arguments. Find picks the
 * constructor or static method to call; Open first brings the game into a state that suits the
 * call, then fills each parameter through valueFor. It needs a host whose game has started, since
 * it runs steps and reads the current level.
 */
using System.Reflection;

namespace Qvx.Studio;

/// <summary>Opens a screen by its name, with something plausible for everything that it wants to know.</summary>
sealed class ScreenMaker(MethodBase call)
{
    const int LONGEST_START = 1200;

    /// <summary>"UI_GameOver", or with the call that opens it: "UI_PopUpNew.createBackToMap".</summary>
    public static ScreenMaker? Find(string name)
    {
        var parts = name.Split('.');
        // Null here, as when no call fits, tells ShowCommand to look for a symbol instead.
        if (typeof(UIBase).Assembly.GetType("Qvx.Game." + parts[0]) is not { } type) return null;
        var calls = parts.Length > 1
            ? type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.FlattenHierarchy).Where(method => method.Name == parts[1])
            // some open only by their own call
            : type.GetConstructors(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic).Cast<MethodBase>().Where(_ => !type.IsAbstract);
        // The fewest parameters mean the fewest invented values.
        return calls.MinBy(call => call.GetParameters().Length) is { } found ? new ScreenMaker(found) : null;
    }

    public void Open(Host host)
    {
        // If the challenge does not bring up the screen in time, it is opened by hand below.
        if (call.GetParameters().Any(parameter => parameter.ParameterType == typeof(ActorChallengeLevelLogic)) && isOpenedByChallenge(host)) return;
        // UI_NewPlayer is named because its parameters alone would not ask for a level.
        var isInLevel = call.DeclaringType == typeof(UI_NewPlayer)
            || call.GetParameters().Any(parameter => typeof(ActorNormalLevelLogic).IsAssignableFrom(parameter.ParameterType));
        if (isInLevel && Witness.Level == null)
            StartLevel(host, ModelStoryCheckpointEnum.TUTO_1);
        // Only now, since valueFor hands out the level that may just have been started.
        var values = call.GetParameters().Select(valueFor).ToArray();
        if (call is ConstructorInfo constructor) constructor.Invoke(values);
        else call.Invoke(null, values);
    }

    /// <summary>Most of these screens need songs to choose from: a challenge opens them in their turn.</summary>
    bool isOpenedByChallenge(Host host)
    {
        ChallengeLevelScene.startChallenge();
        for (var i = 0; i < LONGEST_START; i++)
        {
            host.RunSteps(1);
            // Looks after every step, to stop as soon as the screen is there; derived types count
            // as well.
            if (UIBase.manager.actorList.Exists(call.DeclaringType!.IsInstanceOfType)) return true;
        }
        return false;
    }

    /// <summary>
    /// Returns when the music has left 0, or after 1200 steps even if it has not.
    /// </summary>
    public static void StartLevel(Host host, ModelStoryCheckpoint level)
    {
        NormalLevelScene.enter(level);
        for (var i = 0; i < LONGEST_START && Witness.MusicMs == 0; i++) host.RunSteps(1);
    }

    /// <summary>
    /// The order of the cases matters: the declared default wins, and special types come before the
    /// general rules that could also catch them. A text gets the name of its parameter, so the
    /// picture shows where it ends up. What fits no case is a zero value, an empty object or null.
    /// </summary>
    static object? valueFor(ParameterInfo parameter)
    {
        var type = parameter.ParameterType;
        if (parameter.HasDefaultValue) return parameter.DefaultValue;
        if (type == typeof(string)) return parameter.Name;
        if (type == typeof(Callback)) return new Callback(() => { });
        if (type == typeof(Action)) return () => { };
        // Also fits interfaces of a string array, such as IEnumerable<string>.
        if (type.IsAssignableFrom(typeof(string[]))) return new[] { parameter.Name! };
        if (type.IsInstanceOfType(Witness.Level)) return Witness.Level;
        if (typeof(UI_MainMenuBase).IsAssignableFrom(type)) return UI_MainMenu02.create();
        if (type == typeof(LogicMap_Music)) return UI_MainMenu02.create().logicMusic;
        if (type == typeof(DiscordJoinRequestInfo)) return new DiscordJoinRequestInfo("Jonathan", 1, null);
        if (type == typeof(ModelStoryCheckpoint)) return ModelStoryCheckpointEnum.TUTO_1;
        if (typeof(ModelBase).IsAssignableFrom(type)) return firstRow(type);
        return type.IsValueType || type.GetConstructor([]) != null ? Activator.CreateInstance(type) : null;
    }

    /// <summary>
    /// Relies on a naming rule: the rows of a type are public static fields of the class with
    /// "Enum" added to its name. NULL is passed over; without such a class the result is null.
    /// </summary>
    static object? firstRow(Type type) => type.Assembly.GetType(type.FullName + "Enum")?.GetFields(BindingFlags.Static | BindingFlags.Public)
        .FirstOrDefault(field => field.FieldType == type && field.Name != "NULL")?.GetValue(null);
}
