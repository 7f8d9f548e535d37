/*
 * Keeps the progress and daily tickets of each resource mission and tells the mirror of most
 * changes by sending the whole mission data. Public methods take a mission ID, which FindMission
 * uses as a position in the record list; an ID outside it ends in a harmless default such as 0,
 * null or an empty array. Prices and free plays come from the blueprint table, counters from the
 * record. RefreshFreeTickets has to run before the day's first purchase, because every purchase
 * stamps the time that decides whether a new day is due.
 */
namespace Drellix.Game.PlayerData.Managers;

// The resource missions: levels won, tickets of the day, cups.

public sealed partial class UserRecordManager
{
    /// <summary>What a mission costs that does not exist: more than anybody should pay.</summary>
    static readonly ResourceRecord _unknownMissionCost = new(ResourceType.Cash, -1, 999);

    [Inject] readonly MissionBlueprint _missions;

    MissionData Missions => Data.Mission;

    /// <summary>Keeps the best result.</summary>
    /// <param name="indexDayOfWeek">Counts only for missions with levels of their own for each day, from Monday 0.</param>
    public void CompleteMissionLevel(int missionID, int level, int stars, int indexDayOfWeek)
    {
        // A level equal to the count is let through, since it is the next one to append; anything
        // above would leave a gap.
        if (FindMissionLevels(missionID, indexDayOfWeek) is not { } levels || level < 0 || level > levels.Count) return;
        if (level == levels.Count) AddNode(levels, stars);
        else if (levels[level].Stars is [var best, ..] && best < stars) levels[level].Stars[0] = stars;
        SendNwMissionUpdate();
    }

    /// <summary>
    /// Gives 0 as well for a level not reached or one without a star entry.
    /// </summary>
    public int GetStarsAtMissionLevel(int missionID, int level, int indexDayOfWeek) =>
        FindMissionLevels(missionID, indexDayOfWeek) is { } levels && level >= 0 && level < levels.Count && levels[level].Stars is [var best, ..] ? best : 0;

    public int GetMaxReachedMissionLevel(int missionID, int indexDayOfWeek) => FindMissionLevels(missionID, indexDayOfWeek)?.Count ?? 0;

    /// <summary>
    /// The last level on the list is reached but not passed: 3 levels give 2, and an empty list
    /// stays at 0.
    /// </summary>
    public int GetMaxPassedMissionLevel(int missionID, int indexDayOfWeek) => Math.Max(0, GetMaxReachedMissionLevel(missionID, indexDayOfWeek) - 1);

    public int GetMissionTicketsRemaining(int missionID)
    {
        if (FindMission(missionID) is not { } mission) return 0;
        // With 3 free plays, the ad ticket, 2 purchases of 2 tickets each and 5 used, 3 + 1 + 4 -
        // 5 leaves 3.
        int bought = _missions[missionID].AmountTicketPerPurchase * mission.BuyTicketTimes;
        return Math.Max(0, _missions.GetFreePlayPerDay(missionID) + (mission.FreeTicketWithAds ? 1 : 0) + bought - mission.UsedTickets);
    }

    /// <summary>
    /// Used tickets are charged to the free ones first, so bought and ad tickets do not show here.
    /// </summary>
    public int GetFreeMissionTickets(int missionID) =>
        FindMission(missionID) is { } mission ? Math.Max(0, _missions.GetFreePlayPerDay(missionID) - mission.UsedTickets) : 0;

    public int GetCashToBuyMissionTickets(int missionID) => FindMission(missionID) is { BuyTicketTimes: >= 0 } ? _missions[missionID].ResourceCost.Amount : 0;

    /// <summary>Rises with every purchase of the day.</summary>
    public ResourceRecord GetResourceToPlayMission(int missionID)
    {
        if (FindMission(missionID) is not { } mission) return _unknownMissionCost;
        var cost = _missions[missionID].ResourceCost;
        // The copy leaves the table's row as it was. A base amount of 50 after 2 purchases costs
        // 150.
        return cost with { Amount = cost.Amount * (mission.BuyTicketTimes + 1) };
    }

