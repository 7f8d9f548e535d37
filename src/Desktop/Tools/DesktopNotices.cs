using System.ComponentModel;
using System.Diagnostics;

namespace Drellix.Desktop.Tools;

/// <summary>Shows a notice through the notification service that Linux desktops share. Other systems keep none for us.</summary>
public static class DesktopNotices
{
    const string Caller = "busctl", Service = "org.freedesktop.Notifications";

    public static Action<string, string>? Find() => OperatingSystem.IsLinux() ? Show : null;

    static void Show(string title, string text)
    {
        // Name, notice to replace, icon, title, text, no buttons, no hints, and as long as the desktop likes.
        string[] notice = ["Drellix Blitz", "0", "", title, WithoutMarks(text), "0", "0", "-1"];
        string[] call = ["--user", "call", "--", Service, "/org/freedesktop/Notifications", Service, "Notify", "susssasa{sv}i", .. notice];
        try
        {
            Process.Start(new ProcessStartInfo(Caller, call) { RedirectStandardOutput = true, RedirectStandardError = true })?.Dispose();
        }
        catch (Win32Exception)
        {
            Log.Warning($"Notices need the program {Caller}, which this system has not.");
        }
    }

    /// <summary>Desktops read a text like a page of the web.</summary>
    static string WithoutMarks(string text) => text.Replace("&", "&amp;").Replace("<", "&lt;").Replace(">", "&gt;");
}
