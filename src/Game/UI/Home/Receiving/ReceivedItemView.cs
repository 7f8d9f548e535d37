/*
 * Gives read access to the name and picture of a received item.
 */
namespace Drellix.Game.UI.Home.Receiving;

public sealed class ReceivedItemView : ReceivedView
{
    [Setting] TextWidget _tmpNameItem = null!;
    [Setting] Image _imageItem = null!;

    public TextWidget TmpNameItem => _tmpNameItem;

    public Image ImageItem => _imageItem;
}
