using System.Runtime.InteropServices;

namespace Drellix.Desktop.Tools;

/// <summary>The memory of the libraries: pictures, shaders, and what a long piece of music is put together in.</summary>
static unsafe class NativeHeap
{
    /// <summary>Numbers of two settings of the system's C library.</summary>
    const int KeptAtTheEnd = -1, SizeOfItsOwn = -3;

    /// <summary>In bytes.</summary>
    const int Large = 1 << 20, Spare = 4 << 20;

    /// <summary>
    /// Linux learns from each large piece that is given back to keep the next ones for later, which adds up to tens of megabytes. With fixed
    /// limits it never begins to.
    /// </summary>
    public static void Limit()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libc.so.6", out nint library)) return;
        if (!NativeLibrary.TryGetExport(library, "mallopt", out nint set)) return;
        var change = (delegate* unmanaged[Cdecl]<int, int, int>)set;
        change(SizeOfItsOwn, Large);
        change(KeptAtTheEnd, Spare);
    }
}
