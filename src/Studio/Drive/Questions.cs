/*
 * Turns the words of a script into a question that can be asked again and again: Read takes the
 * words apart once and hands back a function that looks at the game anew at each call. It strips
 * "not" and a player first, then tries number, and only for names unknown there fact. Counts come
 * from the given witness, the rest from the running game. Null means that the words make no
 * question, which is different from a question whose answer is still false.
 */
using System.Globalization;

namespace Qvx.Studio;

/// <summary>What a script can wait for or expect: "screen UI_Map", "node 5", "music 40000", "x > 400", "not text loading".</summary>
sealed class Questions(Witness witness)
{
    /// <summary>A number without a sign means exactly this one; the music moves on, so there it means at least.</summary>
    Func<double>? number(string name, ModelPlayer? whose) => name switch
    {
        "music" => () => Witness.MusicMs,
        "progress" => () => Witness.Progress,
        "hits" => () => witness.Hits,
        "deaths" => () => witness.Deaths,
        "errors" => () => witness.Errors,
        "players" => () => PlayerManager.instance.getNumActivePlayers(),
        "here" => () => PlayerManager.instance.getNumLocalPlayers(),
        "songs" => () => Witness.Songs,
        "heroes" => () => Witness.Heroes.Count(),
        "flawless" => () => MetaGameProgress.instance.metaBeatPointResult.list.Count(level => level.getBestRankLocal().isHigherOrEqual(ModelRankEnum.RANK_A)),
        "scene" => () => ActorTutorialLevelLogic.getInstance()?.getSceneIndex() ?? -2,
        "lives" => () => hero(whose)?.lifeComponent.hp ?? 0,
        "x" => () => Witness.PlaceOf(hero(whose)).X,
        "y" => () => Witness.PlaceOf(hero(whose)).Y,
        _ => null,
    };

    /// <summary>
    /// Looked up at each call, as heroes come and go. Without a player the first hero is meant;
    /// with no hero lives, x and y read 0.
    /// </summary>
    static Hero? hero(ModelPlayer? whose) => Witness.Heroes.FirstOrDefault(hero => whose == null || whose.isEquals(hero.modelPlayer));

    /// <summary>
    /// Names of screens, levels and maps are looked up here, once, so a misspelt one falls through
    /// to null at reading. A node or text cannot be checked that way: an unknown one is merely
    /// false.
    /// </summary>
    static Func<bool>? fact(string name, string value) => name switch
    {
        "screen" when typeof(UIBase).Assembly.GetType("Qvx.Game." + value) is { } type => () => UIBase.manager.actorList.Exists(type.IsInstanceOfType),
        "level" when DirectStart.findLevel(value) is { } level => () => level.isEquals(Witness.Level?.modelSong),
        "map" when DirectStart.member<ModelMap>(typeof(ModelMapEnum), value) is { } map => () => map.isEquals(Witness.Map),
        "node" => () => Witness.Node is { } node && (node.Name == value || node.Number.ToString(CultureInfo.InvariantCulture) == value),
        "completed" when DirectStart.findLevel(value) is { } level =>
            () => MetaGameProgress.instance.metaStoryProgress.metaSongGroup.getMetaLevelFromOnModel(level).isCompleted()
                || !MetaGameProgress.instance.metaArcadeProgress.getHighestDiffCompletedForSong(level).isNull,
        "text" => () => Witness.Texts.Any(text => text.Contains(value, StringComparison.OrdinalIgnoreCase)),
        _ => null,
    };

    /// <summary>Null when nobody can answer that.</summary>
    public Func<bool>? Read(string[] words)
    {
        // Null has to stay null here, or nonsense after "not" would count as true.
        if (words is ["not", .. var rest]) return Read(rest) is { } opposite ? () => !opposite() : null;
        // Only lives, x and y heed the player; other names drop it.
        var whose = words.Length > 0 && ModelPlayerEnum.getFromId(words[0]) is { isNull: false } player ? player : null;
        if (whose != null) words = words[1..];
        if (words.Length < 2) return null;
        // The words of a value are joined again by single spaces, so a text may have several.
        if (number(words[0], whose) is not { } read) return fact(words[0], string.Join(' ', words[1..]));
        // "x 400" asks for exactly 400, "music 40000" for 40000 or later, and "x > 400" brings its
        // own sign.
        var sign = words.Length > 2 ? words[1] : words[0] == "music" ? ">=" : "=";
        if (!double.TryParse(words[^1], CultureInfo.InvariantCulture, out var wanted)) return null;
        return sign switch
        {
            "=" => () => read() == wanted,
            ">" => () => read() > wanted,
            "<" => () => read() < wanted,
            ">=" => () => read() >= wanted,
            "<=" => () => read() <= wanted,
            _ => null,
        };
    }
}
