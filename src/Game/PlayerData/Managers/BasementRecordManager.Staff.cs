namespace Drellix.Game.PlayerData.Managers;

// The staff list, and who works where. New staff go where they are best, and push the weakest out of a full facility.

public sealed partial class BasementRecordManager
{
    [Inject] readonly StaffPassiveBlueprints _staffPassives;

    public List<StaffRecord> GetAllStaff() => basement.Staffs;

    public StaffRecord? GetStaffWithId(int id) => basement.Staffs.Find(staff => staff.ID == id);

    public int GetRankStaff(int id) => GetStaffWithId(id)?.Rank ?? 0;

    public List<StaffRecord> GetStaffInFacility(FacilityType type) => basement.Staffs.FindAll(staff => staff.Facility == type);

    public int GetStaffQuantity(FacilityType type) => basement.Staffs.Count(staff => staff.Facility == type);

    public void UpdateStaffState(int id, StaffState state)
    {
        if (GetStaffWithId(id) is not { } staff) return;
        staff.State = state;
        TellStaff(id, UpdateDataAction.Update);
    }

    public void SetNewStaffInspected(int id)
    {
        if (GetStaffWithId(id) is not { } staff) return;
        using var passage = Meanwhile.Begin();
        staff.IsNew = false;
        TellStaff(id, UpdateDataAction.Update);
    }

    public void UnlockAllStaffInFacility(FacilityType type)
    {
        foreach (var staff in GetStaffInFacility(type)) UpdateStaffState(staff.ID, StaffState.AVAILABLE);
    }

    public bool IsStaffFree(StaffRecord staff) => staff.State is StaffState.AVAILABLE or StaffState.DEATH;

    /// <summary>In silence.</summary>
    public void ForceUpdateFacility(StaffRecord staff, FacilityType type) => staff.Facility = type;

    public void DismissStaffById(int id)
    {
        if (GetStaffWithId(id) is not { } staff) return;
        TellQuantity(staff.Facility, -1);
        basement.Staffs.Remove(staff);
        TellStaff(id, UpdateDataAction.Remove);
    }

    public void SaveNewStaff(StaffRecord staff)
    {
        basement.Staffs.Add(staff);
        TellStaff(staff.ID, UpdateDataAction.Add);
        OnReceiveStaff(staff, 0);
        RemoveStaffFromWaitingRoom();
        CalculateAllFacilityLevel();
        (_addNewStaffSignal.facilityType, _addNewStaffSignal.rank) = (staff.Facility, staff.Rank);
        signalBus.Fire(_addNewStaffSignal);
        basement.SortStaffs();
    }

    public int GetNextStaffID() => basement.Staffs.Count == 0 ? 0 : basement.Staffs.Max(staff => staff.ID) + 1;

    public int GetNextStaffID(int extendID) => GetNextStaffID() + extendID;

    public int GetAmountStaffHaveSkill(int skill) => basement.Staffs.Count(staff => staff.Passive == skill);

    /// <param name="skill">Negative asks for none.</param>
    public bool IsEnoughStaffSkill(int skill, int amount) => skill < 0 || GetAmountStaffHaveSkill(skill) >= amount;

    public string GetNameStaffSkillByIDSkill(int skill) => _staffPassives[skill].GetName();

    public int GetHighestStatPointId(IReadOnlyList<int> points)
    {
        int best = 0;
        for (int i = 1; i < points.Count; i++)
            if (points[i] > points[best]) best = i;
        return best;
    }

    /// <summary>The facility for which a member is best.</summary>
    public int GetMightBeFacility(int staffId) => GetStaffWithId(staffId) is { } staff ? GetHighestStatPointId(staff.StatPoints) : 0;

    /// <summary>The one of the free staff who brings the least there.</summary>
    public StaffRecord? GetWeakestStaffInFacility(FacilityType type) =>
        GetStaffInFacility(type).Where(IsStaffFree).MinBy(staff => staff.StatPoints[(int)type]);

    /// <summary>Takes a member into a facility. Into a full one only in place of a weaker member.</summary>
    /// <returns>Whether it worked, and who is left without a place.</returns>
    public (bool IsAssigned, StaffRecord? Other) AddToFacility(FacilityType type, StaffRecord staff)
    {
        StaffRecord? weakest = null;
        if (type != FacilityType.WaitingRoom && IsFacilityFull(type))
        {
            weakest = GetWeakestStaffInFacility(type);
            if (weakest is null || weakest.StatPoints[(int)type] >= staff.StatPoints[(int)type]) return (false, staff);
            SetFacility(weakest, FacilityType.WaitingRoom);
        }
        SetFacility(staff, type);
        return (true, weakest);
    }

    public void SetFacility(StaffRecord? staff, FacilityType type)
    {
        if (staff is null) return;
        if (type != FacilityType.MedicalBay)
        {
            TellQuantity(staff.Facility, -1);
            TellQuantity(type, 1);
        }
        staff.Facility = type;
        TellStaff(staff.ID, UpdateDataAction.Update);
    }

    /// <summary>Finds a place for a member, and for everybody who loses one by it. Who is best nowhere stays where they are.</summary>
    /// <param name="priority">How many of the member's best facilities to pass over.</param>
    public void OnReceiveStaff(StaffRecord staff, int priority)
    {
        StaffRecord? next = staff;
        while (next is not null && priority < next.StatPoints.Count)
        {
            (bool isAssigned, var other) = AddToFacility((FacilityType)next.GetUsePointIdWithPriority(priority), next);
            priority = isAssigned ? 0 : priority + 1;
            next = other;
        }
    }

    /// <summary>The weakest leave a waiting room that overflows.</summary>
    public void RemoveStaffFromWaitingRoom()
    {
        foreach (var staff in GetStaffInFacility(FacilityType.WaitingRoom).Order().Skip(WaitingRoomCapacity).Reverse().ToArray()) DismissStaffById(staff.ID);
    }

    /// <summary>Places all free staff anew.</summary>
    public void ReAssignAllUnlockedStaff()
    {
        var free = basement.Staffs.FindAll(IsStaffFree);
        foreach (var staff in free) SetFacility(staff, FacilityType.WaitingRoom);
        foreach (var staff in free)
            if (staff.Facility == FacilityType.WaitingRoom) OnReceiveStaff(staff, 0);
        CalculateAllFacilityLevel();
    }

    /// <summary>Brings back staff whose deployment is gone.</summary>
    public void CheckStaffStuckInDeployment()
    {
        var away = basement.BarrackRecord.GetListDeployment()
            .Where(deployment => deployment.State is not (DeploymentState.PENDING or DeploymentState.CLAIMED))
            .SelectMany(deployment => deployment.StaffIDs ?? []).ToHashSet();
        foreach (var staff in basement.Staffs)
            if (staff.State == StaffState.ON_MISSION && !away.Contains(staff.ID)) UpdateStaffState(staff.ID, StaffState.AVAILABLE);
    }

    void TellStaff(int id, UpdateDataAction action)
    {
        (_updateStaffSignal.ID, _updateStaffSignal.Action) = (id, action);
        signalBus.Fire(_updateStaffSignal);
    }

    void TellQuantity(FacilityType type, int change)
    {
        (_quantityStaffSignal.facilityType, _quantityStaffSignal.changeAmount) = (type, change);
        signalBus.Fire(_quantityStaffSignal);
    }
}
