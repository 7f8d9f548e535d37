/*
 * Holds the widgets of the refill popup; RefillGasPresenter writes the labels, wires the buttons
 * and starts the flying icons at GasIcon.
 */
namespace Drellix.Game.UI.Shared;

public sealed class RefillGasView : BaseView
{
    [Setting] public Button BtnBack { get; private set; }
    [Setting] public Button BtnCash { get; private set; }
    [Setting] public Button BtnAds { get; private set; }
    [Setting("From where the icons fly.")] public Image GasIcon { get; private set; }
    [Setting] public Label TMPDailyLimit { get; private set; }
    [Setting] public Label TMPAmountClaim { get; private set; }
    [Setting] public Label TxtCash { get; private set; }

    /// <summary>
    /// Applies when fewer than one refill is left; otherwise the presenter sets the label's colour
    /// to null.
    /// </summary>
    [Setting("Of the limit once it is reached.")] public Colour NoneLeft { get; private set; }
}
