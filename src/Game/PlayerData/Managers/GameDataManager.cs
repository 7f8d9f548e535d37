/*
 * Works out the capacity for energy and keeps it, while bonuses on rewards are computed afresh
 * from the VIP points at each call. The capacity is renewed by the two signals subscribed to here
 * and by EnergyUpdater, when the tables have loaded or the player was replaced. Rewards go through
 * Raise, which returns changed copies and leaves the records of the tables as they are.
 */
namespace Drellix.Game.PlayerData.Managers;

/// <summary>Values that follow from the player's VIP level and base instead of being saved: the room for energy, better rewards.</summary>
public sealed class GameDataManager(
    SignalBus signalBus, UserRecordManager player, BasementRecordManager basement,
    LevelBlueprint levels, MissionBlueprint missions, VIPBlueprint vips, StaticConfigsBlueprint configs) : IInitializable, IDisposable
{
    /// <summary>0 until the tables have loaded.</summary>
    public int EnergyCapacity { get; private set; }

    public void Initialize()
    {
        signalBus.Subscribe<VipPointUpdateSignal>(UpdateEnergyCapacity);
        signalBus.Subscribe<UnlockBaseSupplementSignal>(UpdateEnergyCapacity);
    }

    public void Dispose()
    {
        signalBus.Unsubscribe<VipPointUpdateSignal>(UpdateEnergyCapacity);
        signalBus.Unsubscribe<UnlockBaseSupplementSignal>(UpdateEnergyCapacity);
    }

    public int GetEnergyCapacity() => EnergyCapacity;

    /// <summary>Also lets everything that shows energy draw it anew.</summary>
    public void UpdateEnergyCapacity()
    {
        int vip = (int)GetVipBonus(GameBuffType.MaxEnergy, StatModType.Flat);
        // The cast drops a fraction of the VIP bonus: 60 from the table, 10.5 from VIP and 5 from
        // supplements make 75. The supplement part is a stored sum, so ResetSaveInfoSupplement has
        // to come before this for a new supplement to count.
        EnergyCapacity = configs.GetEnergyCapacity() + vip + basement.GetInfoSupplementEffect(SupplementItemType.MaximumEnergyIncrease);
        // No change is filled in, because the energy itself stays as it was.
        signalBus.Fire(new EnergyChangedSignal());
    }

    /// <summary>The VIP level raises the coins.</summary>
    public ResourceRecord[] GetLevelRewards(int level, LevelDifficulty difficulty)
    {
        float bonus = GetVipBonus(GameBuffType.GoldLevel, StatModType.PercentAdd);
        return Array.ConvertAll(levels.GetItemRecords(level, difficulty), reward => reward.Type == ResourceType.Coin ? Raise(reward, bonus) : reward);
    }

    /// <inheritdoc cref="GetFinalMissionRewards"/>
    public ResourceRecord[] GetMissionRewards(int mission, int level) =>
        GetFinalMissionRewards((MissionType)mission, missions.GetCompletionReward(mission, level) ?? []);

    /// <summary>The VIP level raises everything.</summary>
    public ResourceRecord[] GetFinalMissionRewards(MissionType missionType, ResourceRecord[] records)
    {
        // Other kinds of mission get 0, which leaves their amounts unchanged.
        float bonus = missionType switch
        {
            MissionType.Defense => GetVipBonus(GameBuffType.GoldProtectMission, StatModType.PercentAdd),
            MissionType.Interception => GetVipBonus(GameBuffType.GoldAssaultMission, StatModType.PercentAdd),
            _ => 0,
        };
        return Array.ConvertAll(records, record => Raise(record, bonus));
    }

    public float GetVipBonus(GameBuffType type, StatModType modifier) => vips.GetGameBuffValue(vips.GetVipLevel(player.GetVipPoint()), type, modifier);

    /// <summary>
    /// The percentage is in whole percent and the gain is cut, not rounded: 250 at 15 gains 37.5
    /// and becomes 287, while 3 at 15 stays 3.
    /// </summary>
    static ResourceRecord Raise(ResourceRecord record, float percent) => record with { Amount = record.Amount + (int)(percent * record.Amount / 100) };
}
