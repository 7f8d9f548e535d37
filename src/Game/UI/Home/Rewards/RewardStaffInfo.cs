using Drellix.Game.UI.Base;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Home;

/// <summary>Somebody who has joined the base, with face and rank. Of several it tells how many.</summary>
public sealed class RewardStaffInfo : RewardCell<StaffRewardDetail>
{
    [Setting("Covers picture and amount.")] StaffPortrait _portrait;

    [Inject] readonly BasementRecordManager _basementRecordManager;

    protected override void ShowInfo(StaffRewardDetail data)
    {
        base.ShowInfo(data);
        var reward = data.resourceRecord;
        var staff = reward.Amount > 1 ? null : _basementRecordManager.GetStaffWithId(reward.ItemID);
        _portrait.Object.SetActive(staff is not null);
        if (staff is not null) _portrait.Show(staff);
    }
}
