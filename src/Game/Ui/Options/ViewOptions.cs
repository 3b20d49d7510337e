namespace Qvx.Game;

public class ViewOptionCheckBox(Actor actor, DisplayObject? visual) : ViewBase(actor, visual)
{
    public bool isOn;
}

public class ViewOptionSlider(Actor actor, DisplayObject? visual) : ViewBase(actor, visual)
{
    public float prct = 1;
}

public class ViewOptionDropDown(Actor actor, DisplayObject? visual) : ViewBase(actor, visual)
{
    public ModelBase? modelBase;
    public string? value;
}

public class ViewOptionDropDownResolutions(Actor actor, DisplayObject? visual) : ViewBase(actor, visual)
{
    public MetaResolution? metaResolution;
}

public class ViewOptionButton(Actor actor, DisplayObject? visual) : ViewBase(actor, visual)
{
    public void Disable(bool disabled) => visualBtn?.Disable(disabled);
}
