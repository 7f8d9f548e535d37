namespace Drellix.Game.Battle.Squad;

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
