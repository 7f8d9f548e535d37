namespace Drellix.Game.Definitions.Enemies;

/// <summary>
/// The one place where the difficulty of a battle changes enemies. Rates of campaign levels never lower a value, those of
/// missions and try-outs can.
/// </summary>
sealed class BattleScaling(LevelBlueprint levels, TrailerConfigsBlueprint trailerConfigs, MissionBlueprint missions, GameClientTracker tracker)
{
    const int LastEnemyId = 9999, LastLevel = 149;

    static float DamageChange => DrellixConfig.RemoteConfig.GetEnemyGainDamageChangeRate();

    float Difficulty => LevelServices.GetMultipleValues(tracker.CurrentLevelDifficulty);

    MissionLevelRecord? MissionLevel => tracker.IsInMission ? missions[tracker.CurrentMission].GetLevelRecord(tracker.CurrentLevelMission) : null;

    LevelRecord? CampaignLevel => tracker.CurrentLevel is >= 0 and <= LastLevel ? levels[tracker.CurrentLevel] : null;

    public static bool IsBoss(int enemyId) => enemyId > LastEnemyId;

    public float ScaleHealth(float health, bool isBoss)
    {
        if (MissionLevel is { } mission) return health * mission.HealthRate;
        if (tracker.IsTrySomething) return health * trailerConfigs.GetEnemyHpRateByRank(tracker.TrySelection.DroneID < 0 ? ItemType.Weapon : ItemType.Drone, 0);
        health *= Difficulty;
        return !isBoss && CampaignLevel is { } level ? health * MathF.Max(level.HealthRate, 1) : health;
    }

    public float ScaleDamage(float damage, bool isBoss)
    {
        if (!isBoss) return ScaleContactDamage(damage);
        return damage * (MissionLevel?.DamageRate ?? Difficulty);
    }

    public float ScaleContactDamage(float damage)
    {
        damage *= DamageChange;
        if (MissionLevel is { } mission) return damage * mission.DamageRate;
        damage *= Difficulty;
        return CampaignLevel is { } level ? damage * MathF.Max(level.DamageRate, 1) : damage;
    }

    public int ScaleCoin(int coin, bool isBoss)
    {
        if (MissionLevel is { } mission) return (int)MathF.Ceiling(coin * mission.CoinRate);
        int scaled = (int)MathF.Ceiling(Difficulty * coin);
        return !isBoss && CampaignLevel is { } level ? (int)MathF.Ceiling(MathF.Max(level.CoinRate, 1) * scaled) : scaled;
    }
}
