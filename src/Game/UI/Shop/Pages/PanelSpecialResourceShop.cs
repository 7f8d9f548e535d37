using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>The page for everything else that can be bought in amounts, a shelf for each kind. Kinds that serve the same share one.</summary>
public sealed class PanelSpecialResourceShop : AShop
{
    /// <summary>Share of the height of the screen above which the explanation of a product opens below it.</summary>
    const float TooltipShare = 0.75f;

    const int InRow = 3;

    [Setting] AdvanceListScrollView _scrollView;

    [Inject] readonly SpecialShopBlueprint _shopBlueprint;
    [Inject] readonly ResourceIconSO _resourceIconSo;
    [Inject] readonly SpecialGoods _goods;

    public override InfoShopModel? GetInfoProduct(ShopProduct product)
    {
        if (product is not ShopSpecialProduct) return null;
        var model = _goods.Describe(product.ID);
        // The title above says it already.
        if (model.tmpName == NameOf(ShelfOf(_shopBlueprint[product.ID].Resource.Type))) model.tmpName = "";
        return model;
    }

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
        Math.Max(0, _scrollView.Data.FindIndex(row =>
            row is DataSpecialShop shelf && shelf.listIDs.Exists(id => _shopBlueprint[id].Resource.Type == type)) - 1);

    static ResourceType ShelfOf(ResourceType type) => type switch
    {
        ResourceType.OptionLockPart => ResourceType.OptionChangePart,
        _ => type,
    };

    string NameOf(ResourceType shelf) =>
        shelf == ResourceType.OptionChangePart ? ScriptLocalization.options : _resourceIconSo.GetResourceName(shelf) ?? "";

    void ShowDataShop()
    {
        var rows = new List<Data>();
        foreach (var shelf in _shopBlueprint.GroupBy(row => ShelfOf(row.Resource.Type), row => row.ID))
        {
            rows.Add(new DataWMTab { name = NameOf(shelf.Key), classIcon = _resourceIconSo.GetResourceIcon(shelf.Key, 0) });
            rows.AddRange(rows.Count == 1 ? ShopRows.WithBestFirst([.. shelf], this, best: InRow, InRow) : ShopRows.Of(shelf, this, InRow));
            rows.Add(new DataEndTab());
        }
        _scrollView.LoadData(rows);
    }
}
