/*
 * Holds the name and picture that ReceivedItemPresenter sets.
 */
namespace Drellix.Game.UI.Shared;

public sealed class ReceivedItemView : ReceivedView
{
    [Setting] public TextWidget TmpNameItem { get; private set; }
    [Setting] public Image ImageItem { get; private set; }
}
