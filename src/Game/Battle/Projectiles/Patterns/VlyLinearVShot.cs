namespace Drellix.Game.Battle.Projectiles;

/// <summary>A wedge that flies with its point ahead.</summary>
public class VlyLinearVShot : VlyLinearLockOnShot
{
    [Setting("World units between two bullets of an arm.")] float _distanceBetween = 0.4f;
    [Setting("Degrees by which the arms lean back.")] float _oxAngle = 50;
    [Setting("Bullets of an arm, the first one included.")] float _row = 3;

    protected override string? Mistake => base.Mistake ?? AboveZero("row", _row);

    protected override void FireSingle()
    {
        if (!Fire(_angle)) return;
        var left = Angles.DirectionFromUp(_angle + 90 + _oxAngle).At(0) * _distanceBetween;
        var right = Angles.DirectionFromUp(_angle - 90 - _oxAngle).At(0) * _distanceBetween;
        for (int i = 1; i < _row; i++)
        {
            Fire(Muzzle + left * i, _angle, _bulletSpeed);
            Fire(Muzzle + right * i, _angle, _bulletSpeed);
        }
    }
}
