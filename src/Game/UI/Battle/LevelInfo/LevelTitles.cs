namespace Drellix.Game.UI.Battle;

/// <summary>How levels are called.</summary>
static class LevelTitles
{
    public static string Of(int level, LevelDifficulty difficulty) =>
        World.Current.Texts.Format("road_level_x", $"{level + 1} - {Of(difficulty)}");

    public static string Of(LevelDifficulty difficulty) => LocalizationManager.GetTranslation(difficulty.ToString().ToLowerInvariant());
}
