/*
 * Turns the body to the target in each step and fires when _rest has run out. Fire first plays the
 * draw, then comes back in later steps until the animator reports the shot, and only then shoots
 * and sets the next rest. Execute raises the aiming pose and the shared flag in _enemyState;
 * LayDown takes both back, from End as well as from Dispose.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>Fires by the numbers of the unit's table while the trigger holds, until the stop does: single shots, or volleys with rests.</summary>
[Coming]
public sealed class EnemyShooting : AConditionalAction
{
    [Setting("Turns to the target.", Required = true)] Transform rotateBody;
    [Setting("The muzzle.", Required = true)] Transform barrel;
    [Setting] AEnemyAnimator animator;
    [Setting] AEnemyShootStrategy shot;
    [Setting] BaseEnemy _baseEnemy;
    [Inject] readonly IEnemyTarget _enemyTarget;
    [Inject] readonly EnemyState _enemyState;

    EnemyRecord _record;
    /// <summary>
    /// Execute leaves it alone, so a new run first waits out what is left of the last rest.
    /// </summary>
    float _rest;
    int _shots;
    bool _isDrawn;

    public override void Init(long id, SignalBus signalBus)
    {
        base.Init(id, signalBus);
        _record = _baseEnemy.GetEnemyRecord();
        OnPlayerTransChange();
    }

    public override void Execute()
    {
        base.Execute();
        _shots = 0;
        _isDrawn = false;
        _enemyState.IsShooting = true;
        animator.SetAiming(true);
    }

    public override void End()
    {
        LayDown();
        base.End();
    }

    public override void Dispose()
    {
        // A unit disposed in the middle of a run must not leave IsShooting set.
        LayDown();
        base.Dispose();
    }

    protected override void OnPlayerTransChange() => shot.Init(barrel, _enemyTarget.GetCurrentTargetTransform());

    protected override void Step()
    {
        if (IsStopped)
        {
            End();
            return;
        }
        Heading.SnapTo(rotateBody, _enemyTarget.GetCurrentTargetPosition());
        // Cut off at 0, so that the exact comparison below holds.
        _rest = MathF.Max(0, _rest - GameTime.StepLength);
        // Only the first shot of a volley waits for the trigger.
        if (_rest == 0 && (_isDrawn || _shots > 0 || IsTriggered)) Fire();
    }

    void Fire()
    {
        if (!_isDrawn) animator.TriggerShoot();
        _isDrawn = !animator.TriggeredShot;
        if (_isDrawn) return;
        shot.Shoot();
        _shots++;
        _rest = 1 / _record.FireRate;
        if (_record.RestTime < 0 || _shots < _record.NoShots) return;
        // Replaces the short delay after a volley's last shot. With 3 shots, a rate of 5 and a
        // rest of 2, shots are 0.2 seconds apart and 2 seconds follow the third.
        _rest = _record.RestTime;
        _shots = 0;
    }

    void LayDown()
    {
        if (!IsRunning) return;
        _enemyState.IsShooting = false;
        animator.SetAiming(false);
        shot.StopShoot();
    }
}
