namespace Drellix.Game.PlayerData.Managers;

// What was bought. The shop decides what is on sale, and grants what a package holds.

public sealed partial class UserRecordManager
{
    ShopData Shop => Data.Shop;

    public bool IsBoughtStarterPack() => Shop.BoughtStarterPack;

    public bool IsBoughtStarterPack2() => Shop.BoughtStarterPack2;

    public bool IsBoughtBaseExpansionPack() => Shop.BoughtBaseExpansionPack;

    public bool IsBoughtTuningKitPack() => Shop.BoughtTuningKitPack;

    public void BuyStarterPack()
    {
        Shop.BoughtStarterPack = true;
        Mirror.SendSeqMess(new CSUpdateShopStarterPack(true));
    }

    public void BuyStarterPack2()
    {
        Shop.BoughtStarterPack2 = true;
        SendNwUpdateShopNoList();
    }

    public void BuyBaseExpansionPack()
    {
        Shop.BoughtBaseExpansionPack = true;
        SendNwUpdateShopNoList();
    }

    public void BuyTuningKitPack()
    {
        Shop.BoughtTuningKitPack = true;
        SendNwUpdateShopNoList();
    }

    public void BuySpecialPack() => BuyAgain(Shop.SpecialPack);

    public void BuyMonthlyPack() => BuyAgain(Shop.MonthlySpecialPack);

    public RepeatablePackage GetSpecialPack() => Shop.SpecialPack;

    public RepeatablePackage GetMonthlyPack() => Shop.MonthlySpecialPack;

    public RepeatablePackage? GetRepeatablePackByID(int id) => Shop.GetRepeatablePackByID(id);

    public int GetBoughtTimesCurrentPeriodOfSpecialPack() => Shop.GetBoughtTimesCurrentPeriodOfSpecialPack();

    public int GetBoughtTimesCurrentPeriodOfMonthlyPack() => Shop.GetBoughtTimesCurrentPeriodOfMonthlyPack();

    /// <summary>The one-time packages that are still to be had.</summary>
    public List<int> GetAvailableOneTimePacks() => Shop.GetAvailableOneTimePacks();

    /// <summary>A timed offer that is shown for the first time.</summary>
    /// <param name="subID">What it is for, such as a chapter.</param>
    public bool AddDynamicPackage(int id, int subID, long showingTimestamp) => TellOffers(Shop.AddDynamicPack(id, subID, showingTimestamp));

    public bool BuyDynamicPack(int id, int subID) => TellOffers(Shop.BuyDynamicPack(id, subID));

    public bool IsExistDynamic(int id, int subID) => Shop.IsExistDynamic(id, subID);

    /// <summary>Its time has not run out; it need not have begun.</summary>
    public bool IsDynamicAvailableForSale(int id, int subID) => !Shop.IsDynamicPackOverdue(id, subID);

    /// <summary>The timed offers of a package that are on sale.</summary>
    public List<DynamicPackage> GetAllAvailableDynamicPackWithID(int id) => Shop.GetAllAvailableDynamicPackWithID(id);

    public DynamicPackage? GetDynamicPackWithID(int id, int subID) => Shop.GetDynamicPackWithID(id, subID);

    public List<DynamicPackage> GetDynamicPackages() => Shop.DynamicPackages;

    public void ForceCloseDynamicPackOverdue(int id, int subID)
    {
        using var passage = Meanwhile.Begin();
        Shop.ForceCloseDynamicPack(id, subID);
        SendNwUpdateDynamicPackages();
    }

    /// <summary>For who changed the offers themselves.</summary>
    public void SendNwUpdateDynamicPackages() => Mirror.SendSeqMess(new CSUpdateDynamicPackages(Shop.DynamicPackages));

    /// <summary>Each purchase begins the days anew.</summary>
    public bool BuyAttendancePack(long timestamp)
    {
        if (!Shop.BuyAttendance(timestamp)) return false;
        SendNwUpdateShopNoList();
        return true;
    }

    public AttendancePack GetAttendancePack() => Shop.AttendancePack;

    /// <summary>Whether a day since the purchase of the attendance pack may still be attended.</summary>
    public bool AttendanceCheck(int day) => Shop.AttendanceCheck(day);

    public bool CheckReceivedAttendanceRewardAtDay(int dayIndex) => Shop.AttendancePack.IsAttendanceChecked(dayIndex);

    public bool AddAttendanceCheck(int day)
    {
        if (!Shop.AddAttendanceCheck(day)) return false;
        SendNwUpdateShopNoList();
        return true;
    }

    /// <summary>The days of a pack that was taken while the clock ran wrong begin now.</summary>
    void MendAttendance()
    {
        if (!TimeUtils.IsFromWrongClock(Shop.AttendancePack.BoughtTimestamp)) return;
        Shop.AttendancePack.BoughtTimestamp = TimeUtils.GetCurrentTimestampInSeconds();
        SendNwUpdateShopNoList();
    }

    public int GetPaidTimesAtCashPackage(int slotPackage) => Shop.GetPaidTimesAtCashPackage(slotPackage);

    public void IncreasePaidTimesAtCashPackage(int slotPackage)
    {
        if (slotPackage < 0) return;
        Shop.IncreasePaidTimesAtCashPackage(slotPackage);
        Mirror.SendSeqMess(new CSIncreasePackPaidCount(slotPackage));
    }

    void BuyAgain(RepeatablePackage package)
    {
        package.BoughtTimesPeriod++;
        SendNwUpdateShopNoList();
    }

    bool TellOffers(bool isChanged)
    {
        if (isChanged) SendNwUpdateDynamicPackages();
        return isChanged;
    }

    void SendNwUpdateShopNoList() => Mirror.SendSeqMess(new CSUpdateShopNoList(Shop));
}
