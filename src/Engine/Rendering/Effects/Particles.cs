/*
 * Simulates one layer of an effect and lets any layer steer those collected below its object.
 * Begin resets the clock and Advance then runs each frame's work: Fly ages and moves what lives,
 * Send adds new particles, and Stopped is raised once nothing is left. Living particles fill the
 * first _count slots of _flying, in no fixed order; what lies behind them is stale. With Follow
 * they are stored in the object's space, otherwise in world space, where z grows towards the
 * ground.
 */
namespace Drellix.Engine.Rendering.Effects;

/// <summary>
/// Many small pictures or models that fly off and fade. An effect is one or several of these on an object and those below
/// it: playing, stopping and asking the upper one means all.
/// </summary>
public sealed class Particles : Visual, IOneShot
{
    const int Most = 1000;

    /// <summary>
    /// Collected anew at each enabling, inactive ones included; objects added below later are not
    /// in it until then.
    /// </summary>
    readonly List<Particles> _layers = [];
    Particle[] _flying = [];
    int _count;
    Scatter _scatter = null!;
    Sphere _bounds;
    /// <summary>Seconds since the start, the delay included.</summary>
    float _clock;
    /// <summary>
    /// Part of a particle still owed by Rate: at 30 a second and steps of 0.02 s it goes 0.6, then
    /// 1.2, which sends one and keeps 0.2.
    /// </summary>
    float _due;
    bool _isSending, _isStopped, _wasPlaying;

    [Setting("Seconds during which it sends out particles.")] public float Time { get; set; } = 1;

    [Setting("Begins again until it is stopped.")] public bool Loop { get; set; }

    [Setting("Seconds before the first one.")] public float Delay { get; set; }

    [Setting("How many at once at the start.")] public int Burst { get; set; }

    [Setting("How many a second.")] public float Rate { get; set; }

    [Setting("Seconds that each lives.")] public Between Life { get; set; } = 0.5f;

    [Setting("World units a second at the start.")] public Between Speed { get; set; }

    [Setting("World units.")] public Between Size { get; set; } = 0.3f;

    [Setting("Degrees a second.")] public Between Spin { get; set; }

    [Setting("Degrees at the start.")] public Between Angle { get; set; } = new(0, 360);

    [Setting("Pull to the ground, in world units a second, squared; below 0 they rise.")] public float Pull { get; set; }

    [Setting("Share of the speed lost in a second.")] public float Drag { get; set; }

    [Setting("Factor on the size over the life.")] public Curve Grow { get; set; } = Curve.Level(1);

    [Setting("Colours over the life.")] public Colour[] Colour { get; set; } = [Rendering.Colour.White];

    [Setting("Raised from the ground: the dust colour of the daylight tints its own.")] public bool Dust { get; set; }

    [Setting("point, cone 25, ball 1, disc 2 or line 3; opens along height.")] public ParticleSource From { get; set; }

    [Setting("Picture of each.", Names = DrawnPictures.Kind)] public string Look { get; set; } = "fx/puff";

    [Setting("Picture below all of them, so that they have one rim together.", Names = DrawnPictures.Kind)] public string Rim { get; set; } = "";

    [Setting("World units by which each picture of the rim is wider.")] public float RimWidth { get; set; } = 0.16f;

    [Setting("Model of each, in place of a picture.")]
    public SceneObject? Body
    {
        get;
        set
        {
            // Drops the mesh of the former body; the next Begin makes the new one.
            field = value;
            BodyMesh = null;
        }
    }

    [Setting("Takes flying particles along when the object moves.")] public bool Follow { get; set; }

    [Setting("Stretches each along its way, by this many seconds of flight.")] public float Streak { get; set; }

    [Setting("Lies flat on the ground in place of facing the viewer.")] public bool Flat { get; set; }

    [Setting("Plays whenever it is switched on.")] public bool PlayAtStart { get; set; } = true;

    [Setting("Ground, Danger, Default, Shots or Indicator.")] public SortingLayer SortingLayer { get; set; } = SortingLayer.Default;

    [Setting("Drawn below all signs of its layer, except for those with an order below 0.")] public bool Below { get; set; }

    [Setting("How fast its time runs.")] public float Pace { get; set; } = 1;

    /// <summary>Factor on the size of new particles.</summary>
    public float StartSize { get; set; } = 1;

    /// <summary>All particles of this effect have died after it ended or was stopped.</summary>
    public event Action? Stopped;

    /// <summary>Something of this effect is still flying or to come.</summary>
    public bool IsPlaying
    {
        get
        {
            foreach (var layer in _layers)
                if (layer.IsBusy) return true;
            return false;
        }
    }

    /// <summary>
    /// A looping effect is over only after a stop, even if a pause leaves nothing in the air.
    /// </summary>
    public bool IsOver => (!Loop || _isStopped) && !IsPlaying;

