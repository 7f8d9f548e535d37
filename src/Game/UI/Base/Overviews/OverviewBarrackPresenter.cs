/*
 * Runs the barracks' overview on the shared facility presenter and adds one signal on closing,
 * which selects the barracks.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

[ScreenInfo("OverviewBarrackInfo")]
public sealed class OverviewBarrackPresenter(
    SignalBus signalBus, BasementRecordManager basement, UserRecordManager player, IScreenManager screenManager, Till till)
    : OverviewFacilityInfoPresenter<OverviewBarrackInfoView>(signalBus, basement, player, screenManager, till)
{
    /// <summary>The barracks stay chosen, and their lesson may begin.</summary>
    public override void CloseView()
    {
        // Has to be asked here too: the base returns silently on a closed screen, and the signal
        // below would go out again.
        if (ScreenStatus == ScreenStatus.Closed) return;
        base.CloseView();
        SignalBus.Fire(new OnSelectFacility { type = FacilityType.Barrack });
    }
}
