using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>The rows of the special shop: what a card shows of them, and how they are sold.</summary>
public sealed class SpecialGoods(
    Till till, SpecialShopBlueprint shop, SpecialShopSO pictures, ClassIconSO classes, ResourceIconSO resources)
{
    const int FewIcons = 10, ManyIcons = 20;

    public DataResourceModel Describe(int id)
    {
        var (goods, price) = (shop[id].Resource, shop[id].Price);
        return new DataResourceModel
        {
            visualImg = pictures.GetItemWithID(id) ?? resources.GetResourceIcon(goods),
            tmpName = resources.GetResourceName(goods.Type, goods.ItemID) ?? "",
            amount = goods.Amount,
            classImg = goods.Type == ResourceType.EvoEngine ? classes.GetDMGClassIconWithType((WMGunType)goods.ItemID) : null,
            price = price,
            saving = SavingOf(shop[id]),
        };
    }

    int SavingOf(SpecialShopRecord pack)
    {
        var small = shop.GetAllResourceSameType(pack.Resource.Type).Where(other => other.Resource.ItemID == pack.Resource.ItemID)
            .MinBy(static other => other.Resource.Amount)!;
        float full = (float)small.Price.Amount * pack.Resource.Amount / small.Resource.Amount;
        return small.Price.Type == pack.Price.Type && full > 0 ? (int)MathF.Round(100 * (1 - pack.Price.Amount / full)) : 0;
    }

    /// <summary>At once, without a question.</summary>
    /// <param name="from">Where it flies from.</param>
    /// <param name="leave">Makes way when the player goes to get what is missing.</param>
    public void Buy(int id, UIRect from, Action? leave = null)
    {
        AudioManager.Play2DSfx("ui_buy_equip");
        var goods = shop[id].Resource;
        if (!till.Buy(shop[id].Price, goods, "buy_special_resource", leave) || !FlyManager.Exists) return;
        FlyManager.Instance.ShowFlyToMeter(goods, from.Centre.At(0), goods.Amount <= FewIcons ? goods.Amount : ManyIcons);
    }
}
