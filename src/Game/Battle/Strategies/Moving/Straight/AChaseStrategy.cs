namespace Drellix.Game.Battle.Strategies;

/// <summary>Runs straight at the squad.</summary>
public abstract class AChaseStrategy : AStraightMoveStrategy
{
    [Inject] readonly PlayerTransform _playerTrans;

    /// <summary>World units a second.</summary>
    protected abstract float Speed { get; }

    /// <summary>World units to the squad at which it stops.</summary>
    protected virtual float Distance => 0;

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        var way = _playerTrans.GetPosition.Flat() - Here;
        if (way.Length() >= Distance) return Go(way.Normal() * (Speed * deltaTime));
        if (way.HasDirection()) _direction = way;
        return Stand();
    }
}

public sealed class AggroMovementStrategy : AChaseStrategy
{
    [Setting("World units a second.")] float _speed = 1;

    protected override float Speed => _speed;
}

public sealed class StraightFollowMovementStrategy : AChaseStrategy
{
    protected override float Speed => TableSpeed;
}

public sealed class MoveForwardPlayerStrategy : AChaseStrategy
{
    [Setting("Factor on the speed of the unit's table.")] float _speedMultiply = 1;
    [Setting("Keeps away by the range below.")] bool _stopMovingIfInRange;
    [Setting("World units.")] float _range = 2;

    protected override float Speed => TableSpeed * _speedMultiply;

    protected override float Distance => _stopMovingIfInRange ? _range : 0;
}
