using System.ComponentModel;
using System.Diagnostics;

namespace Drellix.Desktop.Tools;

/// <summary>
/// Shows a notice through what each system has. What the notice says is handed over beside the command and is never a part of it.
/// </summary>
public static class DesktopNotices
{
    const string Service = "org.freedesktop.Notifications", Title = "DRELLIX_NOTICE_TITLE", Text = "DRELLIX_NOTICE_TEXT";

    /// <summary>Windows shows notices only of programs that it knows, so this one comes from its shell.</summary>
    const string Toast = $$"""
        $manager = [Windows.UI.Notifications.ToastNotificationManager, Windows.UI.Notifications, ContentType = WindowsRuntime]
        $toast = $manager::GetTemplateContent([Windows.UI.Notifications.ToastTemplateType]::ToastText02)
        $lines = $toast.GetElementsByTagName('text')
        $null = $lines.Item(0).AppendChild($toast.CreateTextNode($env:{{Title}}))
        $null = $lines.Item(1).AppendChild($toast.CreateTextNode($env:{{Text}}))
        $shell = '{1AC14E77-02E7-4E5D-B744-2EB1AE5198B7}\WindowsPowerShell\v1.0\powershell.exe'
        $manager::CreateToastNotifier($shell).Show([Windows.UI.Notifications.ToastNotification]::new($toast))
        """;

    public static Action<string, string>? Find()
    {
        if (OperatingSystem.IsLinux()) return static (title, text) => Start(OnLinux(title, text));
        if (OperatingSystem.IsWindows()) return static (title, text) => Start(OnWindows(title, text));
        if (OperatingSystem.IsMacOS()) return static (title, text) => Start(OnMac(title, text));
        return null;
    }

    /// <summary>The notification service that Linux desktops share.</summary>
    public static ProcessStartInfo OnLinux(string title, string text)
    {
        // Name, notice to replace, icon, title, text, no buttons, no hints, and as long as the desktop likes.
        string[] notice = ["Drellix Blitz", "0", "", title, WithoutMarks(text), "0", "0", "-1"];
        return new("busctl", ["--user", "call", "--", Service, "/org/freedesktop/Notifications", Service, "Notify", "susssasa{sv}i", .. notice]);
    }

    public static ProcessStartInfo OnWindows(string title, string text) =>
        new("powershell", ["-NoProfile", "-NonInteractive", "-Command", Toast]) { Environment = { [Title] = title, [Text] = text } };

    public static ProcessStartInfo OnMac(string title, string text) => new("osascript",
        ["-e", "on run notice", "-e", "display notification (item 2 of notice) with title (item 1 of notice)", "-e", "end run", title, text]);

    static void Start(ProcessStartInfo call)
    {
        (call.RedirectStandardOutput, call.RedirectStandardError, call.CreateNoWindow) = (true, true, true);
        try
        {
            Process.Start(call)?.Dispose();
        }
        catch (Win32Exception)
        {
            Log.Warning($"Notices need the program {call.FileName}, which this system has not.");
        }
    }

    /// <summary>Linux desktops read a text like a page of the web.</summary>
    static string WithoutMarks(string text) => text.Replace("&", "&amp;").Replace("<", "&lt;").Replace(">", "&gt;");
}
