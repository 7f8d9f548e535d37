namespace Drellix.Game.UI.Home.Windows;

public sealed class NotifyConfirmView : BaseNotifyView;
