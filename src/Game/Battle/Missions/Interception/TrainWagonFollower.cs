namespace Drellix.Game.Battle.Missions.Interception;

/// <summary>Draws a wagon behind the vehicle in front of it. It remembers where the coupling was, so the wagon takes the same curve.</summary>
public sealed class TrainWagonFollower : Component
{
    /// <summary>World units that the coupling moves from one record to the next, at least.</summary>
    const float RecordGap = 0.1f;

    /// <summary>World units by which a record may miss the length of the wagon.</summary>
    const float Tolerance = 0.3f;

    /// <summary>By how much the wagon heads where the vehicle in front does, while there are too few records.</summary>
    const float HeadingShare = 0.02f;

    /// <summary>Degrees in a physics step.</summary>
    const float MostTurn = 5;

    [Setting("The rear coupling of this wagon.")] Transform tailPivot;
    [Setting("Turns to where it goes.")] Transform _rotateBody;
    [Setting("Records that it keeps beyond its own length, and among which it looks.")] int wheelAndRayGapWide = 15;

    /// <summary>Places of the coupling in front, the oldest first.</summary>
    readonly List<Vector3> _cachedConnectedTailPos = [];

    float _distanceFromConnected, _distanceBetweenTail;

    /// <summary>Records that span its length; 0 until two of them tell their distance.</summary>
    int _maxCapacity;

    Vector3 _last;

    public Transform TailPivot => tailPivot;

    /// <summary>The rear coupling in front, on which it hangs.</summary>
    public Transform ConnectedTail { get; set; }

    Vector3 Coupling => ConnectedTail.Position.WithZ(Transform.Position.Z);

    /// <summary>It stays where it is from now on.</summary>
    public void Uncouple() => Enabled = false;

    protected override void OnStarted()
    {
        _last = Coupling;
        _distanceFromConnected = Vector3.Distance(Transform.Position, _last);
        _distanceBetweenTail = Vector3.Distance(tailPivot.Position.WithZ(_last.Z), _last);
        _cachedConnectedTailPos.Add(_last);
    }

    protected override void OnStep()
    {
        var coupling = Coupling;
        if (coupling == _last) return;
        _last = coupling;
        bool isRecorded = Vector3.Distance(coupling, _cachedConnectedTailPos[^1]) >= RecordGap;
        if (_maxCapacity == 0 && _cachedConnectedTailPos is [var first, var second, ..])
            _maxCapacity = (int)MathF.Round(_distanceBetweenTail / Vector3.Distance(first, second));
        bool isSteady = _maxCapacity > 0 && _cachedConnectedTailPos.Count >= _maxCapacity + wheelAndRayGapWide;
        Follow(coupling, isSteady ? (coupling - RecordBehind(coupling)).Normal() : WayTo(coupling));
        if (!isRecorded) return;
        if (isSteady) _cachedConnectedTailPos.RemoveAt(0);
        _cachedConnectedTailPos.Add(coupling);
    }

    void Follow(Vector3 coupling, Vector3 way)
    {
        Transform.Position = coupling - way * _distanceFromConnected;
        _rotateBody.Rotation = Rotations.Toward(_rotateBody.Rotation, Heading.OfUnit(way), MostTurn);
    }

    /// <summary>Straight to the coupling, like a trailer.</summary>
    Vector3 WayTo(Vector3 coupling)
    {
        var way = (coupling - Transform.Position).Normal();
        return Vector3.Lerp(way, ConnectedTail.Forward.WithZ(0).Normal(), HeadingShare).Normal();
    }

    /// <summary>Where the coupling was when it was as far away as this wagon is long.</summary>
    Vector3 RecordBehind(Vector3 coupling)
    {
        for (int i = wheelAndRayGapWide; i > 1; i--)
            if (MathF.Abs(Vector3.Distance(_cachedConnectedTailPos[i], coupling) - _distanceBetweenTail) <= Tolerance) return _cachedConnectedTailPos[i];
        return _cachedConnectedTailPos[1];
    }
}
