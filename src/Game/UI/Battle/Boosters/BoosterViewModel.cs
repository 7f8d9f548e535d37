namespace Drellix.Game.UI.Battle;

/// <summary>The booster whose packs are offered.</summary>
public sealed class BoosterViewModel : IScreenModel
{
    public int BoosterID;
}
