namespace Drellix.Game.Battle.Abilities;

/// <summary>A flame that burns as long as there is a target. It reaches down to the ground, where its collider lies.</summary>
public sealed class FlameDroneShoot : ADroneShootStrategy
{
    [Setting] DroneFlameStream _stream;
    [Setting("The part that turns to the target, up and down too.")] Transform _gun;
    [Setting("Carries the flame's trigger.")] Transform _flameCircleCollider;

    public override bool IsShooting => _stream.IsShooting;

    public override void SetTarget(Transform? target)
    {
        if (target is null) return;
        _gun.Rotation = Rotations.Look(target.Position - _gun.Position, -Vector3.UnitZ);
        _flameCircleCollider.Position = target.Position;
        _stream.Reach(Vector3.Distance(_gun.Position, target.Position));
    }

    public override void Shot() => _stream.StartStream();

    public override void StopShoot() => _stream.StopStream();
}
