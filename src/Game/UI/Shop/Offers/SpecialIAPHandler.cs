namespace Drellix.Game.UI.Shop;

/// <summary>Knows which packages are on sale now, and keeps their records in step with the calendar. It shows nothing itself.</summary>
public sealed class SpecialIAPHandler(
    SignalBus signalBus, UserRecordManager player, GameSettings settings, PackageBlueprint packages, GameClientTracker tracker) : IInitializable
{
    const int ChapterPack = (int)OfferKind.ChapterCompletionPack;

    /// <summary>Seconds.</summary>
    const int Day = 86400;

    /// <summary>The player has seen offers in this run.</summary>
    public bool ShowRecommended { get; private set; }

    /// <summary>The player wants to be left alone for today.</summary>
    public bool IsTempHideRecommendIAP => settings.IAPSettings.TempHideRecommendIAP;

    static long Now => TimeUtils.GetCurrentTimestampInSeconds();

    public void Initialize()
    {
        ShowRecommended = false;
        signalBus.Subscribe<LoadBlueprintDataSucceededSignal>(OnBlueprintLoaded);
        signalBus.Subscribe<PlayerReplacedSignal>(OnBlueprintLoaded);
        signalBus.Subscribe<DayChangedSignal>(OnDayChanged);
    }

    /// <param name="count">Of the offers that were shown.</param>
    public void Showed(int count) => ShowRecommended = count > 0;

    /// <summary>The offers to recommend now. A timed one whose time is over comes once more, and for the last time.</summary>
    public List<IAPRecordModel> GetAvailablePacks()
    {
        var available = GetPacksOnSale();
        var last = player.GetDynamicPackages().FindAll(pack => pack.LastChanceShow && packages.ContainsKey(pack.ID));
        foreach (var pack in last) player.ForceCloseDynamicPackOverdue(pack.ID, pack.SubID);
        return available;
    }

    /// <summary>The same list for a mere look: no last chance is used up.</summary>
    public List<IAPRecordModel> GetPacksOnSale()
    {
        var found = new List<IAPRecordModel>();
        foreach (var pack in player.GetDynamicPackages())
        {
            if (pack.Bought || !packages.ContainsKey(pack.ID)) continue;
            if (pack.LastChanceShow || !pack.Overdue) found.Add(new IAPRecordModel(pack.ID, pack.SubID, pack.LastChanceShow));
        }
        foreach (int id in Candidates())
            if (UrgencyOf(packages[id]) is { } isPriority) found.Add(new IAPRecordModel(id, 0, isPriority));
        return found;
    }

    public bool IsBaseExpansionPackAvailableForSale() =>
        !player.IsBoughtBaseExpansionPack() && GetLevelsToWin(OfferKind.BaseExpansionPack) == 0;

    public bool IsTuningKitPackAvailableForSale() => !player.IsBoughtTuningKitPack() && GetLevelsToWin(OfferKind.TuningKitPack) == 0;

    public bool IsSpecialPackAvailableForSale() => IsForSale(player.GetSpecialPack());

    public bool IsMonthlyPackAvailableForSale() => IsForSale(player.GetMonthlyPack());

    public bool CheckRepeatablePackIsAvailable(int id, int boughtTimes) =>
        packages.TryGetValue(id, out var row) && boughtTimes < Math.Max(row.MonthlyShow, Math.Max(row.WeeklyShow, row.DailyShow));

    /// <summary>Again from the day after the last one that it paid for.</summary>
    public bool IsAttendancePackAvailableForSale() =>
        player.GetAttendancePack().BoughtTimestamp <= 0 || AttendanceEnd is not { } end || TimeUtils.IsNewDaySince(end);

    /// <summary>The attendance pack has a reward for today that was not claimed.</summary>
    public bool IsAttendanceRewardEnable()
    {
        var pack = player.GetAttendancePack();
        if (pack.BoughtTimestamp <= 0 || AttendanceEnd is not { } end) return false;
        if (Now < pack.BoughtTimestamp || end + TimeUtils.GetSecondLeftInDay(TimeUtils.GetDateTimeFromTimestamp(end)) < Now) return false;
        int day = AttendanceDayBtn.GetGapDay(player);
        return day < packages[pack.ID].NoDayShow && player.AttendanceCheck(day);
    }

    /// <summary>Campaign levels after which an offer begins; 0 when the player has won them, or is offered it early.</summary>
    public int GetLevelsToWin(OfferKind kind) =>
        packages.TryGetValue((int)kind, out var row) && !HasBegun(row) && !IsEarly(row) ? row.AvailableAtLevel + 1 : 0;

    public bool IsDynamicPackAvailableForSale(int id, int subID) => player.IsDynamicAvailableForSale(id, subID);

    /// <summary>0 when there is no such offer.</summary>
    public long GetEndTimeOfDynamicPack(int id, int subID) => player.GetDynamicPackWithID(id, subID) is { } pack ? EndOf(pack) : 0;

    /// <summary>Seconds until a package that is sold out can be had again; 0 when it does not come back.</summary>
    public long GetGapTimeOfRepeatablePack(int id)
    {
        if (player.GetRepeatablePackByID(id) is not { } pack || !packages.TryGetValue(id, out var row) || PeriodOf(row) is not { } period) return 0;
        return pack.Currently == period.Number ? period.SecondsLeft : 0;
    }

    /// <summary>Purchases in one period.</summary>
    public int GetMaxTimesOfPackage(int id)
    {
        if (!packages.TryGetValue(id, out var row)) return 0;
        return row.MonthlyShow > 0 ? row.MonthlyShow : row.WeeklyShow > 0 ? row.WeeklyShow : Math.Max(0, row.DailyShow);
    }

    public void ToggleSeeingForTheDay(bool enable) => settings.ToggleHideIAP(enable, Now + 1);

    void OnBlueprintLoaded()
    {
        InitChapterCompletionPacksIfNeeded();
        CheckPacks();
        if (settings.IAPSettings.HideTimestamp is var hidden && (TimeUtils.IsNewDaySince(hidden) || TimeUtils.IsFromWrongClock(hidden)))
            settings.ToggleHideIAP(false, Now);
    }

    void OnDayChanged()
    {
        CheckPacks();
        ToggleSeeingForTheDay(false);
    }

    void CheckPacks()
    {
        // Midnight may come before the tables; without them no offer would be known.
        if (packages.Count == 0) return;
        BeginPeriod(player.GetSpecialPack());
        BeginPeriod(player.GetMonthlyPack());
        CheckDynamicPacks();
    }

    /// <summary>Every chapter that was won brings an offer, once.</summary>
    void InitChapterCompletionPacksIfNeeded()
    {
        var chapters = packages[ChapterPack].Collection;
        int earned = Math.Min(player.GetMaxReachedLevel() / ChapterBlueprint.LevelsInChapter, chapters.Count);
        int missing = earned - player.GetDynamicPackages().Count(pack => pack.ID == ChapterPack);
        foreach (var chapter in chapters)
        {
            if (missing < 1) return;
            if (player.AddDynamicPackage(ChapterPack, chapter.Index, Now)) missing--;
        }
    }

    /// <summary>A countdown may end just before the day changes for everybody else.</summary>
    bool IsForSale(RepeatablePackage pack)
    {
        BeginPeriod(pack);
        return CheckRepeatablePackIsAvailable(pack.ID, pack.BoughtTimesPeriod);
    }

    void BeginPeriod(RepeatablePackage pack)
    {
        if (!packages.TryGetValue(pack.ID, out var row) || PeriodOf(row) is not { } period) return;
        // At noon of that day, so that a second more or less makes no other one.
        pack.Reset(period.Number, (int)((Now + period.SecondsLeft - Day / 2) / Day));
    }

    void CheckDynamicPacks()
    {
        foreach (var pack in player.GetDynamicPackages())
        {
            if (!packages.TryGetValue(pack.ID, out var row)) pack.ForceClose();
            else if (TimeUtils.IsFromWrongClock(pack.BeginShowTimestamp)) pack.BeginShowTimestamp = Now;
            else if (pack.Bought || pack.Overdue || row.IsNoTimePenalty() || Now < EndOf(pack)) continue;
            else pack.SetLastChaneOverDue();
            player.SendNwUpdateDynamicPackages();
        }
    }

    /// <summary>What may be had once, or again, whatever the player has reached.</summary>
    IEnumerable<int> Candidates()
    {
        foreach (int id in player.GetAvailableOneTimePacks()) yield return id;
        foreach (var row in packages)
            if (player.GetRepeatablePackByID(row.ID) is { } pack && CheckRepeatablePackIsAvailable(row.ID, pack.BoughtTimesPeriod)) yield return row.ID;
        if (AttendanceEnd is not null && IsAttendancePackAvailableForSale()) yield return player.GetAttendancePack().ID;
    }

    /// <summary>Whether a package comes before the others; null when it is not offered to this player yet.</summary>
    bool? UrgencyOf(PackageRecord row)
    {
        if (!row.Availability) return null;
        if (HasBegun(row)) return false;
        return IsEarly(row) ? true : null;
    }

    bool HasBegun(PackageRecord row) => player.GetMaxPassedLevel() >= row.AvailableAtLevel;

    /// <summary>Only right after the one level that the table names.</summary>
    bool IsEarly(PackageRecord row) => row.ForceAtLevel >= 1 && tracker.CurrentLevel == row.ForceAtLevel;

    /// <summary>When the days of the attendance pack are over; null when the table has no such pack.</summary>
    long? AttendanceEnd => player.GetAttendancePack() is var pack && packages.TryGetValue(pack.ID, out var row)
        ? TimeUtils.GetFutureTimestamp(pack.BoughtTimestamp, row.NoDayShow, 0, 0, 0)
        : null;

    long EndOf(DynamicPackage pack) => TimeUtils.GetFutureTimestamp(pack.BeginShowTimestamp, packages[pack.ID].NoDayShow, packages[pack.ID].NoHourShow, 0, 0);

    /// <summary>The month, week or day in which the purchases of a package are counted; null when they are not.</summary>
    static (int Number, long SecondsLeft)? PeriodOf(PackageRecord row)
    {
        if (row.MonthlyShow > 0) return (TimeUtils.GetCurrentMonthNumber(), TimeUtils.GetSecondLeftInMonth());
        if (row.WeeklyShow > 0) return (TimeUtils.GetCurrentWeekNumber(), TimeUtils.GetSecondLeftInWeek());
        return row.DailyShow > 0 ? (TimeUtils.GetCurrentDayNumber(), TimeUtils.GetSecondLeftInDay()) : null;
    }
}
