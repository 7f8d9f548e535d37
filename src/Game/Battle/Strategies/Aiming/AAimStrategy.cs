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
    SceneObject[] _shown = [];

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

    /// <summary>Once for each shot, when the aiming is over.</summary>
    protected virtual SceneObject[] ChooseWarning() => _alertEffect;

    /// <returns>Seconds of warning; 0 without anything to show.</returns>
    protected float StartWarning()
    {
        _shown = ChooseWarning();
        foreach (var effect in _shown) effect.Show();
        return _shown.Length > 0 ? _alertAttackTime : 0;
    }

    protected void StopEffects()
    {
        foreach (var effect in _shown) effect.Hide();
        _shown = [];
    }
}

/// <summary>A roll that says which strategy fires next, and which warning belongs to it.</summary>
public sealed class ShotRoll
{
    const int Rolls = 100;

    [Setting] RandomWithinStrategies _randomWithinStrategies;
    [Setting("The warning for rolls from the break point on.")] SceneObject[] _alertEffectSub = [];
    [Setting("Of rolls from 0 to 99.")] int _breakPoint = 50;

    /// <param name="first">The warning for rolls below the break point.</param>
    public SceneObject[] Roll(RandomSource random, SceneObject[] first)
    {
        int roll = random.Range(0, Rolls);
        _randomWithinStrategies.SetRandom(roll);
        return roll < _breakPoint ? first : _alertEffectSub;
    }
}
