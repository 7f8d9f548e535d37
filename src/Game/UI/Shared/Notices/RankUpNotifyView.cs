/*
 * Holds the parts that RankUpNotifyPresenter drives. StartX is added to the badge's resting X:
 * with a rest at 20, the default 360 starts it at 380.
 */
using Drellix.Game.UI.Home;

namespace Drellix.Game.UI.Shared;

public sealed class RankUpNotifyView : BaseNotifyView
{
    [Setting("The rank as a number; may be missing.")] public TextWidget? RankTMP { get; private set; }
    [Setting("Shows the new badge once the notice is there, then makes way for the message.")] public RankUpGroup RankUpGroup { get; private set; }
    [Setting("Where the badge appears, in canvas units from its place.")] public float StartX { get; private set; } = 360;
    [Setting("Writes the message.")] public TypeWriter WriterDialog { get; private set; }
}
