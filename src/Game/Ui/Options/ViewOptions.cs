/*
 * Draws the rows that option panels are made of: a label and, depending on the type, a box, a
 * slider, a chosen value or a button. The views decide nothing; a panel or binding sets their
 * public fields, and the next refresh writes these into the visual. Setting a field alone changes
 * nothing on the screen.
 */
namespace Qvx.Game;

/// <summary>A row of options: its name, and what is set.</summary>
public abstract class ViewOption(Actor actor, DisplayObject? visual, TextInstance label) : ViewBase(actor, visual)
{
    /// <summary>
    /// The label given by each type is only a start value, which the owner replaces with its own.
    /// </summary>
    public TextInstance labelTextInstance = label;

    protected virtual string labelPath => "labelTxt";

    public override void refresh()
    {
        base.refresh();
        write(labelPath, TextFactory.small(labelTextInstance.getText()));
    }
}

public class ViewOptionCheckBox(Actor actor, DisplayObject? visual) : ViewOption(actor, visual, TextFactory.ID_OPTION_FULLSCREEN)
{
    public bool isOn;

    public override void refresh()
    {
        base.refresh();
        child("checkboxMc")?.gotoAndStop(isOn ? 2 : 1);
    }
}

public class ViewOptionSlider(Actor actor, DisplayObject? visual) : ViewOption(actor, visual, TextFactory.ID_OPTION_MUSIC)
{
    const int STEPS = 20;

    public float prct = 1;

    public override void refresh()
    {
        base.refresh();
        // Turns 0 to 1 into frames 1 to 21, as frames count from 1: 0.5 gives 10 + 1 = 11.
        child("sliderMc")?.gotoAndStop((int)MathFlash.round(prct * STEPS) + 1);
    }
}

public class ViewOptionDropDown : ViewOption
{
    public ModelBase? modelBase;
    public string? value;

    public ViewOptionDropDown(Actor actor, DisplayObject? visual, FontPick font = FontPick.FONT_PICK_ACCORDING_TO_LANGUAGE)
        : base(actor, visual, TextFactory.ID_OPTION_RESOLUTION) => (this.visual?.getChildByName("optionTxt") as TextField)?.setFontPicking(font);

    /// <summary>
    /// modelBase goes before value, which is used only while there is no model.
    /// </summary>
    protected virtual string? text => modelBase != null ? TextFactory.small(modelBase.toString()) : value;

    public override void refresh()
    {
        base.refresh();
        // An empty choice leaves the text that is already there.
        if (text is { Length: > 0 } chosen) write("optionTxt", chosen);
    }
}

public class ViewOptionDropDownResolutions(Actor actor, DisplayObject? visual) : ViewOptionDropDown(actor, visual, FontPick.FONT_PICK_ACCORDING_TO_TEXT)
{
    public MetaResolution? metaResolution;

    /// <summary>
    /// Reads metaResolution alone; modelBase and value have no effect in this type.
    /// </summary>
    protected override string? text => metaResolution?.getText();
}

public class ViewOptionHeader(Actor actor, DisplayObject? visual) : ViewOption(actor, visual, TextFactory.AUTO_AUDIO_0)
{
    public override void refresh()
    {
        // Does not call the base, as a header is itself the text field and has no label inside.
        // Its text is not passed through TextFactory.small either.
        if (visualTxt != null) visualTxt.text = labelTextInstance.getText();
    }
}

public class ViewOptionButton(Actor actor, DisplayObject? visual) : ViewOption(actor, visual, TextFactory.AUTO_APPLY_0)
{
    protected override string labelPath => "labelMc>labelTxt";

    public void Disable(bool disabled) => visualBtn?.Disable(disabled);
}
