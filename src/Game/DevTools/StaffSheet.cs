/*
 * Fills the staff lists and the profile with made-up staff in various states, then lets
 * ShowInfoStaffSignal change the profile.
 */
namespace Drellix.Game.DevTools;

public sealed class StaffSheet : Component
{
    [Setting] DataScrollView _rows;
    [Setting] DataScrollView _reports;
    [Setting] StaffDetailInfoView _profile;
    [Inject] readonly BasementRecordManager _basement;

    protected override void OnStarted()
    {
        // A signal without data leaves the profile as it is.
        Listen<ShowInfoStaffSignal>(signal => { if (signal.data is { } data) _profile.Init(data); });
        // Saves thirty more on each start, the first argument running from 0 to 9 three times. The
        // fixed indexes below, up to 16, rely on there being enough.
        for (int i = 0; i < 30; i++) _basement.SaveNewStaff(_basement.CreateNewStaffWithRank(i % 10, 0, 5));
        var all = _basement.GetAllStaff();
        _basement.UpdateStaffState(all[2].ID, StaffState.LOCK);
        _basement.UpdateStaffState(all[3].ID, StaffState.ON_MISSION);
        _basement.AddStaffToMedicalBay(all[4], StaffState.ILL, TimeUtils.GetCurrentTimestampInSeconds());
        _rows.LoadData([.. all.Select(staff => new DataStaffItem(staff.ID))]);
        _profile.Init((DataStaffItem)_rows.Data[0]);
        // Two kinds of report share the list, and the staff report's last entry is null.
        _reports.LoadData([new FacilityReportData { type = FacilityType.WaitingRoom }, new StaffReportData { Staffs = [all[5], all[16], null!] }]);
    }
}
