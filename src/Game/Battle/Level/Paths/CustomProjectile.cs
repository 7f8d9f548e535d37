/*
 * SetTarget fixes the start and two bends, and OnStep then follows the cubic curve through them.
 * Its last point is read from the target in each step, so the curve stretches after a target that
 * moves, while the bends stay where they were. Enabling the object starts a new flight if it has a
 * target, and disabling it ends the flight without arrival.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>Flies to its target, wherever that goes meanwhile, in a curve that chance bends to a side and upwards.</summary>
public sealed class CustomProjectile : Component
{
    [Setting("Where it flies as soon as it appears.")] Transform? _target;
    [Setting("Share of the way in a second, at full speed.")] float _flyTime = 1.2f;
    [Setting("Share of the full speed that it gains in each physics step.")] float _accelerate = 0.05f;
    [Setting("World units of the bend upwards, at least and at most.")] Vector2 deltaHeight = new(0, 2);
    [Setting("World units of the bend to a side, at least and at most.")] Vector2 deltaWidth = new(0, 4);
    [Setting("Share of the way at which the first bend lies, at least and at most.")] Vector2 deltaP0 = new(0.2f, 0.3f);
    [Setting("Share of the way at which the second bend lies, at least and at most; it is half as strong.")] Vector2 deltaP1 = new(0.65f, 0.75f);
    [Setting("As it arrives.")] Calls _onArrive = new();

    Vector3 _startPoint, _firstMiddle, _secondMiddle;
    float _timer, _currentSpeed;
    bool _isFlying;

    public void SetTarget(Transform target)
    {
        _target = target;
        _timer = 0;
        _currentSpeed = 0;
        _isFlying = true;
        _startPoint = Transform.Position;
        // Bend reads the target and the start point, so both must be set by now.
        _firstMiddle = Bend(deltaP0, 1);
        _secondMiddle = Bend(deltaP1, 0.5f);
        Transform.Rotation = Heading.OfUnit(target.Position - _startPoint);
    }

    protected override void OnEnabled()
    {
        if (_target is not null) SetTarget(_target);
    }

    protected override void OnDisabled() => _isFlying = false;

    protected override void OnStep()
    {
        if (!_isFlying || !_target.IsAlive()) return;
        // Starts from 0 at each launch; with a gain of 0.05 full speed is reached after 20 steps.
        _currentSpeed = Math.Clamp(_currentSpeed + _accelerate, 0, 1);
        _timer = MathF.Min(1, _timer + _flyTime * _currentSpeed * GameTime.StepLength);
        var next = Vectors.Bezier(_startPoint, _firstMiddle, _secondMiddle, _target!.Position, _timer);
        var way = next - Transform.Position;
        if (way.HasDirection()) Transform.Rotation = Rotations.Look(way, -Vector3.UnitZ);
        Transform.Position = next;
        if (_timer < 1) return;
        // Cleared before the calls run, so that one of them may launch it again through SetTarget.
        _isFlying = false;
        _onArrive.Run();
    }

    Vector3 Bend(Vector2 shares, float strength)
    {
        var way = _target!.Position - _startPoint;
        // At right angles to the way on the ground: a way of (3, 4) gives (0.8, -0.6) at strength
        // 1, or its opposite. Each bend draws its own side, so the two may lie on opposite sides
        // and make an S.
        var side = new Vector3(way.Y, -way.X, 0).Normal() * (World.Random.Range(0, 2) == 0 ? strength : -strength);
        var bend = side * World.Random.Range(deltaWidth.X, deltaWidth.Y);
        // Up is negative Z here, hence the minus.
        bend.Z -= strength * World.Random.Range(deltaHeight.X, deltaHeight.Y);
        return _startPoint + way * World.Random.Range(shares.X, shares.Y) + bend;
    }
}
