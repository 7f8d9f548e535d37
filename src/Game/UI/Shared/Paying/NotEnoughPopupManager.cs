using Drellix.Game.UI.Shop;

namespace Drellix.Game.UI.Shared;

/// <summary>Tells the player what is missing, and how to get more.</summary>
public sealed class NotEnoughPopupManager(IScreenManager screenManager)
{
    /// <summary>The player is in the shop over the map or the missions, and goes back from there to the tab that he left.</summary>
    public bool IsInShop => screenManager.PresenterIsShowing<ScreenShopPresenter>();

    /// <param name="callback">Leads to more money; other things have windows that know the way.</param>
    public void ShowPopup(ResourceRecord resourceRecord, Action? callback)
    {
        switch (resourceRecord.Type)
        {
            case ResourceType.Coin: AskForMore(Currency.Coin, ScriptLocalization.not_enough_coin, callback); break;
            case ResourceType.Cash: AskForMore(Currency.Cash, ScriptLocalization.not_enough_cash, callback); break;
            case ResourceType.Energy: screenManager.OpenScreen<RefillGasPresenter>(); break;
            default:
                var shown = new InfoResourceModel { type = resourceRecord.Type, ID = resourceRecord.ItemID };
                screenManager.OpenScreen<ResourceInfoPresenter, InfoResourceModel>(shown);
                break;
        }
    }

    void AskForMore(Currency currency, string title, Action? callback) => screenManager.OpenScreen<NEMCWPresenter, NotEnoughModel>(new NotEnoughModel
    {
        title = title,
        currency = currency,
        callback = isYes =>
        {
            if (isYes) callback?.Invoke();
        },
    });
}
