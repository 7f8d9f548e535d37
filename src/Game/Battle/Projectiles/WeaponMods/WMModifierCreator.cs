namespace Drellix.Game.Battle.Projectiles;

/// <summary>Makes the parts of guns and bullets that rows of the tables name. Whoever asked still has to call their Init.</summary>
public sealed class WMModifierCreator(
    Container container, WMStatModifierBlueprint stats, WMContactModifierBlueprint contacts, WMTrajectoryModifierBlueprint trajectories,
    WMShootStrategyBlueprint strategies, WMLevelSkillBlueprint levels)
{
    /// <param name="bulletType">A <see cref="WMBulletType"/>.</param>
    /// <param name="weaponModId">-1 for what is built in.</param>
    public AWMShootStrategy CreateShootStrategy(int id, int bulletType, int weaponModId, int weaponModSkillLevel)
    {
        var row = strategies[id];
        var strategy = Scripts.Create<AWMShootStrategy>(container, GetScriptByType(bulletType, row.ShootScripts), row);
        if (LevelData(weaponModId, weaponModSkillLevel) is { } datas) strategy.ParseLevelData(datas);
        return strategy;
    }

    public AWMBulletStatModifier CreateStatModifier(int id, int bulletType)
    {
        var row = stats[id];
        return Scripts.Create<AWMBulletStatModifier>(container, GetScriptByType(bulletType, row.Scripts), row);
    }

    public AWMBulletTrajectory CreateTrajectoryModifier(int id, int bulletType)
    {
        var row = trajectories[id];
        return Scripts.Create<AWMBulletTrajectory>(container, GetScriptByType(bulletType, row.Scripts), row);
    }

    public AWMBulletContact CreateContactModifier(int id, int bulletType, int weaponModId, int weaponModSkillLevel)
    {
        var row = contacts[id];
        var contact = Scripts.Create<AWMBulletContact>(container, GetScriptByType(bulletType, row.Scripts), row);
        if (LevelData(weaponModId, weaponModSkillLevel) is { } datas) contact.ParseLevelData(datas);
        return contact;
    }

    /// <summary>The class for a bullet type. The first one serves those that have none.</summary>
    public static string GetScriptByType(int bulletType, string[] sample) =>
        bulletType < sample.Length && sample[bulletType].Length > 0 ? sample[bulletType] : sample[0];

    float[]? LevelData(int weaponModId, int skillLevel)
    {
        if (weaponModId < 0) return null;
        return levels[weaponModId].LevelCollection.TryGetValue(skillLevel, out var level) ? level.FloatArr : null;
    }
}
