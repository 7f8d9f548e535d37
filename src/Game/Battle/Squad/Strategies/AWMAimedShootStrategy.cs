namespace Drellix.Game.Battle.Squad;

/// <summary>Strategies that look for a target and shoot at it. Derived classes only say what leaves the muzzle.</summary>
public abstract class AWMAimedShootStrategy(WMShootStrategyRecord record, WMShootStrategyConditionCreator conditionCreator)
    : AWMShootStrategy(record, conditionCreator)
{
    int _targetIndex, _obstacleLayer;
    IAiming? _aiming;
    IPlayerBulletSpawner _bulletSpawner;

    /// <summary>Of its own aiming, or else of those that share its place.</summary>
    protected Transform? Target => _targetIndex < _info.targets.Count ? _info.targets[_targetIndex].Alive() : null;

    protected Vector3 BarrelDirection => _barrel.Forward.WithZ(0).Normal();

    public override void Init(in ShootInputParam inputParam, AGunAnimator? gunAnimator)
    {
        base.Init(inputParam, gunAnimator);
        // Guns without a processor, such as those of escorts, follow the squad's main target.
        _targetIndex = inputParam.processor is null ? 0 : _info.targets.Count;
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

    protected sealed override void ShootProcess(List<AWMBulletInstantStatModifier>? instantStatMod, List<AWMBulletInstantContactModifier>? instantContactMod)
    {
        if (Target is not { } target) return;
        ShootAt(target, new ShotMods(instantStatMod, instantContactMod));
    }

    protected abstract void ShootAt(Transform target, in ShotMods mods);

    /// <param name="angle">Degrees from the barrel's direction, counter-clockwise.</param>
    protected TrajectoryParam Param(Transform target, float angle = 0) => new()
    {
        startPosition = _barrel.Position,
        shootDirection = Heading.OfShot(BarrelDirection.Flat().Turned(angle).At(0)),
        target = target,
        playerShooterInfo = _info,
        barrel = _barrel,
    };

    /// <param name="damageScale">Percent.</param>
    protected void Fire(in TrajectoryParam param, in ShotMods mods, float damageScale = 100)
    {
        if (_bulletSpawner.SpawnBullet(_barrel.Position) is not { } bullet) return;
        bullet.ScaleDamage(damageScale);
        bullet.Shoot(param, mods.Stats, mods.Contacts);
    }

    /// <summary>Ends a copy: it always runs, whatever the condition of its row.</summary>
    protected AWMShootStrategy Cloned(AWMAimedShootStrategy clone)
    {
        var gun = _centerVehicle?.Object.Get<GunProcessor>();
        clone.SetData(new ShootInputParam(_info, _barrel, null, gun, null), new SSCAlwayRunCondition());
        clone._targetIndex = _targetIndex;
        return clone;
    }

    /// <summary>What the bullets of one shot have besides their own parts.</summary>
    protected readonly record struct ShotMods(List<AWMBulletInstantStatModifier>? Stats, List<AWMBulletInstantContactModifier>? Contacts);
}
