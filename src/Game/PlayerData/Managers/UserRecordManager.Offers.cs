namespace Drellix.Game.PlayerData.Managers;

// What was bought: so far only what other screens need.

public sealed partial class UserRecordManager
{
    /// <summary>The timed offers of a package that are on sale.</summary>
    public List<DynamicPackage> GetAllAvailableDynamicPackWithID(int id) => Data.Shop.GetAllAvailableDynamicPackWithID(id);

    public AttendancePack GetAttendancePack() => Data.Shop.AttendancePack;

    /// <summary>Whether a day since the purchase of the attendance pack may still be attended.</summary>
    public bool AttendanceCheck(int day) => Data.Shop.AttendanceCheck(day);

    public bool CheckReceivedAttendanceRewardAtDay(int dayIndex) => Data.Shop.AttendancePack.IsAttendanceChecked(dayIndex);

    public bool AddAttendanceCheck(int day)
    {
        if (!Data.Shop.AddAttendanceCheck(day)) return false;
        Mirror.SendSeqMess(new CSUpdateShopNoList(Data.Shop));
        return true;
    }
}
