using Drellix.Game.UI.Base.Staff;
using Drellix.Game.UI.Home.Cells;

namespace Drellix.Game.UI.Home.Rewards;

/// <summary>Somebody who has joined the base, with face and rank. Of those who are not there yet it tells how many will come.</summary>
public sealed class RewardStaffInfo : RewardCell<StaffRewardDetail>
{
    [Setting("Covers picture and amount.")] StaffPortrait _portrait = null!;

    [Inject] readonly BasementRecordManager _basementRecordManager;

    protected override void ShowInfo(StaffRewardDetail data)
    {
        base.ShowInfo(data);
        var staff = _basementRecordManager.GetStaffWithId(data.resourceRecord.ItemID);
        _portrait.Object.SetActive(staff is not null);
        if (staff is not null) _portrait.Show(staff);
    }
}
