using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Drellix.Benchmarks;

/// <summary>
/// Medians of a call's time and of the memory that it takes: a busy machine, or a buffer that grows once, does not spoil them.
/// </summary>
static class Stopwatches
{
    /// <param name="MeanBytes">What the median hides: the garbage of a few calls, spread over all.</param>
    /// <param name="Littering">Share of the calls that took memory at all.</param>
    public readonly record struct Figure(double Milliseconds, double Bytes, double MeanBytes, double Littering)
    {
        public string Garbage => $"{Bytes,7:0} bytes, {MeanBytes:0} on average in {Littering:0.0 %} of the calls";
    }

    /// <summary>Number of the system's clock for a single thread.</summary>
    const int ThreadClock = 3;

    readonly record struct SystemTime(long Seconds, long Nanoseconds);

    [DllImport("libc")]
    static extern int clock_gettime(int clock, out SystemTime time);

    /// <summary>Measures several calls in turn, so that all of them meet the same machine.</summary>
    public static Figure[] Compare(int warmUp, int runs, params Action[] calls)
    {
        for (int i = 0; i < warmUp; i++)
            foreach (var call in calls) call();

        var meters = Array.ConvertAll(calls, _ => new Meter(runs));
        for (int run = 0; run < runs; run++)
        {
            for (int i = 0; i < calls.Length; i++)
            {
                meters[i].Begin();
                calls[i]();
                meters[i].End();
            }
        }
        return Array.ConvertAll(meters, static meter => meter.Figure);
    }

    /// <summary>Milliseconds of a single call.</summary>
    public static double Once(Action call)
    {
        long start = Stopwatch.GetTimestamp();
        call();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>Milliseconds for which a call keeps this thread at work, whoever else uses the machine.</summary>
    public static double OnThread(Action call)
    {
        double before = ThreadTime();
        call();
        return ThreadTime() - before;
    }

    static double ThreadTime()
    {
        if (!OperatingSystem.IsLinux() || clock_gettime(ThreadClock, out var time) != 0) return Stopwatch.GetTimestamp() * 1000.0 / Stopwatch.Frequency;
        return time.Seconds * 1000.0 + time.Nanoseconds / 1e6;
    }
}
