/*
 * Gives read access to the name, picture and damage class icon of a received mod; other code fills
 * them.
 */
namespace Drellix.Game.UI.Home.Receiving;

public sealed class ReceiveModView : ReceivedView
{
    [Setting] TextWidget _tmpNameItem = null!;
    [Setting] Image _imageItem = null!;
    [Setting] Image _dmgClassIcon = null!;

    public TextWidget TmpNameItem => _tmpNameItem;

    public Image ImageItem => _imageItem;

    public Image DmgClassIcon => _dmgClassIcon;
}
