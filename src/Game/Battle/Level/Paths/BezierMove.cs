namespace Drellix.Game.Battle.Level;

/// <summary>Carries its object once along a curve, at an even speed, each time it is told to.</summary>
public sealed class BezierMove : Component
{
    [Setting("The curve to follow.")] public PathCurve Bezier { get; private set; }
    [Setting("Keeps its own depth.")] bool _keepZ;
    [Setting("World units a second.")] float _speed = 5;
    [Setting("Turned to where it goes.")] Transform? _rotateBody;
    [Setting("At the end that part looks like this one.")] Transform? _sample;
    [Setting("What its arrival does.")] Calls _onCompleteEvent = new();

    /// <summary>Seconds of one flight.</summary>
    public float GetTotalTime => Bezier.Length / _speed;

    public Vector3 GetLastPointPosition => GetPositionAtPoint(Bezier.Count - 1);

    /// <returns>The zero point where the curve has no such anchor.</returns>
    public Vector3 GetPositionAtPoint(int index) => index >= 0 && index < Bezier.Count ? Bezier[index] : default;

    /// <summary>From the start of the curve, also in the middle of a flight.</summary>
    public void Move()
    {
        StopRoutines();
        StartRoutine(Fly());
    }

    IEnumerator<Wait> Fly()
    {
        float depth = Transform.Position.Z;
        for (float way = 0; way < Bezier.Length;)
        {
            yield return Wait.Step;
            way += _speed * GameTime.StepLength;
            var place = Bezier.At(Bezier.ShareAt(way));
            GoTo(_keepZ ? place.WithZ(depth) : place);
        }
        if (_sample is not null) _rotateBody?.Rotation = _sample.Rotation;
        _onCompleteEvent.Run();
    }

    void GoTo(Vector3 place)
    {
        var step = place - Transform.Position;
        if (step.HasDirection()) _rotateBody?.Rotation = Rotations.Look(step, -Vector3.UnitZ);
        Transform.Position = place;
    }
}
