namespace Drellix.Game.App.Screens.Windows;

/// <summary>The view of a window with a title and two answers. Any of them may be missing.</summary>
public class ConfirmWindowBaseView : BaseView
{
    [Setting] TextWidget? _tmpTitle;
    [Setting] Button? _btnYes;
    [Setting] Button? _btnNo;

    public TextWidget? TmpTitle => _tmpTitle;

    public Button? BtnYes => _btnYes;

    public Button? BtnNo => _btnNo;
}
