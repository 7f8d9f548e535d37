namespace Drellix.Game.UI.Shared;

public sealed class ReceiveModView : ReceivedView
{
    [Setting] TextWidget _tmpNameItem;
    [Setting] Image _imageItem;
    [Setting] Image _dmgClassIcon;

    public TextWidget TmpNameItem => _tmpNameItem;

    public Image ImageItem => _imageItem;

    public Image DmgClassIcon => _dmgClassIcon;
}
