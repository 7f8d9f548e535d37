/*
 * Picks a side at random when it starts, then runs between two pivots. Goal follows the flag for
 * the direction, which is flipped at the pivots.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Sweeps to and fro between two places.</summary>
public sealed class Boss40HorizontalMovementstrategy : ASideMoveStrategy
{
    [Setting("Share of the speed of its table.")] float _speedRatioValue = 0.5f;
    [Setting("Where it turns around.", Required = true)] Transform _leftPivot, _rightPivot;

    bool _isToLeft;

    protected override float Share => _speedRatioValue;

    protected override float Goal => (_isToLeft ? _leftPivot : _rightPivot).Position.X;

    public override void OnExecute()
    {
        base.OnExecute();
        _isToLeft = World.Random.Range(0, 2) == 1;
    }

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        // The flag is set before the base computes the step, so Goal is already the far pivot when
        // the near one is reached or passed.
        if (Here.X <= _leftPivot.Position.X) _isToLeft = false;
        else if (Here.X >= _rightPivot.Position.X) _isToLeft = true;
        return base.ComputeNextMovement(deltaTime);
    }
}
