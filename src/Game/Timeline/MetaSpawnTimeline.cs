/*
 * Holds an entry's time, warning and outro as texts that may be formulas, and derives from them
 * when the entry begins and ends. The numbers are read through MetaValue, so a text containing
 * "random" is worked out again on each call and may differ between calls. The derived moments are
 * not stored, so they follow a change of the time. The unique row is found by id in decode and by
 * index in RefreshReference.
 */
using System.Globalization;

namespace Qvx.Game;

/// <summary>When an entry strikes, how long it warns before and lasts after, in milliseconds of the music; and its name.</summary>
public class MetaSpawnTimeline(ModelParam row) : MetaParam(row)
{
    public readonly MetaValue timeInMs = new();
    public readonly MetaValue warningTime = new();
    public readonly MetaValue outroTime = new();
    public string name = "";
    public ModelTimelineUnique modelUnique = ModelTimelineUniqueEnum.NOT_UNIQUE;
    public int modelUniqueId;

    public float time() => timeInMs.getSimpleValueAsNumber();
    public float timeAsNumber() => time();
    public float warningAsNumber() => warningTime.getSimpleValueAsNumber();
    public float outroAsNumber() => outroTime.getSimpleValueAsNumber();

    /// <summary>The moment at which the entry must be created.</summary>
    public float timeWithWarning() => time() - warningAsNumber();
    /// <summary>
    /// With time 5000, warning 800 and outro 300, the entry is created at 4200 and its outro ends
    /// at 5300.
    /// </summary>
    public float timeAfterOutro() => time() + outroAsNumber();

    public void setTime(float n) => timeInMs.setValueAsNumber(n);
    public void setWarning(float n) => warningTime.setValueAsNumber(n);
    public void setOutro(float n) => outroTime.setValueAsNumber(n);
    /// <summary>
    /// Writes the sum back as a plain number, so a formula held there is replaced by its result.
    /// </summary>
    public void addTime(float d) => setTime(time() + d);

    public bool hasWarningTime() => warningAsNumber() > 0;
    public bool hasOutroTime() => outroAsNumber() > 0;

    public string getTimeStr() => time().ToString(CultureInfo.InvariantCulture);
    public string getWarningStr() => warningAsNumber().ToString(CultureInfo.InvariantCulture);
    public string getOutroStr() => outroAsNumber().ToString(CultureInfo.InvariantCulture);

    public override Dictionary<string, object?> encode() => new()
    {
        ["timeInMs"] = timeInMs.getSimpleValue(),
        ["warningTime"] = warningTime.getSimpleValue(),
        ["outroTime"] = outroTime.getSimpleValue(),
        ["modelUnique"] = modelUnique.id,
        ["name"] = name,
    };

    public override void decode(Dictionary<string, object?>? dictionary)
    {
        if (dictionary == null) return;
        timeInMs.setValueAndBakeIfNeeded(dictionary.text("timeInMs"));
        warningTime.setValueAndBakeIfNeeded(dictionary.text("warningTime"));
        outroTime.setValueAndBakeIfNeeded(dictionary.text("outroTime"));
        modelUnique = ModelTimelineUniqueEnum.getFromId(dictionary.text("modelUnique"));
        // Taken from the row as found, before the next line puts NOT_UNIQUE in place of a null
        // row.
        modelUniqueId = modelUnique.indexInEnum;
        if (modelUnique.isNull) modelUnique = ModelTimelineUniqueEnum.NOT_UNIQUE;
        name = dictionary.text("name") ?? "";
    }

    public override void RefreshReference()
    {
        // An index of −1 keeps the row already held.
        if (modelUniqueId != -1) modelUnique = ModelTimelineUniqueEnum.getFromIndex(modelUniqueId);
    }
}
