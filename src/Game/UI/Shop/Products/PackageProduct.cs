using Drellix.Game.UI.Home;

namespace Drellix.Game.UI.Shop;

/// <summary>A package on the page of offers, while it is on sale or will be. A tap presents it, or says after which level it can be had.</summary>
public abstract class PackageProduct : Component
{
    [Setting] protected Button _btnShopProduct;
    [Setting("Does the same, so that the whole card can be tapped.")] Button _2ndBtn;
    [Setting("What the package holds.")] PackageResourceGroup? _contents;
    [Setting("Takes its place until it can be had; left out where that is soon.")] LaterOffer? _later;

    [Inject] protected readonly IScreenManager _screenManager;
    [Inject] protected readonly UserRecordManager _userRecordManager;
    [Inject] protected readonly SpecialIAPHandler _specialIAPHandler;
    [Inject] readonly IAPManager _iapManager;
    [Inject] readonly PackageOffers _packages;

    /// <summary>It has a card, and the player can have it now.</summary>
    public bool IsOnOffer => Object.IsSwitchedOn && _iapManager.IsOnOffer(new Offer(Kind));

    public ResourceRecord[] Contents => _iapManager.ContentsOf(new Offer(Kind));

    protected abstract OfferKind Kind { get; }

    protected virtual bool IsShown => _iapManager.IsLeft(new Offer(Kind));

    /// <summary>What the player has to do first; null when that is done.</summary>
    protected string? Condition => LevelsToWin > 0 ? World.Texts.Format("unlock_slot_free", LevelsToWin) : null;

    int LevelsToWin => _specialIAPHandler.GetLevelsToWin(Kind);

    public virtual void Init()
    {
        bool isShown = IsShown;
        string? missing = Condition;
        _later?.Show(isShown ? LevelsToWin : 0);
        Object.SetActive(isShown && (_later is null || missing is null));
        if (Object.IsActive) _contents?.Show(Contents);
        if (missing is null) ShowState(ScriptLocalization.free, icon: null, isOff: false);
        else ShowState(missing, "lock", isOff: true);
    }

    /// <summary>Presents it, or says what the player has to do first.</summary>
    public void Choose()
    {
        if (Condition is { } condition) ToastManager.Warn(condition);
        else OnClick_BuyProduct();
    }

    /// <summary>On the button that takes it.</summary>
    protected void ShowState(string text, string? icon, bool isOff) =>
        (_btnShopProduct.Text, _btnShopProduct.Icon, _btnShopProduct.IsOff) = (text, icon, isOff);

    protected override void OnCreated()
    {
        _btnShopProduct.OnClick.Add(Choose);
        _2ndBtn.OnClick.Add(Choose);
    }

    protected virtual void OnClick_BuyProduct() => _packages.Present(new IAPRecordModel((int)Kind, 0, IsPriority: false));
}
