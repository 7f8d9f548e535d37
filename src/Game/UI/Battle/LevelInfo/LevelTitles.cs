/*
 * Builds titles from translated texts, turning levels counted from 0 into numbers from 1. The
 * overload with a tracker chooses between a mission and a road level.
 */
namespace Drellix.Game.UI.Battle;

/// <summary>How levels are called.</summary>
static class LevelTitles
{
    public static string Of(int level, LevelDifficulty difficulty) =>
        World.Current.Texts.Format("road_level_x", $"{level + 1} - {Of(difficulty)}");

    /// <summary>What is being played.</summary>
    public static string Of(GameClientTracker tracker, MissionBlueprint missions) => tracker.IsInMission
        ? $"{LocalizationManager.GetTranslation(missions[tracker.CurrentMission].Name)} {tracker.CurrentLevelMission + 1}"
        : Of(tracker.CurrentLevel, tracker.CurrentLevelDifficulty);

    /// <summary>
    /// The name in lower case is the translation key: Hard looks up "hard".
    /// </summary>
    public static string Of(LevelDifficulty difficulty) => LocalizationManager.GetTranslation(difficulty.ToString().ToLowerInvariant());
}
