namespace Drellix.Game.PlayerData.Managers;

// The passives of vehicles: unlocked by the vehicle's level, raised by the player and by tuning nodes.

public sealed partial class UserRecordManager
{
    const int FirstPassive = 0;

    [Inject] readonly PlayerSkillBlueprint _skills;
    [Inject] readonly VehiclePartyBuffBlueprint _partyBuffs;

    public bool IsUnlockPassive(int vehicleID, int passive) => GetVehicleItemByID(vehicleID)?.IsUnlockPassive(passive) ?? false;

    public void UnlockPassiveOfVehicle(int vehicleID, int passiveID)
    {
        ChangeVehicle(vehicleID, vehicle => vehicle.UnlockPassive(passiveID));
        if (passiveID == FirstPassive || !IsVehicleInInventory(vehicleID)) return;
        StatsChanged();
        SetNewSkillNotifyByMapID(vehicleID, passiveID);
    }

    public void AddPassivesOnAddVehicle(int vehicleID, int level)
    {
        if (!_skills.ContainsKey(vehicleID)) return;
        foreach (int passive in _skills.GetAllPassiveIDsWithLevel(vehicleID, level)) UnlockPassiveOfVehicle(vehicleID, passive);
    }

    public bool UpgradePassiveOfVehicle(int vehicleID, int passiveID)
    {
        if (GetVehicleItemByID(vehicleID) is not { } vehicle) return false;
        int highest = GetMaxLevelPassiveOfVehicle(vehicleID, passiveID) - 1 - GetNodeLevelsOfPassive(vehicle, passiveID);
        if (!vehicle.UpgradePassive(passiveID, highest)) return false;
        StatsChanged();
        SendNwUpdateInventoryItemSignal(ItemType.Car, UpdateDataAction.Update, vehicleID);
        return true;
    }

    /// <summary>The number of levels, less those that only tuning nodes can still give. Never less than the player has.</summary>
    public int GetMaxLevelPassiveOfVehicle(int vehicleID, int passiveID)
    {
        if (!IsVehicleInInventory(vehicleID)) return 0;
        int all = _skills.GetMaxLevelPassive(vehicleID, passiveID), reached = Math.Min(all, GetLevelPassive(vehicleID, passiveID) + 1);
        return Math.Max(reached, all - GetLockedLevelPassive(vehicleID, passiveID));
    }

    /// <summary>
    /// The passive's own level with what tuning nodes add. The tables may have given the nodes a level that the player had bought before.
    /// </summary>
    public int GetLevelPassive(int vehicleID, int passive) =>
        GetVehicleItemByID(vehicleID) is { } vehicle && vehicle.IsUnlockPassive(passive)
            ? Math.Min(vehicle.GetPassiveLevel(passive) + GetNodeLevelsOfPassive(vehicle, passive), _skills.GetMaxUpgradableLevelPassive(vehicleID, passive))
            : 0;

    public bool IsMaxUpgradePassiveOfVehicle(int vehicleID, int passiveID) =>
        IsVehicleInInventory(vehicleID) && GetLevelPassive(vehicleID, passiveID) >= GetMaxLevelPassiveOfVehicle(vehicleID, passiveID) - 1;

    public void RevealPassiveOfVehicle(int vehicleID, int passiveID) => ChangeVehicle(vehicleID, vehicle => vehicle.RevealPassive(passiveID));

    /// <summary>The cost follows the passive's own level.</summary>
    /// <param name="level">With what tuning nodes add.</param>
    public ResourceRecord GetUpgradeCostResource(int vehicleID, int passiveID, int level)
    {
        bool isUnlocked = IsUnlockPassive(vehicleID, passiveID);
        int ownLevel = isUnlocked ? level - GetNodeLevelsOfPassive(GetVehicleItemByID(vehicleID)!, passiveID) : 0;
        return _skills.GetUpgradeCostResource(vehicleID, passiveID, Math.Max(0, ownLevel));
    }

