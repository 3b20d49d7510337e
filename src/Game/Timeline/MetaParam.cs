namespace Qvx.Game;

/// <summary>One parameter of a song's entry: the key it is stored under, the catalogue row it belongs to, and its value.</summary>
public class MetaParam
{
    /// <summary>What a failed lookup returns: reads give "", 0 and false.</summary>
    public static readonly MetaParam NULL = new("", -1, "");

    public string key;
    public int keyAsInt;
    public readonly MetaValue metaValue = new();

    public MetaParam(ModelParam row) : this(row.key, row.indexInEnum, "") { }
    public MetaParam(string key, string text) : this(key, -1, text) { }

    public MetaParam(string key, int keyAsInt, string text)
    {
        this.key = key;
        this.keyAsInt = keyAsInt;
        metaValue.setValueAsString(text);
    }

    public string simpleValue { get => metaValue.getSimpleValue(); set => metaValue.setValueAsString(value); }
    public string getSimpleValue() => metaValue.getSimpleValue();
    public float getSimpleValueAsNumber() => metaValue.getSimpleValueAsNumber();
    public bool getSimpleValueAsBool() => metaValue.getSimpleValueAsBool();
    public void setValue(string? text) => metaValue.setValueAndBakeIfNeeded(text);
    public void setValueAsString(string? text) => metaValue.setValueAsString(text);
    public void setValueAsNumber(float n) => metaValue.setValueAsNumber(n);
    public void setValueAsBool(bool b) => metaValue.setValueAsBool(b);

    public bool isEquals(ModelParam row) => keyAsInt != -1 && keyAsInt == row.indexInEnum;
    public bool isNull() => key == "";

    public virtual Dictionary<string, object?> encode() => new() { ["value"] = getSimpleValue() };

    public virtual void decode(Dictionary<string, object?>? dictionary)
    {
        if (dictionary == null) return;
        metaValue.value = dictionary.text("value") ?? "";
        metaValue.bake();
    }

    /// <summary>Finds the rows that a stored song keeps as indices.</summary>
    public virtual void RefreshReference() { }
}
