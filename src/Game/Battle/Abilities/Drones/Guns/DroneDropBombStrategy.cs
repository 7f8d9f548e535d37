namespace Drellix.Game.Battle.Abilities;

/// <summary>Drops shells of the squad onto the ground below. It should fly over its target.</summary>
public sealed class DroneDropBombStrategy : ADroneShootStrategy
{
    [Setting("Template with an ArtilleryBomb.")] SceneObject _bombPrefab;
    [Setting] Transform _barrel;

    public override bool IsShooting => false;

    public override void SetTarget(Transform? target)
    {
    }

    public override void Shot() => PoolServices.SpawnObject(_bombPrefab, _barrel.Position.WithZ(0));

    public override void StopShoot()
    {
    }
}
