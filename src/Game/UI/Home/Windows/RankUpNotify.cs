namespace Drellix.Game.UI.Home.Windows;

/// <summary>The account has a new level.</summary>
public sealed class RankUpNotify : NotifyModel
{
    public int level;
}
