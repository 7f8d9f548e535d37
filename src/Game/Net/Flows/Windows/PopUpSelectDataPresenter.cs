namespace Drellix.Game.Net.Flows.Windows;

/// <summary>Shows the server's copy of the player beside the one on this device, and asks which to keep. Yes is the server's.</summary>
[PopupInfo("UIPopUpSelectData", isCloseWhenTapOutside: false)]
public sealed class PopUpSelectDataPresenter(SignalBus signalBus, TimeWrapper timeWrapper)
    : PausingWindowPresenter<UIPopUpSelectData, SelectDataCWModel>(signalBus, timeWrapper)
{
    public void SetServerData(int maxLvl, int coin, int cash, int vehicles, int weapon) => Fill(View.ServerTexts, maxLvl, coin, cash, vehicles, weapon);

    public void SetClientData(int maxLvl, int coin, int cash, int vehicles, int weapon) => Fill(View.ClientTexts, maxLvl, coin, cash, vehicles, weapon);

    static void Fill(IReadOnlyList<TextWidget> texts, int maxLvl, int coin, int cash, int vehicles, int weapon)
    {
        texts[0].Text = $"Max Lvl Reach: {maxLvl}";
        texts[1].Text = $"Coin:<sprite=1> {coin}";
        texts[2].Text = $"Cash:<sprite=2> {cash}";
        texts[3].Text = $"Vehicles own: {vehicles}";
        texts[4].Text = $"Weapons own: {weapon}";
    }
}
