namespace Qvx.Game;

/// <summary>A row of a catalogue. A row without an id is its table's null row.</summary>
public class ModelBase(string? pId)
{
    public string? id = pId;

    public bool isNull => string.IsNullOrEmpty(id);
    public bool isEquals(ModelBase? m) => m != null && m.id == id;
    public virtual string toString() => isNull ? "null" : "";
}
