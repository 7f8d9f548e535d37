/*
 * Turns a part toward the heading that its strategy asks for, and moves the body only while the
 * two differ by less than one degree. Execute starts the strategy and takes the present rotation
 * as the wanted one, so the first step may already drive. Step then calls Move until the action is
 * stopped, which also clears the strategy.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Turns on the spot, and drives only while it looks where it wants to go.</summary>
public class BossMovement : AConditionalAction
{
    /// <summary>Degrees by which it may still look elsewhere.</summary>
    const float Close = 1;

    [Setting("Turns to where the boss goes.", Required = true)] Transform rotateBody;
    [Setting] Body _rigidbody2D;
    [Setting] AEnemyMoveStrategy _movementStrategy;
    [Setting("Degrees a second.")] protected float _rotateSpeed = 180;

    Quaternion _facing;

    bool _isTurning;

    public override void Init(long id, SignalBus signalBus)
    {
        _movementStrategy.Init();
        base.Init(id, signalBus);
    }

    public override void Execute()
    {
        base.Execute();
        _movementStrategy.OnExecute();
        _facing = rotateBody.Rotation;
    }

    public void ChangeMovementStrategy(AEnemyMoveStrategy newStrategy)
    {
        _movementStrategy = newStrategy;
        newStrategy.Init();
    }

    protected override void Step()
    {
        if (IsStopped) End();
        else if (IsTriggered) Move();
    }

    protected override void OnStopped() => _movementStrategy.Clear();

    /// <summary>It begins to turn on the spot, or to drive.</summary>
    protected virtual void OnTurning(bool isTurning)
    {
    }

    void Move()
    {
        // Compares with the heading fetched in the step before; the new one is asked for only
        // after the movement, since a strategy may derive it from the place it has just computed.
        bool isTurning = Rotations.Angle(rotateBody.Rotation, _facing) >= Close;
        if (isTurning != _isTurning) OnTurning(isTurning);
        _isTurning = isTurning;
        // While it turns, the strategy is not asked for a place, so whatever it counts or advances
        // there waits too.
        var next = isTurning ? _rigidbody2D.Position : _movementStrategy.ComputeNextMovement(GameTime.StepLength);
        _facing = _movementStrategy.ComputeNextRotation(GameTime.StepLength);
        rotateBody.Rotation = Rotations.Toward(rotateBody.Rotation, _facing, _rotateSpeed * GameTime.StepLength);
        _rigidbody2D.MoveTo(next);
    }
}