    /// <summary>There is no limit.</summary>
    public int GetBuyMissionTicketTimesRemain(int missionID) => FindMission(missionID) is null ? 0 : int.MaxValue;

    public bool GetMissionTicketWithAdsToday(int missionID) => FindMission(missionID) is { FreeTicketWithAds: true };

    public void MinusMissionTicket(int missionID)
    {
        if (FindMission(missionID) is not { } mission) return;
        mission.MinusTicket();
        UpdateMissionLastViewTimestamp();
    }

    public void AddMissionTicketWithCash(int missionID)
    {
        FindMission(missionID)?.BuyTicketWithCash();
        UpdateMissionLastViewTimestamp();
    }

    public void AddMissionTicketWithAds(int missionID)
    {
        FindMission(missionID)?.BuyTicketWithAds();
        UpdateMissionLastViewTimestamp();
    }

    public void UpdateMissionLastViewTimestamp()
    {
        // CanRefreshFreeTicket compares with this time, so once it is stamped no refresh happens
        // until another day begins.
        Missions.LastViewTimestamp = TimeUtils.GetCurrentTimestampInSeconds();
        SendNwMissionUpdate();
    }

    /// <summary>Also false for a player who never was there.</summary>
    public bool CanRefreshFreeTicket() => Missions.LastViewTimestamp > 0 && TimeUtils.IsNewDaySince(Missions.LastViewTimestamp);

    /// <summary>Gives out those of a new day. Do it before anything is bought, or the new day would take that away.</summary>
    public void RefreshFreeTickets()
    {
        if (!CanRefreshFreeTicket()) return;
        using var passage = Meanwhile.Begin();
        ResetMissionTicketTimesToday();
        UpdateMissionLastViewTimestamp();
    }

    public long GetMisisonLastViewTimestamp() => Missions.LastViewTimestamp;

    public void ResetMissionTicketTimesToday()
    {
        Missions.ResetTimes();
        SendNwMissionUpdate();
    }

    /// <summary>A new week has something new to look at.</summary>
    public void OnResetMission()
    {
        // Changes the record only; no message goes out from here.
        foreach (var mission in Missions.Missions) mission.IsNewPhase = true;
    }

    public void SetInspectedNewPhaseMission(int missionID)
    {
        if (FindMission(missionID) is { } mission) mission.IsNewPhase = false;
    }

    /// <param name="missionID">-1 for any.</param>
    public bool CheckNotifyMission(int missionID) =>
        missionID == -1 ? Missions.Missions.Exists(mission => mission.IsNewPhase) : FindMission(missionID) is { IsNewPhase: true };

    /// <summary>Cups come from the server, like the end of the season.</summary>
    public void SaveMissionCup(int missionID, int[] missionCup)
    {
        if (FindMission(missionID) is { } mission) mission.MissionCup = missionCup;
    }

    /// <summary>
    /// An unknown mission and one without cups both give an empty array, so callers need no null
    /// check.
    /// </summary>
    public int[] GetMissionCups(int missionID) => FindMission(missionID)?.MissionCup ?? [];

    public void CacheEndMissionTime(long time)
    {
        Missions.TimeEnd = time;
        // Fires even when the time is the same as before.
        signalBus.Fire<ChangeEndMissionSignal>();
    }

    public long GetEndMissionTime() => Missions.TimeEnd;

    Mission? FindMission(int missionID) => missionID >= 0 && missionID < Missions.Missions.Count ? Missions.Missions[missionID] : null;

    List<LevelNode>? FindMissionLevels(int missionID, int indexDayOfWeek)
    {
        if (FindMission(missionID) is not { MissionLevels: var days }) return null;
        // A mission with fewer than two day lists ignores the weekday and uses the first. With
        // seven, index 2 is Wednesday; an index past the end gives null.
        int day = days.Count < 2 ? 0 : indexDayOfWeek;
        return day >= 0 && day < days.Count ? days[day].Levels : null;
    }

    void SendNwMissionUpdate() => Mirror.SendSeqMess(new CSUpdateMissionData(Missions));
}
