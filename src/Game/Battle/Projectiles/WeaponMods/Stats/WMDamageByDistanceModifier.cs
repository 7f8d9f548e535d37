namespace Drellix.Game.Battle.Projectiles;

/// <summary>
/// Changes the damage by the way flown, besides all else that changes it. Numbers of the row: up to which distance the first change
/// holds, that change in percent, then the distance and the change towards which it goes from there. Beyond it nothing is changed.
/// </summary>
public sealed class WMDamageByDistanceModifier(WMStatModifierRecord record) : AWMBulletStatModifier(record)
{
    /// <summary>So that a change of -100 % can be taken back.</summary>
    const float LeastFactor = 0.001f;

    /// <summary>The factor on the damage that the way has brought so far.</summary>
    float _factor;

    float _flyDistance;
    Vector3 _cachedPosLastTime;

    public override void ApplyOnShoot()
    {
        _factor = 1;
        _flyDistance = 0;
        _cachedPosLastTime = _owner.GetMoveTransformPosition();
    }

    public override void ApplyOnUpdate(float deltaTime)
    {
        if (_record.RunMode == WMStatTypeRunMode.OnShoot || _record.FloatArr is not [var near, var nearChange, var far, var farChange]) return;
        var here = _owner.GetMoveTransformPosition();
        _flyDistance += Vector3.Distance(here, _cachedPosLastTime);
        _cachedPosLastTime = here;
        float change = 0;
        if (_flyDistance <= near) change = nearChange;
        else if (_flyDistance < far) change = nearChange + (_flyDistance - near) / (far - near) * (farChange - nearChange);
        float factor = MathF.Max(LeastFactor, 1 + change / 100);
        _owner.ActualBulletStat.ChangeDamageByApply(_owner.ActualBulletStat.Damage * (factor / _factor));
        _factor = factor;
    }
}
