using Drellix.Desktop.Windowing;

namespace Drellix.Benchmarks;

/// <summary>
/// The window of all benchmarks, open until the program ends. A virtual display begins anew when its last window closes, and turns away
/// whoever wants to open one meanwhile.
/// </summary>
static class SharedWindow
{
    static Window? _window;

    /// <summary>A machine without a display has no window to measure.</summary>
    public static bool IsPossible => !OperatingSystem.IsLinux() || !string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY"));

    public static Window Open() => _window ??= new Window("Benchmark", (720, 1280));

    public static void Close() => _window?.Dispose();
}
