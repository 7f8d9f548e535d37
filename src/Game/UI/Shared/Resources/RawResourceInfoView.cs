/*
 * Holds the widgets of a popup that shows a raw resource together with its processed one, and
 * hands them out read-only for other code to fill and wire. Its one action, ShowWarning, switches
 * both warning nodes.
 */
namespace Drellix.Game.UI.Shared;

public sealed class RawResourceInfoView : BaseView
{
    [Setting("Of the processed resource.")] Image icon;
    [Setting] Image rawIcon;
    [Setting] TextWidget amountRawTMP;
    [Setting] TextWidget nameRawTMP;
    [Setting] TextWidget amountTMP;
    [Setting] TextWidget nameTMP;
    [Setting("What the factory makes in an hour.")] TextWidget changeTMP;
    [Setting] Button cancelBtn;
    [Setting] Button goToBtn;
    [Setting("Warns that the factory will stand still.")] UIRect notifyObj;
    [Setting("The warning on the button that helps.")] UIRect notify1Obj;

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
    /// Both nodes take the same state, so the notice and the mark on the helping button can't
    /// disagree. Nothing here hides them again, so a caller must also pass false.
    /// </summary>
    public void ShowWarning(bool isShown)
    {
        notifyObj.Object.SetActive(isShown);
        notify1Obj.Object.SetActive(isShown);
    }
}
