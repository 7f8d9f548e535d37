namespace Drellix.Game.Battle.Projectiles;

/// <summary>Numbers of the row: the change of damage at the shot in percent, then seconds and percent of further changes in flight.</summary>
public sealed class WMDamageModifier(WMStatModifierRecord record) : AWMBulletStatModifier(record)
{
    float _countInterval;

    public override void ApplyOnShoot()
    {
        _countInterval = 0;
        if (_record.RunMode != WMStatTypeRunMode.OnUpdate) _owner.ActualBulletStat.ChangeDamageByPercentage(_record.FloatArr[0]);
    }

    public override void ApplyOnUpdate(float deltaTime)
    {
        if (_record.RunMode == WMStatTypeRunMode.OnShoot || _record.FloatArr is not [_, var interval, var percent, ..]) return;
        _countInterval += deltaTime;
        if (_countInterval < interval) return;
        _countInterval = 0;
        _owner.ActualBulletStat.ChangeDamageByPercentage(percent);
    }
}
