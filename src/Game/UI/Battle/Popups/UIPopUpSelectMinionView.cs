/*
 * Holds the parts that the minion choice animates; a card's place in SelectItems is also its
 * offer's index.
 */
namespace Drellix.Game.UI.Battle;

public sealed class UIPopUpSelectMinionView : BaseView
{
    [Setting("The offers.")] public ItemMinionSelector[] SelectItems { get; private set; } = [];
    [Setting] public Button ReRollBtn { get; private set; }
    [Setting("Shines behind the chosen one.")] public UIRect SelectedHighlight { get; private set; }
}
