namespace Drellix.Game.UI.Base;

/// <summary>The groups of staff that can be sent on a deployment, one for each rank that has enough people.</summary>
public static class StaffPresets
{
    public static bool CanSend(BasementRecordManager basement, DeploymentRecord job) => Find(basement, basement.GetDetailDeploymentData(job.TypeID)).Count > 0;

    /// <summary>Up to the rank of the deployment lower ranks fill the group; above it somebody of the rank itself must go.</summary>
    public static List<Data> Find(BasementRecordManager basement, DeploymentData deployment)
    {
        var presets = new List<Data>();
        for (int rank = 0; rank <= (int)RankType.SPP; rank++)
        {
            var staffs = rank <= deployment.Rank
                ? basement.GetPresetStaffWithRank(rank, deployment.StaffReq, out int power)
                : basement.GetPresetStaffWithRankExpand(rank, deployment.StaffReq, out power);
            if (staffs.Count >= deployment.StaffReq) presets.Add(GetNewPreset((RankType)rank, staffs, power, DeploymentOdds.SuccessOf(deployment, power)));
        }
        return presets;
    }

    static DataPreset GetNewPreset(RankType rank, List<StaffRecord> staffs, int power, float chance) => new()
    {
        name = World.Current.Texts.Format("rank_x", rank.GetDescription()),
        staffs = staffs,
        quantity = staffs.Count,
        power = power,
        chance = chance,
    };
}
