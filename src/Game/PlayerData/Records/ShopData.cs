using System.Text.Json.Serialization;

namespace Drellix.Game.PlayerData.Records;

/// <summary>What was bought in the shop. Ids are those of the package table.</summary>
public sealed class ShopData : IData
{
    const int StarterPack = 0, StarterPack2 = 1, AttendancePackID = 2, BaseExpansionPack = 3, SpecialPackID = 4, TuningKitPack = 5, MonthlyPackID = 6;

    public bool BoughtStarterPack { get; set; }

    public bool BoughtStarterPack2 { get; set; }

    [Lenient] public bool BoughtBaseExpansionPack { get; set; }

    [Lenient] public bool BoughtTuningKitPack { get; set; }

    public RepeatablePackage SpecialPack { get; set; }

    public RepeatablePackage MonthlySpecialPack { get; set; }

    /// <summary>Purchases of cash, by product.</summary>
    public List<CashPackage> Cashes { get; set; }

    /// <summary>Timed offers that have been shown.</summary>
    public List<DynamicPackage> DynamicPackages { get; set; }

    public AttendancePack AttendancePack { get; set; }

    public void Init() => Validate();

    public void Validate()
    {
        Cashes = StoredList.Fill(Cashes);
        DynamicPackages = StoredList.Mend(DynamicPackages);
        AttendancePack ??= new AttendancePack(AttendancePackID);
        SpecialPack ??= new RepeatablePackage(SpecialPackID);
        MonthlySpecialPack ??= new RepeatablePackage(MonthlyPackID);
        (AttendancePack.ID, SpecialPack.ID, MonthlySpecialPack.ID) = (AttendancePackID, SpecialPackID, MonthlyPackID);
        AttendancePack.Validate();
    }

    public int GetPaidTimesAtCashPackage(int slot) => slot >= 0 && slot < Cashes.Count ? Cashes[slot].PaidTimes : 0;

    public void IncreasePaidTimesAtCashPackage(int slot)
    {
        if (slot < 0) return;
        while (Cashes.Count <= slot) Cashes.Add(new CashPackage());
        Cashes[slot].PaidTimes++;
    }

    public RepeatablePackage? GetRepeatablePackByID(int id) =>
        SpecialPack.ID == id ? SpecialPack : MonthlySpecialPack.ID == id ? MonthlySpecialPack : null;

    public int GetBoughtTimesCurrentPeriodOfSpecialPack() => SpecialPack.BoughtTimesPeriod;

    public int GetBoughtTimesCurrentPeriodOfMonthlyPack() => MonthlySpecialPack.BoughtTimesPeriod;

    public bool AddDynamicPack(int id, int subID, long timestamp)
    {
        if (timestamp < 1 || IsExistDynamic(id, subID)) return false;
        DynamicPackages.Add(new DynamicPackage(id, subID, timestamp));
        return true;
    }

    public bool IsExistDynamic(int id, int subID) => GetDynamicPackWithID(id, subID) is not null;

    public bool BuyDynamicPack(int id, int subID)
    {
        if (GetDynamicPackWithID(id, subID) is not { } pack) return false;
        pack.Bought = true;
        return true;
    }

    public bool IsDynamicPackOverdue(int id, int subID) => GetDynamicPackWithID(id, subID) is { Overdue: true };

    public List<DynamicPackage> GetAllAvailableDynamicPackWithID(int id) =>
        DynamicPackages.FindAll(pack => pack.ID == id && pack is { Bought: false, Overdue: false });

    public DynamicPackage? GetDynamicPackWithID(int id, int subID) => DynamicPackages.Find(pack => pack.ID == id && pack.SubID == subID);

    public void ForceCloseDynamicPack(int id, int subID)
    {
        foreach (var pack in DynamicPackages)
            if (pack.ID == id && pack.SubID == subID) pack.ForceClose();
    }

    public bool BuyAttendance(long timestamp)
    {
        if (AttendancePack.BoughtTimestamp >= timestamp) return false;
        AttendancePack.Reset();
        AttendancePack.BoughtTimestamp = timestamp;
        return true;
    }

