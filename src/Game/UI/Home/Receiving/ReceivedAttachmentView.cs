/*
 * Gives read access to an attachment's picture and to the background styled by rank.
 */
namespace Drellix.Game.UI.Home.Receiving;

public sealed class ReceivedAttachmentView : ReceivedView
{
    [Setting] Image _imageItem = null!;
    [Setting("Its style tells the rank.")] Widget _bgItem = null!;

    public Image ImageItem => _imageItem;

    public Widget BgItem => _bgItem;
}