    /// <summary>Unlocks all that a vehicle of this level should have.</summary>
    public void CheckUnlockPassiveWithLevel(int vehicleID, int level)
    {
        if (!_skills.ContainsKey(vehicleID)) return;
        foreach (int passive in _skills.GetAllPassiveIDsWithLevel(vehicleID, level))
            if (!IsUnlockPassive(vehicleID, passive)) UnlockPassiveOfVehicle(vehicleID, passive);
    }

    /// <summary>Whether this level brought a new passive; the later one of two.</summary>
    public bool IsUnlockNewPassive(int vehicleID, int level, out int unlockPassiveID)
    {
        int last = _skills.GetLastPassiveIDWithLevel(vehicleID, level);
        bool isNew = last != _skills.GetLastPassiveIDWithLevel(vehicleID, level - 1);
        unlockPassiveID = isNew ? last : -1;
        return isNew;
    }

    public void CheckUpgradePartyBuffWithLevel(int vehicleID, int level)
    {
        if (!IsUpgradePartyBuff(vehicleID, level)) return;
        UpgradePassiveOfVehicle(vehicleID, ID_PARTY_BUFF_IN_VEHICLE_SKILL);
        SetNewSkillNotifyByMapID(vehicleID, ID_PARTY_BUFF_IN_VEHICLE_SKILL);
    }

    /// <summary>Just this level of the vehicle raises its party buff.</summary>
    public bool IsUpgradePartyBuff(int vehicleID, int levelVehicle) =>
        _partyBuffs.ContainsKey(vehicleID)
            && _partyBuffs.GetNextLevelToUpgrade(vehicleID, _partyBuffs.GetLevelPartyBuff(vehicleID, levelVehicle) - 1) == levelVehicle;

    public void SetNewSkillNotifyByMapID(int vehicleID, int skill) => ChangeSkillMarks(vehicleID, () => Data.Mix.AddVehicleNewSkill(vehicleID, skill));

    public void SetSkillInspectedByMapID(int vehicleID) => ChangeSkillMarks(vehicleID, () => Data.Mix.RemoveVehicleNewSkill(vehicleID));

    public void SetSkillInspectedByMapID(int vehicleID, int passiveID) =>
        ChangeSkillMarks(vehicleID, () => Data.Mix.RemoveVehicleNewSkill(vehicleID, passiveID));

    /// <summary>There is something that the player has not looked at. A skill that cannot rise any more calls for nothing.</summary>
    /// <param name="skill">Negative for any.</param>
    public bool HasNewVehicleSkill(int vehicleID, int skill)
    {
        if (!IsVehicleInInventory(vehicleID)) return false;
        foreach (int newSkill in Data.Mix.GetNewVehicleSkills(vehicleID))
            if ((skill < 0 || skill == newSkill) && !IsFullSkill(vehicleID, newSkill)) return true;
        return false;
    }

    public bool HasNotifyVehicle(int vehicleID) => HasNewVehicleSkill(vehicleID, -1);

    /// <summary>One with a single level is full and new at once.</summary>
    bool IsFullSkill(int vehicleID, int skill) => skill == ID_PARTY_BUFF_IN_VEHICLE_SKILL
        ? _partyBuffs.GetNextLevelToUpgrade(vehicleID, _partyBuffs.GetLevelPartyBuff(vehicleID, GetVehicleItemByID(vehicleID)!.Level)) < 0
        : GetLevelPassive(vehicleID, skill) > 0 && IsMaxUpgradePassiveOfVehicle(vehicleID, skill);

    void ChangeSkillMarks(int vehicleID, Action change)
    {
        if (!IsVehicleInInventory(vehicleID)) return;
        change();
        SendNwUpdateNotify();
    }

    void SendNwUpdateNotify() => Mirror.SendSeqMess(new CSUpdateNotifyData(Data.Mix.NotifyData));
}
