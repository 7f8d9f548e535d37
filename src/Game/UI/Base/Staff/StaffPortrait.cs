/*
 * Fills a card with the background of a rank, an avatar, the icon of the facility with the highest
 * stat points and the name of the rank. The overload for a record unpacks it and hands over to the
 * other, which does the work. The cover must be there; the other widgets are skipped when missing.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>A face on a card in the colour of the rank, and what somebody does best.</summary>
public sealed class StaffPortrait : Component
{
    [Setting("Takes the look of the rank.")] Widget _cover;
    [Setting] Image? _avatar;
    [Setting("The place that suits best.")] Image? _facilityIcon;
    [Setting] TextWidget? _rankTMP;

    [Inject] readonly StaffRankCoverSO _rankCover;
    [Inject] readonly AvatarSO _avatarSo;
    [Inject] readonly FacilitySO _facilitySo;
    [Inject] readonly BasementRecordManager _basement;

    public void Show(StaffRecord staff) => Show(staff.Rank, (StaffAvatarType)staff.AvatarTypeID, staff.AvatarID, staff.StatPoints);

    public void Show(int rank, StaffAvatarType avatarType, int avatar, IReadOnlyList<int> statPoints)
    {
        _cover.Style = _rankCover.GetBackgroundSprite(rank);
        _avatar?.Icon = _avatarSo.GetAvatar(avatarType, avatar);
        _facilityIcon?.Icon = _facilitySo.GetIcon((FacilityType)_basement.GetHighestStatPointId(statPoints));
        if (_rankTMP is null) return;
        _rankTMP.Text = ((RankType)rank).GetDescription();
        // The colour comes from the cover, so its style has to be set first.
        _rankTMP.Colour = _cover.Look.Colour;
    }
}