    public bool IsEndless => Object.GetAllBelow<Particles>(withInactive: true).Exists(static layer => layer.Loop);

    /// <summary>Flying now, as the host draws them.</summary>
    public ReadOnlySpan<Particle> Flying => new(_flying, 0, _count);

    /// <summary>Made from the template when it first flies.</summary>
    public MeshData? BodyMesh { get; private set; }

    public Vector3 PlaceOf(in Particle particle) => Follow ? Transform.ToWorld(particle.Place) + Behind : particle.Place;

    /// <summary>
    /// Turned but not scaled, unlike the place.
    /// </summary>
    public Vector3 WayOf(in Particle particle) => Follow ? Vector3.Transform(particle.Way, Transform.Rotation) : particle.Way;

    public override Sphere Bounds => _count > 0 ? _bounds : new Sphere(Transform.Position, Size.High);

    bool IsBusy => IsOn && (_isSending || _count > 0);

    /// <summary>Starts from the beginning unless it is still sending.</summary>
    public void Play()
    {
        // A layer that has finished sending but still has particles flying begins again and keeps
        // them.
        foreach (var layer in _layers)
            if (!layer._isSending) layer.Begin();
    }

    /// <summary>Sends out no more; what flies lives on.</summary>
    public void Stop()
    {
        foreach (var layer in _layers) (layer._isSending, layer._isStopped) = (false, true);
    }

    public void StopAndClear()
    {
        foreach (var layer in _layers) (layer._isSending, layer._isStopped, layer._count) = (false, true, 0);
    }

