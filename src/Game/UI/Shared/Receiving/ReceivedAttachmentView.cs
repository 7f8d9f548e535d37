/*
 * Holds the picture and the ground that ReceivedAttachmentPresenter sets.
 */
namespace Drellix.Game.UI.Shared;

public sealed class ReceivedAttachmentView : ReceivedView
{
    [Setting] public Image ImageItem { get; private set; }
    [Setting("Its style tells the rank.")] public Widget BgItem { get; private set; }
}
