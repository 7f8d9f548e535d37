/*
 * Holds the parts of the purchase popup; a button's index in BuyBoosterBtns is the number of the
 * pack it sells.
 */
namespace Drellix.Game.UI.Battle;

public sealed class BuyBoosterView : BaseView
{
    [Setting("One for each pack that a booster has.")] public BuyBoosterBtn[] BuyBoosterBtns { get; private set; } = [];
    [Setting] public Label NameTMP { get; private set; }
    [Setting] public Label DesTMP { get; private set; }
    [Setting] public Button CloseButton { get; private set; }
}
