namespace Drellix.Game.Battle.Squad;

/// <summary>One bullet at the target. Strategies that fire more at once derive from it and change what leaves the muzzle.</summary>
[Coming]
public class WMSingleBulletShootStrategy(WMShootStrategyRecord record, WMShootStrategyConditionCreator conditionCreator)
    : AWMShootStrategy(record, conditionCreator)
{
    protected int _targetIndex;
    protected IPlayerBulletSpawner _bulletSpawner;
    IAiming? _aiming;
    int _obstacleLayer;

    /// <summary>Of its own aiming, or else of those that share its place.</summary>
    protected Transform? Target => _targetIndex < _info.targets.Count ? _info.targets[_targetIndex].Alive() : null;

    public override void Init(in ShootInputParam inputParam, AGunAnimator? gunAnimator)
    {
        base.Init(inputParam, gunAnimator);
        _targetIndex = _info.targets.Count;
        if (_record.AimingScript.Length > 0) _aiming = WMAimingCreator.CreateAiming(_record.AimingScript);
        _obstacleLayer = LayerHelper.GetLayer(_record.ObstacleLayer);
        _bulletSpawner = WMBulletSpawnerCreator.CreateBulletSpawner(_record.BulletSpawnerScript);
        _bulletSpawner.Init(World.Current.Content.Template(_record.BulletPath)!);
    }

    public override void FindTarget()
    {
        if (_aiming is null) return;
        _aiming.FindTarget(_gunRoot!.Position, _info.currentRange, _obstacleLayer, _record.ExceptionTag);
        if (_targetIndex < _info.targets.Count) _info.targets[_targetIndex] = _aiming.Target;
        else _info.targets.Add(_aiming.Target);
    }

    public override AWMShootStrategy Clone() => new WMSingleBulletShootStrategy(_record, _conditionCreator);

    protected override void ShootProcess(List<AWMBulletInstantStatModifier>? instantStatMod, List<AWMBulletInstantContactModifier>? instantContactMod)
    {
        if (Target is not { } target) return;
        var param = new TrajectoryParam
        {
            startPosition = _barrel.Position,
            shootDirection = Heading.OfShot(_barrel.Forward),
            target = target,
            playerShooterInfo = _info,
            barrel = _barrel,
        };
        _bulletSpawner.SpawnBullet(_barrel.Position)?.Shoot(param, instantStatMod, instantContactMod);
    }
}
