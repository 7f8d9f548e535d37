/*
 * Shows the question of PlayConsent.Ask in a window that taps outside do not close.
 */
namespace Drellix.Game.Sdk;

[PopupInfo("PlayConsent", isCloseWhenTapOutside: false)]
public sealed class PlayConsentPresenter(SignalBus signalBus, TimeWrapper timeWrapper)
    : PausingWindowPresenter<ConfirmWindowBaseView, ConfirmWindowBaseModel>(signalBus, timeWrapper);
