using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Shop;

/// <summary>
/// A price. While the player cannot pay it, it is no button, and a level shows how much of it he has. A tap answers all the same.
/// It follows his purse.
/// </summary>
public sealed class PriceTag : Component
{
    /// <summary>Seconds in which the level moves.</summary>
    const float MoveTime = 0.35f;

    [Setting] Button _btnShopProduct;
    [Setting("Fills up to the price.")] RangeWidget _savings;

    [Inject] readonly UserRecordManager _userRecordManager;

    ResourceRecord _price;

    public void Show(ResourceRecord price)
    {
        _price = price;
        _btnShopProduct.Text = $"{UIServices.ToIconResource(price)} {UIServices.ConvertCurrency(price.Amount, false)}";
        World.Tweens.KillAll(_savings);
        _savings.Value = Compare();
    }

    protected override void OnCreated()
    {
        ListenWhileOn<CashChangedSignal>(Follow);
        ListenWhileOn<CoinChangedSignal>(Follow);
    }

    protected override void OnEnabled()
    {
        if (_price.Amount > 0) _savings.Value = Compare();
    }

    void Follow()
    {
        if (_price.Amount <= 0) return;
        float share = Compare();
        World.Tweens.KillAll(_savings);
        _savings.ValueTo(share, MoveTime).On(Clock.Real);
    }

    /// <returns>The share of the price that the player has.</returns>
    float Compare()
    {
        bool isEnough = _userRecordManager.IsEnoughResource(_price);
        _btnShopProduct.IsOff = !isEnough;
        _savings.Object.SetActive(!isEnough);
        return isEnough ? 1 : (float)_userRecordManager.GetResourceWithType(_price.Type, _price.ItemID) / _price.Amount;
    }
}
