namespace Drellix.Game.UI.Shared;

public sealed class ReceivedAttachmentView : ReceivedView
{
    [Setting] Image _imageItem;
    [Setting("Its style tells the rank.")] Widget _bgItem;

    public Image ImageItem => _imageItem;

    public Widget BgItem => _bgItem;
}
