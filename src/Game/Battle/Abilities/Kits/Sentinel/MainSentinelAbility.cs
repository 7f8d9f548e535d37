namespace Drellix.Game.Battle.Abilities;

/// <summary>Puts down a turret. The turret then lives by itself.</summary>
public sealed class MainSentinelAbility : NewVehicleAbility
{
    [Setting("Template of the turret.")] SceneObject _turret;
    [Setting("Where it is put down.")] Transform _spawnPoint;
    [Setting(Names = "Sound")] string _sfxActivate = "";

    public override int VehicleID => VehicleConstants.SENTINEL;

    protected override void SetUpConfigAbility() => FullTime = 0;

    /// <summary>No passive is on for so short a time, so none is told.</summary>
    protected override void OnAbilityActive()
    {
        PoolServices.SpawnObject(_turret, _spawnPoint.Position.WithZ(0));
        if (_sfxActivate.Length > 0) AudioManager.Play2DSfx(_sfxActivate);
    }
}
