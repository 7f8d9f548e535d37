/*
 * Keeps two counts of ad views, the day's energy purchases and, for each vehicle, the skills not
 * yet looked at. Init and Validate do the same work: they create whichever parts are null. One of
 * them must run first, because the other methods pass straight on to AdsPackage and NotifyData
 * without a null check.
 */
namespace Drellix.Game.PlayerData.Records;

/// <summary>Daily counters and marks of new skills.</summary>
public sealed class MixData : IData
{
    public int EnergyBoughtTimesThisDay { get; set; }

    public AdsPackage AdsPack { get; set; }

    public AdsPackage DailyAdsPack { get; set; }

    public NotifyData NotifyData { get; set; }

    public void Init() => Validate();

    public void Validate()
    {
        AdsPack ??= new();
        DailyAdsPack ??= new();
        NotifyData ??= new();
        NotifyData.Validate();
    }

    /// <summary>
    /// Clears only the day's count; the total, the last view's time and the completed mark survive.
    /// </summary>
    public void AdsTodayReset() => AdsPack.AdsViewedToday = 0;

    public void DailyAdsTodayReset() => DailyAdsPack.AdsViewedToday = 0;

    public void IncreaseAdsPackViewedToday() => AdsPack.CountView();

    public void IncreaseDailyAdsPackViewedToday() => DailyAdsPack.CountView();

    public void AddVehicleNewSkill(int vehicleID, int skill) => NotifyData.AddVehicleNewSkill(vehicleID, skill);

    public void RemoveVehicleNewSkill(int vehicleID) => NotifyData.RemoveVehicleNewSkill(vehicleID);

    public void RemoveVehicleNewSkill(int vehicleID, int passiveID) => NotifyData.RemoveVehicleNewSkill(vehicleID, passiveID);

    /// <summary>
    /// Hands out the stored list itself when there is one, so changes by the caller reach the
    /// record. Otherwise the empty list is a new one that is not stored.
    /// </summary>
    public List<int> GetNewVehicleSkills(int vehicleID) => NotifyData.VehicleNewSkill.GetValueOrDefault(vehicleID) ?? [];
}

/// <summary>Views of a rewarded ad.</summary>
public sealed class AdsPackage
{
    [Lenient] public int AdsViewedToday { get; set; }

    [Lenient] public int TotalViewed { get; set; }

    [Lenient] public long LastViewTimestamp { get; set; }

    [Lenient] public bool Completed { get; set; }

    public void CountView()
    {
        AdsViewedToday++;
        TotalViewed++;
        LastViewTimestamp = TimeUtils.GetCurrentTimestampInSeconds();
    }
}

/// <summary>Skills that a vehicle has newly learned and that the player has not looked at.</summary>
public sealed class NotifyData
{
    public Dictionary<int, List<int>?> VehicleNewSkill { get; set; } = [];

    public void Validate() => VehicleNewSkill ??= [];

    public void AddVehicleNewSkill(int vehicleID, int skill)
    {
        // An entry can be missing or null. Either way a new list is stored and also returned by
        // the assignment, so the Add below reaches the record.
        var skills = VehicleNewSkill.GetValueOrDefault(vehicleID) ?? (VehicleNewSkill[vehicleID] = []);
        if (!skills.Contains(skill)) skills.Add(skill);
    }

    public void RemoveVehicleNewSkill(int vehicleID)
    {
        // The key stays with an empty list, and an unknown vehicle gets no entry.
        if (VehicleNewSkill.ContainsKey(vehicleID)) VehicleNewSkill[vehicleID] = [];
    }

    public void RemoveVehicleNewSkill(int vehicleID, int passiveID) => VehicleNewSkill.GetValueOrDefault(vehicleID)?.Remove(passiveID);
}
