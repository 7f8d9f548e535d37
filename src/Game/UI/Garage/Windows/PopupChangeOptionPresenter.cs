namespace Drellix.Game.UI.Garage.Windows;

/// <summary>What a roll has changed, option by option.</summary>
[PopupInfo("PopupChangeOption", isCloseWhenTapOutside: true)]
public sealed class PopupChangeOptionPresenter(SignalBus signalBus, IconRollStatSO statSo, StatsBlueprint statsBlueprint)
    : ConfirmWindowBasePresenter<PopupChangeSucceedView, ChangeOptionModel>(signalBus)
{
    public override void Dispose()
    {
        View.CloseBtn?.OnClick.RemoveAll();
        base.Dispose();
    }

    protected override void BindData(ChangeOptionModel model)
    {
        base.BindData(model);
        View.CloseBtn?.OnClick.RemoveAll();
        View.CloseBtn?.OnClick.Add(ClosePopUpManually);
        View.IconImg.Icon = model.iconImg;
        View.BgImg.Style = model.bgImg;
        var rows = View.GetRows(model.statInfos.Count);
        for (int i = 0; i < model.statInfos.Count; i++)
        {
            var option = model.statInfos[i];
            var unit = option.index < 0 ? UnitType.Percent : statsBlueprint[option.index].UnitType;
            string name = statSo.GetNameWithID(option.index) ?? "";
            rows[i].ShowInfo(statSo.GetItemWithID(option.index), name, option.minValue, option.maxValue, unit, option.isMax);
        }
        View.Reveal(model.statInfos.Count);
    }
}
