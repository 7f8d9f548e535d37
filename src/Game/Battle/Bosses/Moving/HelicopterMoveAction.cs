/*
 * Moves a sample point to and fro around the root, and lets the body make a fixed share of the way
 * to it in each step, so that the body trails behind and swings. Execute puts the point over the
 * body and chooses its direction; each Step moves the point first, then leans and moves the body
 * by it. The end condition is asked last, and its data is cleared when the action stops.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Lets a helicopter swing from side to side: it chases a point that runs to and fro above it, and leans to where it goes.</summary>
public class HelicopterMoveAction : ANormalAction
{
    /// <summary>Share of half the range, within which a point that stands still turns around.</summary>
    const float NearEnd = 0.5f;

    /// <summary>Degrees in a physics step.</summary>
    const float TurnSpeed = 4;

    [Setting("Ends it; without one it never ends.")] ACondition? _endCondition;
    [Setting("The middle of its range.", Required = true)] Transform _rootTransform;
    [Setting("Moves.")] Body _body;
    [Setting("Leans.", Required = true)] Transform _rotateBody;
    [Setting("World units of the point above the ground: lower ones let it lean more.")] float _sampleHeight = 5;
    [Setting("World units to each side.")] float _halfFlyRange = 5;
    [Setting("World units a second.")] float _sampleSpeed = 4;
    [Setting("Share of the way to the point that it makes in each physics step.")] float _lerpSpeed = 0.05f;
    [Setting("World units a second, gained in a second.")] float _acceleration = 3;
    [Setting("World units before an end at which the point slows down.")] float _slowDownDistance = 1.5f;

    Vector3 _samplePoint;
    float _speed;
    bool _isToRight;

    public override bool IsEndless => _endCondition is null;

    /// <summary>World units a second; an heir may change it during a run.</summary>
    protected virtual float SampleSpeed => _sampleSpeed;

    float Middle => _rootTransform.Position.X;

    float Goal => Middle + (_isToRight ? _halfFlyRange : -_halfFlyRange);

    public override void Init(long id, SignalBus signalBus)
    {
        base.Init(id, signalBus);
        _endCondition?.Init(signalBus);
    }

    public override void Execute()
    {
        base.Execute();
        _samplePoint = _body.Transform.Position.WithZ(-_sampleHeight);
        // Heads first for the end on its own side: from x = 2 with the middle at 0 and a half
        // range of 5, it goes to 5, not to -5.
        _isToRight = _samplePoint.X >= Middle;
        _speed = SampleSpeed;
    }

    protected override void Step()
    {
        MoveSample();
        var place = _body.Transform.Position;
        var goal = Vector2.Lerp(place.Flat(), _samplePoint.Flat(), Math.Clamp(_lerpSpeed, 0, 1));
        _rotateBody.Rotation = Rotations.Toward(_rotateBody.Rotation, Rotations.Look(-Vector3.UnitY, _samplePoint - place), TurnSpeed);
        _body.MoveTo(goal);
        if (_endCondition?.IsFilled() ?? false) End();
    }

    protected override void OnStopped() => _endCondition?.ClearData();

    void MoveSample()
    {
        float left = MathF.Abs(Goal - _samplePoint.X);
        // Braking that brings full speed to zero over the slow-down distance, v² / 2d: a speed of
        // 4 and a distance of 1.5 give 16 / 3, about 5.3 units a second, lost per second.
        float slowDown = SampleSpeed * SampleSpeed / (2 * _slowDownDistance);
        _speed = left < _slowDownDistance
            ? Vectors.Toward(_speed, 0, slowDown * GameTime.StepLength)
            : Vectors.Toward(_speed, SampleSpeed, _acceleration * GameTime.StepLength);
        // Braking in steps may stop the point a little before its end, so it turns around on
        // standing still, not on arrival. The distance check keeps a point that stands far from
        // its goal from turning away; after the turn the goal is far off, and the point gains
        // speed again.
        if (_speed == 0 && left < _halfFlyRange * NearEnd) _isToRight = !_isToRight;
        _samplePoint = Vectors.Toward(_samplePoint, new Vector3(Goal, _rootTransform.Position.Y, -_sampleHeight), _speed * GameTime.StepLength);
    }
}
