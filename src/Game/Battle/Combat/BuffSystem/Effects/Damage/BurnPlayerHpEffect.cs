namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Damage;

/// <summary>Takes health from the vehicle on the field at each tick by a passive, in percent of the Harvester's full health.</summary>
public sealed class BurnPlayerHpEffect(BuffEffectRecord record, BuffCast cast, PlayerSkillBlueprint skills,
    PlayerCombat playerCombat, SquadStats squad, IndexDriver driver)
    : ABuffEffect(record, cast)
{
    readonly float _amount = (squad.GetTotalStatsAtSlot(driver.TryGetSlotByVehicleMapID(VehicleConstants.HARVESTER))?.FullHealth ?? 0)
        * skills.GetStat(record.IntValue1, record.IntValue2, record.IntValue3, driver) / 100;

    public override void OnTickTime(float tickTime) => playerCombat.TakeHPRemoval(_amount);
}
