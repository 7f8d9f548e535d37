/*
 * Moves the records in the barrack's list from PENDING through PROCESSING and COMPLETE to CLAIMED.
 * CheckNewDayInBarrack draws the offers and resets the daily counters, SendDeployment checks and
 * starts one, CompleteFinishedDeployments marks those whose time is over, and
 * ClaimRewardDeployment takes one off the list and rolls success, rewards and losses. Staff follow
 * along: they are ON_MISSION from departure until the claim, not just until the time is over.
 * Changes are told by signal, after the record was changed.
 */
namespace Drellix.Game.PlayerData.Managers;

// Deployments: each day the barrack offers some, staff leave on one, and come back with rewards or losses.

public sealed partial class BasementRecordManager
{
    const int DeploymentsPerDay = 5, DispatchesPerDay = 1, DispatchesToBuyPerDay = 2;

    /// <summary>Percent of the lost staff who do not come back at all.</summary>
    const int DeathRate = 66;

    /// <summary>So many times as many are lost where a deployment fails.</summary>
    const int FailureLoss = 2;

    const string DeploymentReason = "deployment";

    readonly UpdateBarrackDeploymentSignal _updateDeploymentSignal = new();

    [Inject] readonly DeploymentBlueprints _deployments;

    List<DeploymentRecord> Deployments => basement.BarrackRecord.GetListDeployment();

    /// <summary>New offers once a day. What is under way goes on, and an ad that was watched for one more trip still counts.</summary>
    public void CheckNewDayInBarrack()
    {
        // Without any rows the time stamp stays as it is too, so the day's offers still come once
        // there are rows.
        if (_deployments.Count == 0 || !TimeUtils.IsNewDaySince(basement.BarrackRecord.LastTimeGenDeployment)) return;
        CreateNewListDeployment();
        var barrack = basement.BarrackRecord;
        // Set, not added: trips left over from the day before are lost, so 2 left become 1.
        barrack.DeploymentTimesLeft = DispatchesPerDay;
        barrack.TimesCanBuyLeft = DispatchesToBuyPerDay;
        barrack.LastTimeGenDeployment = TimeUtils.GetCurrentTimestampInSeconds();
        TellFacility(FacilityType.Barrack);
    }

    /// <summary>
    /// Trips under way or unclaimed stay and come on top of the new offers: with 2 of them and
    /// enough types, the list holds 7.
    /// </summary>
    public void CreateNewListDeployment()
    {
        Deployments.RemoveAll(deployment => deployment.State == DeploymentState.PENDING);
        for (int i = 0; i < DeploymentsPerDay; i++) AddDeployment();
        // One signal covers the whole batch, so it carries -1 instead of a deployment's id.
        TellDeployment(-1, UpdateDataAction.Add);
    }

    /// <summary>
    /// Tells nobody, which is left to the caller. When no type fits, the list just stays shorter.
    /// </summary>
    public void AddDeployment()
    {
        int type = GetRandomDeploymentTypeID();
        if (type < 0) Log.Warning("Not enough deployment type");
        else Deployments.Add(CreateDeployment(type));
    }

    /// <summary>One that fits the barrack and is not in its list; -1 when there is none.</summary>
    public int GetRandomDeploymentTypeID()
    {
        int level = basement.BarrackRecord.Level;
        // Both bounds are included: a row with 2 and 4 is open at levels 2, 3 and 4.
        var open = _deployments.Where(row => row.BarrackLevelReq[0] <= level && level <= row.BarrackLevelReq[1]);
        // Worked out anew for each draw, so an offer just added can't be drawn again by the next
        // one.
        int[] fitting = [.. open.Select(row => row.ID).Where(id => !IsDplInBarrackList(id))];
        return fitting.Length == 0 ? -1 : World.Current.Random.Pick(fitting);
    }

    public DeploymentRecord CreateDeployment(int typeID) => new() { ID = GetNextDeploymentID(), TypeID = typeID };

    /// <summary>
    /// One above the highest id in the list: 0 and 3 give 4. Once the highest is removed its number
    /// is given out again, so an id means nothing after its deployment is gone.
    /// </summary>
    public int GetNextDeploymentID() => Deployments.Count == 0 ? 0 : Deployments.Max(deployment => deployment.ID) + 1;

    public bool IsDplInBarrackList(int typeID) => Deployments.Exists(deployment => deployment.TypeID == typeID);

