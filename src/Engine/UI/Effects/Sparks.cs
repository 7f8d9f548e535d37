/*
 * Throws icons from random points of the node in random directions and draws them until their
 * lives run out. Play makes room in one array and fills it through Throw, OnFrame moves the live
 * sparks and adds more at Rate, and Draw only reads them. A slot whose Left is 0 or less is free.
 * Until the first Play the array is empty, so Rate alone throws nothing.
 */
namespace Drellix.Engine.UI.Effects;

/// <summary>Small icons that fly out of a node: a claimed reward, an upgrade. They start whenever it appears.</summary>
public sealed class Sparks : Widget
{
    struct Spark
    {
        public Vector2 Place, Speed;
        public float Left, Life, Size, Turn, Spin;
    }

    Spark[] _sparks = [];
    /// <summary>
    /// Part of a spark still owed by Rate, carried from frame to frame so that slow rates add up.
    /// </summary>
    float _due;

    [Setting("Name of an icon.", Names = "Icon")] public string Icon { get; set; } = "star";

    [Setting("How many fly at once.")] public int Burst { get; set; } = 16;

    [Setting("Throws none before it is told to.")] public bool Waits { get; set; }

    [Setting("How many more a second, for as long as it is shown.")] public float Rate { get; set; }

    [Setting("Seconds that each one lives.")] public float Life { get; set; } = 0.8f;

    [Setting("Canvas units a second at the start.")] public float Speed { get; set; } = 500;

    [Setting("Canvas units a second that they are pulled down, each second.")] public float Pull { get; set; } = 600;

    [Setting("Size at the start, in canvas units.")] public float Side { get; set; } = 40;

    protected internal override bool CatchesTaps => false;

    /// <summary>Throws another burst.</summary>
    public void Play()
    {
        // Room for one burst and what Rate adds while it lives: 16 + ceiling(10 * 0.8) gives 24. A
        // larger array replaces the old one, and sparks in flight go with it.
        int most = Math.Max(1, Burst + (int)MathF.Ceiling(Rate * Life));
        if (_sparks.Length < most) _sparks = new Spark[most];
        for (int i = 0; i < Burst; i++) Throw();
    }

    public void Stop() => Array.Clear(_sparks);

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        Stop();
        if (!Waits) Play();
    }

    protected internal override void OnFrame()
    {
        float passed = World.Time.RealDelta;
        foreach (ref var spark in _sparks.AsSpan())
        {
            if (spark.Left <= 0) continue;
            spark.Left -= passed;
            spark.Speed.Y -= Pull * passed;
            spark.Place += spark.Speed * passed;
            spark.Turn += spark.Spin * passed;
        }
        for (_due += Rate * passed; _due >= 1; _due--) Throw();
    }

    protected internal override void Draw(IPainter painter)
    {
        foreach (ref readonly var spark in _sparks.AsSpan())
        {
            if (spark.Left <= 0) continue;
            painter.Transform = Matrix3x2.CreateRotation(spark.Turn) * Matrix3x2.CreateTranslation(spark.Place) * Seen;
            // Full size for the first half of its life, then evenly down to nothing: with 0.2 of
            // 0.8 seconds left, 40 becomes 20.
            float side = spark.Size * MathF.Min(1, 2 * spark.Left / spark.Life);
            painter.Icon(new Vector2(-side / 2), new Vector2(side), Icon, Look.Colour, Look.Second);
        }
        painter.Transform = Seen;
    }

    /// <summary>Looks draw their own chance, so that they never change the course of a seeded run.</summary>
    void Throw()
    {
        int free = Array.FindIndex(_sparks, static spark => spark.Left <= 0);
        // When no slot is free the new spark is left out; none in flight gives way.
        if (free < 0) return;
        var random = Random.Shared;
        // At most the setting itself, on which Play reckons its room.
        float life = Life * (0.6f + 0.4f * random.NextSingle());
        _sparks[free] = new Spark
        {
            Place = Rect.Area.Min + Rect.Size * new Vector2(random.NextSingle(), random.NextSingle()),
            Speed = Angles.DirectionFromRight(random.NextSingle() * 360) * Speed * (0.4f + 0.6f * random.NextSingle()),
            Left = life,
            Life = life,
            Size = Side * (0.5f + 0.5f * random.NextSingle()),
            Spin = (random.NextSingle() - 0.5f) * 12,
        };
    }
}
