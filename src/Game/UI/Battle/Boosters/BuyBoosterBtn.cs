/*
 * Offers one pack of a booster and carries out its purchase. SetPackInfo has to come first, as it
 * stores the pack and its price, on which Buy then decides: a price of ForAd leads to a rewarded
 * ad, any other to the till. Both ways end in Grant, which adds the boosters and closes the popup.
 */
using Drellix.Game.UI.Shared;
using Drellix.Game.UI.Shop;

namespace Drellix.Game.UI.Battle;

/// <summary>A pack of boosters, for cash or for an ad.</summary>
public sealed class BuyBoosterBtn : Component
{
    /// <summary>The price of a pack that is paid with an ad.</summary>
    const int ForAd = -1;

    const string Where = "booster_shop";

    [Setting] Button _buyBtn;
    [Setting] Label _priceTMP, _quantityTMP;
    [Setting] Image _boosterImg;
    [Setting("Shown on a pack that is paid with an ad, and on one that costs cash.")] SceneObject _adSign, _cashSign;
    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly NotEnoughPopupManager _notEnoughPopupManager;
    [Inject] readonly IScreenManager _screenManager;
    [Inject] readonly BoosterSO _boosterSo;
    [Inject] readonly Till _till;

    int _boosterId, _quantity, _cashPrice;
    ResourceRecord _requireResource;

    public void SetPackInfo(int boosterId, int quantity, int cashPrice)
    {
        _boosterId = boosterId;
        _quantity = quantity;
        _cashPrice = cashPrice;
        // For an ad pack the amount is -1, which does no harm: Buy uses this record only for packs
        // with another price.
        _requireResource = new ResourceRecord { Type = ResourceType.Cash, Amount = cashPrice };
        _boosterImg.Icon = _boosterSo.GetAvailableBooster(boosterId);
        _quantityTMP.Write(quantity, "x");
        bool isForAd = cashPrice == ForAd;
        _adSign.SetActive(isForAd);
        _cashSign.SetActive(!isForAd);
        if (isForAd) _priceTMP.Text = ScriptLocalization.free;
        else _priceTMP.Write(cashPrice);
    }

    protected override void OnCreated() => _buyBtn.OnClick.Add(Buy);

    void Buy()
    {
        // Ad packs are dealt with in the first two branches, so the price of -1 never reaches the
        // till.
        if (_cashPrice == ForAd && !AdsManager.Instance.IsAdReady) ToastManager.Warn(ScriptLocalization.no_ads_available);
        else if (_cashPrice == ForAd) AdsManager.Instance.ShowRewardedAd(Grant, null, 0, LevelDifficulty.Easy, Where);
        else if (_till.Buy([_requireResource], Where, notEnough: () => _notEnoughPopupManager.ShowPopup(_requireResource, LeadToShop))) Grant();
    }

    void Grant()
    {
        _userRecordManager.AddBooster(_quantity, _boosterId, Where);
        AudioManager.Play2DSfx("ui_buy_coin");
        // Comes after the boosters are added, so they are granted even if no such popup is found.
        _screenManager.GetPresenterByType<BuyBoosterPresenter>()?.CloseView();
    }

    void LeadToShop()
    {
        _screenManager.CloseCurrentScreen();
        _screenManager.OpenScreen<ShopGemPresenter>();
    }
}
