namespace Qvx.Game;

/// <summary>A map that has nothing on it yet. The list of songs takes its place.</summary>
public abstract class LogicMapToCome : LogicMap
{
    public override void onEndTransition()
    {
        UI_Map.current?.destroy();
        _ = new UI_Practice();
    }
}

public class LogicMapParadise_Entry : LogicMapToCome;