    public bool AttendanceCheck(int day) => day >= 0 && AttendancePack.Check(day);

    public bool AddAttendanceCheck(int day) => day >= 0 && AttendancePack.AddChecked(day);

    /// <summary>The one-time packages that are still to be had.</summary>
    public List<int> GetAvailableOneTimePacks()
    {
        var packs = new List<int>();
        if (!BoughtStarterPack) packs.Add(StarterPack);
        if (!BoughtStarterPack2) packs.Add(StarterPack2);
        if (!BoughtBaseExpansionPack) packs.Add(BaseExpansionPack);
        if (!BoughtTuningKitPack) packs.Add(TuningKitPack);
        return packs;
    }
}

/// <summary>An offer that can be bought again in each period.</summary>
public sealed class RepeatablePackage(int id)
{
    [Lenient] public int ID { get; set; } = Math.Max(id, -1);

    /// <summary>Number of the current day, week or month; -1 before the first.</summary>
    [Lenient] public int Currently { get; set; } = -1;

    [Lenient] public int BoughtTimesPeriod { get; set; }

    /// <summary>The period's last day, counted from 1970: the numbers of periods come back every year. Null in older copies.</summary>
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)] public int? LastDay { get; set; }

    /// <summary>Purchases in other periods, by their last days: whoever sets his clock ahead and back finds each as he left it.</summary>
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)] public Dictionary<int, int>? Others { get; set; }

    /// <summary>Starts a period, once.</summary>
    public void Reset(int currently, int lastDay)
    {
        bool isSame = LastDay is null ? Currently == currently : LastDay == lastDay;
        if (!isSame)
        {
            if (LastDay is { } last && BoughtTimesPeriod > 0) (Others ??= [])[last] = BoughtTimesPeriod;
            BoughtTimesPeriod = Others?.GetValueOrDefault(lastDay) ?? 0;
        }
        (Currently, LastDay) = (currently, lastDay);
    }
}

public sealed class CashPackage
{
    [Lenient] public int PaidTimes { get; set; }
}

/// <summary>A timed offer.</summary>
public sealed class DynamicPackage(int id, int subID, long beginShowTimestamp)
{
    [Lenient] public int ID { get; set; } = id;

    /// <summary>What the offer is for, such as a chapter.</summary>
    [Lenient] public int SubID { get; set; } = subID;

    [Lenient] public long BeginShowTimestamp { get; set; } = beginShowTimestamp;

    [Lenient] public bool Bought { get; set; }

    /// <summary>Time ran out, or the offer was withdrawn.</summary>
    [Lenient] public bool Overdue { get; set; }

    [Lenient] public bool LastChanceShow { get; set; }

    public void SetLastChaneOverDue() => (Overdue, LastChanceShow) = (true, true);

    public void ForceClose() => (Overdue, LastChanceShow) = (true, false);
}

/// <summary>A package that gives something for each day of attendance.</summary>
public sealed class AttendancePack(int id)
{
    [Lenient] public int ID { get; set; } = Math.Max(id, -1);

    /// <summary>0 when it was never bought.</summary>
    [Lenient] public long BoughtTimestamp { get; set; }

    /// <summary>Days attended since then, rising.</summary>
    public List<int> AttendanceChecks { get; set; } = [];

    public void Validate() => AttendanceChecks ??= [];

    /// <summary>Whether a day may still be attended: they only move forward.</summary>
    public bool Check(int day) => AttendanceChecks.Count == 0 || (AttendanceChecks[^1] < day && !IsAttendanceChecked(day));

    public bool AddChecked(int day)
    {
        if (!Check(day)) return false;
        AttendanceChecks.Add(day);
        return true;
    }

    public bool IsAttendanceChecked(int day) => AttendanceChecks.Contains(day);

    public void Reset()
    {
        BoughtTimestamp = 0;
        AttendanceChecks = [];
    }
}
