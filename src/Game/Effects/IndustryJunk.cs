namespace Qvx.Game;

/// <summary>A piece of junk that floats on a belt of the map; its place counts from a clip of that map.</summary>
public class FxIndustryJunk : GameEffect
{
    public DisplayObject? mcTrailRef;
}

/// <summary>A saw of the map, by its edge.</summary>
public class LogicMapIndustry_Part2_OneSaw : ActorComponent
{
    public readonly Point pos = new();
}

/// <summary>Where a piece of junk can be cut: a circle for each child "colMc" of its clip.</summary>
public class LogicTrashColGroup : ActorComponent
{
    const string ZONE = "colMc";

    public readonly FxIndustryJunk fxIndustryJunk;
    public readonly VectorFlash<LogicTrashCol> allCol = new();

    public LogicTrashColGroup(FxIndustryJunk fxIndustryJunk)
    {
        this.fxIndustryJunk = fxIndustryJunk;
        checkCol();
    }

    void checkCol()
    {
        for (var child = fxIndustryJunk.renderComponent?.animView.anim?.firstChild; child != null; child = child.nextSibling)
            if (child.name.Contains(ZONE))
                allCol.push(new LogicTrashCol(fxIndustryJunk, child));
    }

    public bool isTouchingSaw(LogicMapIndustry_Part2_OneSaw saw)
    {
        foreach (var zone in allCol)
            if (zone.IsTouchingSaw(saw))
                return true;
        return false;
    }
}

public class LogicTrashCol(FxIndustryJunk pFxIndustryJunk, DisplayObject child)
{
    const float OF_SAW = 60, OF_ZONE = 30;

    public readonly FxIndustryJunk fxIndustryJunk = pFxIndustryJunk;
    public readonly DisplayObject visual = child;
    public readonly float totalWidthSquared = (OF_ZONE * child.scaleX + OF_SAW) * (OF_ZONE * child.scaleX + OF_SAW);

    public bool IsTouchingSaw(LogicMapIndustry_Part2_OneSaw saw)
    {
        var trail = fxIndustryJunk.mcTrailRef;
        float x = (trail?.x ?? 0) + fxIndustryJunk.px + visual.x, y = (trail?.y ?? 0) + fxIndustryJunk.py + visual.y;
        return MyMath.distSquared(x, y, saw.pos.x, saw.pos.y) < totalWidthSquared;
    }
}
