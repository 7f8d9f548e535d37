namespace Drellix.Engine.Rendering;

/// <summary>
/// Shakes of the picture, on game time. They add up and never move the camera itself, so that aiming stays calm.
/// </summary>
public sealed class CameraShakes
{
    /// <summary>More at once cannot be told apart.</summary>
    const int Most = 12;

    /// <summary>No shake moves the picture further than this, in world units and degrees.</summary>
    const float MostMove = 1.2f, MostTurn = 4;

    readonly Shake[] _running = new Shake[Most];
    readonly World _world;
    int _count;

    internal CameraShakes(World world)
    {
        _world = world;
        world.Loop.During(FramePhase.Cameras, Advance);
    }

    /// <summary>0 for players who get dizzy, 1 for all of it.</summary>
    public float Share { get; set; } = 1;

    /// <summary>Along right, up and forward of the camera, in world units.</summary>
    public Vector3 Move { get; private set; }

    /// <summary>Degrees about right, up and forward of the camera.</summary>
    public Vector3 Turn { get; private set; }

    /// <summary>The usual short shake in all directions.</summary>
    /// <param name="frequency">Swings in a second, counted in both directions.</param>
    /// <param name="bounces">Swings until it rests.</param>
    public void Short3D(float strength = 0.3f, float frequency = 25, int bounces = 5) =>
        Start(new Vector3(strength, strength, strength * 0.4f), new Vector3(strength, strength, strength) * 1.2f,
            bounces / MathF.Max(frequency, 0.1f), frequency);

    /// <summary>Stays in the plane of the picture.</summary>
    /// <param name="position">World units.</param>
    /// <param name="rotation">Degrees.</param>
    public void Short2D(float position = 0.08f, float rotation = 0.1f, float frequency = 25, int bounces = 5) =>
        Start(new Vector3(position, position, 0), new Vector3(0, 0, rotation), bounces / MathF.Max(frequency, 0.1f), frequency);

    /// <summary>A long rumble that fades.</summary>
    public void Explosion(float strength = 1, float seconds = 1) =>
        Start(new Vector3(strength, strength, strength * 0.5f) * 0.4f, new Vector3(strength), seconds, 18);

    void Start(Vector3 move, Vector3 turn, float seconds, float frequency)
    {
        if (seconds <= 0 || Share <= 0) return;
        int at = _count < Most ? _count++ : 0;
        var random = _seeds.Next();
        _running[at] = new Shake { Move = move, Turn = turn, Seconds = seconds, Frequency = frequency, Phase = random * MathF.Tau };
    }

    /// <summary>Not the game's source of chance: whether something shakes must never change how a run goes.</summary>
    readonly Scatter _seeds = new(1);

    void Advance()
    {
        Move = Turn = default;
        float delta = _world.Time.Delta;
        for (int i = _count - 1; i >= 0; i--)
        {
            ref var shake = ref _running[i];
            shake.Age += delta;
            if (shake.Age >= shake.Seconds)
            {
                shake = _running[--_count];
                continue;
            }
            float left = 1 - shake.Age / shake.Seconds, swing = shake.Age * shake.Frequency * MathF.PI;
            var wave = new Vector3(MathF.Sin(swing + shake.Phase), MathF.Sin(swing * 1.13f + shake.Phase * 2.1f),
                MathF.Sin(swing * 0.91f + shake.Phase * 3.7f));
            Move += shake.Move * wave * (left * left * Share);
            Turn += shake.Turn * wave * (left * left * Share);
        }
        Move = Vector3.Clamp(Move, new Vector3(-MostMove), new Vector3(MostMove));
        Turn = Vector3.Clamp(Turn, new Vector3(-MostTurn), new Vector3(MostTurn));
    }

    struct Shake
    {
        public Vector3 Move, Turn;
        public float Seconds, Frequency, Phase, Age;
    }
}
