/*
 * Starts this test program again as a child process, kills it while it saves, and checks what the
 * store holds afterwards. The environment variable tells the child which folder to use and makes
 * it save instead of test. The child reports each finished save on its standard output, and
 * RunAndKill returns the last number it read there. KillAgainAndAgain then opens the same store
 * and expects that number or a later one, with the text that belongs to it.
 */
using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Text;

namespace Drellix.Engine.Tests.Storage;

/// <summary>Real processes that save without end and are killed at any moment.</summary>
public class KillTests
{
    const string FolderVariable = "DRELLIX_TEST_SAVING";
    /// <summary>
    /// 8 lanes with 25 kills each make the 200 of the test's name.
    /// </summary>
    const int Lanes = 8, KillsPerLane = 25, TextLength = 100_000;

    [Fact]
    public async Task Killed_200_times_a_save_is_never_lost()
    {
        long start = Stopwatch.GetTimestamp();
        int[] saves = await Task.WhenAll(Enumerable.Range(0, Lanes).Select(lane => Task.Run(() => KillAgainAndAgain(new Random(lane)))));
        Assert.All(saves, count => Assert.True(count > KillsPerLane / 2, $"only {count} saves"));
        TestContext.Current.SendDiagnosticMessage($"{saves.Sum()} saves and {Lanes * KillsPerLane} kills "
            + $"in {Stopwatch.GetElapsedTime(start).TotalSeconds:0} s");
    }

    static int KillAgainAndAgain(Random random)
    {
        using var folder = new TestFolder();
        int saved = 0;
        for (int kill = 0; kill < KillsPerLane; kill++)
        {
            // A child killed before it reports anything yields 0, so the number known from earlier
            // rounds must remain the lower limit.
            saved = Math.Max(saved, RunAndKill(folder, random));
            using var store = folder.OpenStore();
            // The leading "0" turns a missing number into 0 and leaves others as they are: "012"
            // is read as 12.
            int found = int.Parse("0" + store.Get("number"));
            // More than the reported number may come back, because a child can die between
            // finishing a save and printing its line.
            Assert.True(found >= saved, $"Save {saved} was complete, but {found} came back.");
            Assert.Equal(TextOf(found), store.Get("text"));
            saved = found;
        }
        Assert.Empty(Directory.GetFiles(folder.Path, "*.damaged*"));
        return saved;
    }

    /// <summary>The last save that the process reported as complete.</summary>
    static int RunAndKill(TestFolder folder, Random random)
    {
        var info = new ProcessStartInfo("dotnet", ["exec", typeof(KillTests).Assembly.Location]) { RedirectStandardOutput = true };
        info.Environment[FolderVariable] = folder.Path;
        using var process = Process.Start(info)!;
        // The first line is the number the child loaded, so this waits until its store is open.
        int saved = int.Parse(process.StandardOutput.ReadLine() ?? "0");
        // Some die during their first save, which also makes the key; most later, so that every step of a save is hit.
        if (random.Next(5) > 0) saved = int.Parse(process.StandardOutput.ReadLine() ?? "0");
        var time = TimeSpan.FromMilliseconds(random.NextDouble() * 20);
        for (long start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start) < time;) Thread.SpinWait(100);
        process.Kill();
        // Lines printed before the kill may still wait in the pipe, and the last of them counts.
        while (process.StandardOutput.ReadLine() is { } line)
            if (int.TryParse(line, out int number)) saved = number;
        process.WaitForExit();
        return saved;
    }

    /// <summary>
    /// Neighbouring numbers get different letters, 27 for example gives 'b', so a number stored
    /// with the text of the save before it is noticed.
    /// </summary>
    static string TextOf(int number) => number == 0 ? "" : new string((char)('a' + number % 26), TextLength);

    /// <summary>The same program, started with the variable, is the one that saves.</summary>
    [ModuleInitializer]
    internal static void SaveWithoutEnd()
    {
        // Runs whenever the assembly is loaded, so without the variable it must return at once and
        // let the tests begin.
        if (Environment.GetEnvironmentVariable(FolderVariable) is not { } path) return;
        using var store = new EncryptedStore(Path.Combine(path, "game_state"), new StoreKey(Path.Combine(path, "store.key")));
        int saved = int.Parse("0" + store.Get("number"));
        Console.WriteLine(saved);
        for (int number = saved + 1; ; number++)
        {
            store.Set("number", Encoding.UTF8.GetBytes($"{number}"));
            store.Set("text", Encoding.UTF8.GetBytes(TextOf(number)));
            store.Save();
            if (store.Flush()) Console.WriteLine(number);
        }
    }
}
