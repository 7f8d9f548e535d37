/*
 * Hands the badge, its holder and the message writer to RankUpNotifyPresenter, which does the
 * moving.
 */
namespace Drellix.Game.UI.Home.Windows;

public sealed class RankUpNotifyView : BaseNotifyView
{
    [Setting] TextWidget? _rankTMP;
    [Setting("The new badge; it pops up once the notice is there.")] Image _badge;

    [Setting("What holds the badge; it makes way for the message.")] UIRect _place;
    [Setting("Where the badge appears, in canvas units from its place.")] float _startX = 360;
    [Setting("Writes the message.")] TypeWriter _writerDialog;

    public UIRect Place => _place;

    /// <summary>
    /// The presenter adds it to the resting X, so a positive value makes the badge slide towards
    /// smaller X.
    /// </summary>
    public float StartX => _startX;

    public TypeWriter WriterDialog => _writerDialog;

    public TextWidget? RankTMP => _rankTMP;

    public Image Badge => _badge;
}
