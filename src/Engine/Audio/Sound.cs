namespace Drellix.Engine.Audio;

/// <summary>A short sound as a mix of layers. It is made when it is first needed.</summary>
public sealed class Sound
{
    [Setting] public string Name { get; private set; } = "";

    [Setting("Share of full loudness")] public float Volume { get; private set; } = 1;

    [Setting("Share by which the pitch changes at random each time")] public float Vary { get; private set; }

    [Setting("How many may be heard at once; a new one then ends the oldest")]
    int _voices = 8;

    /// <summary>Without it equal waves would add up to one that presses all other sounds down.</summary>
    [Setting("Seconds: of those that begin closer together only the loudest is heard")] public float Apart { get; private set; } = 0.02f;

    [Setting("How hard the layers are pressed together: 1 is clean, 4 is an explosion")] internal float Drive { get; private set; } = 1.2f;

    [Setting("Goes on until it is stopped; a layer as long as the sound has no beginning and no end")]
    bool _loop;

    [Setting("Made when it is first heard, not when the game starts")]
    bool _late;

    [Setting] SoundLayer[] _layers = [];

    public int Voices => Math.Max(1, _voices);

    public bool Loops => _loop;

    internal bool IsLate => _late;

    /// <summary>Seconds at normal pitch.</summary>
    public float Length
    {
        get
        {
            float end = 0;
            foreach (var layer in _layers) end = MathF.Max(end, layer.End);
            return end;
        }
    }

    internal IReadOnlyList<SoundLayer> Layers => _layers;
}
