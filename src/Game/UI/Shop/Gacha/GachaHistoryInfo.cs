using System.Globalization;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>A draw of the past: when it was, and all that it brought.</summary>
public sealed class GachaHistoryInfo : ResizeWithDataCellView<DataGachaReward>
{
    /// <summary>Rewards of ten draws begin here: one draw brings one and the extra of the banner.</summary>
    const int Many = 3;

    [Setting("Length for one draw, in canvas units.")] float _x1Size = 230;
    [Setting("Length for ten draws.")] float _x10Size = 455;
    [Setting] TextWidget _timeTMP;

    GachaRewardInfo[] RewardInfos => field ??= [.. Object.GetAllBelow<GachaRewardInfo>(withInactive: true)];

    public override void SetData(IReadOnlyList<object> data, int firstIndex)
    {
        var pack = ((DataGachaReward)data[firstIndex]).GachaPack!;
        _timeTMP.Text = TimeUtils.GetLocalDateTimeFromTimestamp(pack.Time).ToString("dd-MM-yyyy  HH:mm", CultureInfo.InvariantCulture);
        var rewards = pack.Rewards.OrderByDescending(static reward => reward.Level).ToArray();
        for (int i = 0; i < RewardInfos.Length; i++)
        {
            RewardInfos[i].SetActive(i < rewards.Length);
            if (i < rewards.Length) RewardInfos[i].InitReward(rewards[i], DrawnReward.RankOfThing(rewards[i].Level));
        }
    }

    protected override float CellViewSize(DataGachaReward data) => data.GachaPack?.Rewards.Count < Many ? _x1Size : _x10Size;
}
