namespace Drellix.Game.PlayerData.Managers;

// Draws from the banners of vehicles and equipment. The callers grant what was drawn.

public sealed partial class UserRecordManager
{
    [Inject] readonly GachaBlueprint _gacha;

    /// <returns>The rewards with their rank as the level; the last one is the banner's extra for all draws.</returns>
    public ResourceRecord[] VehicleGacha(int bannerID, int times) => Draw(bannerID, times);

    /// <inheritdoc cref="VehicleGacha"/>
    public ResourceRecord[] EquipmentGacha(int bannerID, int times) => Draw(bannerID, times);

    public GachaPack CreateGachaPack(IEnumerable<ResourceRecord> reward, int bannerID) => Data.Gacha.CreateGachaPack(reward, bannerID);

    public int GetStaffFreeSpins() => Data.Gacha.StaffFreeSpins;

    public bool MinusStaffFreeSpins(int number)
    {
        int left = GetStaffFreeSpins() - number;
        if (number <= 0 || left < 0 || DataServices.IsValueReachedThreshold((long)left)) return false;
        Data.Gacha.StaffFreeSpins = left;
        SendNwUpdateGachaData();
        return true;
    }

    public void SendNwUpdateGachaData() => Mirror.SendSeqMess(new CSUpdateGachaData(Data.Gacha));

    ResourceRecord[] Draw(int bannerID, int times)
    {
        var rewards = new List<ResourceRecord>();
        float[] rates = _gacha.GetFloatRates(bannerID) ?? [];
        for (int i = 0; i < times; i++)
        {
            int index = GameServices.RandomIndexFromRates(rates);
            rewards.Add(_gacha.GetRewardGacha(bannerID, index) with { Level = _gacha.GetRankRewardGacha(bannerID, index) });
        }
        var extra = _gacha.GetExtraReward(bannerID);
        rewards.Add(extra with { Amount = extra.Amount * Math.Max(0, times) });
        return [.. rewards];
    }
}
