namespace Qvx.Game;

// Maps that can be opened, and have nothing on them yet.
public class LogicMapPromoEventSandbox : LogicMap;
public class LogicMapPromoQZEvent : LogicMap
{
    /// <summary>Which of two tracks comes second: 0 or 1.</summary>
    public static int m_randSecondTrack;
}

public class LogicMapStorySelect : LogicMap;
public class LogicMapCavern : LogicMap;
public class LogicMapCavern_Elevator : LogicMap;
public class LogicMapParadise_Entry : LogicMap;
public class LogicMapParadise : LogicMap;
public class LogicMapParadiseNewGame : LogicMap;
public class LogicMapVolcan_Entry : LogicMap;
public class LogicMapVolcan_Part1 : LogicMap;
public class LogicMapVolcan_Part2 : LogicMap;
public class LogicMapVolcan_Exit : LogicMap;
public class LogicMapVolcan_Elevator : LogicMap;
public class LogicMapIndustry_Entry : LogicMap;
public class LogicMapIndustry_Part1 : LogicMap;
public class LogicMapIndustry_Part2 : LogicMap;
public class LogicMapIndustry_Part3 : LogicMap;
public class LogicMapIndustry_Part4 : LogicMap;
public class LogicMapIndustry_Part5 : LogicMap;
public class LogicMapParadise_Entry_End : LogicMap;
