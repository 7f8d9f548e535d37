/*
 * Checks that a log file exists only for a run with trouble, and that quiet runs keep the last
 * troubled log under ".old".
 */
using Drellix.Engine.Tests.Storage;

namespace Drellix.Engine.Tests.Logging;

public class LogFileTests
{
    [Fact]
    public void A_run_without_trouble_leaves_only_the_log_of_the_last_one_that_had_some()
    {
        using var folder = new TestFolder();
        string path = folder["log.txt"];
        new LogFile(path).Write(new LogLine(LogLevel.Error, "It broke."));
        Assert.Contains("It broke.", File.ReadAllText(path));

        // Each new LogFile stands for a run. The second quiet run shows that ".old" outlives a run
        // with no log to move.
        for (int run = 0; run < 2; run++) new LogFile(path).Write(new LogLine(LogLevel.Info, "All is well."));
        Assert.False(File.Exists(path));
        Assert.Contains("It broke.", File.ReadAllText(path + ".old"));
    }
}
