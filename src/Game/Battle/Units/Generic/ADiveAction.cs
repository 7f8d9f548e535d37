/*
 * Runs a dive or a resurfacing as one timed action: a subclass only answers IsDive, from which
 * Execute derives targetability, the collider and the animation. The model then slides to its
 * height, and the action ends after the same time.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Units;

/// <summary>Takes a unit below the surface, where nobody can aim at it or hit it, or back.</summary>
public abstract class ADiveAction : ANormalAction
{
    [Setting("The model that sinks.")] Transform _visual;
    [Setting] AEnemyAnimator? _animator;
    [Setting] BaseEnemy _baseEnemy;
    [Setting("What shots hit.")] Collider _col;
    [Setting("The local axis of the dive.")] Axis _move = Axis.Z;
    [Setting("Where the model goes on that axis, in world units.")] float _height;
    [Setting("Seconds.")] float _timeMove = 0.5f;

    /// <summary>
    /// One instance serves each run, so its fields are filled before it is fired.
    /// </summary>
    readonly EnemyUntargetableSignal _untargetableSignal = new();

    protected abstract bool IsDive { get; }

    public override void Execute()
    {
        base.Execute();
        _untargetableSignal.baseEnemy = _baseEnemy;
        _untargetableSignal.targetable = !IsDive;
        _signal.Fire(_untargetableSignal);
        _col.Enabled = !IsDive;
        _animator?.SetMovement(IsDive ? AEnemyAnimator.MOVE_VALUE_DIVEDOWN : AEnemyAnimator.MOVE_VALUE_RESURFACE);
        // A slide still under way would otherwise go on pulling at the same model.
        _visual.KillTweens();
        _visual.MoveLocalTo(_move, _height, _timeMove);
        After(_timeMove, End);
    }
}

public sealed class DiveDownAction : ADiveAction
{
    protected override bool IsDive => true;
}

public sealed class ResurfaceAction : ADiveAction
{
    protected override bool IsDive => false;
}
