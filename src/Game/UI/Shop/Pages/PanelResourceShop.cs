/*
 * Exchanges cash for coins. RefreshShop binds each card to its index, a tap brings that index back
 * to ShowInfo, and a yes in the popup runs ExchangeCoins, which pays through the till and shows
 * the goods. Without enough cash it scrolls to the cash section instead.
 */
using Drellix.Engine.Tweens;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>The page for money: cash, and coins for cash.</summary>
public sealed class PanelResourceShop : CashShop
{
    /// <summary>Seconds.</summary>
    const float ScrollTime = 0.2f, PunchTime = 0.35f;

    [Setting("By the coin products of the table.")] ResourceShopProduct[] _coinProducts = [];
    [Setting("The sections, by currency.")] UIRect[] _tabCurrency = [];

    [Inject] readonly Till _till;

    public override void RefreshShop()
    {
        base.RefreshShop();
        // The index becomes the card's ID, by which CoinExchange finds the price and ShowInfo
        // finds the card again, so one order serves both.
        for (int i = 0; i < _coinProducts.Length; i++) _coinProducts[i].Init(this, i);
    }

    public override void ShowInfo(int idShopProduct)
    {
        // Price and Goods are filled by Init, so RefreshShop has to come first.
        var product = _coinProducts[idShopProduct];
        _screenManager.OpenScreen<BuyProductCWPresenter, InfoInAppModel>(new InfoInAppModel
        {
            id = idShopProduct,
            price = product.Price.Amount,
            amount = product.Goods.Amount,
            callback = isYes =>
            {
                if (isYes) ExchangeCoins(product);
            },
        });
    }

    /// <summary>Brings the section of a currency into view and points at it.</summary>
    public void ScrollViewCurrency(Currency currency)
    {
        // The enum value is the index, so the sections must stand in the order of Currency.
        var section = _tabCurrency[(int)currency];
        _scroll?.EnsureVisible(section, ScrollTime);
        // A second finger may have turned to another page below the question.
        if (IsOn) Later(Wait.RealSeconds(ScrollTime), () => section.PunchOnce(0.05f, PunchTime));
    }

    void ExchangeCoins(ResourceShopProduct product)
    {
        if (!_userRecordManager.IsEnoughResource(product.Price))
        {
            ToastManager.Warn(ScriptLocalization.not_enough_cash);
            ScrollViewCurrency(Currency.Cash);
            return;
        }
        // A refusal by the till ends it here, without sound or popup.
        if (!_till.Buy(product.Price, product.Goods, "exchange_coin")) return;
        AudioManager.Play2DSfx("ui_buy_coin");
        _screenManager.OpenScreen<ReceivedItemPresenter, ReceiveItemModel>(new ReceiveItemModel
        {
            title = ScriptLocalization.claimed_success,
            tmpName = UIServices.ToResourceText(product.Goods),
            viusalImg = product.Sprite,
            callback = _ =>
            {
                if (FlyManager.Exists) FlyManager.Instance.ShowFlyToMeter(Currency.Coin, ((UIRect)product.Transform).Centre.At(0));
            },
        });
    }
}
