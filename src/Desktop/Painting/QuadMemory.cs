using System.Runtime.InteropServices;

namespace Drellix.Desktop.Painting;

/// <summary>Remembers the quads of one picture, and tells whether another one is the same.</summary>
sealed class QuadMemory
{
    QuadVertex[] _corners = [];

    /// <summary>Of the corners that are remembered; below 0 before the first picture.</summary>
    int _count = -1;

    int _look;

    /// <param name="look">A number for what corners don't tell: their textures and cuts.</param>
    public void Keep(ReadOnlySpan<QuadVertex> corners, int look)
    {
        if (_corners.Length < corners.Length) _corners = new QuadVertex[BitOperations.RoundUpToPowerOf2((uint)corners.Length)];
        corners.CopyTo(_corners);
        _count = corners.Length;
        _look = look;
    }

    public bool Is(ReadOnlySpan<QuadVertex> corners, int look)
    {
        if (corners.Length != _count || look != _look) return false;
        return MemoryMarshal.AsBytes(corners).SequenceEqual(MemoryMarshal.AsBytes(_corners.AsSpan(0, _count)));
    }
}
