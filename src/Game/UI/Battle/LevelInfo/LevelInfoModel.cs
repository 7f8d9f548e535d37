namespace Drellix.Game.UI.Battle;

/// <summary>The level that the popup before a battle shows.</summary>
public class LevelInfoModel : IScreenModel
{
    public int level;
}
