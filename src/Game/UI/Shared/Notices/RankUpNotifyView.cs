using Drellix.Game.UI.Home;

namespace Drellix.Game.UI.Shared;

public sealed class RankUpNotifyView : BaseNotifyView
{
    [Setting("The rank as a number; may be missing.")] TextWidget? _rankTMP;
    [Setting("Shows the new badge once the notice is there, then makes way for the message.")] RankUpGroup _rankUpGroup;
    [Setting("Where the badge appears, in canvas units from its place.")] float _startX = 360;
    [Setting("Writes the message.")] TypeWriter _writerDialog;

    public TextWidget? RankTMP => _rankTMP;

    public RankUpGroup RankUpGroup => _rankUpGroup;

    public float StartX => _startX;

    public TypeWriter WriterDialog => _writerDialog;
}
