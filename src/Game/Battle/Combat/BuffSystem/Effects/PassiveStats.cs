namespace Drellix.Game.Battle.Combat.BuffSystem.Effects;

/// <summary>Numbers of vehicle passives that effects work with. IntValue1 to IntValue3 name the vehicle, its passive and the number.</summary>
static class PassiveStats
{
    /// <summary>At the level that the player has reached.</summary>
    public static float GetStat(this PlayerSkillBlueprint skills, BuffEffectRecord record, UserRecordManager player) =>
        skills.GetStat(record.IntValue1, record.IntValue2, record.IntValue3, player.GetLevelPassive(record.IntValue1, record.IntValue2));

    /// <summary>At the level that holds in this battle, which a try-out raises.</summary>
    public static float GetStat(this PlayerSkillBlueprint skills, int vehicleID, int passive, int stat, IndexDriver squad) =>
        skills.GetStat(vehicleID, passive, stat, squad.TryGetLevelPassive(vehicleID, passive));
}
