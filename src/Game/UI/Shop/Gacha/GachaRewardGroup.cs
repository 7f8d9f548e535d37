/*
 * Spreads a list of rewards over the buttons below this object and hides the buttons left over.
 */
namespace Drellix.Game.UI.Shop;

/// <summary>The best things of a banner, side by side.</summary>
public sealed class GachaRewardGroup : Component
{
    /// <summary>
    /// Searched for once and kept. Inactive ones count too, since SetIcons itself switches buttons
    /// off.
    /// </summary>
    GachaInfoRewardBtn[] RewardIcons => field ??= [.. Object.GetAllBelow<GachaInfoRewardBtn>(withInactive: true)];

    public void SetIcons(IReadOnlyList<ResourceRecord> records)
    {
        for (int i = 0; i < RewardIcons.Length; i++)
        {
            RewardIcons[i].SetActive(i < records.Count);
            if (i < records.Count) RewardIcons[i].InitInfo(records[i]);
        }
    }
}
