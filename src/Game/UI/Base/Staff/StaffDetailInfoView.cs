/*
 * Shows one person in full: portrait, name, flag, a row for each stat and the passive. A member of
 * the base comes by id through Init or InitStaffInfo, a predefined one through
 * InitStaticStaffInfo, and both end in the private Show. Only members of the base can have the
 * recovery countdown, whose end discharges the recovered and asks the staff tabs to reload.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>All about one member of staff: of the base, or of those whom the tables know.</summary>
public sealed class StaffDetailInfoView : Component
{
    [Setting] StaffPortrait _cover;
    [Setting] Image _nationFlag;
    [Setting] TextWidget _nameTMP;
    [Setting("A row for each working place.")] StaffStatItemView[] _stats = [];
    [Setting] TextWidget _passiveNameTMP;
    [Setting] TextWidget _passiveDescriptionTMP;
    [Setting("Runs while somebody is ill or injured.")] TimeFiller? _recoveryTimeFiller;
    /// <summary>
    /// Optional, like the recovery timer; without a stage or a crew in its model, the figure is
    /// skipped.
    /// </summary>
    [Setting("Shows a model with a TruckCrew, where the member stands.")] Stage? _figure;

    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly BasementRecordManager _basementRecordManager;
    [Inject] readonly StaffInfoBlueprints _staffNames;
    [Inject] readonly StaffPassiveBlueprints _staffPassives;
    [Inject] readonly StaticStaffBlueprint _staticStaff;
    [Inject] readonly NationSO _nationSo;
    [Inject] readonly AvatarSO _avatars;

    /// <param name="data">Null hides it.</param>
    public void Init(DataStaffItem? data)
    {
        // Hidden first, so that the countdown of the person shown before doesn't stay for somebody
        // healthy.
        _recoveryTimeFiller?.Object.Hide();
        if (data is null)
        {
            Object.Hide();
            // Without an argument the crew gets an empty array, so it has nobody to show.
            ShowFigure();
        }
        else InitStaffInfo(data.id);
    }

    public void InitStaffInfo(int staffID)
    {
        var staff = _basementRecordManager.GetStaffWithId(staffID);
        // An id that the base doesn't know hides the view rather than leaving old data.
        Object.SetActive(staff is not null);
        if (staff is null) return;
        _cover.Show(staff);
        ShowFigure(_avatars.GetAvatar((StaffAvatarType)staff.AvatarTypeID, staff.AvatarID));
        Show(staff.FirstNameID, staff.SecondNameID, staff.NationalID, staff.StatPoints, staff.Passive);
        if (staff.State is StaffState.INJURED or StaffState.ILL) LoadTimeFiller(staffID);
    }

    /// <param name="staticStaffID">A row of the table of predefined staff.</param>
    public void InitStaticStaffInfo(int staticStaffID)
    {
        var staff = _staticStaff[staticStaffID];
        Object.Show();
        _recoveryTimeFiller?.Object.Hide();
        // The table has no rank, so it is worked out from the stat points.
        _cover.Show(_basementRecordManager.GetRankStaffWithStat(staff.StatPoints), (StaffAvatarType)staff.AvatarTypeID, staff.AvatarID, staff.StatPoints);
        Show(staff.FirstNameID, staff.LastNameID, staff.NationalID, staff.StatPoints, staff.PassiveID);
    }

    /// <summary>The rank of somebody who could do nothing else.</summary>
    public int GetRankStat(int power) => _basementRecordManager.GetRankStaffWithStat([power]);

    /// <summary>
    /// The part common to both sources; statPoints must have an entry for each PointType among the
    /// rows.
    /// </summary>
    void Show(int firstName, int secondName, int nation, IReadOnlyList<int> statPoints, int passive)
    {
        _nameTMP.Text = _staffNames.GetName(firstName, secondName);
        _nationFlag.Icon = _nationSo.GetFlagNation(nation);
        int best = _basementRecordManager.GetHighestStatPointId(statPoints);
        // Kept as a float so that the division below isn't a whole-number one: 30 of 120 fills
        // 0.25, not 0.
        float most = _basementRecordManager.GetHighestStat();
        foreach (var stat in _stats)
        {
            int power = statPoints[(int)stat.PointType];
            // Each stat is ranked as if it were the person's only one, and just the row of the
            // best is marked.
            stat.Init((RankType)GetRankStat(power), power / most, best == (int)stat.PointType);
        }
        LoadPassiveUI(passive);
    }

    void ShowFigure(params string?[] photographs) => _figure?.Model?.GetBelow<TruckCrew>()?.Show(photographs);

    void LoadPassiveUI(int id)
    {
        // A negative id means no passive; both texts are hidden and the table isn't asked.
        _passiveNameTMP.Object.SetActive(id >= 0);
        _passiveDescriptionTMP.Object.SetActive(id >= 0);
        if (id < 0) return;
        var passive = _staffPassives[id];
        _passiveNameTMP.Text = passive.GetName();
        _passiveDescriptionTMP.Text = passive.GetDescription();
    }

    void LoadTimeFiller(int staffID)
    {
        // Nothing to count without a timer or without a medical record for this person.
        if (_recoveryTimeFiller is null || _basementRecordManager.GetMedicalRecordByStaffId(staffID) is not { } record) return;
        _recoveryTimeFiller.Setup(record.TimeToRecover, OnRecovered);
        // With an admission time of -1 the timer is set up but doesn't run. Otherwise it ends at
        // admission plus recovery: 1000 and 600 give 1600.
        if (record.AdmissionTime != -1) _recoveryTimeFiller.StartCountDown(record.AdmissionTime + record.TimeToRecover);
    }

    void OnRecovered()
    {
        _basementRecordManager.DischargeInjuredStaff(out int discharged);
        // The tabs reload only if somebody was really discharged.
        if (discharged > 0) _signalBus.Fire<ReloadTabStaffMng>();
    }
}
