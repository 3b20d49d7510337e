using System.Numerics;
using SDL;
using Silk.NET.OpenGL;
using static SDL.SDL3;

namespace Qvx.Engine;

public readonly record struct Resolution(int Width, int Height, int RefreshRate);

/// <summary>The game's window: a 1280 x 720 view, scaled to fit, with black bars where the shape differs.</summary>
public sealed unsafe class Window : IDisposable
{
    static readonly (int Width, int Height)[] USUAL = [(1280, 720), (1600, 900), (1920, 1080), (2560, 1440)];
    /// <summary>Until the window is seen, and on some systems even then, nobody says how high its title bar is.</summary>
    const int USUAL_TITLE = 40;
    const uint LAST_LATIN = 0x24F;
    const int LONGEST_CHANGE_MS = 1000, BETWEEN_LOOKS_MS = 10;

    // pictures without a window need both
    static readonly string DRIVERS = OperatingSystem.IsLinux() ? ", on Debian and Ubuntu also the packages libgl1 and libegl1" : "";

    readonly SDL_Window* window;
    readonly SDL_GLContextState* context;
    readonly CanvasPainter painter;
    readonly bool isOffscreen, isRemembered;
    /// <summary>Of the framebuffer, bars included.</summary>
    int pixelWidth, pixelHeight;
    /// <summary>Without full screen: if nobody had maximised it, and as it was last.</summary>
    (int Width, int Height) ownSize, lastSize;
    SDL_WindowFlags flags => SDL_GetWindowFlags(window);
    bool isMaximised => (flags & SDL_WindowFlags.SDL_WINDOW_MAXIMIZED) != 0;

