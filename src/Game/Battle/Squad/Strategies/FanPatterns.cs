namespace Drellix.Game.Battle.Squad;

/// <summary>A fan. Numbers of the row: pellets, degrees from the first to the last.</summary>
public sealed class WMShotgunShootStrategy(WMShootStrategyRecord record, WMShootStrategyConditionCreator conditionCreator)
    : AWMAimedShootStrategy(record, conditionCreator)
{
    readonly int _totalBullet = (int)record.FloatArr[0];
    readonly float _spreadAngle = record.FloatArr[1];

    public override AWMShootStrategy Clone() => Cloned(new WMShotgunShootStrategy(_record, _conditionCreator));

    protected override void ShootAt(Transform target, in ShotMods mods)
    {
        if (_totalBullet == 1)
        {
            Fire(Param(target), mods);
            return;
        }
        for (int i = 0; i < _totalBullet; i++) Fire(Param(target, _spreadAngle * ((float)i / (_totalBullet - 1) - 0.5f)), mods);
    }
}

/// <summary>Bullets side by side. Numbers of the row: columns, world units between them.</summary>
public class WMColumnsShootStrategy(WMShootStrategyRecord record, WMShootStrategyConditionCreator conditionCreator)
    : AWMAimedShootStrategy(record, conditionCreator)
{
    readonly int _numberOfColumn = record.FloatArr is [var columns, _, ..] ? (int)columns : 1;
    readonly float _spaceBetween = record.FloatArr is [_, var space, ..] ? space : 0;

    public override AWMShootStrategy? Clone() => Cloned(new WMColumnsShootStrategy(_record, _conditionCreator));

    protected override void ShootAt(Transform target, in ShotMods mods)
    {
        var left = BarrelDirection.Flat().Turned(90).At(0);
        var param = Param(target);
        for (int i = 0; i < _numberOfColumn; i++)
        {
            param.startPosition = _barrel.Position + left * (_spaceBetween * ((_numberOfColumn - 1) / 2f - i));
            Fire(param, mods);
        }
    }
}

/// <summary>Three bullets that scatter a little. Numbers of the row: four that nothing uses yet, then the damage of each in percent.</summary>
public sealed class WML2DefenderShootStrategy(WMShootStrategyRecord record, WMShootStrategyConditionCreator conditionCreator)
    : AWMAimedShootStrategy(record, conditionCreator)
{
    /// <summary>Degrees: the lowest angle of each bullet, and the first that it never takes.</summary>
    static readonly (int From, int To)[] _angles = [(-20, -5), (-4, 6), (6, 21)];

    readonly float[] _damageScales = record.FloatArr is { Length: >= 7 } numbers ? numbers[4..7] : [100, 100, 100];

    public override AWMShootStrategy Clone() => Cloned(new WML2DefenderShootStrategy(_record, _conditionCreator));

    protected override void ShootAt(Transform target, in ShotMods mods)
    {
        for (int i = 0; i < _angles.Length; i++) Fire(Param(target, World.Current.Random.Range(_angles[i].From, _angles[i].To)), mods, _damageScales[i]);
    }
}

/// <summary>Four lances that meet at one point. Numbers of the row: degrees of the inner gap and of the outer ones, world units to the point.</summary>
public sealed class WMYariLauncherShootStrategy(WMShootStrategyRecord record, WMShootStrategyConditionCreator conditionCreator)
    : AWMAimedShootStrategy(record, conditionCreator)
{
    readonly float _innerGap = record.FloatArr[0], _outerGap = record.FloatArr[1], _targetPointDistance = record.FloatArr[2];

    public override AWMShootStrategy Clone() => Cloned(new WMYariLauncherShootStrategy(_record, _conditionCreator));

    protected override void ShootAt(Transform target, in ShotMods mods)
    {
        float inner = _innerGap / 2;
        float outer = inner + _outerGap;
        var point = _barrel.Position + BarrelDirection * _targetPointDistance;
        ReadOnlySpan<float> angles = [-outer, -inner, inner, outer];
        foreach (float angle in angles) Fire(Param(target, angle) with { targetPosition = point }, mods);
    }
}
