namespace Drellix.Engine.Tests;

static class Allocations
{
    const int Tries = 5;

    /// <summary>
    /// Steady work takes no memory. A collection caused by a test on another thread writes off this thread's open buffer,
    /// which looks like an allocation; so one clean run is enough, and work that does allocate never has one.
    /// </summary>
    public static void AssertNone(Action work)
    {
        long least = long.MaxValue;
        for (int i = 0; i < Tries && least > 0; i++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            work();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        Assert.Equal(0, least);
    }
}
