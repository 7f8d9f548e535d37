namespace Drellix.Game.UI.Home.Arrival;

/// <summary>Chooses the offers that a player sees on coming home.</summary>
public sealed class PackageOffers(World world, GameClientTracker tracker, SpecialIAPHandler offers)
{
    public const int ChapterCompletion = 7;

    /// <summary>By the ids of the packages.</summary>
    static readonly Type[] _screens =
    [
        typeof(StarterPackagePresenter), typeof(StarterPackage2Presenter), typeof(PackageAttendancePresenter), typeof(PackageBasePresenter),
        typeof(EquipmentEnhancePackagePresenter), typeof(TuningPackagePresenter), typeof(SpecialCashPackagePresenter), typeof(PackageChapterCompletionPresenter),
    ];

    /// <summary>Puts the screen of a package last.</summary>
    /// <param name="sub">Which of several offers of the package: for chapters the chapter.</param>
    public void Add(int id, int sub)
    {
        if (id < 0 || id >= _screens.Length) return;
        tracker.AddScreenToOpen(_screens[id], id == ChapterCompletion ? new ChapterCompletionModel { chapter = sub } : new BasePackageModel());
    }

    /// <summary>The urgent one first, then others by chance; of several offers of one package the highest.</summary>
    public void AddRecommended(int number)
    {
        var packs = offers.GetAvailablePacks();
        offers.Showed(packs.Count);
        int urgent = -1;
        if (packs.Where(pack => pack.IsPriority).MaxBy(pack => pack.SubID) is { } first)
        {
            Add(first.ID, first.SubID);
            urgent = first.ID;
            number--;
        }
        var others = packs.Where(pack => !pack.IsPriority).ToList();
        if (number >= others.Count)
        {
            foreach (var pack in others) Add(pack.ID, pack.SubID);
            return;
        }
        var groups = others.GroupBy(pack => pack.ID).Where(group => group.Key != urgent).Select(group => (group.Key, Sub: group.Max(pack => pack.SubID))).ToArray();
        world.Random.Shuffle(groups);
        foreach (var (id, sub) in groups.Take(number)) Add(id, sub);
    }
}
