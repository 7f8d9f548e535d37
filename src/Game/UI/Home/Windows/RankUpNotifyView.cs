namespace Drellix.Game.UI.Home.Windows;

public sealed class RankUpNotifyView : BaseNotifyView
{
    [Setting] TextWidget? _rankTMP;
    [Setting("The new badge; it pops up once the notice is there.")] Image _badge;

    public TextWidget? RankTMP => _rankTMP;

    public Image Badge => _badge;
}
