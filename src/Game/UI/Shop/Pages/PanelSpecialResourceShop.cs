using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>The page for everything else that can be bought in amounts, a shelf for each kind.</summary>
public sealed class PanelSpecialResourceShop : AShop
{
    /// <summary>Share of the height of the screen above which the explanation of a product opens below it.</summary>
    const float TooltipShare = 0.75f;

    [Setting] AdvanceListScrollView _scrollView;

    [Inject] readonly SpecialShopBlueprint _shopBlueprint;
    [Inject] readonly ResourceIconSO _resourceIconSo;
    [Inject] readonly SpecialGoods _goods;

    public override InfoShopModel? GetInfoProduct(ShopProduct product) => product is ShopSpecialProduct ? _goods.Describe(product.ID) : null;

    public override void ShowInfo(ShopProduct product) =>
        UIServices.ShowTooltipWithResourceRecord((UIRect)product.Transform, _shopBlueprint[product.ID].Resource, TooltipShare);

    public void BuyProduct(ShopProduct shopProduct) => _goods.Buy(shopProduct.ID, (UIRect)shopProduct.Transform);

    /// <summary>To the shelf of a kind; to the top when there is none.</summary>
    public void ScrollToResource(ResourceType type) => _scrollView.ScrollToItem(GetIndexResourceTab(type));

    protected override void OnStarted()
    {
        ShowDataShop();
        Listen<ChangeLanguageSignal>(ShowDataShop);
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
            rows.Add(new DataEndTab());
        }
        _scrollView.LoadData(rows);
    }
}
