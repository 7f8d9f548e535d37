/*
 * Copies name, title and picture from the model; ReceivedPresenter calls Show before it starts the
 * reveal. A view without a title widget goes without the title.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>A new drone or another single thing.</summary>
[PopupInfo("ReceivedItem", isCloseWhenTapOutside: true)]
public sealed class ReceivedItemPresenter(SignalBus signalBus) : ReceivedPresenter<ReceivedItemView, ReceiveItemModel>(signalBus)
{
    protected override void Show(ReceiveItemModel model)
    {
        View.TmpNameItem.Text = model.tmpName;
        View.TmpTitle?.Text = model.title;
        View.ImageItem.Icon = model.viusalImg;
    }
}
