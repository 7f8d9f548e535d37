namespace Drellix.Game.UI.Shared;

/// <summary>There are too few coins, or too little cash. Its Yes button names the way to more.</summary>
[PopupInfo("NEMCW", isCloseWhenTapOutside: true)]
public sealed class NEMCWPresenter(SignalBus signalBus) : ConfirmWindowBasePresenter<ConfirmWindowBaseView, NotEnoughModel>(signalBus)
{
    protected override void BindData(NotEnoughModel model)
    {
        base.BindData(model);
        View.BtnYes!.Text = model.currency switch
        {
            Currency.Coin => $"{ScriptLocalization.get_coin_} <sprite=1>",
            Currency.Cash => $"{ScriptLocalization.get_cash_} <sprite=2>",
            _ => $"GET {model.currency} <sprite={(int)model.currency}>",
        };
    }
}