    public DeploymentRecord? GetBarrackDeploymentWithID(int id)
    {
        var deployment = Deployments.Find(each => each.ID == id);
        if (deployment is null) Log.Warning($"Wrong id deployment: {id}. Nothing is done with it.");
        return deployment;
    }

    /// <summary>
    /// An unknown id also reads as PENDING, so this answer doesn't prove that a deployment is on
    /// offer.
    /// </summary>
    public DeploymentState GetDeploymentState(int id) => GetBarrackDeploymentWithID(id)?.State ?? DeploymentState.PENDING;

    public long GetDeploymentStartTime(int id) => GetBarrackDeploymentWithID(id)?.StartTime ?? -1;

    /// <summary>
    /// Takes the type id of a record, not the record's own id.
    /// </summary>
    public DeploymentData GetDetailDeploymentData(int typeID) => _deployments[typeID];

    /// <param name="successRate">From 0 to 1.</param>
    /// <param name="predictLoss">Percent.</param>
    public void ActiveDeployment(int id, IReadOnlyList<StaffRecord> staffs, float successRate, int predictLoss)
    {
        // Neither the trips left nor the state of the staff is checked from here on;
        // SendDeployment does that first.
        if (GetBarrackDeploymentWithID(id) is not { } deployment) return;
        deployment.StartTime = TimeUtils.GetCurrentTimestampInSeconds();
        deployment.State = DeploymentState.PROCESSING;
        // Ids are kept, not the records, so the claim has to look each member up again.
        deployment.StaffIDs = [.. staffs.Select(staff => staff.ID)];
        foreach (int staff in deployment.StaffIDs) UpdateStaffState(staff, StaffState.ON_MISSION);
        // The fraction is cut off later: 0.53 must not become 52.
        deployment.SuccessRate = MathF.Round(successRate * 100, 2);
        deployment.PredictLoss = predictLoss;
        TellDeployment(id, UpdateDataAction.Update);
    }

    /// <summary>Spends one of the day's deployments. False, and nothing happens, when it is not on offer any more or somebody is busy.</summary>
    /// <inheritdoc cref="ActiveDeployment"/>
    public bool SendDeployment(int id, IReadOnlyList<StaffRecord> staffs, float successRate, int predictLoss)
    {
        // Asks the list itself, because GetDeploymentState answers PENDING for an id that isn't
        // there.
        bool isOnOffer = Deployments.Exists(each => each.ID == id && each.State == DeploymentState.PENDING);
        // All checks stand before the first change, so a refusal leaves nothing half done.
        if (!isOnOffer || !IsEnoughDeploymentCanDoLeft() || staffs.Any(staff => staff.State != StaffState.AVAILABLE)) return false;
        ActiveDeployment(id, staffs, successRate, predictLoss);
        MinusDeploymentCanDo();
        return true;
    }

    /// <summary>When somebody is back: Unix seconds, 0 while nobody is away.</summary>
    public long GetNextDeploymentEnd() =>
        Deployments.Where(each => each.State == DeploymentState.PROCESSING).Select(EndOf).DefaultIfEmpty().Min();

    /// <summary>Of all whose time is over.</summary>
    public void CompleteFinishedDeployments()
    {
        // CompleteDeployment changes a record's state and leaves the list as it is, so the loop
        // can call it while it runs over that list.
        foreach (var deployment in Deployments)
            if (deployment.State == DeploymentState.PROCESSING && IsTimeOver(deployment)) CompleteDeployment(deployment.ID);
    }

    /// <summary>
    /// Doesn't look at the time, which is the caller's part. The staff stay ON_MISSION.
    /// </summary>
    public void CompleteDeployment(int id)
    {
        if (GetBarrackDeploymentWithID(id) is not { } deployment) return;
        using var passage = Meanwhile.Begin();
        deployment.State = DeploymentState.COMPLETE;
        TellDeployment(id, UpdateDataAction.Update);
    }

    /// <summary>Percent of each member's chance to be lost.</summary>
    /// <param name="predictLoss">The same for a deployment that succeeds.</param>
    public static int LossOf(int predictLoss, bool isSuccess) => isSuccess ? predictLoss : predictLoss * FailureLoss;

