namespace Drellix.Engine.Tests;

static class Garbage
{
    const int Rounds = 8;

    /// <summary>
    /// Fails when work that is warm leaves garbage in every round. A single round may: the runtime compiles hot code anew and
    /// lists grow once more.
    /// </summary>
    public static void ExpectNone(Action work)
    {
        long least = long.MaxValue;
        for (int i = 0; i < Rounds && least > 0; i++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            work();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        Assert.Equal(0, least);
    }
}