    public void Restart()
    {
        // Stopped is not raised in between, since only Advance raises it and the layers are
        // sending again by then.
        StopAndClear();
        Play();
    }

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        // Seeded by the object once and kept, so switching off and on continues the sequence and
        // does not repeat it.
        _scatter ??= new Scatter((uint)Object.Id);
        _layers.Clear();
        Object.GetAllBelow(_layers, withInactive: true);
        // Starts this layer alone; those below decide by their own PlayAtStart.
        if (PlayAtStart) Begin();
    }

    protected internal override void OnDisabled()
    {
        // Clearing _wasPlaying below keeps this layer from raising Stopped for an end that came
        // from switching off.
        base.OnDisabled();
        (_isSending, _count, _wasPlaying) = (false, 0, false);
    }

    protected override void Join(Scenery scenery) => scenery.Particles.Add(this);

    protected override void Leave(Scenery scenery) => scenery.Particles.Remove(this);

    internal void Advance()
    {
        float seconds = World.Time.Delta * Pace;
        if (seconds > 0)
        {
            // Flying comes before sending, so a new particle is drawn at its starting place before
            // it moves.
            Fly(seconds);
            if (_isSending) Send(seconds);
        }
        bool isPlaying = IsPlaying;
        if (_wasPlaying && !isPlaying) Guard.Run(this, static effect => effect.Stopped?.Invoke());
        _wasPlaying = isPlaying;
    }

    /// <summary>
    /// Sizes the array for the most that should live at once: a burst of 10, a rate of 21 and lives
    /// up to 0.5 s give 10 + 13 + 1 = 24.
    /// </summary>
    void Begin()
    {
        (_isSending, _isStopped, _clock, _due) = (true, false, 0, 0);
        // Some outlive their time until the next frame, which may be late.
        int expected = Math.Min(Most, Burst + (int)MathF.Ceiling(Rate * (Life.High + 0.1f)) + 1);
        if (Body is not null) BodyMesh ??= World.Meshes.OfTree(Body, MeshDetail.Coarse);
        if (_flying.Length < expected) Array.Resize(ref _flying, expected);
        // Lets an effect that begins and ends within a single Advance still raise Stopped.
        _wasPlaying = true;
    }

    void Send(float seconds)
    {
        float before = _clock;
        _clock += seconds;
        if (_clock < Delay) return;
        // True just once a round, in the step that reaches the delay. The test for 0 covers a
        // delay of 0, where the clock starts on it and not below.
        if (before <= Delay && (before < Delay || before == 0))
            for (int i = 0; i < Burst; i++) Send();
        // Only the part of the step after the delay counts: with a delay of 0.5, a step of 0.1
        // that ends at 0.55 earns 0.05 s.
        _due += Rate * MathF.Min(seconds, _clock - Delay);
        for (; _due >= 1; _due--) Send();
        if (_clock < Delay + Time) return;
        // A new round starts a hair below the delay, so the burst comes again in the next step
        // without waiting through the delay.
        if (Loop) _clock = Delay > 0 ? MathF.BitDecrement(Delay) : 0;
        else _isSending = false;
    }

    void Send()
    {
        if (_count == _flying.Length)
        {
            // At the limit the new particle is dropped, and the caller still counts it as sent.
            if (_count >= Most) return;
            Array.Resize(ref _flying, Math.Min(Most, Math.Max(8, _count * 2)));
        }
        var (place, way) = Leave();
        way *= _scatter.In(Speed);
        float size = _scatter.In(Size) * StartSize;
        if (!Follow)
        {
            // World particles take the object's scale and turn once, here; later moves of the
            // object leave them alone. The x scale stands for all axes.
            float scale = MathF.Abs(Transform.Scale.X);
            place = Transform.ToWorld(place);
            way = Vector3.Transform(way, Transform.Rotation) * scale;
            size *= scale;
        }
        ref var particle = ref _flying[_count++];
        // The least life of 0.01 s keeps Dress from dividing by 0.
        particle = new Particle
        {
            Place = place, Way = way, Angle = _scatter.In(Angle), Spin = _scatter.In(Spin), Life = MathF.Max(_scatter.In(Life), 0.01f), FirstSize = size,
        };
        Dress(ref particle);
    }

    /// <summary>Place and direction of a new particle in the object's own space, where y is height.</summary>
    (Vector3 Place, Vector3 Way) Leave()
    {
        float around = _scatter.Next() * MathF.Tau;
        var (sin, cos) = MathF.SinCos(around);
        switch (From.Form)
        {
            case SourceForm.Cone:
                // SinCos gives the sine first, so aside is the part away from the axis. Size is
                // the widest angle from the axis: at 30, a draw of 0.5 leans 15 degrees.
                var (aside, up) = MathF.SinCos(_scatter.Next() * From.Size * (MathF.PI / 180));
                return (default, new Vector3(cos * aside, up, sin * aside));
            case SourceForm.Disc:
                // The root spreads them evenly over the area: a draw of 0.25 lands at half the
                // radius, which encloses a quarter of the disc.
                float reach = MathF.Sqrt(_scatter.Next()) * From.Size;
                return (new Vector3(cos * reach, 0, sin * reach), new Vector3(cos, 0, sin));
            case SourceForm.Line:
                return (new Vector3(_scatter.Range(-From.Size, From.Size), 0, 0), Vector3.UnitY);
            default:
                // An even height gives even directions over a sphere. The cube root below does the
                // same for the volume of a ball; 0.125 lands at half the radius.
                float height = _scatter.Range(-1, 1), wide = MathF.Sqrt(1 - height * height);
                var way = new Vector3(cos * wide, height, sin * wide);
                return (From.Form == SourceForm.Ball ? way * (From.Size * MathF.Cbrt(_scatter.Next())) : default, way);
        }
    }

    void Fly(float seconds)
    {
        var pull = new Vector3(0, 0, Pull * seconds);
        // Followed particles live in the object's space, so the world's pull is turned into it.
        if (Follow) pull = Vector3.Transform(pull, Quaternion.Inverse(Transform.Rotation));
        // The exponential makes the loss independent of frame rate: a drag of 1 leaves about 37%
        // after a second, however many steps it took.
        float kept = MathF.Exp(-Drag * seconds);
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        float largest = 0;
        for (int i = 0; i < _count; i++)
        {
            ref var particle = ref _flying[i];
            particle.Age += seconds;
            if (particle.Age >= particle.Life)
            {
                // The last living one fills the gap, and i steps back so that it too is moved in
                // this frame.
                particle = _flying[--_count];
                i--;
                continue;
            }
            particle.Way = (particle.Way + pull) * kept;
            particle.Place += particle.Way * seconds;
            particle.Angle += particle.Spin * seconds;
            if (Pull > 0 && !Follow && particle.Place.Z > 0) Bounce(ref particle);
            Dress(ref particle);
            (low, high, largest) = (Vector3.Min(low, particle.Place), Vector3.Max(high, particle.Place), MathF.Max(largest, particle.Size));
        }
        if (_count == 0) return;
        var middle = (low + high) / 2;
        _bounds = new Sphere(Follow ? Transform.ToWorld(middle) : middle, Vector3.Distance(low, high) / 2 + largest);
    }

    static void Bounce(ref Particle particle)
    {
        particle.Place.Z = 0;
        // Positive z is downward, so a fall of 10 turns into a rise of 3.5.
        particle.Way = new Vector3(particle.Way.X * 0.6f, particle.Way.Y * 0.6f, -particle.Way.Z * 0.35f);
        particle.Spin *= 0.5f;
    }

    void Dress(ref Particle particle)
    {
        float share = particle.Age / particle.Life;
        particle.Size = particle.FirstSize * Grow.At(share);
        // With three colours a share of 0.75 gives 1.5: halfway between the second and the third.
        // At least one colour is needed.
        float at = share * (Colour.Length - 1);
        int first = Math.Min((int)at, Colour.Length - 1);
        particle.Colour = first + 1 < Colour.Length ? Rendering.Colour.Mix(Colour[first], Colour[first + 1], at - first) : Colour[first];
        if (Dust) particle.Colour *= World.Scenery.Atmosphere.Dust;
    }
}
