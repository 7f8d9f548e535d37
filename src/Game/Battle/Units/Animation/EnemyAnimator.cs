namespace Drellix.Game.Battle.Units;

/// <summary>For soldiers, and for most that move like them.</summary>
public class EnemyAnimator : AEnemyAnimator
{
    static readonly int _shootHash = Animator.IdOf("TriggerShot"), _moveHash = Animator.IdOf("Move"), _deadHash = Animator.IdOf("IsDead");
    static readonly int _aimHash = Animator.IdOf("IsAim"), _knockHash = Animator.IdOf("Knock"), _shootingHash = Animator.IdOf("IsShooting");

    [Setting] protected Animator? animator;
    [Setting("Layer of the shooting animation.")] int _shootLayer;

    /// <summary>At once where nothing is animated.</summary>
    public override bool TriggeredShot => animator is null || HasReached(animator.State(_shootLayer), "shoot");

    public override string? Mistake => animator is null ? null : MissingState(animator, "shoot", _shootLayer);

    public override void TriggerShoot() => animator?.SetTrigger(_shootHash);

    public override void SetMovement(int speed) => animator?.SetNumber(_moveHash, speed);

    public override void SetAiming(bool isAiming) => animator?.SetSwitch(_aimHash, isAiming);

    public override void SetShooting(bool isShooting) => animator?.SetSwitch(_shootingHash, isShooting);

    public override void SetKnock(bool knock) => animator?.SetSwitch(_knockHash, knock);

    public override void SetDead(bool dead) => animator?.SetSwitch(_deadHash, dead);

    public override void Active(bool active) => animator?.Enabled = active;

    /// <summary>A body that its wreck hid before it heard of its death would come back dead.</summary>
    protected override void OnEnabled() => SetDead(false);
}

/// <summary>Its shots wait for no animation.</summary>
public class EnemyAnimatorAlwayShoot : EnemyAnimator
{
    public override bool TriggeredShot => true;

    public override string? Mistake => null;

    public override void TriggerShoot()
    {
    }
}
