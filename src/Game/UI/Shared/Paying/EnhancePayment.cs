using Drellix.Game.UI.Shop;

namespace Drellix.Game.UI.Shared;

/// <summary>Pays for what the enhance screens do: all of a cost, or nothing and the player learns what is missing.</summary>
public sealed class EnhancePayment(SignalBus signalBus, UserRecordManager userRecordManager, NotEnoughPopupManager notEnoughPopupManager)
{
    /// <param name="notEnoughAction">In place of the window that tells what is missing.</param>
    public bool Pay(ResourceRecord[] cost, string where, string detail, Action? notEnoughAction)
    {
        if (!userRecordManager.IsEnoughResource(cost, out var missing))
        {
            if (notEnoughAction is null) ShowNotEnough(missing);
            else notEnoughAction();
            return false;
        }
        userRecordManager.MinusResources(cost, where, detail);
        return true;
    }

    /// <summary>Takes the price of an improvement that succeeds. Else it takes nothing, and says what is missing.</summary>
    public bool Buy(ResourceRecord price, string where, Func<bool> improve)
    {
        if (!userRecordManager.IsEnoughResource(price))
        {
            ShowNotEnough(price);
            return false;
        }
        if (!improve()) return false;
        userRecordManager.MinusResources(price, where, where);
        return true;
    }

    /// <param name="leave">Makes way when the player goes to the shop.</param>
    public void ShowNotEnough(ResourceRecord missing, Action? leave = null) => notEnoughPopupManager.ShowPopup(missing, () =>
    {
        leave?.Invoke();
        signalBus.Fire(new NotEnoughMoneySignal { currency = UIServices.ChangeResourceTypeToCurrency(missing.Type) });
        signalBus.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.Shop, tab = (int)ShopTab.Resource });
    });
}
