/*
 * Fixes ids that have to match the ID of rows in the buff table, since BuffCreator looks up the
 * row by this number and a holder finds its buff by it.
 */
namespace Drellix.Game.Battle.Combat.BuffSystem;

/// <summary>Buffs that code adds or ends by their ids.</summary>
public static class BuffDefinition
{
    /// <summary>
    /// Constants are compiled into the code that uses them, so a changed number takes a rebuild of
    /// every assembly that refers to it.
    /// </summary>
    public const int
        DRONE_STUN_BUFF_ID = 12,
        DRONE_CLEANSE_BUFF_ID = 13,
        ELECTRIC_SLOW = 35,
        CLEANSE_SLOW = 36,
        LACERATOR_DRONE_IGNITE = 37,
        EQUALIZER_KNOCK_ENEMY_BACK = 38,
        EQUALIZER_STUN_ENEMY = 39,
        HARVESTER_BLEEDING = 40,
        HARVESTER_LIFESTEAL = 41,
        HARVESTER_COOLDOWN = 42,
        CANCEL_HARVESTER_BUFF = 43,
        ICEBORN_STUN = 45,
        APPARITION_ADD_SHIELD = 46,
        APPARITION_ADD_DEF = 47,
        APPARITION_ON_DESTROY_SHIELD = 48,
        ICEBORN_RANK_3_HEALING = 56,
        LIGHTNING_DECREASE_DEF = 58,
        FRENZY_INCREASE_ON_KILL = 59,
        DRONE_UPGRADE_DMG_REDUCTION = 60,
        DRONE_CLEAR_UPGRADE_DMG_REDUCTION = 61,
        ELECTRIC_FENCE_SLOW = 63,
        SENTINEL_BUFF = 77,
        PALADIN_PS3_BUFF = 81,
        HEAL_STATUE_BUFF = 91;
}
