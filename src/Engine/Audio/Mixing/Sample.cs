namespace Drellix.Engine.Audio.Mixing;

/// <summary>
/// Sound as the mixer plays it: 16 bits at <see cref="Rate"/>, one or two channels. A voice may start before the data is made;
/// it then waits for it.
/// </summary>
/// <param name="make">Fills it; called once, when it is first to be heard. Null for what is filled without being asked.</param>
public sealed class Sample(int channels, Action<Sample>? make = null)
{
    public const int Rate = 48000;

    /// <summary>Values that a wave has at least.</summary>
    public const int Shortest = 8;

    Action<Sample>? _make = make;
    volatile short[]? _data;

    public int Channels { get; } = channels;

    /// <summary>Channels take turns; null until made.</summary>
    public short[]? Data => _data;

    internal void Order() => Interlocked.Exchange(ref _make, null)?.Invoke(this);

    public void Fill(ReadOnlySpan<float> values)
    {
        var data = new short[values.Length];
        for (int i = 0; i < data.Length; i++) data[i] = (short)MathF.Round(Math.Clamp(values[i], -1, 1) * short.MaxValue);
        _data = data;
    }
}
