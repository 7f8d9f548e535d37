/*
 * Spreads an array of rewards over the cells that the scene already holds; it makes no new ones.
 * Show and ShowAccountLvReward fill the cells from the front and switch off the rest, and
 * ReceiveReward pairs rewards and cells by the same index, so it expects the array that was shown.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>A fixed set of cells for what comes together. Cells that are not needed stay hidden.</summary>
public sealed class PackageResourceGroup : Component
{
    [Setting("Left out, all below it.")] PackageResourceItem[] items = [];
    [Setting("Picture of a new rank.", Names = "Icon")] string? _levelUp;
    [Setting("Says how many more there are than cells.")] TextWidget? _more;

    /// <summary>
    /// Cells are looked up once and kept, inactive ones too, because Show switches cells off.
    /// </summary>
    IReadOnlyList<PackageResourceItem> Items => items.Length > 0 ? items : items = [.. Object.GetAllBelow<PackageResourceItem>(withInactive: true)];

    public void Show(ResourceRecord[] rewards)
    {
        for (int i = 0; i < Items.Count; i++)
        {
            Items[i].SetActive(i < rewards.Length);
            if (i < rewards.Length) Items[i].Init(rewards[i]);
        }
        // 8 rewards in 6 cells leave 2 to tell; with 6 or fewer the text is hidden.
        int hidden = rewards.Length - Items.Count;
        _more?.Object.SetActive(hidden > 0);
        _more?.Write(hidden, "+");
    }

    /// <param name="newRank">The level brings a new rank, which is shown last.</param>
    public void ShowAccountLvReward(ResourceRecord[] reward, bool isClaim, bool newRank)
    {
        // The new rank takes the last cell in use, even from a reward: with 3 rewards and 3 cells,
        // count is 3 and the rank replaces the third.
        int count = Math.Min(reward.Length + (newRank ? 1 : 0), Items.Count);
        for (int i = 0; i < Items.Count; i++)
        {
            Items[i].SetActive(i < count);
            Items[i].SetStateClaim(isClaim);
            if (newRank && i == count - 1) Items[i].InitAccountLevelReward(_levelUp);
            else if (i < count) Items[i].Init(reward[i]);
        }
    }

    /// <summary>Each thing flies from its cell to its counter.</summary>
    public void ReceiveReward(ResourceRecord[] resources)
    {
        if (!FlyManager.Exists) return;
        for (int i = 0; i < Math.Min(resources.Length, Items.Count); i++)
            FlyManager.Instance.ShowFlyToMeter(resources[i], ((UIRect)Items[i].Transform).Centre.At(0));
    }

    public void SetGray(bool b)
    {
        // The cast throws for a plain PackageResourceItem, so call this only on groups made of
        // ResourceLevelBonusItem.
        foreach (var item in Items) ((ResourceLevelBonusItem)item).SetGray(b);
    }
}
