namespace Drellix.Game.UI.Shared;

/// <summary>A new attachment, on the ground of its rank.</summary>
[PopupInfo("ReceivedAttachment", isCloseWhenTapOutside: true)]
public sealed class ReceivedAttachmentPresenter(SignalBus signalBus) : ReceivedPresenter<ReceivedAttachmentView, ReceiveItemModel>(signalBus)
{
    protected override void Show(ReceiveItemModel model) => (View.ImageItem.Icon, View.BgItem.Style) = (model.viusalImg, model.bgImg);
}
