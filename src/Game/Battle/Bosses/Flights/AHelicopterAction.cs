namespace Drellix.Game.Battle.Bosses;

/// <summary>Lets a helicopter chase a point above it, which brakes before its goal, and lean to where that is.</summary>
public abstract class AHelicopterAction : ANormalAction
{
    [Setting("Moves.")] protected Body _body;
    [Setting("Leans.", Required = true)] protected Transform _rotateBody;
    [Setting("World units of the point above the ground: lower ones let it lean more.")] float _sampleHeight = 5;
    [Setting("World units a second.")] float _sampleSpeed = 4;
    [Setting("Share of the way to the point that it makes in each physics step.")] float _lerpSpeed = 0.05f;
    [Setting("World units a second, gained in a second.")] float _acceleration = 3;
    [Setting("World units before its goal at which the point slows down.")] float _slowDownDistance = 1.5f;

    Vector3 _samplePoint;
    float _speed;

    /// <summary>World units a second; an heir may change it during a run.</summary>
    protected virtual float SampleSpeed => _sampleSpeed;

    /// <summary>Degrees in a physics step.</summary>
    protected virtual float TurnSpeed => 4;

    protected Vector2 Here => _body.Transform.Position.Flat();

    protected Vector2 Sample => _samplePoint.Flat();

    protected bool IsSampleAtRest => _speed == 0;

    public override void Execute()
    {
        base.Execute();
        _samplePoint = _body.Transform.Position.WithZ(-_sampleHeight);
        _speed = SampleSpeed;
    }

    /// <summary>The point gets faster, or brakes.</summary>
    /// <param name="left">World units from it to its goal.</param>
    protected void Pace(float left)
    {
        float slowDown = SampleSpeed * SampleSpeed / (2 * _slowDownDistance);
        _speed = left < _slowDownDistance
            ? Vectors.Toward(_speed, 0, slowDown * GameTime.StepLength)
            : Vectors.Toward(_speed, SampleSpeed, _acceleration * GameTime.StepLength);
    }

    /// <summary>The point flies on, and the helicopter after it.</summary>
    /// <param name="look">Where the helicopter looks on the map.</param>
    protected void Fly(Vector2 goal, Vector2 look)
    {
        _samplePoint = Vectors.Toward(_samplePoint, goal.At(_samplePoint.Z), _speed * GameTime.StepLength);
        var place = _body.Transform.Position;
        if (look.HasDirection()) _rotateBody.Rotation = Rotations.Toward(_rotateBody.Rotation, Rotations.Look(look.At(0), _samplePoint - place), TurnSpeed);
        _body.MoveTo(Vector2.Lerp(place.Flat(), Sample, Math.Clamp(_lerpSpeed, 0, 1)));
    }
}
