namespace Drellix.Game.Battle.Units;

/// <summary>Goes back to its pool after some time.</summary>
public sealed class AutoDespawnObject : Component
{
    [Setting("Seconds.")] float _autoDespawnTime = 1;

    protected override void OnEnabled() => Later(Wait.Seconds(_autoDespawnTime), Leave);

    void Leave() => PoolServices.DeSpawnObject(Object, destroyIfNotPooled: true);
}
