namespace Drellix.Game.App.Screens.Windows;

/// <summary>The view of a window with a title and two answers. Any of them may be missing.</summary>
public class ConfirmWindowBaseView : BaseView
{
    [Setting] public TextWidget? TmpTitle { get; private set; }
    [Setting] public Button? BtnYes { get; private set; }
    [Setting] public Button? BtnNo { get; private set; }
}