    /// <summary>Grants what the staff bring home, and takes the losses.</summary>
    /// <param name="rewards">Without new staff, who stand in the reports.</param>
    public void ClaimRewardDeployment(int id, out List<ResourceRecord> rewards, out List<DeploymentStaffReportData> staffReports, out bool isSuccess)
    {
        // Set before the lookup, so an unknown id gives empty lists and no success.
        rewards = [];
        staffReports = [];
        isSuccess = false;
        if (GetBarrackDeploymentWithID(id) is not { } deployment) return;
        deployment.State = DeploymentState.CLAIMED;
        // Gone from the list before anything is granted, so a second claim with this id finds
        // nothing and pays nothing.
        RemoveDeployment(deployment);
        // The cast drops the fraction: 53.75 is rolled as 53.
        isSuccess = GameServices.GetResultByRate((int)deployment.SuccessRate);
        var row = _deployments[deployment.TypeID];
        for (int i = 0; i < row.Reward.Length; i++)
        {
            // Reward and RewardProbability belong together by index. After a failure each reward
            // is rolled at 0 instead of its own rate.
            if (!GameServices.GetResultByRate(isSuccess ? row.RewardProbability[i] : 0)) continue;
            if (row.Reward[i].Type == ResourceType.Staff)
            {
                Recruit(row.Reward[i], staffReports);
                continue;
            }
            player.AddResource(row.Reward[i], DeploymentReason);
            rewards.Add(row.Reward[i]);
        }
        var sent = deployment.StaffIDs ?? [];
        // Everybody is freed before the losses are taken. The other way round, the injured would
        // be set to AVAILABLE again.
        foreach (int staff in sent) UpdateStaffState(staff, StaffState.AVAILABLE);
        // A PredictLoss of 20 stays 20 after a success and becomes 40 after a failure.
        int lossRate = LossOf(deployment.PredictLoss, isSuccess);
        // One roll per member settles how many are lost, and only then is it drawn who. The count
        // can't exceed the number sent, so the draw doesn't run out of people.
        foreach (int lost in DrawLost(sent, sent.Count(_ => GameServices.GetResultByRate(lossRate)))) Lose(lost, staffReports);
        // Once at the end, when recruits, dead and injured are all settled.
        CalculateAllFacilityLevel();
    }

    public void RemoveDeployment(DeploymentRecord record)
    {
        Deployments.Remove(record);
        TellDeployment(record.ID, UpdateDataAction.Remove);
    }

    /// <summary>How many wait to be claimed.</summary>
    public int GetNumberCompletedDeployment() =>
        Deployments.Count(each => each.State == DeploymentState.COMPLETE || (each.State == DeploymentState.PROCESSING && IsTimeOver(each)));

    /// <summary>Free staff of the barrack: all of a rank, then those of the ranks below it.</summary>
    public List<StaffRecord> GetPresetStaffWithRank(int rank, int quantity, out int totalPower)
    {
        // With rank 3 and quantity 4, two free members of rank 3 and five of rank 2 give two of
        // each. A negative quantity counts as 0.
        List<StaffRecord> chosen = [.. FreeBarrackStaff(rank).OrderByDescending(staff => staff.Rank).Take(Math.Max(0, quantity))];
        totalPower = SumPoints(chosen, FacilityType.Barrack);
        return chosen;
    }

    /// <summary>The same, but the weakest of each rank first, and nobody when none has the rank itself.</summary>
    public List<StaffRecord> GetPresetStaffWithRankExpand(int rank, int quantity, out int totalPower)
    {
        // The highest stat decides who is weaker: 3 and 4 come before 5 and 1.
        var weakestFirst = FreeBarrackStaff(rank).OrderByDescending(staff => staff.Rank).ThenBy(staff => staff.StatPoints.Max());
        List<StaffRecord> chosen = [.. weakestFirst.Take(Math.Max(0, quantity))];
        totalPower = SumPoints(chosen, FacilityType.Barrack);
        // The highest rank is sorted first, so if anybody free has the rank and the quantity is
        // above 0, one of them is among the chosen.
        return chosen.Exists(staff => staff.Rank == rank) ? chosen : [];
    }

    public void MinusDeploymentCanDo() => AddDeploymentCanDo(-1);

    /// <summary>
    /// Also spends, with a negative amount. It keeps no bounds; SendDeployment asks whether a trip
    /// is left before it takes one.
    /// </summary>
    public void AddDeploymentCanDo(int amount)
    {
        basement.BarrackRecord.DeploymentTimesLeft += amount;
        TellFacility(FacilityType.Barrack);
    }

    public void MinusTimeCanBuy(int amount)
    {
        basement.BarrackRecord.TimesCanBuyLeft -= amount;
        TellFacility(FacilityType.Barrack);
    }

