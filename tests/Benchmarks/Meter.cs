using System.Diagnostics;

namespace Drellix.Benchmarks;

/// <summary>Notes what work costs between its beginning and its end, whoever calls it. It makes no garbage of its own.</summary>
/// <param name="most">Runs beyond these are not noted.</param>
sealed class Meter(int most)
{
    readonly double[] _times = new double[most], _bytes = new double[most];
    int _count;
    long _allocated, _start;

    public Stopwatches.Figure Figure
    {
        get
        {
            var (times, bytes) = (_times[.._count], _bytes[.._count]);
            return new Stopwatches.Figure(Median(times), Median(bytes), bytes.Average(), bytes.Average(Math.Sign));
        }
    }

    public void Begin() => (_allocated, _start) = (GC.GetAllocatedBytesForCurrentThread(), Stopwatch.GetTimestamp());

    public void End()
    {
        if (_count == most) return;
        _times[_count] = Stopwatch.GetElapsedTime(_start).TotalMilliseconds;
        _bytes[_count++] = GC.GetAllocatedBytesForCurrentThread() - _allocated;
    }

    static double Median(double[] values)
    {
        Array.Sort(values);
        return values[values.Length / 2];
    }
}
