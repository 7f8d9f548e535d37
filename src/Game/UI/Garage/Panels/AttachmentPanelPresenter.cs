namespace Drellix.Game.UI.Garage.Panels;

[ScreenInfo("AttachmentPanel")]
public sealed class AttachmentPanelPresenter(SignalBus signalBus, UserRecordManager player, NotEnoughPopupManager notEnough, AttachmentKind kind)
    : BaseEquipmentPresenter(signalBus, player, notEnough, kind);
