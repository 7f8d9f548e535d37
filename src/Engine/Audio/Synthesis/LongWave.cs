using System.Runtime.InteropServices;

namespace Drellix.Engine.Audio.Synthesis;

/// <summary>
/// Room for minutes of sound while they are put together. It lies outside the managed heap, which would keep so large a piece
/// long after its use.
/// </summary>
sealed unsafe class LongWave(int length) : IDisposable
{
    float* _values = (float*)NativeMemory.AllocZeroed((nuint)length, sizeof(float));

    /// <summary>Silence at first.</summary>
    public Span<float> Values => new(_values, _values is null ? 0 : length);

    public void Dispose()
    {
        NativeMemory.Free(_values);
        _values = null;
    }
}
