/*
 * Lists each option of a roll with its values before and after, filling the rows first and then
 * letting the view reveal them in turn.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>What a roll has changed, option by option.</summary>
[PopupInfo("PopupChangeOption", isCloseWhenTapOutside: true)]
public sealed class PopupChangeOptionPresenter(SignalBus signalBus, IconRollStatSO statSo, StatsBlueprint statsBlueprint)
    : ConfirmWindowBasePresenter<PopupChangeSucceedView, ChangeOptionModel>(signalBus)
{
    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseBtn?.OnClick.Add(ClosePopUpManually);
    }

    protected override void BindData(ChangeOptionModel model)
    {
        base.BindData(model);
        View.IconImg.Icon = model.iconImg;
        View.BgImg.Style = model.bgImg;
        var rows = View.GetRows(model.statInfos.Count);
        // Counts the model's options and not the rows, because the view keeps rows from longer
        // lists and may return more than asked for.
        for (int i = 0; i < model.statInfos.Count; i++)
        {
            var option = model.statInfos[i];
            // A negative index is not looked up in the blueprint; such an option counts as a
            // percentage.
            var unit = option.index < 0 ? UnitType.Percent : statsBlueprint[option.index].UnitType;
            string name = statSo.GetNameWithID(option.index) ?? "";
            rows[i].ShowInfo(statSo.GetItemWithID(option.index), name, option.minValue, option.maxValue, unit, option.isMax);
        }
        View.Reveal(model.statInfos.Count);
    }
}
