namespace Qvx.Game;

/// <summary>The colour over the whole picture: flashes, and fades from and to black. A new fade takes the place of the running one and its callback.</summary>
public class FadeGUI
{
    const float HIDDEN_FROM_ALPHA = 0.2f;

    public static FadeGUI _newFadeGui = new();

    Color material;
    Color _modColor;
    int _numFrames;
    bool _finished;
    bool isEnabled = true;
    bool isShown;
    Callback? _callback;

    public static void setInstance(FadeGUI fadeGUI)
    {
        _newFadeGui = fadeGUI;
        fadeGUI.isShown = false;
    }

    public static FadeGUI getInstance() => _newFadeGui;

    /// <summary>What covers the picture now.</summary>
    public Tint Cover => isShown ? new Tint(material.R, material.G, material.B, material.A) : default;

    /// <summary>Called every step, outside the game's own.</summary>
    public void fixedUpdate()
    {
        if (isEnabled) updateFrame();
    }

    public void updateFrame()
    {
        if (_finished) return;
        _numFrames--;
        material = new Color(material.R + _modColor.R, material.G + _modColor.G, material.B + _modColor.B, material.A + _modColor.A);
        if (_numFrames > 0) return;
        _finished = true;
        var callback = _callback;
        _callback = null;
        callback?.call();
        // the callback may have begun the next fade
        if (_finished && material.A <= HIDDEN_FROM_ALPHA) isShown = false;
    }

    public void Enable()
    {
        isEnabled = true;
        if (!_finished) isShown = true;
    }

    /// <summary>Hides the colour; a running fade waits for Enable.</summary>
    public void Disable() => isEnabled = isShown = false;

    public void FadeTo(int numFrames, Color color, Callback? callback)
    {
        Enable();
        _numFrames = Math.Max(1, numFrames);
        var share = 1f / _numFrames;
        _modColor = new Color((color.R - material.R) * share, (color.G - material.G) * share, (color.B - material.B) * share, (color.A - material.A) * share);
        _callback = callback;
        _finished = false;
        isShown = true;
    }

    public void FadeFromTo(int numFrames, Color colorFrom, Color color, Callback? callback)
    {
        material = colorFrom;
        FadeTo(numFrames, color, callback);
    }

    /// <summary>Keeps the hue and becomes transparent.</summary>
    public void FadeToNothing(int numFrames, Callback? callback) => FadeTo(numFrames, nothing(), callback);

    public void FadeFromToNothing(int numFrames, Color colorFrom, Callback? callback) => FadeFromTo(numFrames, colorFrom, nothing(), callback);

    Color nothing() => material with { A = 0 };

    public Color getColor() => material;
    public bool getIsFading() => !_finished;
}
