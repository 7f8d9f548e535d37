/*
 * Checks that the words of a notice reach the notifying program of each system as plain data. A
 * call with awkward words is compared with one with harmless words, and the two may differ in
 * nothing but the words themselves.
 */
using System.Diagnostics;
using Drellix.Desktop.Tools;

namespace Drellix.Desktop.Tests.Tools;

public sealed class DesktopNoticesTests
{
    const string Title = "\"; $(reboot) '", Text = "' & `reboot` | item 1";

    /// <summary>What starts is the same whatever a notice says, and its words arrive whole.</summary>
    [Theory]
    [InlineData("busctl", "' &amp; `reboot` | item 1")]
    [InlineData("powershell", Text)]
    [InlineData("osascript", Text)]
    public void The_words_of_a_notice_are_no_part_of_a_command(string program, string shown)
    {
        Func<string, string, ProcessStartInfo> make =
            program == "busctl" ? DesktopNotices.OnLinux : program == "powershell" ? DesktopNotices.OnWindows : DesktopNotices.OnMac;
        var (call, other) = (make(Title, Text), make("title", "text"));
        Assert.Equal((program, false), (call.FileName, call.UseShellExecute));
        // Words built into a longer argument would leave that whole argument here, and the
        // comparison would fail.
        string[] words = [.. call.ArgumentList.Except(other.ArgumentList), .. call.Environment.Values.Except(other.Environment.Values)!];
        Assert.Equal([Title, shown], words);
    }
}
