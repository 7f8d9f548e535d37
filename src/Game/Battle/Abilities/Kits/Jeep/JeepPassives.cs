/*
 * Turns the stats of the Jeep's passives into values on the launcher, its rocket and the fire
 * ring. Passives 0, 1 and 3 write theirs once in OnCreated, and all but passive 0 leave the value
 * alone while locked. Passive 2 replaces a launcher value in Buff, and passive 4 listens for enemy
 * deaths to lengthen a running skill.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>How much the rockets hurt; from the beginning.</summary>
public sealed class JeepPassive0() : APassiveAbility(VehicleConstants.JEEP, 0)
{
    [Setting] JeepRocket _jeepRocket;

    /// <summary>
    /// The stat is a percentage and the preset wants a factor: 150 becomes 1.5.
    /// </summary>
    protected override void OnCreated() => _jeepRocket.Preset.DpsMultiply = GetStat(SkillConstants.JEEP_PS0_INCREASE_DPS) / 100;
}

/// <summary>Rockets leave hopping mines.</summary>
public sealed class JeepPassive1() : APassiveAbility(VehicleConstants.JEEP, 1)
{
    [Setting] JeepRocket _jeepRocket;

    protected override void OnCreated()
    {
        // The cast drops any fraction, so 2.9 gives 2 mines.
        if (IsUnlockPassive) _jeepRocket.Preset.NumberMineSpawn = (int)GetStat(SkillConstants.JEEP_PS1_SEPARATE_BULLET);
    }
}

/// <summary>The launcher loads faster.</summary>
public sealed class JeepPassive2() : AAlivePassive(VehicleConstants.JEEP, 2)
{
    [Setting] JeepAbility _jeepAbility;

    protected override void Buff() => _jeepAbility.TimeBetweenFiring = GetStat(SkillConstants.JEEP_PS2_REDUCE_DELAY);
}

/// <summary>A rocket may leave a burning ring.</summary>
public sealed class JeepPassive3() : APassiveAbility(VehicleConstants.JEEP, 3)
{
    [Setting] JeepRocket _jeepRocket;

    protected override void OnCreated()
    {
        // Stays in percent, unlike the two damage values, which are divided by 100.
        if (IsUnlockPassive) _jeepRocket.Preset.ChanceSpawnFireRing = GetStat(SkillConstants.JEEP_PS3_FIRE_RING_CHANCE);
    }
}

/// <summary>How much that ring hurts.</summary>
public sealed class JeepPassive3FireDPS() : APassiveAbility(VehicleConstants.JEEP, 3)
{
    [Setting] JeepFireRing _jeepFireRing;

    protected override void OnCreated()
    {
        if (IsUnlockPassive) _jeepFireRing.DpsMultiply = GetStat(SkillConstants.JEEP_PS3_FIRE_RING_DPS) / 100;
    }
}

/// <summary>Each kill keeps the launcher open a little longer.</summary>
public sealed class JeepPassive4() : ASkillActivePassive(VehicleConstants.JEEP, 4)
{
    [Setting] JeepAbility _jeepAbility;

    protected override void OnCreated() => _signalBus.Subscribe<EnemyDieSignal>(OnEnemyDie);

    void OnEnemyDie()
    {
        // Kills add up while the skill runs; those outside it add nothing.
        if (IsActive) _jeepAbility.Timer += GetStat(SkillConstants.JEEP_PS4_BONUS_TIME);
    }
}