    /// <summary>
    /// Replaces the count instead of adding to it.
    /// </summary>
    public void UpdateAdWatched(int amount)
    {
        basement.BarrackRecord.AdWatched = amount;
        TellFacility(FacilityType.Barrack);
    }

    public int GetAdWatched() => basement.BarrackRecord.AdWatched;

    public int GetTimesCanBuyLeft() => basement.BarrackRecord.TimesCanBuyLeft;

    public int GetDeploymentCanDoLeft() => basement.BarrackRecord.DeploymentTimesLeft;

    public bool IsEnoughDeploymentCanDoLeft() => GetDeploymentCanDoLeft() > 0;

    public int GetDeploymentCanDoPerDay() => DispatchesPerDay;

    /// <summary>
    /// The last second counts as over: started at 1000 with a TimeReq of 600, it is done at 1600.
    /// </summary>
    bool IsTimeOver(DeploymentRecord deployment) => EndOf(deployment) <= TimeUtils.GetCurrentTimestampInSeconds();

    /// <summary>
    /// The duration is read from the row each time and not from the record, so a changed TimeReq
    /// also moves the end of trips under way.
    /// </summary>
    long EndOf(DeploymentRecord deployment) => deployment.StartTime + _deployments[deployment.TypeID].TimeReq;

    IEnumerable<StaffRecord> FreeBarrackStaff(int highestRank) =>
        GetStaffInFacility(FacilityType.Barrack).Where(staff => staff.State == StaffState.AVAILABLE && staff.Rank <= highestRank);

    /// <summary>
    /// The reward's amount is the number of people, and each gets a report of his own.
    /// </summary>
    void Recruit(ResourceRecord reward, List<DeploymentStaffReportData> reports)
    {
        for (int i = 0; i < reward.Amount; i++)
        {
            var staff = CreateNewStaff(reward.ItemID);
            SaveNewStaff(staff);
            var report = Report(staff, StaffState.AVAILABLE);
            // Whether the newcomer was kept shows only in the list of staff after saving; he is
            // reported either way.
            report.hasLeft = !basement.Staffs.Contains(staff);
            reports.Add(report);
        }
    }

    /// <summary>Weaker staff are lost more easily, and nobody twice.</summary>
    List<int> DrawLost(List<int> sent, int count)
    {
        // A copy, since the draw takes people out and the caller's list must stay whole.
        var left = new List<int>(sent);
        var lost = new List<int>();
        while (count-- > 0)
        {
            // The weight is one over the points: 2 points weigh 0.5 and 4 weigh 0.25, so the first
            // is lost twice as easily. Without points, or without a record, it is 1, which also
            // avoids dividing by zero.
            int index = World.Current.Random.Weighted([.. left.Select(id => GetStaffWithId(id) is { UsingPoint: > 0 and var points } ? 1f / points : 1)]);
            lost.Add(left[index]);
            left.RemoveAt(index);
        }
        return lost;
    }

    void Lose(int id, List<DeploymentStaffReportData> reports)
    {
        // Somebody who is no longer on the staff is passed over without a report.
        if (GetStaffWithId(id) is not { } staff) return;
        var state = GameServices.GetResultByRate(DeathRate) ? StaffState.DEATH : StaffState.INJURED;
        // Reported before the dismissal, while the member is still in place.
        reports.Add(Report(staff, state));
        if (state == StaffState.DEATH) DismissStaffById(id);
        else AddStaffToMedicalBay(staff, StaffState.INJURED, TimeUtils.GetCurrentTimestampInSeconds());
    }

    void TellDeployment(int id, UpdateDataAction action) => Tell(_updateDeploymentSignal, id, action);

    /// <summary>
    /// The signal object is used again for each firing, so a listener that needs the id or action
    /// later has to copy them.
    /// </summary>
    void Tell<T>(T signal, int id, UpdateDataAction action) where T : BaseListChangedSignal
    {
        (signal.ID, signal.Action) = (id, action);
        signalBus.Fire(signal);
    }

    /// <summary>
    /// Stands for one person, hence the quantity of 1; the state is the one passed in, not the one
    /// in the staff record.
    /// </summary>
    static DeploymentStaffReportData Report(StaffRecord staff, StaffState state) =>
        new() { type = (FacilityType)staff.GetUsePointIdWithPriority(0), rank = (RankType)staff.Rank, quantity = 1, state = state };
}
