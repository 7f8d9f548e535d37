/*
 * Fills two columns with the same five amounts, one from the record here and one from the server's
 * copy. BindData passes each record to Show, which reads the amounts and hands them to Fill
 * through the matching setter.
 */
namespace Drellix.Game.Net.Flows.Windows;

/// <summary>Shows the server's copy of the player beside the one on this device, and asks which to keep. Yes is the server's.</summary>
[PopupInfo("UIPopUpSelectData", isCloseWhenTapOutside: false)]
public sealed class PopUpSelectDataPresenter(SignalBus signalBus, TimeWrapper timeWrapper, UserRecord record)
    : PausingWindowPresenter<UIPopUpSelectData, SelectDataCWModel>(signalBus, timeWrapper)
{
    /// <summary>
    /// The order has to match the amounts given to Fill and the widgets of both columns: index 1 is
    /// coins in each.
    /// </summary>
    static readonly string[] _lines = ["copy_level", "copy_coins", "copy_cash", "copy_vehicles", "copy_weapons"];

    public void SetServerData(int maxLvl, int coin, int cash, int vehicles, int weapon) => Fill(View.ServerTexts, maxLvl, coin, cash, vehicles, weapon);

    public void SetClientData(int maxLvl, int coin, int cash, int vehicles, int weapon) => Fill(View.ClientTexts, maxLvl, coin, cash, vehicles, weapon);

    protected override void BindData(SelectDataCWModel model)
    {
        base.BindData(model);
        Show(record, SetClientData);
        // Without a copy the server's column is left untouched.
        if (model.NwRecord is { } copy) Show(copy.ToRecord(), SetServerData);
    }

    static void Show(UserRecord player, Action<int, int, int, int, int> set)
    {
        var data = player.Data;
        // Mods count as weapons here: 3 weapons and 2 mods show as 5.
        int weapons = data.Inventory.Weapons.Count + data.Inventory.Mods.Count;
        set(data.Level.Levels.Count, data.Resource.Gold, data.Resource.Cash, data.Inventory.Vehicles.Count, weapons);
    }

    void Fill(IReadOnlyList<TextWidget> widgets, params ReadOnlySpan<int> amounts)
    {
        for (int i = 0; i < _lines.Length; i++) widgets[i].Text = View.World.Texts.Format(_lines[i], amounts[i]);
    }
}
