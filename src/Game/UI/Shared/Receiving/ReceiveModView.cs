/*
 * Holds the name, picture and damage class icon that ReceivedModPresenter fills in.
 */
namespace Drellix.Game.UI.Shared;

public sealed class ReceiveModView : ReceivedView
{
    [Setting] public TextWidget TmpNameItem { get; private set; }
    [Setting] public Image ImageItem { get; private set; }
    [Setting] public Image DmgClassIcon { get; private set; }
}
