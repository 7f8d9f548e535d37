/*
 * Draws one ResourceRecord into whichever widgets the view has. InitInfo serves what may be drawn
 * and InitReward what was got; both switch the object on and choose a Show method by the record's
 * type and, for staff, by the sign of ItemID, where a negative one means that only a rank is
 * known. The overloads that take a rate or a ResourceReward do their own part and hand the record
 * on. A place can be filled again with another kind of record, so the Show methods also empty the
 * amount where it has no meaning.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>A reward as a row or a tile: its picture, name, amount and chance. What the view lacks is left out.</summary>
public class GachaRewardInfo : Component
{
    [Setting] Image? _icon;
    [Setting("Its style tells the rank of staff.")] Widget? _bg;
    [Setting("Over the picture; its style tells the rank of staff.")] Widget? _bg2;
    [Setting] TextWidget? _amountTMP;
    [Setting] TextWidget? _nameTMP;
    [Setting] TextWidget? _rateTMP;
    [Setting("Rank of somebody whom a banner names; hidden for all else.")] TextWidget? _rankTMP;

    [Inject] readonly ResourceIconSO _resourceIconSo;
    [Inject] readonly AvatarSO _avatarSo;
    [Inject] readonly GachaRankCoverSO _gachaRankCoverSo;
    [Inject] readonly StaffRankCoverSO _staffRankCoverSo;
    [Inject] readonly StaffInfoBlueprints _staffInfoBlueprints;
    [Inject] readonly StaticStaffBlueprint _staticStaffBlueprint;
    [Inject] readonly BasementRecordManager _basementRecordManager;

    /// <summary>Of the ground below what has no rank.</summary>
    string? _plainStyle;

    /// <summary>Something that may be drawn. Staff are those of the table.</summary>
    public virtual void InitInfo(ResourceRecord resourceRecord)
    {
        SetActive(true);
        // Set before the branches, so that a place which showed staff of the table hides their
        // rank again when a resource or unknown staff comes next.
        _rankTMP?.Object.SetActive(resourceRecord is { Type: ResourceType.Staff, ItemID: >= 0 });
        if (resourceRecord.Type != ResourceType.Staff)
        {
            // A resource with a negative ItemID is marked as what one gets for duplicate staff;
            // with 0 or more it has its bare name.
            ShowResource(resourceRecord, resourceRecord.ItemID < 0 ? ScriptLocalization.gacha_dup_staff : "");
            return;
        }
        if (resourceRecord.ItemID < 0)
        {
            ShowUnknownStaff(resourceRecord);
            return;
        }
        // Here ItemID is a key of the static staff table, and the rank is computed from the stat
        // points of that row. InitReward reads the same field as the id of a staff record that the
        // player owns.
        var row = _staticStaffBlueprint[resourceRecord.ItemID];
        int rank = _basementRecordManager.GetRankStaffWithStat(row.StatPoints);
        ShowStaff(row.AvatarTypeID, row.AvatarID, rank, row.FirstNameID, row.LastNameID);
        _rankTMP?.Text = World.Texts.Format("rank_x", ((RankType)rank).GetDescription());
    }

    /// <summary>Something that the player got. Staff are his own.</summary>
    public virtual void InitReward(ResourceRecord resourceRecord)
    {
        SetActive(true);
        if (resourceRecord.Type != ResourceType.Staff) ShowResource(resourceRecord, "");
        else if (resourceRecord.ItemID < 0) ShowUnknownStaff(resourceRecord);
        else if (_basementRecordManager.GetStaffWithId(resourceRecord.ItemID) is { } staff)
            ShowStaff(staff.AvatarTypeID, staff.AvatarID, RankOf(staff), staff.FirstNameID, staff.SecondNameID);
        else ShowMissingStaff();
    }

    /// <summary>From the history of draws.</summary>
    /// <param name="rank">Colour of an attachment.</param>
    public void InitReward(ResourceReward resourceReward, int rank = 0)
    {
        // The place may have shown somebody, and kept the colour of the rank.
        _plainStyle ??= _bg?.Style;
        var reward = new ResourceRecord((ResourceType)resourceReward.Type, resourceReward.ItemID, resourceReward.Amount, resourceReward.Level);
        // Must come before InitReward: the staff branches put the ground of their own rank over
        // this one, while resources and missing staff keep what is set here.
        _bg?.Style = reward.Type == ResourceType.Attachment ? _gachaRankCoverSo.GetMaskRankDetail(rank) : _plainStyle;
        InitReward(reward);
    }

    /// <param name="rate">Percent.</param>
    public void InitInfo(ResourceRecord resourceRecord, float rate)
    {
        InitInfo(resourceRecord);
        _rateTMP?.Text = Figures.Share(rate, "F2");
    }

    public void SetActive(bool isActive) => Object.SetActive(isActive);

    /// <summary>
    /// Used by InitReward alone, for staff whom the player has. PackageRewardInfo overrides it to
    /// take the stored rank in place of one computed from the stat points.
    /// </summary>
    protected virtual int RankOf(StaffRecord staff) => _basementRecordManager.GetRankStaffWithStat([.. staff.StatPoints]);

    void ShowResource(ResourceRecord record, string remark)
    {
        string name = _resourceIconSo.GetResourceName(record.Type, record.ItemID) ?? "";
        _icon?.Icon = _resourceIconSo.GetResourceIcon(record);
        _amountTMP?.Write(record.Amount);
        // TrimEnd takes away the space that is left when there is no remark: "Coins" with ""
        // becomes "Coins " and then "Coins".
        _nameTMP?.Text = $"{name} {remark}".TrimEnd();
    }

    /// <summary>Somebody of a certain rank.</summary>
    void ShowUnknownStaff(ResourceRecord record)
    {
        _bg?.Style = _gachaRankCoverSo.GetBGStaffRankDetail(record.Level);
        _bg2?.Style = _gachaRankCoverSo.GetMaskRankDetail(record.Level);
        _icon?.Icon = _avatarSo.UnknownAvatar;
        _amountTMP?.Text = "";
        // For unknown staff Amount holds the rank that goes into the name, not a count, which is
        // why the amount text is emptied.
        _nameTMP?.Text = World.Texts.Format("rank_x_staff", ((RankType)record.Amount).GetDescription());
    }

    void ShowStaff(int avatarType, int avatar, int rank, int firstName, int secondName)
    {
        _bg?.Style = _staffRankCoverSo.GetMaskRankDetail(rank);
        _bg2?.Style = _staffRankCoverSo.GetBGStaffRankDetail(rank);
        _icon?.Icon = _avatarSo.GetAvatar((StaffAvatarType)avatarType, avatar);
        _amountTMP?.Text = "";
        _nameTMP?.Text = _staffInfoBlueprints.GetName(firstName, secondName);
    }

    /// <summary>Whoever was dismissed since, or found no room in the base.</summary>
    void ShowMissingStaff()
    {
        _icon?.Icon = _avatarSo.UnknownAvatar;
        _amountTMP?.Text = "";
        _nameTMP?.Text = ScriptLocalization.staff_left;
    }
}
