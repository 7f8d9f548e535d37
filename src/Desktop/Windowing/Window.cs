using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Drellix.Desktop.Windowing;

/// <summary>The one window of the program: resizable, with the canvas letterboxed in its middle.</summary>
public sealed class Window : IDisposable
{
    /// <summary>Share of the display's height that a new window takes; the rest is for the system's bars.</summary>
    const float ShareOfDisplay = 0.88f;

    /// <summary>Pixels that those bars take at least where the system does not enlarge; at 200 % they take twice as many.</summary>
    const float Bars = 100;

    /// <summary>Without a display or a driver the library reports one of these and then crashes: interface, version, format, platform missing.</summary>
    static readonly string[] _fatalErrors = ["65542", "65543", "65545", "65550", "WGL: Failed", "Failed to initialize GLFW"];

    /// <summary>Where Linux shows its graphics cards, one of them that of a host around it.</summary>
    static readonly string[] _cards = ["/dev/dri", "/dev/nvidiactl", "/dev/dxg"];

    static bool _isOpen;

    /// <param name="isSmooth">Smooths the edges of models also where no graphics card draws.</param>
    public Window(string title, (int Width, int Height)? size, bool isSmooth = false)
    {
        if (OperatingSystem.IsLinux() && string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY")))
            throw new NoWindowException("The game needs a display: DISPLAY is not set.");
        IsSmooth = isSmooth || HasGraphicsCard;
        Open(title, size ?? (540, 960));
        if (size is null) FitDisplay();
        Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
        Raylib.SetExitKey(KeyboardKey.Null);
        Update();
    }

    /// <summary>Edges of models are smoothed.</summary>
    public static bool IsSmooth { get; private set; }

    public Viewport Viewport { get; private set; }

    public bool IsClosing => Raylib.WindowShouldClose();

    public bool IsMinimised => Raylib.IsWindowMinimized();

    /// <summary>Pictures a second.</summary>
    public int DisplayRate => Raylib.GetMonitorRefreshRate(Raylib.GetCurrentMonitor());

    public bool HasFocus => Raylib.IsWindowFocused();

    /// <summary>Place of the mouse in canvas units from the lower left corner, y up.</summary>
    public Vector2 Pointer
    {
        get
        {
            // Some systems count the mouse in larger units than pixels.
            var pixels = Raylib.GetMousePosition() * new Vector2(Viewport.WindowWidth, Viewport.WindowHeight)
                / new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
            return Viewport.ToScreen(pixels);
        }
    }

    /// <summary>Else the processor draws, and several samples for each pixel would cost it about as much as all the rest.</summary>
    public static readonly bool HasGraphicsCard = !OperatingSystem.IsLinux() || Array.Exists(_cards, Path.Exists);

    /// <summary>Follows a change of the window's size.</summary>
    public void Update() => Viewport = Viewport.Fit(Math.Max(1, Raylib.GetRenderWidth()), Math.Max(1, Raylib.GetRenderHeight()));

    /// <summary>The player is done with it.</summary>
    public void Hide() => Raylib.SetWindowState(ConfigFlags.HiddenWindow);

    public void Dispose()
    {
        Raylib.CloseWindow();
        // The next one may find no display any more.
        _isOpen = false;
    }

    static unsafe void Open(string title, (int Width, int Height) size)
    {
        try
        {
            Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
            Raylib.SetTraceLogCallback(&Hear);
            // Without the last one a minimised window hears nothing until it is called back, and nobody could be told anything.
            var flags = ConfigFlags.ResizableWindow | ConfigFlags.HiddenWindow | ConfigFlags.AlwaysRunWindow;
            if (IsSmooth) flags |= ConfigFlags.Msaa4xHint;
            // Elsewhere a window is measured in real pixels anyway.
            if (OperatingSystem.IsMacOS()) flags |= ConfigFlags.HighDpiWindow;
            Raylib.SetConfigFlags(flags);
            Raylib.InitWindow(size.Width, size.Height, title);
        }
        catch (DllNotFoundException error)
        {
            throw new NoWindowException($"The game cannot load its graphics library: {error.Message.Split('\n')[0]}");
        }
        if (!Raylib.IsWindowReady()) throw new NoWindowException("The game cannot open a window: no graphics driver answers.");
        _isOpen = true;
    }

    static void FitDisplay()
    {
        int display = Raylib.GetCurrentMonitor();
        int width = Raylib.GetMonitorWidth(display), height = Raylib.GetMonitorHeight(display);
        if (width <= 0 || height <= 0) return;
        float room = MathF.Min(height * ShareOfDisplay, height - Bars * Raylib.GetWindowScaleDPI().Y);
        var place = Viewport.Fit((int)(width * ShareOfDisplay), (int)room);
        Raylib.SetWindowSize(place.Width, place.Height);
        var corner = Raylib.GetMonitorPosition(display);
        Raylib.SetWindowPosition((int)corner.X + (width - place.Width) / 2, (int)corner.Y + (height - place.Height) / 2);
    }

    /// <summary>Errors of the graphics library. An exception cannot pass through it, so the program ends here when it must.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static unsafe void Hear(int level, sbyte* text, sbyte* arguments)
    {
        string line = Raylib_cs.Logging.GetLogMessage((IntPtr)text, (IntPtr)arguments);
        if (!_isOpen && Array.Exists(_fatalErrors, line.Contains))
        {
            Program.Complain($"The game cannot open a window: {line.Split("Description: ")[^1].Trim(' ', '.', '\r', '\n')}.");
            Environment.Exit(1);
        }
        if (_isOpen) Log.Warning(line);
    }
}

/// <summary>There is no display or no graphics driver; the message says which, in one line.</summary>
public sealed class NoWindowException(string message) : Exception(message);
