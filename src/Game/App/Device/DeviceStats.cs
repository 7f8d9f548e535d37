namespace Drellix.Game.App.Device;

/// <summary>How strong the machine is, by its memory in megabytes.</summary>
public static class DeviceStats
{
    const int SYSTEM_MEMORY_THRESHOLD = 1500, GRAPHIC_MEMORY_THRESHOLD = 750;

    public static bool IsLowerEnd { get; private set; }

    public static int GetSystemMemorySize() => (int)Math.Min(int.MaxValue, GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);

    /// <summary>0 for a strong machine.</summary>
    /// <param name="graphicMemory">0 when it is not known, which counts as enough.</param>
    public static int Tier(int systemMemory, int graphicMemory = 0)
    {
        if (graphicMemory is >= 1 and < GRAPHIC_MEMORY_THRESHOLD) return 2;
        return systemMemory is >= 1 and < SYSTEM_MEMORY_THRESHOLD ? 1 : 0;
    }

    public static void Specs() => IsLowerEnd = Tier(GetSystemMemorySize()) > 0;
}
