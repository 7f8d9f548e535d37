namespace Drellix.Game.Battle.Projectiles;

/// <summary>All bullets of a row but its middle part from it after some time. They get as far ahead as the middle, so that the row stays a row.</summary>
public sealed class VlyLinearHorizontalSplitAllShoot : VlyHorizontalNLinearShot
{
    [Setting("Off for rows that stay whole.")] bool _alterEdgeBullet = true;
    [Setting("Seconds since the shot.")] float _timeAlter = 0.7f;
    [Setting("World units ahead in which a bullet gets as far again from the middle as it was.")] float _distanceToGetAtanAngle = 1.5f;

    protected override string? Mistake => base.Mistake ?? AboveZero("distanceToGetAtanAngle", _distanceToGetAtanAngle);

    protected override void Prepare(VlyBullet bullet, int column)
    {
        if (bullet is not CustomSpeedAngleBullet parting) return;
        float ratio = VlyUtil.GetWayAngle(column, _collum, 0, _distanceBetweenCol) / _distanceToGetAtanAngle;
        parting.SetAlterData(_alterEdgeBullet ? _timeAlter : 0, float.RadiansToDegrees(MathF.Atan(ratio)), MathF.Sqrt(1 + ratio * ratio));
    }
}
