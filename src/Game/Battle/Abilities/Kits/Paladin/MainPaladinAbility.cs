using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Abilities;

/// <summary>Nothing hurts the vehicle, and a field around it burns whoever comes near.</summary>
public sealed class MainPaladinAbility : NewVehicleAbility
{
    [Setting] ElectricRange _electricRange;
    [Inject] readonly PlayerCombat _combat;

    InvulnerableAbility _activeDefAbility;

    public override int VehicleID => VehicleConstants.PALADIN;

    /// <param name="dameTrigger">Percent of what the vehicle does in a second, each time.</param>
    /// <param name="timeTakeDamage">Seconds from one time to the next.</param>
    public void SetUpElectricRange(float dameTrigger, float timeTakeDamage) => _electricRange.SetUp(dameTrigger, timeTakeDamage);

    /// <param name="increaseDurationTime">Seconds.</param>
    public void IncreaseDurationTime(float increaseDurationTime) => FullTime += increaseDurationTime;

    protected override void SetUpConfigAbility()
    {
        FullTime = _skillStaticConfigs.PaladinAbilityTime;
        _activeDefAbility ??= new InvulnerableAbility(SlotInSquad, BuffEventType.None);
    }

    protected override void OnAbilityActive()
    {
        base.OnAbilityActive();
        _electricRange.Active();
        _combat.PlayerAbility.AddDefendAbility(_activeDefAbility);
    }

    protected override void OnDeActiveAbility()
    {
        base.OnDeActiveAbility();
        _electricRange.DeActive();
        _combat.PlayerAbility.RemoveDefendAbility(_activeDefAbility);
    }
}
