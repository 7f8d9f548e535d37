/*
 * Mixes data into one running number, eight bytes at a time, so the order and split of calls
 * matter.
 */
using System.Runtime.InteropServices;

namespace Drellix.Desktop.Drawing;

/// <summary>A number for a lot of data, the same for the same data.</summary>
public struct Fingerprint
{
    const ulong Factor = 0x9E3779B97F4A7C15;

    ulong _value;

    public readonly long Value => (long)_value;

    public void Add<T>(T value) where T : unmanaged => Add(MemoryMarshal.AsBytes(new ReadOnlySpan<T>(in value)));

    public void Add(ReadOnlySpan<byte> data)
    {
        var words = MemoryMarshal.Cast<byte, ulong>(data);
        foreach (ulong word in words) Add(word);
        // Up to seven bytes remain: 12 make one word and four single steps.
        foreach (byte rest in data[(words.Length * sizeof(ulong))..]) Add((ulong)rest);
    }

    /// <summary>
    /// Multiplying carries bits only upwards; rotating brings high ones down for the next word.
    /// </summary>
    void Add(ulong word) => _value = ulong.RotateLeft((_value ^ word) * Factor, 29);
}
