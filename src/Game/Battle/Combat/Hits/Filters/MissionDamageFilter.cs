/*
 * Reads its limits and softening once, in the constructor, for the current mission and level;
 * later calls only calculate with them. If the mission isn't found, the defaults stay and damage
 * passes unchanged.
 */
namespace Drellix.Game.Battle.Combat.Hits.Filters;

/// <summary>Missions may limit the damage of a hit, and soften the ramming of enemies.</summary>
public sealed class MissionDamageFilter : IDamageFilter
{
    /// <summary>Below 1 for no limit.</summary>
    readonly int _min = -1, _max = -1;

    readonly float _playerGetReduceContactDMGByPercent;

    public MissionDamageFilter(GameClientTracker tracker, MissionBlueprint missionBlueprint, RequirementBlueprint requirementBlueprint)
    {
        if (!missionBlueprint.TryGetValue(tracker.CurrentMission, out var mission)) return;
        _playerGetReduceContactDMGByPercent = mission.ContactDMGReduction;
        int clamp = missionBlueprint.ClampDamageRequirement(mission.GetLevelRecord(tracker.CurrentLevelMission));
        // A negative result leaves both limits off. With 10 and 50, a hit of 9 deals 1 and one of
        // 80 deals 50.
        if (clamp >= 0) (_min, _max) = (requirementBlueprint[clamp].IntValue1, requirementBlueprint[clamp].IntValue2);
    }

    /// <summary>Too weak a hit deals 1.</summary>
    public float EnemyGetFilteredDamage(float damageIncome) =>
        _min >= 1 && damageIncome < _min ? 1 :
        _max >= 1 && damageIncome > _max ? _max : damageIncome;

    public float PlayerGetFilteredContactDamage(float damageIncome) => Soften(damageIncome);

    public float PlayerGetFilteredContactDamageByHpPercent(float damageByHpPercentIncome) => Soften(damageByHpPercentIncome);

    /// <summary>
    /// At 30 percent, 200 becomes 140; from 100 percent on nothing is left.
    /// </summary>
    float Soften(float damage) =>
        _playerGetReduceContactDMGByPercent > 0 ? MathF.Max(0, damage * (1 - _playerGetReduceContactDMGByPercent / 100)) : damage;
}
