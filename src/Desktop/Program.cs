using Drellix.Desktop.Driving;
using Drellix.Desktop.Tools;
using Drellix.Desktop.Windowing;

namespace Drellix.Desktop;

public static class Program
{
    public static int Main(string[] arguments)
    {
        try
        {
            var options = Options.Read(arguments);
            if (options.ChecksContent) return ContentReport.Check(options);
            if (options.Describe is { } name) return ContentReport.Describe(name);
            if (options.Server is { } address) Environment.SetEnvironmentVariable("DRELLIX_SERVER_ADDRESS", address);
            using var host = new Host(options);
            return host.Run();
        }
        catch (Exception error) when (error is OptionException or NoWindowException or ScriptException)
        {
            Console.Error.WriteLine(error.Message);
            return 1;
        }
    }
}
