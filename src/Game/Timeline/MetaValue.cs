using System.Globalization;

namespace Qvx.Game;

/// <summary>A value as the song stores it: a text, with its number and truth value kept ready unless the text is random.</summary>
public class MetaValue
{
    public bool bakedBool;
    public float bakedNumber;
    public bool canBeBaked = true;
    public string value = "";

    public string getSimpleValue() => value;
    public bool getSimpleValueAsBool() => canBeBaked ? bakedBool : value is "1" or "true";
    public float getSimpleValueAsNumber() => canBeBaked ? bakedNumber : stringToNumber(value);

    /// <summary>A decimal number, or else the result of a formula. Brackets mark a placeholder that nobody filled in.</summary>
    public float stringToNumber(string text)
    {
        if (text.Length == 0 || text.Contains('[') || text.Contains(']')) return 0;
        var number = FlashUtils.myParseFloat(text);
        return float.IsNaN(number) ? FlashUtils.getResultOfFormula(text) : number;
    }

    public bool getBeBaked() => !value.Contains("random", StringComparison.OrdinalIgnoreCase);

    public void bake()
    {
        canBeBaked = false;
        bakedBool = getSimpleValueAsBool();
        bakedNumber = getSimpleValueAsNumber();
        canBeBaked = getBeBaked();
    }

    public void setValueAndBakeIfNeeded(string? text)
    {
        text ??= "";
        if (text == value) return;
        value = text;
        bake();
    }

    /// <summary>For texts that are never read as numbers: those reads give 0 and false.</summary>
    public void setValueAsString(string? text)
    {
        text ??= "";
        if (text == value) return;
        value = text;
        canBeBaked = true;
        bakedBool = false;
        bakedNumber = 0;
    }

    public void setValueAsModel(ModelBase row) => setValueAsString(row.id);

    public void setValueAsNumber(float n)
    {
        value = n.ToString(CultureInfo.InvariantCulture);
        bakedNumber = n;
        canBeBaked = true;
    }

    public void setValueAsBool(bool b)
    {
        value = b ? "1" : "0";
        bakedBool = b;
        canBeBaked = true;
    }
}
