/*
 * Runs the service centre's overview on the shared facility presenter and adds its bonuses.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

[ScreenInfo("OverviewServiceCenterInfo")]
public sealed class OverviewServiceCenterInfoPresenter(
    SignalBus signalBus, BasementRecordManager basement, UserRecordManager player, IScreenManager screenManager, Till till)
    : OverviewFacilityInfoPresenter<OverviewServiceCenterInfoView>(signalBus, basement, player, screenManager, till)
{
    protected override void Refresh()
    {
        base.Refresh();
        var bonuses = Basement.GetBonusStat(Basement.GetFacilityLevel(Type));
        // Rows and bonuses pair by position; with 4 rows and 3 bonuses the last row gets null and
        // hides.
        for (int i = 0; i < View.StatInfo.Count; i++) View.StatInfo[i].Show(i < bonuses.Count ? bonuses[i] : null);
    }
}
