/*
 * Replaces the single shot of the base brain with one that draws a weapon first and then takes
 * animator, aim and routines from that choice. Sensing, hostility and the pause between shots stay
 * with the base and are shared by both weapons, as is the rig that aims. After the release it
 * simply waits, without aiming on.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>A brain with two weapons. Chance picks one for each shot.</summary>
public sealed class SpecialTroopMainBehaviour : MainBehaviourAction
{
    [Setting] AAimStrategy _aimStrategySecond;
    [Setting] AEnemyShootStrategy _shootSecond;
    [Setting] AEnemyAnimator _animatorSecond;
    [Setting("Muzzle of the second weapon.")] Transform _barrelSecond;
    [Setting("Seconds after each shot of the second weapon.")] float _waitForShootAnimSecond = 0.2f;
    [Setting("Percent.")] float _triggerSecondShootChance = 50;

    /// <summary>
    /// One set for each weapon, since a kept routine stays bound to the weapon it was made for.
    /// </summary>
    IEnumerable<Wait>? _aiming, _single, _aimingSecond, _singleSecond;

    public override IEnumerable<string> Check()
    {
        foreach (var miss in base.Check()) yield return miss;
        if (_shootSecond.FindMiss(_gunRotateRig, _barrelSecond) is { } second) yield return second;
    }

    public override void Init(long id, SignalBus signalBus)
    {
        base.Init(id, signalBus);
        _aimStrategySecond.Init(_record!.AimTime, _record.AlertAttackTime, _gunRotateRig);
        _shootSecond.Init(_barrelSecond, _enemyTarget.GetCurrentTargetTransform());
    }

    protected override void OnTargetChanged()
    {
        base.OnTargetChanged();
        _shootSecond.ChangeTarget(_enemyTarget.GetCurrentTargetTransform());
    }

    protected override IEnumerable<Wait> CoShoot()
    {
        // A draw above the chance takes the first weapon: with 30, a draw of 31 takes the first
        // and 30 the second.
        bool isFirst = World.Random.Range(0, 100) > _triggerSecondShootChance;
        var animator = isFirst ? _animator : _animatorSecond;
        var aim = isFirst ? _aimStrategy : _aimStrategySecond;
        _isShooting = true;
        animator.SetAiming(true);
        // The first weapon pulls its trigger before aiming, so CoShootSingle must not pull it
        // again; the second pulls it in Release.
        if (isFirst) animator.TriggerShoot();
        _aimBehaviour.OnStartAim();
        foreach (var wait in isFirst ? _aiming ??= aim.DoAiming() : _aimingSecond ??= aim.DoAiming()) yield return wait;
        foreach (var wait in isFirst ? _single ??= CoShootSingle() : _singleSecond ??= CoShootSecond()) yield return wait;
        yield return Wait.Seconds(isFirst ? _waitForShootAnim : _waitForShootAnimSecond);
        FinishShot(animator, aim);
    }

    protected override IEnumerable<Wait> CoShootSingle() => Release(_animator, _aimStrategy, _shoot, pullsTrigger: false);

    protected override void BreakOffShot()
    {
        // The draw is known only inside CoShoot, so both weapons are reset, whichever was firing.
        base.BreakOffShot();
        _shootSecond.StopShoot();
        _aimStrategySecond.ResetAim();
        _animatorSecond.SetShooting(false);
        _animatorSecond.SetAiming(false);
    }

    IEnumerable<Wait> CoShootSecond() => Release(_animatorSecond, _aimStrategySecond, _shootSecond, pullsTrigger: true);
}
