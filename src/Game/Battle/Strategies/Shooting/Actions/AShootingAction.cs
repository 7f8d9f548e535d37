namespace Drellix.Game.Battle.Strategies;

/// <summary>
/// Fires a gun by the numbers of the unit's table until the stop condition holds: single shots, or volleys with rests. A shot waits
/// for its gun, for the trigger, for its warning and then for its moment in the shooting animation.
/// </summary>
public abstract class AShootingAction : AConditionalAction, IChecked
{
    const long Never = -1;

    [Setting("Turns to the target.")] protected Transform rotateBody;
    [Setting("The muzzle.")] protected Transform barrel;
    [Setting] AEnemyAnimator animator;
    [Setting] protected AEnemyShootStrategy shot;
    [Setting] BaseEnemy _baseEnemy;
    [Setting("Seconds from the start of each run to its first shot. Without them a boss takes a breath at most, others rest after their last shot.")]
    float _waitFirstShoot;
    [Setting("Shown before each shot or volley, for the alert time of the table.")] SceneObject? _warningShootEffect;
    [Setting("At its end the gun turns back to how it stood at first.")] bool _resetRotation;
    [Inject] readonly PlayerTransform _playerTransform;
    [Inject] readonly EnemyState _enemyState;

    Quaternion _originRotation;

    /// <summary>The physics steps at which the gun is ready again, at which it fired last and at which the warning began.</summary>
    long _readyAt, _firedAt, _warnedAt = Never;
    int _fired;
    bool _isDrawn;

    protected virtual Transform? Target => _playerTransform.Value;

    protected virtual Vector3 AimPoint => _playerTransform.GetPosition;

    protected virtual EnemyRecord Record => _baseEnemy.GetEnemyRecord();

    /// <summary>Seconds from one shot to the next.</summary>
    protected virtual float Delay => 1 / Record.FireRate;

    protected virtual bool HasVolleys => VolleyRest >= 0;

    /// <summary>Shots of a volley.</summary>
    protected virtual int VolleyShots => Record.NoShots;

    /// <summary>Seconds after a volley; below 0 for single shots.</summary>
    protected virtual float VolleyRest => Record.RestTime;

    /// <summary>The time after the last shot is over.</summary>
    protected bool IsRested => World.Time.Step >= _readyAt;

    /// <summary>Seconds.</summary>
    protected virtual float WarningTime => Record.AlertAttackTime;

    /// <summary>The trigger counts for each shot up to the moment at which it leaves, not only for the first one of a volley.</summary>
    protected virtual bool IsStrict => false;

    public virtual IEnumerable<string> Check()
    {
        if (animator.Mistake is { } mistake) yield return mistake;
        if (shot.FindMiss(rotateBody, barrel) is { } miss) yield return miss;
    }

    public override void Init(long id, SignalBus signalBus)
    {
        base.Init(id, signalBus);
        _originRotation = rotateBody.LocalRotation;
        OnPlayerTransChange();
    }

    public override void Execute()
    {
        base.Execute();
        _fired = 0;
        _isDrawn = false;
        if (_waitFirstShoot > 0) Rest(_waitFirstShoot);
        _enemyState.IsShooting = true;
        animator.SetAiming(true);
    }

    public override void End()
    {
        if (_resetRotation) rotateBody.LocalRotation = _originRotation;
        base.End();
    }

    protected override void OnPlayerTransChange() => shot.Init(barrel, Target);

    protected override void Step()
    {
        if (IsOver())
        {
            End();
            return;
        }
        Work();
        if (IsRunning && !IsEnd) Turn();
    }

    protected virtual bool IsOver() => IsStopped;

    /// <summary>Asked as soon as gun and trigger are ready for a shot.</summary>
    protected virtual bool MayBegin() => true;

    protected virtual void Turn() => Heading.SnapTo(rotateBody, AimPoint);

    protected virtual void Release() => shot.Shoot();

    /// <summary>A volley is over, or a single shot.</summary>
    protected virtual void OnVolleyFired()
    {
    }

    protected void Rest(float seconds) => _readyAt = World.Time.Step + GameTime.StepsIn(MathF.Min(seconds, float.MaxValue));

    /// <summary>Cuts a longer rest short.</summary>
    /// <param name="seconds">Since its last shot.</param>
    protected void RestAtMost(float seconds) => _readyAt = Math.Min(_readyAt, _firedAt + GameTime.StepsIn(seconds));

    protected override void OnDisabled() => _readyAt = 0;

    void Work()
    {
        if (!_isDrawn)
        {
            if (!IsReady()) return;
            animator.TriggerShoot();
            _isDrawn = true;
        }
        if (!animator.TriggeredShot) return;
        _isDrawn = false;
        if (IsStrict && !IsTriggered) return;
        StopWarning();
        Release();
        CountShot();
    }

    bool IsReady()
    {
        bool isFirst = _fired == 0;
        if (isFirst && !IsWarned()) return false;
        if (!IsRested) return false;
        if (!isFirst && !IsStrict || IsTriggered) return MayBegin();
        // Whoever got away in time is warned anew when he comes back.
        StopWarning();
        return false;
    }

    /// <summary>The warning begins early enough for a gun that is ready soon, and late enough for a target that comes late.</summary>
    bool IsWarned()
    {
        if (_warningShootEffect is null) return true;
        long now = World.Time.Step, lead = GameTime.StepsIn(WarningTime);
        if (_warnedAt == Never)
        {
            if (now < _readyAt - lead || !IsTriggered) return false;
            _warnedAt = now;
            _warningShootEffect.Show();
        }
        return now >= _warnedAt + lead;
    }

    void CountShot()
    {
        _firedAt = World.Time.Step;
        _fired++;
        if (HasVolleys && _fired < VolleyShots)
        {
            Rest(Delay);
            return;
        }
        _fired = 0;
        Rest(HasVolleys && VolleyShots > 1 ? VolleyRest : Delay);
        OnVolleyFired();
    }

    void StopWarning()
    {
        _warnedAt = Never;
        _warningShootEffect?.Hide();
    }

    protected override void OnStopped()
    {
        _enemyState.IsShooting = false;
        animator.SetAiming(false);
        shot.StopShoot();
        StopWarning();
    }
}
