/*
 * Gives read access to the widgets of a window that sets a raw resource beside the processed one.
 * The properties only hand on the fields, so the texts and icons must be written from outside;
 * ShowWarning is the one change made here.
 */
namespace Drellix.Game.UI.Home.Windows;

public sealed class RawResourceInfoView : BaseView
{
    [Setting("Of the processed resource.")] Image icon = null!;
    [Setting] Image rawIcon = null!;
    [Setting] TextWidget amountRawTMP = null!;
    [Setting] TextWidget nameRawTMP = null!;
    [Setting] TextWidget amountTMP = null!;
    [Setting] TextWidget nameTMP = null!;
    [Setting("What the factory makes in an hour.")] TextWidget changeTMP = null!;
    [Setting] Button cancelBtn = null!;
    [Setting] Button goToBtn = null!;
    [Setting("Warns that the factory will stand still.")] UIRect notifyObj = null!;
    [Setting("The same on the button that helps.")] UIRect notify1Obj = null!;

    /// <summary>
    /// Names with Raw belong to the raw resource, those without it to the processed one.
    /// </summary>
    public Image Icon => icon;

    public Image RawIcon => rawIcon;

    public TextWidget AmountRawTMP => amountRawTMP;

    public TextWidget NameRawTMP => nameRawTMP;

    public TextWidget AmountTMP => amountTMP;

    public TextWidget NameTMP => nameTMP;

    public TextWidget ChangeTMP => changeTMP;

    public Button CancelBtn => cancelBtn;

    public Button GoToBtn => goToBtn;

    /// <summary>
    /// Switches both marks together, so the warning and the one on the button agree.
    /// </summary>
    public void ShowWarning(bool isShown)
    {
        notifyObj.Object.SetActive(isShown);
        notify1Obj.Object.SetActive(isShown);
    }
}
