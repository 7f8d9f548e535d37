using Drellix.Game.UI.Shop;

namespace Drellix.Game.UI.Home;

/// <summary>Knows the screens of the offers, and chooses those that a player sees on coming home.</summary>
public sealed class PackageOffers(
    World world, GameClientTracker tracker, IScreenManager screenManager, SpecialIAPHandler offers, PackageBlueprint packages)
{
    public const int ChapterCompletion = 7;

    /// <summary>By the ids of the packages.</summary>
    static readonly Type[] _screens =
    [
        typeof(StarterPackagePresenter), typeof(StarterPackage2Presenter), typeof(PackageAttendancePresenter), typeof(PackageBasePresenter),
        typeof(EquipmentEnhancePackagePresenter), typeof(TuningPackagePresenter), typeof(SpecialCashPackagePresenter),
        typeof(PackageChapterCompletionPresenter),
    ];

    /// <summary>In the player's language.</summary>
    public string NameOf(IAPRecordModel offer) => offer.ID == ChapterCompletion
        ? world.Texts.Format("chapter_pack_x", offer.SubID + 1)
        : packages.TryGetValue(offer.ID, out var package) ? LocalizationManager.GetTranslation(package.Name) : "";

    /// <summary>Opens the screen of a package.</summary>
    public void Present(IAPRecordModel offer)
    {
        if (ScreenOf(offer.ID, offer.SubID) is var (screen, model)) screenManager.OpenScreen<IScreenPresenter>(screen, model);
    }

    /// <summary>Puts the screen of a package last.</summary>
    /// <param name="sub">Which of several offers of the package: for chapters the chapter.</param>
    public void Add(int id, int sub)
    {
        if (ScreenOf(id, sub) is var (screen, model)) tracker.AddScreenToOpen(screen, model);
    }

    /// <summary>Puts so many of the offers on sale last.</summary>
    public void AddRecommended(int number)
    {
        if (offers.IsTempHideRecommendIAP) return;
        var packs = offers.GetAvailablePacks();
        offers.Showed(packs.Count);
        foreach (var (id, sub) in Choose(packs, number, world.Random))
        {
            if (ScreenOf(id, sub) is not var (screen, model)) continue;
            model.showToggle = true;
            tracker.AddScreenToOpen(screen, model);
        }
    }

    /// <summary>What presents a package, and its model; null for an unknown one.</summary>
    public static (Type Screen, BasePackageModel Model)? ScreenOf(int id, int sub) =>
        id < 0 || id >= _screens.Length
            ? null
            : (_screens[id], id == ChapterCompletion ? new ChapterCompletionModel { chapter = sub } : new BasePackageModel());

    /// <summary>The urgent one first, then others by chance; of several offers of one package the highest.</summary>
    public static List<(int ID, int SubID)> Choose(IReadOnlyList<IAPRecordModel> packs, int number, RandomSource random)
    {
        var chosen = new List<(int ID, int SubID)>();
        if (packs.Where(pack => pack.IsPriority).MaxBy(pack => pack.SubID) is { } urgent) chosen.Add((urgent.ID, urgent.SubID));
        number -= chosen.Count;
        var others = packs.Where(pack => !pack.IsPriority).Select(pack => (pack.ID, pack.SubID)).ToList();
        if (number < others.Count)
        {
            var groups = others.GroupBy(pack => pack.ID, (id, group) => (id, group.Max(pack => pack.SubID)))
                .Where(pack => !chosen.Exists(each => each.ID == pack.id)).ToList();
            random.Shuffle(groups);
            others = [.. groups.Take(number)];
        }
        chosen.AddRange(others);
        return chosen;
    }
}
