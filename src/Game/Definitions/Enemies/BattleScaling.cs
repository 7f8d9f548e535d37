/*
 * Turns an enemy's base health, damage and coins into those of the current battle. The tracker is
 * read on every call, so a change of level or difficulty counts at once. In a mission its own rate
 * replaces the difficulty multiplier; elsewhere that multiplier applies, joined by the campaign
 * level's rate. Bosses go without the campaign rate, except for contact damage, which does not ask
 * for bosses.
 */
namespace Drellix.Game.Definitions.Enemies;

/// <summary>
/// The one place where the difficulty of a battle changes enemies. Rates of campaign levels never lower a value, those of
/// missions and try-outs can.
/// </summary>
public sealed class BattleScaling(LevelBlueprint levels, TrailerConfigsBlueprint trailerConfigs, MissionBlueprint missions, GameClientTracker tracker)
{
    const int LastEnemyId = 9999;

    static float DamageChange => DrellixConfig.RemoteConfig.GetEnemyGainDamageChangeRate();

    LevelDifficulty Difficulty => tracker.CurrentLevelDifficulty;

    MissionLevelRecord? MissionLevel => tracker.IsInMission ? missions[tracker.CurrentMission].GetLevelRecord(tracker.CurrentLevelMission) : null;

    /// <summary>
    /// Null outside 0 to LastLevel, which the callers turn into a rate of 1.
    /// </summary>
    LevelRecord? CampaignLevel => tracker.CurrentLevel is >= 0 and <= LevelBlueprint.LastLevel ? levels[tracker.CurrentLevel] : null;

    /// <summary>
    /// 9999 is still an ordinary enemy, 10000 a boss.
    /// </summary>
    public static bool IsBoss(int enemyId) => enemyId > LastEnemyId;

    /// <summary>Health or damage in a campaign level.</summary>
    public static float Scale(float value, LevelDifficulty difficulty, float levelRate) =>
        value * LevelServices.GetMultipleValues(difficulty) * MathF.Max(levelRate, 1);

    /// <summary>Coins in a campaign level, rounded up twice.</summary>
    public static int ScaleCoin(float coin, LevelDifficulty difficulty, float levelRate) =>
        (int)MathF.Ceiling(MathF.Max(levelRate, 1) * MathF.Ceiling(LevelServices.GetMultipleValues(difficulty) * coin));

    public float ScaleHealth(float health, bool isBoss)
    {
        if (MissionLevel is { } mission) return health * mission.HealthRate;
        // Comes after the mission check, so a mission's rate wins, and leaves out the difficulty
        // multiplier.
        if (tracker.IsTrySomething) return health * trailerConfigs.GetEnemyHpRateByRank(tracker.TrySelection.DroneID < 0 ? ItemType.Weapon : ItemType.Drone, 0);
        return Scale(health, Difficulty, isBoss ? 1 : CampaignLevel?.HealthRate ?? 1);
    }

    public float ScaleDamage(float damage, bool isBoss)
    {
        // Ordinary enemies share the path of contact damage, so the remote change rate reaches
        // them but not a boss's damage.
        if (!isBoss) return ScaleContactDamage(damage);
        return damage * (MissionLevel?.DamageRate ?? LevelServices.GetMultipleValues(Difficulty));
    }

    public float ScaleContactDamage(float damage)
    {
        damage *= DamageChange;
        if (MissionLevel is { } mission) return damage * mission.DamageRate;
        return Scale(damage, Difficulty, CampaignLevel?.DamageRate ?? 1);
    }

    public int ScaleCoin(int coin, bool isBoss)
    {
        // Rounded up once: 3 coins at a rate of 0.5 give 2.
        if (MissionLevel is { } mission) return (int)MathF.Ceiling(coin * mission.CoinRate);
        return ScaleCoin(coin, Difficulty, isBoss ? 1 : CampaignLevel?.CoinRate ?? 1);
    }
}
