/*
 * Adds a message text to the shared confirm view; SavedStatePresenter fills it.
 */
namespace Drellix.Game.Net.Flows.Windows;

public sealed class UIPopupSavedState : ConfirmWindowBaseView
{
    [Setting] public TextWidget Message { get; private set; }
}
