namespace Drellix.Game.UI.Shop;

/// <summary>The page for everything else that can be bought in amounts, a shelf for each kind.</summary>
public sealed class PanelSpecialResourceShop : AShop
{
    /// <summary>Share of the height of the screen above which the explanation of a product opens below it.</summary>
    const float TooltipShare = 0.75f;

    const int FewIcons = 10, ManyIcons = 20;

    /// <summary>Seconds in which a second tap counts as the same one.</summary>
    const float TapTime = 0.3f;

    [Setting] AdvanceListScrollView _scrollView = null!;

    [Inject] readonly SpecialShopBlueprint _shopBlueprint;
    [Inject] readonly SpecialShopSO _specialShopSo;
    [Inject] readonly ClassIconSO _classIconSo;
    [Inject] readonly ResourceIconSO _resourceIconSo;
    [Inject] readonly Trade _trade;

    float _lastPurchase = float.NegativeInfinity;

    public override InfoShopModel? GetInfoProduct(ShopProduct product)
    {
        if (product is not ShopSpecialProduct) return null;
        var row = _shopBlueprint[product.ID];
        return new DataResourceModel
        {
            visualImg = _specialShopSo.GetItemWithID(row.ID),
            tmpName = _resourceIconSo.GetResourceName(row.Resource.Type, row.Resource.ItemID) ?? "",
            amount = row.Resource.Amount,
            classImg = row.Resource.Type == ResourceType.EvoEngine ? _classIconSo.GetDMGClassIconWithType((WMGunType)row.Resource.ItemID) : null,
            price = row.Price,
        };
    }

    public override void ShowInfo(ShopProduct product) =>
        UIServices.ShowTooltipWithResourceRecord((UIRect)product.Transform, _shopBlueprint[product.ID].Resource, TooltipShare);

    /// <summary>At once, without a question.</summary>
    public void BuyProduct(ShopProduct shopProduct)
    {
        if (World.Time.RealNow - _lastPurchase < TapTime) return;
        _lastPurchase = World.Time.RealNow;
        AudioManager.Play2DSfx("ui_buy_equip");
        var row = _shopBlueprint[shopProduct.ID];
        if (!_trade.Buy(row.Price, row.Resource, "buy_special_resource") || !FlyManager.Exists) return;
        int icons = row.Resource.Amount <= FewIcons ? row.Resource.Amount : ManyIcons;
        FlyManager.Instance.ShowFlyToMeter(row.Resource, ((UIRect)shopProduct.Transform).Centre.At(0), icons);
    }

    /// <summary>To the shelf of a kind; to the top when there is none.</summary>
    public void ScrollToResource(ResourceType type) => _scrollView.ScrollToItem(GetIndexResourceTab(type));

    protected override void OnStarted()
    {
        ShowDataShop();
        Listen<ChangeLanguageSignal>(() => Later(Wait.Frames(1), ShowDataShop));
    }

    int GetIndexResourceTab(ResourceType type) =>
        Math.Max(0, _scrollView.Data.FindIndex(row => row is DataSpecialShop shelf && _shopBlueprint[shelf.listIDs[0]].Resource.Type == type) - 1);

    void ShowDataShop()
    {
        var rows = new List<Data>();
        foreach (var type in _shopBlueprint.GetAllTypesInShop())
        {
            rows.Add(new DataWMTab { name = _resourceIconSo.GetResourceName(type) ?? "", classIcon = _resourceIconSo.GetResourceIcon(type, 0) });
            rows.AddRange(ShopRows.Of([.. _shopBlueprint.GetAllResourceSameType(type).Select(row => row.ID)], this));
        }
        _scrollView.LoadData(rows);
    }
}
