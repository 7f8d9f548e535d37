/*
 * Gives read access to the widgets of a window about one resource, with two buttons that can lead
 * elsewhere. It fills in nothing itself: texts, icon and clicks must come from outside.
 */
namespace Drellix.Game.UI.Home.Windows;

public sealed class ResourceInfoView : BaseView
{
    [Setting] Image icon = null!;
    [Setting] TextWidget amountTMP = null!;
    [Setting] TextWidget nameTMP = null!;
    [Setting("What it is for; may be missing.")] TextWidget? descriptionTMP;
    [Setting("Caption of the main button.")] TextWidget goToTMP = null!;
    [Setting("Caption of the second button.")] TextWidget goTo1TMP = null!;
    [Setting] Button cancelBtn = null!;
    [Setting] Button goToBtn = null!;
    [Setting] Button goTo1Btn = null!;
    [Setting("Holds the amount that the player has.")] UIRect ownedObj = null!;

    public Image Icon => icon;

    public TextWidget AmountTMP => amountTMP;

    public TextWidget NameTMP => nameTMP;

    /// <summary>
    /// The one widget here that may be null, so test it before writing to it.
    /// </summary>
    public TextWidget? DescriptionTMP => descriptionTMP;

    public TextWidget GoToTMP => goToTMP;

    public TextWidget GoTo1TMP => goTo1TMP;

    public Button CancelBtn => cancelBtn;

    public Button GoToBtn => goToBtn;

    public Button GoTo1Btn => goTo1Btn;

    /// <summary>
    /// Hide this holder, not just the text, when the amount should not be seen.
    /// </summary>
    public UIRect OwnedObj => ownedObj;
}
