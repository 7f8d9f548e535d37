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

    /// <summary>Chooses so many of the offers on sale once a run. One comes now, the others one at a time when the player comes home again.</summary>
    public void AddRecommended(int number)
    {
        if (offers.IsTempHideRecommendIAP) return;
        if (offers.ShowRecommended)
        {
            AddPostponed();
            return;
        }
        var packs = offers.GetAvailablePacks();
        offers.Showed(packs.Count);
        var chosen = Choose(packs, number, world.Random);
        if (chosen.Count == 0) return;
        Recommend(chosen[0].ID, chosen[0].SubID);
        foreach (var later in chosen.Skip(1)) tracker.PostponedOffers.Enqueue(later);
    }

    /// <summary>The next one that the player has not taken meanwhile.</summary>
    void AddPostponed()
    {
        while (tracker.PostponedOffers.TryDequeue(out var next))
        {
            if (!offers.GetPacksOnSale().Exists(pack => (pack.ID, pack.SubID) == next)) continue;
            Recommend(next.ID, next.SubID);
            return;
        }
    }

    void Recommend(int id, int sub)
    {
        if (ScreenOf(id, sub) is not var (screen, model)) return;
        model.showToggle = true;
        tracker.AddScreenToOpen(screen, model);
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
