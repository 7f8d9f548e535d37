using Drellix.Game.UI.Shop;

namespace Drellix.Game.UI.Battle;

/// <summary>What is offered to whoever wins the last level of a chapter for the first time.</summary>
sealed class ChapterOffer(UserRecordManager record, GameClientTracker tracker, PackageBlueprint packages)
{
    const int Package = 7, LevelsInChapter = ChapterBlueprint.LevelsInChapter;

    int _chapter = -1;

    public bool Exists => _chapter >= 0;

    /// <param name="level">It was just won for the first time.</param>
    public void Create(int level)
    {
        _chapter = -1;
        int chapter = level / LevelsInChapter;
        if (level % LevelsInChapter != LevelsInChapter - 1 || !packages.TryGetValue(Package, out var package) || !package.Collection.ContainsKey(chapter))
            return;
        if (record.AddDynamicPackage(Package, chapter, TimeUtils.GetCurrentTimestampInSeconds())) _chapter = chapter;
    }

    /// <summary>For whoever goes on at once.</summary>
    public void Show(IScreenManager screens) =>
        screens.OpenScreen<PackageChapterCompletionPresenter, ChapterCompletionModel>(new ChapterCompletionModel { chapter = _chapter });

    /// <summary>Home shows it when the player arrives.</summary>
    public void ShowAtHome() => tracker.SetWinZone(_chapter);
}
