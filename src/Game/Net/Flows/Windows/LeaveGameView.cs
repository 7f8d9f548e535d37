namespace Drellix.Game.Net.Flows.Windows;

/// <summary>A message with one button.</summary>
public sealed class LeaveGameView : BaseView
{
    [Setting] Button _btnYes;

    public Button OkBtn => _btnYes;
}
