namespace Drellix.Game.UI.Shop;

/// <summary>A package on the page of offers, while it is on sale. A tap presents it.</summary>
public class PackageProduct : Component
{
    [Setting] protected OfferKind _offer;
    [Setting] protected Button _btnShopProduct = null!;
    [Setting("Does the same, so that the whole card can be tapped.")] Button _2ndBtn = null!;
    [Setting("What the package holds.")] PackageResourceGroup? _contents;

    [Inject] protected readonly IScreenManager _screenManager;
    [Inject] protected readonly UserRecordManager _userRecordManager;
    [Inject] protected readonly SpecialIAPHandler _specialIAPHandler;
    [Inject] readonly IAPManager _iapManager;

    protected virtual bool IsShown =>
        _offer == OfferKind.BaseExpansionPack ? _specialIAPHandler.IsBaseExpansionPackAvailableForSale() : _iapManager.IsForSale(new Offer(_offer));

    public virtual void Init()
    {
        Object.SetActive(IsShown);
        if (Object.IsActive) _contents?.Show(_iapManager.ContentsOf(new Offer(_offer)));
    }

    protected override void OnCreated()
    {
        _btnShopProduct.OnClick.Add(OnClick_BuyProduct);
        _2ndBtn.OnClick.Add(OnClick_BuyProduct);
    }

    protected virtual void OnClick_BuyProduct()
    {
        if (PackageOffers.ScreenOf((int)_offer, 0) is var (screen, model)) _screenManager.OpenScreen<IScreenPresenter>(screen, model);
    }

    /// <summary>Among the other packages.</summary>
    protected void MoveTo(bool isFirst) => Transform.SiblingIndex = isFirst ? 0 : Transform.Parent!.ChildCount - 1;
}
