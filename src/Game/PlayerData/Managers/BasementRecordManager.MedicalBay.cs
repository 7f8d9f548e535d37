/*
 * Admits ill or injured staff to the medical bay and brings them back when their recovery time is
 * over. CalculateIllnessStaff rolls for each half day since a stored moment and admits through
 * AddStaffToMedicalBay, which draws a MedicalRecord, moves the member and notes the case for
 * display. ActiveRecoverScan runs DischargeInjuredStaff every minute, which sends the recovered to
 * the waiting room and drops their records. A member and a record are joined by StaffID, and
 * AdmitForgottenPatients adds records where they are missing. AddStaffToMedicalBay leaves facility
 * levels alone, so its caller must run CalculateAllFacilityLevel afterwards.
 */
using R3;

namespace Drellix.Game.PlayerData.Managers;

// The medical bay: staff who fell ill at home or were hurt on a deployment stay there for some days.

public sealed partial class BasementRecordManager
{
    const int SecondsPerHour = 3600, SecondsPerIllnessRoll = 12 * SecondsPerHour;

    /// <summary>Percent of the staff who fall ill in twelve hours.</summary>
    const int IllnessRate = 1;

    /// <summary>
    /// The upper end is not drawn, so before supplements a stay lasts 120 to 167 whole hours.
    /// </summary>
    const int ShortestRecoveryHours = 120, RecoveryHoursEnd = 168;

    const float SecondsBetweenScans = 60;

    readonly UpdateMedicalBayStaffRecord _updateMedicalSignal = new();

    /// <summary>New patients that the base has not shown yet, and where they came from.</summary>
    readonly List<(FacilityType From, int StaffID)> _waitingToShowStaffs = [];

    IDisposable? _recoverScan;

    List<MedicalRecord> Patients => basement.MedicalBayRecord.InjuredStaffList;

    /// <summary>Rolls for every twelve hours since the last time. The first call only begins to count.</summary>
    public void CalculateIllnessStaff()
    {
        long last = basement.MedicalBayRecord.LastTimeCalIllnessStaff, now = TimeUtils.GetCurrentTimestampInSeconds();
        if (last == -1)
        {
            UpdateLastTimeCalIllness(now);
            return;
        }
        // Whole periods of 43200 seconds: 100000 seconds since the last time give 2 rolls, dated
        // 43200 and 86400 seconds after it.
        long rolls = (now - last) / SecondsPerIllnessRoll;
        if (rolls <= 0) return;
        for (long i = 1; i <= rolls; i++)
        {
            long moment = last + i * SecondsPerIllnessRoll;
            // Whoever is admitted in one roll is no longer AVAILABLE or LOCK and drops out of the
            // later ones. If the illness would be over by now, the member stays as before and can
            // be drawn again.
            foreach (var staff in basement.Staffs)
                if (IsStaffCanBeSick(staff) && GameServices.GetResultByRate(IllnessRate)) AddStaffToMedicalBay(staff, StaffState.ILL, moment);
        }
        // Once after all rolls, since the staff who left take their points with them.
        CalculateAllFacilityLevel();
        // Moves on by the periods rolled, not to the present, so the 13600 seconds left over in
        // the example count next time.
        UpdateLastTimeCalIllness(last + rolls * SecondsPerIllnessRoll);
    }

    /// <param name="condition">Ill or injured.</param>
    /// <param name="admissionTime">Unix seconds, maybe long past.</param>
    /// <returns>False when it would be over by now.</returns>
    public bool AddStaffToMedicalBay(StaffRecord staff, StaffState condition, long admissionTime)
    {
        var record = CreateMedicalRecord(staff, condition);
        // Compares the drawn stay with the time since the illness began: a stay of 432000 seconds
        // that began 500000 seconds ago is over. This comes before any change, so a refusal leaves
        // the member and the list untouched.
        if (record.TimeToRecover < TimeUtils.GetCurrentTimestampInSeconds() - admissionTime) return false;
        // Read before SetFacility overwrites it, as the display needs the place the member came
        // from.
        var from = staff.Facility;
        SetFacility(staff, FacilityType.MedicalBay);
        Patients.Add(record);
        UpdateStaffState(staff.ID, condition);
        _waitingToShowStaffs.Add((from, staff.ID));
        Tell(_updateMedicalSignal, record.ID, UpdateDataAction.Add);
        return true;
    }

    /// <summary>Nobody would ever discharge those of whom no record tells how long they stay. They have recovered.</summary>
    void AdmitForgottenPatients()
    {
        foreach (var staff in GetStaffInFacility(FacilityType.MedicalBay).FindAll(staff => GetMedicalRecordByStaffId(staff.ID) is null))
        {
            // No times are set, so that GetListRecoveredStaff finds the record at its next check
            // and the member is discharged in the usual way.
            var record = new MedicalRecord { ID = GetNextMedicalRecordId(), StaffID = staff.ID };
            Patients.Add(record);
            Tell(_updateMedicalSignal, record.ID, UpdateDataAction.Add);
        }
    }

