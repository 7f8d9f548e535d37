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
            FireArm(i, left * i, 1);
            FireArm(i, right * i, -1);
        }
    }

    /// <param name="place">Counted from the point of the wedge.</param>
    /// <param name="offset">From the muzzle.</param>
    /// <param name="side">1 for the left arm, -1 for the right one.</param>
    protected virtual void FireArm(int place, Vector3 offset, int side) => Fire(Muzzle + offset, _angle, _bulletSpeed);
}
