/*
 * Runs the factory's overview on the shared facility presenter and adds the hourly amounts. Each
 * Refresh does the common part first, then asks the amount for the type that each row carries.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

[ScreenInfo("OverviewFactoryInfo")]
public sealed class OverviewFactoryInfoPresenter(
    SignalBus signalBus, BasementRecordManager basement, UserRecordManager player, IScreenManager screenManager, Till till)
    : OverviewFacilityInfoPresenter<OverviewFactoryInfoView>(signalBus, basement, player, screenManager, till)
{
    public UIRect Tutorial_GetResourceTable => View.ResourceTable;

    public Button Tutorial_GetBackBtn => View.BackBtn;

    protected override void Refresh()
    {
        base.Refresh();
        foreach (var info in View.ProcessResourceInfo) info.Show(Basement.GetAmountProcessedInConstTime(info.Type));
    }
}
