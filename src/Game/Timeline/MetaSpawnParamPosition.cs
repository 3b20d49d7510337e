namespace Qvx.Game;

/// <summary>Where an entry appears, in coordinates of the 1280 × 720 stage, each with an optional random spread.</summary>
public class MetaSpawnParamPosition(ModelParam row) : MetaParam(row)
{
    public readonly MetaValue xRelativeToScreen = new();
    public readonly MetaValue yRelativeToScreen = new();
    public float xRandomMargin, yRandomMargin;
    public bool xUsed, yUsed;

    public float xAsNumber() => xRelativeToScreen.getSimpleValueAsNumber();
    public float yAsNumber() => yRelativeToScreen.getSimpleValueAsNumber();
    public float getRandomX(float r) => xAsNumber() + (hasRandomX() ? r * xRandomMargin : 0);
    public float getRandomY(float r) => yAsNumber() + (hasRandomY() ? r * yRandomMargin : 0);

    public bool hasRandomX() => xRandomMargin > 0;
    public bool hasRandomY() => yRandomMargin > 0;
    public bool isBothUsed() => xUsed && yUsed;
    public bool isAtLeastOneUsed() => xUsed || yUsed;
    public bool isAtLeastOneRandom() => hasRandomX() || hasRandomY();
    public string getTextLbl() => label(xUsed, yUsed);
    public string getRandomTextLbl() => label(hasRandomX(), hasRandomY());

    static string label(bool x, bool y) => x && y ? "x and y" : x ? "x only" : y ? "y only" : "Unused";

    public override Dictionary<string, object?> encode() => new()
    {
        ["x"] = xRelativeToScreen.getSimpleValue(),
        ["y"] = yRelativeToScreen.getSimpleValue(),
        ["xRandomMargin"] = xRandomMargin,
        ["yRandomMargin"] = yRandomMargin,
        ["xUsed"] = xUsed,
        ["yUsed"] = yUsed,
    };

    public override void decode(Dictionary<string, object?>? dictionary)
    {
        if (dictionary == null) return;
        xRelativeToScreen.setValueAndBakeIfNeeded(dictionary.text("x"));
        yRelativeToScreen.setValueAndBakeIfNeeded(dictionary.text("y"));
        xRandomMargin = margin(dictionary.text("xRandomMargin"));
        yRandomMargin = margin(dictionary.text("yRandomMargin"));
        xUsed = isUsed(dictionary.text("xUsed"));
        yUsed = isUsed(dictionary.text("yUsed"));
    }

    static float margin(string? text) => text == null ? 0 : FlashUtils.myParseFloat(text);
    static bool isUsed(string? text) => text == null || FlashUtils.myParseBool(text);
}
