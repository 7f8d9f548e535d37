namespace Drellix.Game.UI.Shared;

public sealed class ReceivedItemView : ReceivedView
{
    [Setting] TextWidget _tmpNameItem;
    [Setting] Image _imageItem;

    public TextWidget TmpNameItem => _tmpNameItem;

    public Image ImageItem => _imageItem;
}
