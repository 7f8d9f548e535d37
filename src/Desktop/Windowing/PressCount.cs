using System.Runtime.InteropServices;

namespace Drellix.Desktop.Windowing;

/// <summary>
/// Counts how often one of the two main buttons of the mouse went down, wherever that was. The graphics library only tells how they
/// stand at each frame, so it misses a click between two. The system counts the buttons as they are built, before it swaps them for a
/// left-hander. Where it cannot be asked, nothing is counted.
/// </summary>
sealed class PressCount : IDisposable
{
    /// <summary>As Windows numbers its keys, and as X numbers its buttons: the second one there is the wheel.</summary>
    const int LeftKey = 1, RightKey = 2, LeftButton = 1, RightButton = 3;

    readonly nint _display;

    public PressCount()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            _display = XOpenDisplay(0);
            if (_display != 0) Listen();
        }
        catch (Exception error) when (error is DllNotFoundException or EntryPointNotFoundException)
        {
            Log.Info($"Clicks within one frame may be lost: {error.Message.Split('\n')[0]}");
        }
    }

    /// <summary>Presses since the last call.</summary>
    public int Take()
    {
        if (OperatingSystem.IsWindows()) return (GetAsyncKeyState(LeftKey) & 1) + (GetAsyncKeyState(RightKey) & 1);
        int count = 0;
        while (_display != 0 && XPending(_display) > 0)
        {
            XNextEvent(_display, out var read);
            if (read.Type != GenericEvent || XGetEventData(_display, ref read) == 0) continue;
            if (read.Kind == RawButtonPress && Marshal.PtrToStructure<RawEvent>(read.Data).Button is LeftButton or RightButton) count++;
            XFreeEventData(_display, ref read);
        }
        return count;
    }

    public void Dispose()
    {
        if (_display != 0) _ = XCloseDisplay(_display);
    }

    unsafe void Listen()
    {
        int major = 2, minor = 0;
        if (XIQueryVersion(_display, ref major, ref minor) != 0) return;
        byte* kinds = stackalloc byte[RawButtonPress / 8 + 1];
        kinds[RawButtonPress / 8] = 1 << RawButtonPress % 8;
        var mask = new EventMask { Device = AllMasterDevices, Length = RawButtonPress / 8 + 1, Kinds = (nint)kinds };
        _ = XISelectEvents(_display, XDefaultRootWindow(_display), ref mask, 1);
        _ = XFlush(_display);
    }

    // The events of the X server, as its libraries lay them out.
    const int GenericEvent = 35, RawButtonPress = 15, AllMasterDevices = 1;

    [StructLayout(LayoutKind.Sequential)]
    struct EventMask
    {
        public int Device, Length;
        public nint Kinds;
    }

    /// <summary>Any event; those of other types only need the room.</summary>
    [StructLayout(LayoutKind.Sequential, Size = 192)]
    struct AnyEvent
    {
        public int Type;
        public nint Serial;
        public int IsSent;
        public nint Display;
        public int Extension, Kind;
        public uint Cookie;
        public nint Data;
    }

    [StructLayout(LayoutKind.Sequential)]
    struct RawEvent
    {
        public int Type;
        public nint Serial;
        public int IsSent;
        public nint Display;
        public int Extension, Kind;
        public nint Time;
        public int Device, Source, Button;
    }

#pragma warning disable SYSLIB1054
    [DllImport("libX11.so.6")]
    static extern nint XOpenDisplay(nint name);

    [DllImport("libX11.so.6")]
    static extern int XCloseDisplay(nint display);

    [DllImport("libX11.so.6")]
    static extern nint XDefaultRootWindow(nint display);

    [DllImport("libX11.so.6")]
    static extern int XFlush(nint display);

    [DllImport("libX11.so.6")]
    static extern int XPending(nint display);

    [DllImport("libX11.so.6")]
    static extern int XNextEvent(nint display, out AnyEvent read);

    [DllImport("libX11.so.6")]
    static extern int XGetEventData(nint display, ref AnyEvent read);

    [DllImport("libX11.so.6")]
    static extern void XFreeEventData(nint display, ref AnyEvent read);

    [DllImport("libXi.so.6")]
    static extern int XIQueryVersion(nint display, ref int major, ref int minor);

    [DllImport("libXi.so.6")]
    static extern int XISelectEvents(nint display, nint window, ref EventMask mask, int count);

    [DllImport("user32")]
    static extern short GetAsyncKeyState(int key);
#pragma warning restore SYSLIB1054
}
