using Drellix.Game.UI.Shared;
using Drellix.Game.UI.Shop;

namespace Drellix.Game.UI.Social;

/// <summary>People who come as the reward of a task. A reward names their rank and how many they are.</summary>
public sealed class StaffRewards(StaffHiring hiring, IScreenManager screens)
{
    /// <summary>Takes them in, once their task was claimed, and shows who has come.</summary>
    public void Receive(IEnumerable<ResourceRecord> rewards, bool shows)
    {
        int[] ranks = [.. rewards.Where(reward => reward.Type == ResourceType.Staff).SelectMany(reward => Enumerable.Repeat(reward.ItemID, reward.Amount))];
        if (ranks.Length == 0) return;
        var hired = hiring.HireByRank(ranks);
        if (!shows) return;
        screens.OpenScreen<PackageResultPresenter, GachaResultModel>(
            new GachaResultModel { resourceRecords = [.. hired], title = ScriptLocalization.staff_received });
    }
}
