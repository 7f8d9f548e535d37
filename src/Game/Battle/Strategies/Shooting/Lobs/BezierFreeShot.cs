/*
 * Throws _bulletNum bullets from its own muzzle, not from the one given to Init, either at Goal or
 * at a point that a caller passes to ShootAtTarget.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>Throws at places that a script names.</summary>
public sealed class BezierFreeShot : ALobStrategy
{
    [Setting("The muzzle.")] Transform _barrel;
    [Setting("At once, on the same arc.")] int _bulletNum = 1;
    [Setting("Height of the control point for each unit of distance.")] float _heightPerDistance = 1;

    public override void Shoot() => ShootAtTarget(Goal);

    public void ShootAtTarget(Vector3 endPosition)
    {
        var from = _barrel.Position;
        // Throw runs onFire, so it runs once for each bullet.
        for (int i = 0; i < _bulletNum; i++) Throw(from, endPosition, _heightPerDistance * Vector3.Distance(from, endPosition));
    }
}
