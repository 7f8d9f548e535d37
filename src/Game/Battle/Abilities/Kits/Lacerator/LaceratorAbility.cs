namespace Drellix.Game.Battle.Abilities;

/// <summary>Sends out saws that circle the vehicle: near it at first, then further out.</summary>
public sealed class LaceratorAbility : NewVehicleAbility
{
    [Setting("Template of a saw.")] SceneObject _dronePrefab;
    [Setting("Where a saw goes.", PlaysOnce = true)] SceneObject? _endEffect;
    [Setting(Names = "Sound")] string _sfxDeployDrone = "";

    readonly List<Transform> _drones = new(8);
    float _elapsed;

    public override int VehicleID => VehicleConstants.LACERATOR;

    public int TotalDrones { get; set; }

    /// <param name="amount">Seconds.</param>
    public void AddTimeAbility(float amount) => FullTime += amount;

    protected override void SetUpConfigAbility() => TotalDrones = _skillStaticConfigs.LaceratorDroneAtStart;

    protected override void OnAbilityActive()
    {
        base.OnAbilityActive();
        _elapsed = 0;
        for (int i = 0; i < TotalDrones; i++) _drones.Add(PoolServices.SpawnAndInjectObject(_dronePrefab, PlaceOf(i, TotalDrones)));
        if (_sfxDeployDrone.Length > 0) AudioManager.Play2DSfx(_sfxDeployDrone);
    }

    protected override void UpdateAbility(float fixedDeltaTime)
    {
        _elapsed += fixedDeltaTime;
        for (int i = 0; i < _drones.Count; i++) _drones[i].Position = PlaceOf(i, _drones.Count);
    }

    protected override void OnDeActiveAbility()
    {
        base.OnDeActiveAbility();
        foreach (var drone in _drones)
        {
            if (!drone.IsAlive()) continue;
            if (_endEffect is not null) PoolServices.SpawnEffect(_endEffect, drone.Position, GameServices.RotIdentity);
            PoolServices.DeSpawnObject(drone.Object);
        }
        _drones.Clear();
    }

    Vector3 PlaceOf(int drone, int count)
    {
        var config = _skillStaticConfigs;
        float wayOut = Math.Clamp((_elapsed - config.LaceratorDroneWaitTime) / config.LaceratorDroneMoveTime1, 0, 1);
        float radius = float.Lerp(config.LaceratorRangeSpawn, config.LaceratorDroneLargeRange, wayOut);
        float angle = drone * 360f / count + config.LaceratorRotateSpeed * _elapsed;
        return Transform.Position + (Angles.DirectionFromUp(angle) * radius).At(0);
    }
}