    internal Window(HostOptions options)
    {
        (isOffscreen, isRemembered) = (options.IsOffscreen, options.IsRemembered);
        // elsewhere the window merely stays hidden
        if (options.IsOffscreen && OperatingSystem.IsLinux()) SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen");
        SDL_SetAppMetadata(options.Title, null, null);
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new CannotStartException($"{options.Title} needs a screen, and found none. Please start it from a desktop. ({SDL_GetError()})");
        if (SDL_GetCurrentVideoDriver() == "x11") XErrors.Survive();
        if (!options.IsOffscreen && !SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_GAMEPAD)) Log.Tell("No controllers: " + SDL_GetError());
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_FLAGS, (int)SDL_GLContextFlag.SDL_GL_CONTEXT_FORWARD_COMPATIBLE_FLAG);
        window = SDL_CreateWindow(options.Title, options.Width, options.Height,
            SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE
                | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY | SDL_WindowFlags.SDL_WINDOW_HIDDEN);
        context = window == null ? null : SDL_GL_CreateContext(window);
        if (context == null)
            throw new CannotStartException(
                $"{options.Title} needs OpenGL 3.3. Please install the newest driver of the graphics card{DRIVERS}. ({SDL_GetError()})");
        Gl = GL.GetApi(name => SDL_GL_GetProcAddress(name));
        painter = new CanvasPainter(Gl);
        if (isOffscreen) resizePicture(options.Width, options.Height);
        else open(options);
        IsVSync = !isOffscreen;
    }

    void open(HostOptions options)
    {
        if (options.Monitor > 0) MoveToMonitor(options.Monitor);
        var last = isRemembered ? WindowMemory.Read() : null;
        var density = SDL_GetDisplayContentScale(SDL_GetDisplayForWindow(window));
        if (density <= 0) density = 1;
        IsChosen = last != null;
        ownSize = last is { } own ? (own.Width, own.Height) : ((int)(options.Width * density), (int)(options.Height * density));
        place(ownSize.Width, ownSize.Height);
        SDL_ShowWindow(window);
        SDL_SyncWindow(window);
        // some systems choose another monitor for a window that they show for the first time
        if (options.Monitor > 0) MoveToMonitor(options.Monitor);
        // now the borders are known
        place(ownSize.Width, ownSize.Height);
        if (last is { IsMaximised: true }) SDL_MaximizeWindow(window);
        SDL_SyncWindow(window);
        readSize();
        if (last is { FullWidth: > 0 } full) change(full.FullWidth, full.FullHeight, true);
        else if (options.IsFullScreen) change(options.Width, options.Height, true);
    }

    /// <summary>In the middle of what its monitor leaves free, and never larger than that, borders included.</summary>
    void place(int width, int height)
    {
        var room = new SDL_Rect { w = width, h = height };
        SDL_GetDisplayUsableBounds(SDL_GetDisplayForWindow(window), &room);
        int top = 0, left = 0, bottom = 0, right = 0;
        SDL_GetWindowBordersSize(window, &top, &left, &bottom, &right);
        if (top == 0) top = USUAL_TITLE;
        room = new() { x = room.x + left, y = room.y + top, w = room.w - left - right, h = room.h - top - bottom };
        (width, height) = Shrink(width, height, room.w, room.h);
        SDL_SetWindowSize(window, width, height);
        SDL_SetWindowPosition(window, room.x + (room.w - width) / 2, room.y + (room.h - height) / 2);
        SDL_SyncWindow(window);
    }

    /// <summary>Of the same shape, and small enough.</summary>
    internal static (int Width, int Height) Shrink(int width, int height, int widest, int highest)
    {
        var scale = Math.Min(1, Math.Min(widest / (double)width, highest / (double)height));
        return scale <= 0 ? (width, height) : ((int)(width * scale), (int)(height * scale));
    }

    internal GL Gl { get; }

    /// <summary>The size was chosen on this machine, now or earlier.</summary>
    public bool IsChosen { get; private set; }
    /// <summary>The player has gone to another window, or put this one away.</summary>
    internal bool IsLeft { get; private set; }

    /// <summary>In the system's units, which on some screens are larger than a pixel.</summary>
    public int Width { get; private set; }
    public int Height { get; private set; }
    public bool IsFullScreen => (flags & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) != 0;
    public bool HasFocus => isOffscreen || (flags & SDL_WindowFlags.SDL_WINDOW_INPUT_FOCUS) != 0;

    /// <summary>Stays off where the driver cannot do it.</summary>
    public bool IsVSync
    {
        get;
        set => field = SDL_GL_SetSwapInterval((WantsVSync = value) ? 1 : 0) && value;
    }

    /// <summary>What was asked for, whatever the driver made of it.</summary>
    public bool WantsVSync { get; private set; }

    public bool IsCursorVisible
    {
        get => SDL_CursorVisible();
        set
        {
            if (value) SDL_ShowCursor();
            else SDL_HideCursor();
        }
    }

    /// <summary>On while the player writes something; input methods of other scripts would otherwise swallow keys of the game.</summary>
    public bool IsTakingText
    {
        get => SDL_TextInputActive(window);
        set
        {
            if (value) SDL_StartTextInput(window);
            else SDL_StopTextInput(window);
        }
    }

    /// <summary>The capital letter or sign on a key, as the system has it; null where it writes another script, as our letters stand there, too.</summary>
    public static char? PrintedOn(Key key)
    {
        var sign = (uint)SDL_GetKeyFromScancode((SDL_Scancode)key, SDL_Keymod.SDL_KMOD_NONE, false);
        return sign is > ' ' and <= LAST_LATIN ? char.ToUpperInvariant((char)sign) : null;
    }

    public static void CopyText(string text) => SDL_SetClipboardText(text);
    /// <summary>What was copied here or elsewhere, if it is a text.</summary>
    public static string GetCopiedText() => SDL_GetClipboardText() ?? "";

    public int MonitorCount
    {
        get
        {
            using var displays = SDL_GetDisplays();
            return displays?.Count ?? 0;
        }
    }

    public int Monitor
    {
        get
        {
            using var displays = SDL_GetDisplays();
            var own = SDL_GetDisplayForWindow(window);
            for (var i = 0; i < (displays?.Count ?? 0); i++)
                if (displays![i] == own) return i;
            return 0;
        }
    }

    /// <summary>The sizes that the window's monitor offers, and the usual ones that fit it; smallest first.</summary>
    public IReadOnlyList<Resolution> Resolutions
    {
        get
        {
            var display = SDL_GetDisplayForWindow(window);
            var result = new HashSet<Resolution>();
            var desktop = SDL_GetDesktopDisplayMode(display);
            if (desktop != null)
            {
                result.Add(toResolution(*desktop));
                foreach (var (width, height) in USUAL)
                    if (width <= desktop->w && height <= desktop->h) result.Add(toResolution(*desktop) with { Width = width, Height = height });
            }
            using var modes = SDL_GetFullscreenDisplayModes(display);
            for (var i = 0; i < (modes?.Count ?? 0); i++) result.Add(toResolution(modes![i]));
            return [.. result.OrderBy(mode => mode.Width).ThenBy(mode => mode.Height).ThenBy(mode => mode.RefreshRate)];
        }
    }

    /// <summary>Pictures a second that the monitor shows; 0 when it does not say.</summary>
    public float RefreshRate
    {
        get
        {
            var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(window));
            return mode == null ? 0 : mode->refresh_rate;
        }
    }

    internal Viewport View { get; private set; }
    internal float Scale => View.Width / (float)Canvas.WIDTH;
    internal bool IsMinimised => (flags & (SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_OCCLUDED)) != 0;

    /// <summary>As the player chooses it, and finds it again, however the program ends.</summary>
    public void SetMode(int width, int height, bool isFullScreen)
    {
        change(width, height, isFullScreen);
        remember();
    }

    /// <summary>Full screen takes the monitor's own mode when the size is the same, which lets the player switch away quickly.</summary>
    void change(int width, int height, bool isFullScreen)
    {
        IsChosen = true;
        if (isOffscreen)
        {
            resizePicture(width, height);
            return;
        }
        if (isFullScreen)
        {
            var display = SDL_GetDisplayForWindow(window);
            var desktop = SDL_GetDesktopDisplayMode(display);
            SDL_DisplayMode closest;
            var isOther = desktop == null || desktop->w != width || desktop->h != height;
            if (isOther && SDL_GetClosestFullscreenDisplayMode(display, width, height, 0, false, &closest)) SDL_SetWindowFullscreenMode(window, &closest);
            else SDL_SetWindowFullscreenMode(window, null);
        }
        var wasLast = (width, height) == lastSize && IsFullScreen;
        SDL_SetWindowFullscreen(window, isFullScreen);
        SDL_SyncWindow(window);
        // some systems take longer, and a size that is asked for meanwhile would keep the full screen
        for (var ms = 0; IsFullScreen != isFullScreen && ms < LONGEST_CHANGE_MS; ms += BETWEEN_LOOKS_MS)
        {
            SDL_Delay(BETWEEN_LOOKS_MS);
            SDL_SyncWindow(window);
        }
        readSize();
        // from full screen the system brings the window back to where it was
        if (isFullScreen || wasLast || (width, height) == (Width, Height)) return;
        // a maximised one keeps its size
        if (isMaximised) SDL_RestoreWindow(window);
        SDL_SyncWindow(window);
        place(width, height);
        readSize();
    }

    /// <summary>The monitor's own, where nothing is blurred, or that of the window as it was.</summary>
    public (int Width, int Height) SizeFor(bool isFullScreen)
    {
        var desktop = SDL_GetDesktopDisplayMode(SDL_GetDisplayForWindow(window));
        return isFullScreen && desktop != null ? (desktop->w, desktop->h) : lastSize;
    }

    /// <summary>To the monitor's own size, and back to the window as it was.</summary>
    public void ToggleFullScreen()
    {
        if (isOffscreen) return;
        var (width, height) = SizeFor(!IsFullScreen);
        SetMode(width, height, !IsFullScreen);
    }

    public void MoveToMonitor(int index)
    {
        using var displays = SDL_GetDisplays();
        if (displays == null || index < 0 || index >= displays.Count) return;
        var wasFullScreen = IsFullScreen;
        if (wasFullScreen) SDL_SetWindowFullscreen(window, false);
        var middle = (int)(SDL_WINDOWPOS_CENTERED_MASK | (uint)displays[index]);
        SDL_SetWindowPosition(window, middle, middle);
        SDL_SyncWindow(window);
        if (wasFullScreen) SDL_SetWindowFullscreen(window, true);
        SDL_SyncWindow(window);
        readSize();
    }

    /// <summary>From a place in the window, in its own units, to the view.</summary>
    public Vector2 ToView(float x, float y)
    {
        var density = SDL_GetWindowPixelDensity(window);
        return new Vector2(x * density - View.X, y * density - (pixelHeight - View.Y - View.Height)) / Scale;
    }

    /// <summary>What the window shows of this canvas, black bars included.</summary>
    /// <param name="part">3: a third as wide and high.</param>
    public PixelImage ReadPixels(Canvas canvas, int part = 1)
    {
        painter.Paint(canvas, new Viewport(View.X / part, View.Y / part, View.Width / part, View.Height / part));
        var (width, height) = (pixelWidth / part, pixelHeight / part);
        var rows = new byte[width * height * 4];
        fixed (byte* pixels = rows) Gl.ReadPixels(0, 0, (uint)width, (uint)height, PixelFormat.Rgba, PixelType.UnsignedByte, pixels);
        var image = new PixelImage(width, height);
        for (var y = 0; y < height; y++) rows.AsSpan((height - 1 - y) * width * 4, width * 4).CopyTo(image.Pixels.AsSpan(y * width * 4));
        for (var i = 3; i < image.Pixels.Length; i += 4) image.Pixels[i] = 255;
        return image;
    }

    public static void OpenAddress(string address)
    {
        if (!SDL_OpenURL(address)) Log.Tell($"Cannot open {address}: {SDL_GetError()}");
    }

    void remember()
    {
        if (!isRemembered) return;
        // a full screen does not say whether there is a maximised window behind it
        var wasMaximised = IsFullScreen ? lastSize != ownSize : isMaximised;
        WindowMemory.Write(new(ownSize.Width, ownSize.Height, IsFullScreen ? Width : 0, IsFullScreen ? Height : 0, wasMaximised));
    }

    public void Dispose()
    {
        remember();
        SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    internal void Show(Canvas canvas)
    {
        painter.Paint(canvas, View);
        SDL_GL_SwapWindow(window);
    }

    internal void Handle(in SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED or SDL_EventType.SDL_EVENT_WINDOW_RESIZED: readSize(); break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST or SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED: IsLeft = true; break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED: IsLeft = false; break;
        }
    }

    void readSize()
    {
        if (isOffscreen) return;
        int width, height;
        SDL_GetWindowSize(window, &width, &height);
        (Width, Height) = (width, height);
        if (!IsFullScreen) lastSize = (width, height);
        if (!IsFullScreen && !isMaximised) ownSize = (width, height);
        SDL_GetWindowSizeInPixels(window, &width, &height);
        (pixelWidth, pixelHeight) = (width, height);
        View = Fit(width, height);
    }

    void resizePicture(int width, int height)
    {
        _ = new PictureTarget(Gl, width, height);
        (Width, Height) = (pixelWidth, pixelHeight) = ownSize = lastSize = (width, height);
        View = Fit(width, height);
    }

    /// <summary>The largest view that fits, in the middle.</summary>
    internal static Viewport Fit(int width, int height)
    {
        var scale = Math.Min(width / (float)Canvas.WIDTH, height / (float)Canvas.HEIGHT);
        int viewWidth = Math.Max(1, (int)MathF.Round(Canvas.WIDTH * scale)), viewHeight = Math.Max(1, (int)MathF.Round(Canvas.HEIGHT * scale));
        return new Viewport((width - viewWidth) / 2, (height - viewHeight) / 2, viewWidth, viewHeight);
    }

    static Resolution toResolution(in SDL_DisplayMode mode) => new(mode.w, mode.h, (int)MathF.Round(mode.refresh_rate));
}
