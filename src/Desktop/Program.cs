/*
 * Starts the program: reads the options, then either does one content task and returns its exit
 * code, or runs the host until it ends. The console is dealt with first, because Complain needs to
 * know whether a message must go to a box as well. Expected failures end as a message and exit
 * code 1; other exceptions pass through.
 */
using System.Runtime.InteropServices;
using Drellix.Desktop.Driving;
using Drellix.Desktop.Tools;
using Drellix.Desktop.Windowing;

namespace Drellix.Desktop;

public static class Program
{
    /// <summary>
    /// Set once at the start of Main, and read by Complain.
    /// </summary>
    static bool _hasLeftConsole;

    public static int Main(string[] arguments)
    {
        LeaveOwnConsole();
        try
        {
            var options = Options.Read(arguments);
            if (options.NeedsHelp)
            {
                Console.WriteLine(Options.Help);
                return 0;
            }
            if (options.ChecksContent) return ContentReport.Check(options);
            if (options.TidiesContent) return ContentReport.Tidy(options);
            if (options.Describe is { } name) return ContentReport.Describe(name, options);
            if (options.NewTerm is var (file, term, text)) return NewTerm.Write(WorldSetup.FindContent(options), file, term, text);
            // Set before the host is made, so that whatever reads the variable from there on finds
            // the address.
            if (options.Server is { } address) Environment.SetEnvironmentVariable("DRELLIX_SERVER_ADDRESS", address);
            NativeHeap.Limit();
            // Leaving the block disposes of the host before the catch body runs, so a message box
            // appears only after that.
            using var host = new Host(options);
            return host.Run();
        }
        catch (Exception error) when (error is OptionException or NoWindowException or ScriptException)
        {
            Complain(error.Message);
            return 1;
        }
    }

    /// <summary>Says why the game cannot go on, in a window where there is no console.</summary>
    public static void Complain(string message)
    {
        Console.Error.WriteLine(message);
        if (_hasLeftConsole) _ = MessageBoxW(0, message, "Drellix Blitz", 0);
    }

    /// <summary>A double click on Windows opens a console for this program alone, which would stand beside the game.</summary>
    static void LeaveOwnConsole() =>
        _hasLeftConsole = OperatingSystem.IsWindows() && GetConsoleProcessList(out _, 1) == 1 && FreeConsole() != 0;

#pragma warning disable SYSLIB1054
    /// <summary>
    /// Returns how many processes share the console, even if the list has room for fewer. Started
    /// from a shell, the shell counts too, so the result is above 1 and the console stays.
    /// </summary>
    [DllImport("kernel32")]
    static extern uint GetConsoleProcessList(out uint processes, uint room);

    [DllImport("kernel32")]
    static extern int FreeConsole();

    [DllImport("user32", CharSet = CharSet.Unicode)]
    static extern int MessageBoxW(nint owner, string text, string title, uint kind);
#pragma warning restore SYSLIB1054
}
