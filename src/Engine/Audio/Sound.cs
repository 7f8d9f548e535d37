namespace Drellix.Engine.Audio;

/// <summary>A short sound as a mix of layers. It is made when it is first needed.</summary>
public sealed class Sound
{
    [Setting] string _name = "";

    [Setting("Share of full loudness")]
    float _volume = 1;

    [Setting("Share by which the pitch changes at random each time")]
    float _vary;

    [Setting("How many may be heard at once; a new one then ends the oldest")]
    int _voices = 8;

    [Setting("Seconds within which several count as one: the loudest is heard. For what comes in waves")]
    float _apart;

    [Setting("How hard the layers are pressed together: 1 is clean, 4 is an explosion")]
    float _drive = 1.2f;

    [Setting("Goes on until it is stopped; a layer as long as the sound has no beginning and no end")]
    bool _loop;

    [Setting("Made when it is first heard, not when the game starts")]
    bool _late;

    [Setting] SoundLayer[] _layers = [];

    public string Name => _name;

    public float Volume => _volume;

    public float Vary => _vary;

    public int Voices => Math.Max(1, _voices);

    public float Apart => _apart;

    public bool Loops => _loop;

    internal bool IsLate => _late;

    internal float Drive => _drive;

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
