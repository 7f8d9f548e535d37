namespace Drellix.Game.Battle.Projectiles;

/// <summary>A wedge that opens as it flies: the further out a bullet, the faster it is, and the more it flies to its side.</summary>
public sealed class VlyLinearVShotExtend : VlyLinearVShot
{
    [Setting("Degrees from one bullet of an arm to the next.")] float _oyAngle = 15;
    [Setting("Share of the speed by which each is faster, for bullets that heed it.")] float _speedAcceleration = 0.2f;

    protected override void FireArm(int place, Vector3 offset, int side) =>
        Fire(Muzzle + offset, _angle + side * _oyAngle * place, _bulletSpeed * (1 + _speedAcceleration * place));
}
