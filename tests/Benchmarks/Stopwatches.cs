using System.Diagnostics;

namespace Drellix.Benchmarks;

/// <summary>
/// Medians of a call's time and of the memory that it takes: a busy machine, or a buffer that grows once, does not spoil them.
/// </summary>
static class Stopwatches
{
    public readonly record struct Figure(double Milliseconds, double Bytes);

    /// <summary>Measures several calls in turn, so that all of them meet the same machine.</summary>
    public static Figure[] Compare(int warmUp, int runs, params Action[] calls)
    {
        foreach (var call in calls)
            for (int i = 0; i < warmUp; i++) call();

        var times = Array.ConvertAll(calls, _ => new double[runs]);
        var bytes = Array.ConvertAll(calls, _ => new double[runs]);
        for (int run = 0; run < runs; run++)
        {
            for (int i = 0; i < calls.Length; i++)
            {
                long before = GC.GetAllocatedBytesForCurrentThread(), start = Stopwatch.GetTimestamp();
                calls[i]();
                times[i][run] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
                bytes[i][run] = GC.GetAllocatedBytesForCurrentThread() - before;
            }
        }
        return [.. calls.Select((_, i) => new Figure(Median(times[i]), Median(bytes[i])))];
    }

    /// <summary>Milliseconds of a single call.</summary>
    public static double Once(Action call)
    {
        long start = Stopwatch.GetTimestamp();
        call();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    static double Median(double[] values)
    {
        Array.Sort(values);
        return values[values.Length / 2];
    }
}
