namespace Qvx.Game;

/// <summary>Keys and mouse by code, for the few places that do not ask for an action.</summary>
public static class KeyManager
{
    const int KEYS = 300;

    public static readonly int[]
        UP_AND_W = [Keyboard.UP, Keyboard.W],
        LEFT_AND_A = [Keyboard.LEFT, Keyboard.A],
        DOWN_AND_S = [Keyboard.DOWN, Keyboard.S],
        RIGHT_AND_D = [Keyboard.RIGHT, Keyboard.D],
        UI_OK = [Keyboard.ENTER, Keyboard.SPACE],
        UI_BACK = [Keyboard.ESCAPE, Keyboard.BACKSPACE];

    /// <summary>In stage units.</summary>
    public static readonly Point mousePos = new(), lastMousePos = new();
    static readonly Point _mouseMove = new();

    /// <summary>The left button is held.</summary>
    public static bool isMouseDown;
    /// <summary>It went down and up again within one step.</summary>
    public static bool isMouseTapped;

    static bool wasMouse;
    /// <summary>Nobody has used a key or a pad since. A mouse that only lies there moves, too, as the game begins, and does not count.</summary>
    internal static bool hasClickedLast { get; private set; }

    /// <summary>The mouse decides what is selected, until a key or a pad is used; that very press is already theirs.</summary>
    public static bool lastInputWasMouse
    {
        get => wasMouse && !Input.AnyKeyDown && !InputManager.isAnyPadUsed();
        set => wasMouse = value;
    }

    /// <summary>Somebody has asked for a key and found it held since the last update.</summary>
    public static bool hasPressedAKeyThisFrame { get; private set; }

    public static bool IsKeyDown(int k)
    {
        if (k < 0 || !Input.Held(Keyboard.toKey(k))) return false;
        hasPressedAKeyThisFrame = true;
        return true;
    }

    public static bool IsKeyPressed(int k) => k >= 0 && Input.Down(Keyboard.toKey(k));
    public static bool IsKeyReleased(int k) => k >= 0 && Input.Up(Keyboard.toKey(k));

    public static bool IsKeyDownAtLeast(int[] keys)
    {
        foreach (var key in keys)
            if (IsKeyDown(key))
                return true;
        return false;
    }

    public static bool IsKeyPressedAtLeast(int[] keys)
    {
        foreach (var key in keys)
            if (IsKeyPressed(key))
                return true;
        return false;
    }

    public static bool IsKeyReleasedAtLeast(int[] keys)
    {
        foreach (var key in keys)
            if (IsKeyReleased(key))
                return true;
        return false;
    }

    public static bool IsKeyDownAtLeast(VectorFlash<int> keys) => IsKeyDownAtLeast(keys.toArray());
    public static bool IsKeyPressedAtLeast(VectorFlash<int> keys) => IsKeyPressedAtLeast(keys.toArray());
    public static bool IsKeyReleasedAtLeast(VectorFlash<int> keys) => IsKeyReleasedAtLeast(keys.toArray());

    public static bool IsAnyKeyDown()
    {
        for (var k = 0; k < KEYS; k++)
            if (IsKeyDown(k))
                return true;
        return false;
    }

    public static bool IsAnyKeyPressed()
    {
        for (var k = 0; k < KEYS; k++)
            if (IsKeyPressed(k))
                return true;
        return false;
    }

    public static bool IsAnyKeyReleased()
    {
        for (var k = 0; k < KEYS; k++)
            if (IsKeyReleased(k))
                return true;
        return false;
    }

    public static bool IsMouseDown() => Input.Held(MouseButton.Left);
    public static bool IsMousePressed() => Input.Down(MouseButton.Left);
    public static bool IsMouseReleased() => Input.Up(MouseButton.Left);

    public static Point GetMousePos() => mousePos;
    public static int GetMouseWheel() => Input.MouseWheel;
    public static Point GetMouseMove() => _mouseMove;

    public static void update()
    {
        hasPressedAKeyThisFrame = false;
        isMouseDown = IsMouseDown();
        isMouseTapped = !isMouseDown && IsMousePressed();
        mousePos.x = Input.MouseX;
        mousePos.y = Input.MouseY;
        _mouseMove.x = mousePos.x - lastMousePos.x;
        _mouseMove.y = mousePos.y - lastMousePos.y;
        lastMousePos.copyFrom(mousePos);
        // a tap on a touchpad moves nothing
        if (_mouseMove.x != 0 || _mouseMove.y != 0 || IsMousePressed()) lastInputWasMouse = true;
        hasClickedLast = IsMousePressed() || hasClickedLast && !Input.AnyKeyDown && !InputManager.isAnyPadUsed();
    }

    internal static void reset()
    {
        wasMouse = hasClickedLast = isMouseDown = isMouseTapped = hasPressedAKeyThisFrame = false;
        mousePos.x = mousePos.y = lastMousePos.x = lastMousePos.y = _mouseMove.x = _mouseMove.y = 0;
    }
}
