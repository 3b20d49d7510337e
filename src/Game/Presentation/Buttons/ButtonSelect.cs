/*
 * Adds selected and disabled states to the button and uses canGoto to keep the mouse from changing
 * its look in either. Selecting and deselecting also choose the frame, while Disable leaves
 * isSelected as it is.
 */
namespace Qvx.Game;

/// <summary>A button that stays selected, or is disabled.</summary>
public class ButtonSelect : Button
{
    bool _disabled;

    public bool isSelected { get; private set; }
    public bool isDisabled => _disabled;
    public bool toggleButtonMode;

    public override void LoadFromMeta(MetaDisplayObject record)
    {
        base.LoadFromMeta(record);
        _disabled = isSelected = toggleButtonMode = false;
    }

    /// <summary>A disabled button is selected, too, but keeps looking idle.</summary>
    public void select()
    {
        isSelected = true;
        canGoto = false;
        if (_disabled) gotoUp();
        else gotoAndPlay("selected");
        // A jump still pending from gotoDown would otherwise take the button away from the frame
        // just chosen.
        forgetDownAnim();
    }

    public void deselect()
    {
        isSelected = false;
        // A disabled button loses its selection but stays closed to the mouse.
        if (_disabled) return;
        canGoto = true;
        gotoUp();
    }

    public void Disable(bool disabled)
    {
        _disabled = disabled;
        canGoto = !disabled;
        if (disabled) gotoUp();
        alpha = disabled ? 0.5f : 1;
    }

    public void Toggle()
    {
        if (isSelected) deselect();
        else select();
    }

    public void onToggleDown(FlashEvent e) => Toggle();

    public override void Destroy()
    {
        base.Destroy();
        isSelected = toggleButtonMode = _disabled = false;
    }
}
