namespace Drellix.Engine.Rendering.Flat;

/// <summary>A ribbon that marks where the object has been.</summary>
public sealed class Trail : FlatVisual
{
    const int Most = 48;

    /// <summary>Sideways share of its way from which a wheel slips, and the cosine of a turn in one frame that leaves no track.</summary>
    const float Slip = 0.63f, Turned = 0.95f;

    /// <summary>World units in one frame from which the object did not move there but was put there.</summary>
    const float Leap = 4;

    readonly Vector3[] _places = new Vector3[Most];
    readonly float[] _times = new float[Most];
    readonly bool[] _gaps = new bool[Most];
    int _newest, _count;
    Vector3 _heading;

    [Setting("Seconds until a part of it is gone.")] public float Time { get; set; } = 0.4f;

    [Setting("In world units, where the object is now; it runs out to nothing.")] public float Width { get; set; } = 0.25f;

    [Setting("At its end, where it differs from the start.")] public Colour? EndColour { get; set; }

    [Setting("Distance between two points in world units.")] public float Step { get; set; } = 0.25f;

    [Setting("A wheel's: it has gaps where the object was turned or pushed aside.")] public bool Rolls { get; set; }

    /// <summary>Points, the object's own place first.</summary>
    public int Count => _count;

    /// <summary>A point and how much of its time is over, 0 to 1; 0 is the newest.</summary>
    public (Vector3 Place, float Age) this[int index]
    {
        get
        {
            int at = (_newest - index + Most) % Most;
            return (_places[at], Math.Clamp((World.Time.Now - _times[at]) / MathF.Max(Time, 1e-3f), 0, 1));
        }
    }

    /// <summary>Nothing is drawn from this point to the one before it, which has the next index.</summary>
    public bool IsGap(int index) => _gaps[(_newest - index + Most) % Most];

    /// <summary>Forgets the way so far, for an object that was put somewhere else.</summary>
    public void Clear() => _count = 0;

    public override Sphere Bounds
    {
        get
        {
            var (low, high) = (Transform.Position, Transform.Position);
            for (int i = 0; i < _count; i++)
            {
                var place = this[i].Place;
                (low, high) = (Vector3.Min(low, place), Vector3.Max(high, place));
            }
            return new Sphere((low + high) / 2, Vector3.Distance(low, high) / 2 + Width);
        }
    }

    protected internal override void OnEnabled()
    {
        Clear();
        base.OnEnabled();
    }

    protected override void Join(Scenery scenery) => scenery.Trails.Add(this);

    protected override void Leave(Scenery scenery) => scenery.Trails.Remove(this);

    protected internal override void OnLate()
    {
        var place = Transform.Position;
        float now = World.Time.Now;
        if (_count > 0 && Vector3.DistanceSquared(place, _places[_newest]) > Leap * Leap) Clear();
        bool slips = Rolls && _count > 0 && Slips(place - _places[_newest]);
        while (_count > 1 && now - _times[(_newest - _count + 2 + Most) % Most] > Time) _count--;
        // The newest point travels with the object until it is a step away from the one before.
        if (_count < 2 || Vector3.DistanceSquared(place, _places[(_newest - 1 + Most) % Most]) >= Step * Step)
        {
            _newest = (_newest + 1) % Most;
            _count = Math.Min(_count + 1, Most);
            _gaps[_newest] = false;
        }
        _gaps[_newest] |= slips;
        (_places[_newest], _times[_newest], _heading) = (place, now, Transform.Forward);
    }

    bool Slips(Vector3 way)
    {
        var heading = Transform.Forward;
        float ahead = Vector3.Dot(way, heading);
        return Vector3.Dot(heading, _heading) < Turned || way.LengthSquared() - ahead * ahead > Slip * Slip * way.LengthSquared();
    }
}
