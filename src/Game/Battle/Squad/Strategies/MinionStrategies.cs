namespace Drellix.Game.Battle.Squad;

// Guns of escorts. They have no processor, and aim at whom the squad aims at.

/// <summary>One bullet, or one from each barrel of the row's preset.</summary>
public sealed class MinionSingleBulletShootStrategy : AWMAimedShootStrategy
{
    readonly SceneObject? _preset;

    public MinionSingleBulletShootStrategy(WMShootStrategyRecord record, WMShootStrategyConditionCreator conditionCreator) : base(record, conditionCreator)
    {
        if (record.PresetPath.Length > 0) _preset = World.Current.Content.Make(record.PresetPath);
    }

    public override void Init(in ShootInputParam inputParam, AGunAnimator? gunAnimator)
    {
        base.Init(inputParam, gunAnimator);
        _preset?.Transform.SetParent(_barrel);
        _preset?.Transform.PlaceLocal(default, Quaternion.Identity);
    }

    public override AWMShootStrategy? Clone() => null;

    protected override void ShootAt(Transform target, in ShotMods mods)
    {
        if (_preset is null)
        {
            Fire(Param(target) with { targetPosition = target.Position }, mods);
            return;
        }
        foreach (var barrel in _preset.Transform.Children)
            Fire(Param(target) with { startPosition = barrel.Position, shootDirection = Heading.OfShot(barrel.Forward), barrel = barrel }, mods);
    }
}

/// <summary>Bullets side by side. Numbers of the row: columns, world units between them.</summary>
public sealed class MinionColumnsShootStrategy(WMShootStrategyRecord record, WMShootStrategyConditionCreator conditionCreator)
    : WMColumnsShootStrategy(record, conditionCreator)
{
    public override AWMShootStrategy? Clone() => null;
}

/// <summary>
/// Lobs: one at the target, then some around the place where it was. Numbers of the row: how many, seconds between them, world units
/// around that place.
/// </summary>
public sealed class MinionBezierShootStrategy(WMShootStrategyRecord record, WMShootStrategyConditionCreator conditionCreator)
    : AWMAimedShootStrategy(record, conditionCreator)
{
    readonly int _shootTimes = record.FloatArr is [var times, ..] ? (int)times : 1;
    readonly float _delayPerShoot = record.FloatArr is [_, var delay, ..] ? delay : 0;
    readonly float _randomRange = record.FloatArr is [_, _, var range, ..] ? range : 0;
    AGunAnimator? _gunAnimator;

    public override void Init(in ShootInputParam inputParam, AGunAnimator? gunAnimator)
    {
        base.Init(inputParam, gunAnimator);
        _gunAnimator = gunAnimator;
    }

    public override AWMShootStrategy? Clone() => null;

    protected override void ShootAt(Transform target, in ShotMods mods)
    {
        Fire(Param(target) with { targetPosition = target.Position }, mods);
        if (_shootTimes > 1) _gunAnimator?.StartRoutine(FireOn(target, target.Position));
    }

    IEnumerator<Wait> FireOn(Transform target, Vector3 place)
    {
        for (int i = 1; i < _shootTimes; i++)
        {
            yield return Wait.Seconds(_delayPerShoot);
            Fire(Param(target) with { targetPosition = place + (World.Current.Random.InDisc() * _randomRange).At(0) }, default);
            _gunAnimator!.PlayEffect();
        }
    }
}
