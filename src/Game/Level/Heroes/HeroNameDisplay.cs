/*
 * Writes a player's name into the text field of an animation attached to an actor, and does
 * nothing as long as that animation has no such field.
 */
namespace Qvx.Game;

/// <summary>The player's name above its hero.</summary>
public class HeroNameDisplay(DisplayObjectContainer parentVisual) : RenderComponent(parentVisual)
{
    /// <summary>Names come from other computers, too.</summary>
    const int LONGEST = 32;

    public static new HeroNameDisplay addToActor(Actor actor, DisplayObjectContainer parentVisual, ModelFlashAnimation animId)
    {
        var display = new HeroNameDisplay(parentVisual);
        // The text field is part of the animation, so SetName, Show and Hide find nothing before
        // this.
        display.setAnim(animId);
        return actor.addComponent(display);
    }

    public TextField? playerNameTxt => animView.anim?.getChildByName("player_name_TXT") as TextField;

    public void Show() => show(true);
    public void Hide() => show(false);

    void show(bool b)
    {
        if (playerNameTxt is { } text) text.visible = b;
    }

    public void SetName(string playerName)
    {
        if (playerNameTxt is not { } text) return;
        // Cut first, so that the font is picked by the characters that are really shown.
        var name = playerName.Length > LONGEST ? playerName[..LONGEST] : playerName;
        text.setFontPicking(FlashUtils.checkIfStringHasForeignCharacters(name) ? FontPick.FONT_PICK_NOTO : FontPick.FONT_PICK_ACCORDING_TO_LANGUAGE);
        text.text = Utils.showable(name);
    }
}
