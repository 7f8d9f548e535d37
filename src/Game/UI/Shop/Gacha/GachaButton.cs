/*
 * Shows one choice of draw: how many, and which of three price marks applies. It decides nothing
 * itself, since whoever owns it passes in the payment, the cost text and the action for a tap.
 */
namespace Drellix.Game.UI.Shop;

/// <summary>Draws once or ten times, and shows what that takes.</summary>
public sealed class GachaButton : Component
{
    [Setting] Button _button;
    [Setting] TextWidget _nameTMP;
    [Setting("Shown while the draw is free.")] UIRect _freeObj;
    [Setting("Shown when it takes money.")] UIRect _cashObj;
    [Setting] TextWidget _costTMP;
    [Setting("Shown when it takes tickets.")] UIRect _ticketObj;
    [Setting] TextWidget _ticketTMP;

    public void SetText(int count)
    {
        _nameTMP.Text = World.Texts.Format("supply_x", count);
        _ticketTMP.Write(count);
    }

    public void SetCost(string text) => _costTMP.Text = text;

    public void Show(GachaPayment payment)
    {
        _freeObj.Object.SetActive(payment == GachaPayment.Free);
        _cashObj.Object.SetActive(payment == GachaPayment.Money);
        _ticketObj.Object.SetActive(payment == GachaPayment.Ticket);
    }

    /// <summary>
    /// Adds to the listeners already there, so calling this twice makes one tap run both actions.
    /// </summary>
    public void SetClickListener(Action action) => _button.OnClick.Add(action);
}
