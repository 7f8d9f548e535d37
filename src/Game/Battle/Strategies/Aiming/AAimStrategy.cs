namespace Drellix.Game.Battle.Strategies;

/// <summary>
/// Turns a unit's gun to its target and says where a shot goes. For each shot the brain waits for <see cref="DoAiming"/>, asks
/// for <see cref="AimManual"/> in each physics step until the shot is over, and ends with <see cref="ResetAim"/>.
/// </summary>
[Partner]
public abstract class AAimStrategy : Component
{
    [Setting("Degrees a second.")] protected float _rotateAimRigSpeed = 360;
    [Setting("Shown as a warning before the shot.")] protected SceneObject[] _alertEffect = [];
    [Inject] protected readonly IEnemyTarget enemyTarget;

    /// <summary>Seconds of aiming, then of warning.</summary>
    protected float _aimTime, _alertAttackTime;

    protected Transform _aimRig;

    public abstract Vector3 CurrentTarget { get; }

    public virtual void Init(float aimTime, float alertAttackTime, Transform aimRig)
    {
        _aimTime = aimTime;
        _alertAttackTime = alertAttackTime;
        _aimRig = aimRig;
    }

    /// <summary>What a routine does until the shot may leave. It is kept and runs anew for each shot.</summary>
    public abstract IEnumerable<Wait> DoAiming();

    public abstract void AimManual();

    /// <summary>In each step of a fight, for units that always aim.</summary>
    public virtual void AimNormal(bool isShooting) => TurnTo(GetTargetPosition());

    /// <summary>Also in the middle of aiming, when the unit is stopped.</summary>
    public virtual void ResetAim() => StopEffects();

    protected Vector3 GetTargetPosition() => enemyTarget.GetCurrentTargetPosition();

    protected void TurnTo(Vector3 target) => Heading.TurnTo(_aimRig, target, _rotateAimRigSpeed);

    protected void PlayEffects()
    {
        foreach (var effect in _alertEffect) effect.Show();
    }

    protected void StopEffects()
    {
        foreach (var effect in _alertEffect) effect.Hide();
    }
}
