namespace Drellix.Game.Battle.Abilities;

/// <summary>Trades its own health for damage, and takes health from whoever is hurt. The passives do that.</summary>
public sealed class HarvesterAbility : NewVehicleAbility
{
    [Setting("Effect while the skill runs.")] SceneObject _harvesterFX;
    [Setting("Effect as the skill ends.", PlaysOnce = true)] SceneObject? _endEffect;

    public override int VehicleID => VehicleConstants.HARVESTER;

    protected override void SetUpConfigAbility()
    {
    }

    protected override void OnAbilityActive()
    {
        base.OnAbilityActive();
        _harvesterFX.Show();
    }

    protected override void OnDeActiveAbility()
    {
        base.OnDeActiveAbility();
        if (!_harvesterFX.IsActive) return;
        _harvesterFX.Hide();
        if (_endEffect is not null) PoolServices.SpawnEffect(_endEffect, Transform.Position, GameServices.RotIdentity);
    }
}