    public MedicalRecord CreateMedicalRecord(StaffRecord staff, StaffState condition) => new()
    {
        ID = GetNextMedicalRecordId(),
        StaffID = staff.ID,
        AdmissionTime = TimeUtils.GetCurrentTimestampInSeconds(),
        TimeToRecover = condition == StaffState.ILL ? GetTimeToIllnessRecover() : GetTimeToInjuredRecover(),
    };

    /// <summary>Seconds.</summary>
    public long GetTimeToIllnessRecover() => DrawRecoveryTime(SupplementItemType.FasterIllnessRecovery);

    /// <inheritdoc cref="GetTimeToIllnessRecover"/>
    public long GetTimeToInjuredRecover() => DrawRecoveryTime(SupplementItemType.FasterInjuryRecovery);

    public List<MedicalRecord> GetListRecoveredStaff()
    {
        long now = TimeUtils.GetCurrentTimestampInSeconds();
        return Patients.FindAll(record => now >= record.AdmissionTime + record.TimeToRecover);
    }

    /// <summary>Brings back to work whoever has recovered.</summary>
    public void DischargeInjuredStaff(out int discharged)
    {
        // A list of its own, which is why RemoveInjuredStaff can take records out of Patients
        // during the loop.
        var recovered = GetListRecoveredStaff();
        discharged = recovered.Count;
        if (discharged == 0) return;
        using var passage = Meanwhile.Begin();
        foreach (var record in recovered)
        {
            // The member may no longer exist. The record is removed all the same, or it would
            // count as recovered in every scan.
            if (GetStaffWithId(record.StaffID) is { } staff)
            {
                SetFacility(staff, FacilityType.WaitingRoom);
                UpdateStaffState(staff.ID, StaffState.AVAILABLE);
                OnReceiveStaff(staff, 0);
                RemoveStaffFromWaitingRoom();
            }
            RemoveInjuredStaff(record);
        }
        CalculateAllFacilityLevel();
    }

    /// <summary>Looks every minute for those who have recovered.</summary>
    public void ActiveRecoverScan()
    {
        // Ends a scan that is still running, so that two never work side by side.
        DeactiveRecoverScan();
        _recoverScan = World.Current.Streams.Timer(SecondsBetweenScans, SecondsBetweenScans, Clock.Real).Subscribe(_ =>
        {
            DischargeInjuredStaff(out int discharged);
            // The staff tab is reloaded only when somebody has really come back.
            if (discharged > 0) signalBus.Fire<ReloadTabStaffMng>();
        });
    }

    public void DeactiveRecoverScan()
    {
        _recoverScan?.Dispose();
        _recoverScan = null;
    }

    public void RemoveInjuredStaff(MedicalRecord record)
    {
        Patients.Remove(record);
        Tell(_updateMedicalSignal, record.ID, UpdateDataAction.Remove);
    }

    public MedicalRecord? GetMedicalRecordFromID(int id) => Patients.Find(record => record.ID == id);

    public MedicalRecord? GetMedicalRecordByStaffId(int staffId) => Patients.Find(record => record.StaffID == staffId);

    /// <summary>
    /// One above the highest in use: 2 and 5 give 6. A record must be added to the list before the
    /// next number is asked for, or both get the same one.
    /// </summary>
    public int GetNextMedicalRecordId() => Patients.Count == 0 ? 0 : Patients.Max(record => record.ID) + 1;

    public bool IsStaffCanBeSick(StaffRecord staff) => staff.State is StaffState.AVAILABLE or StaffState.LOCK;

    public void UpdateLastTimeCalIllness(long moment)
    {
        basement.MedicalBayRecord.LastTimeCalIllnessStaff = moment;
        Mirror.SendSeqMess(new CSUpdateMedicalBayRecordNoList(basement.MedicalBayRecord));
    }

    /// <summary>
    /// Hands out the list itself, not a copy, so ClearListSickStaffNeedToShow empties it for the
    /// caller too. Read it first, then clear.
    /// </summary>
    public List<(FacilityType From, int StaffID)> GetListSickStaffNeedToNotify() => _waitingToShowStaffs;

    public void ClearListSickStaffNeedToShow() => _waitingToShowStaffs.Clear();

    long DrawRecoveryTime(SupplementItemType faster)
    {
        long seconds = World.Current.Random.Range(ShortestRecoveryHours, RecoveryHoursEnd) * SecondsPerHour;
        // Both effects are percentages and add up: 10 and 15 take 108000 seconds off a stay of
        // 432000 and leave 324000.
        int percent = GetInfoSupplementEffect(faster) + GetInfoSupplementEffect(SupplementItemType.FasterRecovery);
        return seconds - (long)((float)seconds * percent / 100);
    }
}
