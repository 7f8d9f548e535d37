/*
 * Hands out the widgets of the resource popup read-only, so that ResourceInfoPresenter can fill
 * and wire them but not replace them. It has no logic of its own.
 */
namespace Drellix.Game.UI.Shared;

public sealed class ResourceInfoView : BaseView
{
    [Setting] Image icon;
    [Setting] TextWidget amountTMP;
    [Setting] TextWidget nameTMP;
    [Setting("What it is for; may be missing.")] TextWidget? descriptionTMP;
    [Setting("Caption of the main button.")] TextWidget goToTMP;
    [Setting("Caption of the second button.")] TextWidget goTo1TMP;
    [Setting] Button cancelBtn;
    [Setting] Button goToBtn;
    [Setting] Button goTo1Btn;
    [Setting("Holds the amount that the player has.")] UIRect ownedObj;

    public Image Icon => icon;

    public TextWidget AmountTMP => amountTMP;

    public TextWidget NameTMP => nameTMP;

    /// <summary>
    /// Null if the layout has no description, so users must check it, as the presenter does with
    /// "?.".
    /// </summary>
    public TextWidget? DescriptionTMP => descriptionTMP;

    public TextWidget GoToTMP => goToTMP;

    public TextWidget GoTo1TMP => goTo1TMP;

    public Button CancelBtn => cancelBtn;

    public Button GoToBtn => goToBtn;

    public Button GoTo1Btn => goTo1Btn;

    /// <summary>
    /// Hidden as a whole for Staff, although the presenter still fills in the amount.
    /// </summary>
    public UIRect OwnedObj => ownedObj;
}
