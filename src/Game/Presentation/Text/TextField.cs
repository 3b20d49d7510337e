namespace Qvx.Game;

/// <summary>What decides the font of a text.</summary>
public enum FontPick { FONT_PICK_ACCORDING_TO_LANGUAGE, FONT_PICK_FROM_META, FONT_PICK_NOTO, FONT_PICK_ACCORDING_TO_TEXT }

/// <summary>Where a text stands in its box when the document's own choice is overruled.</summary>
public enum TextBoxAlign { TopLeft, TopCentre, TopRight, MiddleLeft, MiddleCentre, MiddleRight }

/// <summary>A text in a box. It shows an entry of the text table when its name begins with "AUTO_" or its record names one.</summary>
public class TextField() : DisplayObject(DisplayKind.TextField)
{
    const string AUTO_ = "AUTO_";
    const string NULL_ID = "-1";
    const string NOTO_FONT = "noto";

    const float LINE_HEIGHT = 1.2f;
    const float SMALL = 20;
    const float SMALLEST_FIT = 0.8f;
    /// <summary>With room for more lines, text that would have to get smaller than this breaks instead.</summary>
    const float STILL_LARGE = 0.9f;
    const float TWO_LINES = 2;

    /// <summary>All that the layout depends on.</summary>
    readonly record struct Look(
        string Text, float Size, float Width, float LineSpacing, float CharacterSpacing, bool IsSingleLine, float Room, TextAlign Align,
        string Language);

    readonly TextLayout layout = new();
    Look laidOut;
    string _text = "";
    bool isBold;
    string _metaFontName = "";
    float _width, _height;
    FontPick fontAssign;

    public string fontName { get; private set; } = "";
    public string textId { get; private set; } = NULL_ID;
    public TextInstance? txtInstance { get; private set; }
    /// <summary>"l", "c" or "r".</summary>
    public string align = "l";
    /// <summary>Height of the letters' square in stage units.</summary>
    public float size;
    /// <summary>Both in hundredths of the size, on top of what the font has.</summary>
    public float lineSpacing, characterSpacing;
    /// <summary>Off: the text breaks at the width of its box.</summary>
    public bool PATCH_forceSingleLine = true;
    public bool PATCH_forceAligmnent;
    public TextBoxAlign PATCH_forceAligmnentOptions;

    public override float width { get => _width; set => _width = (int)value; }
    public override float height { get => _height; set => _height = (int)value; }
    public float textHeight => _height;

    /// <summary>Of the text itself, as it is drawn.</summary>
    public float textWidth => layOut(out _, out _).Width;

    /// <summary>Where the text ends, from the left of its box.</summary>
    public float textRight => layOut(out var left, out _).Width * (textAlign switch { TextAlign.Left => 1, TextAlign.Centre => 0.5f, _ => 0 }) + left;

    public string text
    {
        get => _text;
        set
        {
            if (value == _text) return;
            _text = value;
            refreshFont();
        }
    }

    public override void LoadFromMeta(MetaDisplayObject record)
    {
        base.LoadFromMeta(record);
        var info = record.textFieldInfo;
        fontAssign = FontPick.FONT_PICK_ACCORDING_TO_LANGUAGE;
        PATCH_forceSingleLine = true;
        PATCH_forceAligmnent = false;
        PATCH_forceAligmnentOptions = TextBoxAlign.TopLeft;
        fontName = _metaFontName = info.fontName;
        isBold = ModelFontEnum.getFromFontName(fontName) == ModelFontEnum.ROUND_BOLD;
        align = info.textAlign;
        size = info.textSize;
        lineSpacing = characterSpacing = 0;
        _width = hitWidth = record.width;
        _height = hitHeight = record.height;
        _text = info.text;
        laidOut = default;
        textId = isAutoText() ? name : info.textId;
        refreshTextFromId();
    }

    public override void Clear()
    {
        base.Clear();
        txtInstance = null;
    }

    public bool isAutoText() => name.StartsWith(AUTO_, StringComparison.Ordinal);

    public void refreshTextFromId()
    {
        txtInstance = null;
        if (textId == NULL_ID) return;
        txtInstance = TextFactory.getTextInstance(textId);
        if (txtInstance == null)
        {
            _text = $"[{textId}]";
            Log.Info("Text instanceId is NULL / not NORMAL : " + textId);
            return;
        }
        _text = txtInstance.getText();
        refreshFont();
    }

    public override void LanguageChanged()
    {
        if (txtInstance != null) _text = txtInstance.getText();
        refreshFont();
    }

    public void setFontPicking(FontPick rule)
    {
        fontAssign = rule;
        refreshFont();
    }

    public void refreshFont() => fontName = getFontName();

    public string getFontName() => fontAssign switch
    {
        FontPick.FONT_PICK_ACCORDING_TO_LANGUAGE when TextFactory.CRNT_LANG.useSpecificFont is { isNull: false } font => font.fontToUseId,
        FontPick.FONT_PICK_NOTO => NOTO_FONT,
        FontPick.FONT_PICK_ACCORDING_TO_TEXT when FlashUtils.checkIfStringHasForeignCharacters(_text) => NOTO_FONT,
        _ => _metaFontName,
    };

    /// <summary>The text as it is drawn, and where its origin lies in the node.</summary>
    public TextLayout layOut(out float left, out float top)
    {
        var look = new Look(
            _text, size, _width, lineSpacing, characterSpacing, PATCH_forceSingleLine, _height > TWO_LINES * size ? _height : 0, textAlign,
            TextFactory.CRNT_LANG.id!);
        if (look != laidOut)
        {
            laidOut = look;
            fill(look);
        }
        left = look.Align switch { TextAlign.Centre => _width / 2, TextAlign.Right => _width, _ => 0 };
        top = PATCH_forceAligmnent && PATCH_forceAligmnentOptions <= TextBoxAlign.TopRight ? 0 : (_height - layout.Height) / 2;
        return layout;
    }

    TextAlign textAlign =>
        PATCH_forceAligmnent ? (TextAlign)((int)PATCH_forceAligmnentOptions % 3)
        : align switch { "c" => TextAlign.Centre, "r" => TextAlign.Right, _ => TextAlign.Left };

    void fill(in Look look)
    {
        layout.Text = look.Text;
        layout.Size = look.Size;
        layout.Weight = isBold ? TextWeight.Bold : look.Size < SMALL ? TextWeight.SemiBold : TextWeight.Medium;
        layout.LetterSpacing = tightness(look.Size) + look.CharacterSpacing / 100;
        layout.LineHeight = LINE_HEIGHT + look.LineSpacing / 100;
        layout.Align = look.Align;
        layout.Language = look.Language;
        layout.WrapWidth = look.IsSingleLine ? 0 : look.Width;
        if (!look.IsSingleLine || look.Width <= 0 || layout.Width <= look.Width) return;
        var fit = look.Width / layout.Width;
        if (look.Room > 0 && fit < STILL_LARGE)
        {
            layout.WrapWidth = look.Width;
            if (layout.Height > look.Room) layout.Size = look.Size * SMALLEST_FIT;
            return;
        }
        // long translations get a little smaller first, and only then a second line
        layout.Size = look.Size * Math.Max(SMALLEST_FIT, fit);
        if (txtInstance != null && layout.Width > look.Width + 1) layout.WrapWidth = look.Width;
    }

    // large letters stand closer
    static float tightness(float size) => size switch { >= 80 => -0.035f, >= 44 => -0.03f, >= 28 => -0.02f, _ => 0 };
}
