namespace Drellix.Game.UI.Shared;

/// <summary>The account has a new level.</summary>
public sealed class RankUpNotify : NotifyModel
{
    public int level;
}
