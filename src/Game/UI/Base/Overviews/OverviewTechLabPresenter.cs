/*
 * Runs the tech lab's overview with the shared facility presenter's behaviour unchanged, tied to
 * its own screen and view.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

[ScreenInfo("OverviewTechLabInfo")]
public sealed class OverviewTechLabPresenter(
    SignalBus signalBus, BasementRecordManager basement, UserRecordManager player, IScreenManager screenManager, Till till)
    : OverviewFacilityInfoPresenter<OverviewTechLabInfoView>(signalBus, basement, player, screenManager, till);
