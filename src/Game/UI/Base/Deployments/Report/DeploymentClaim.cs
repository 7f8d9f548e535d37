using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>Fetches the staff of a deployment, and tells in rows how it went.</summary>
public static class DeploymentClaim
{
    /// <summary>A heading, then what it brought, then who came along, was hurt or lost, and an empty row.</summary>
    public static List<Data> GetReportReward(this BasementRecordManager basement, DeploymentRecord deployment, out bool isSuccess)
    {
        var row = basement.GetDetailDeploymentData(deployment.TypeID);
        string name = LocalizationManager.GetTranslation(row.MissionName);
        basement.ClaimRewardDeployment(deployment.ID, out var rewards, out var staff, out isSuccess);
        if (staff.RemoveAll(static each => each.hasLeft) > 0) ToastManager.Say(ScriptLocalization.staff_left);
        List<Data> told = [.. rewards.Select(reward => Describe(reward, name)), .. Merge(staff, name)];
        var heading = new CompleteDeploymentData { isSuccess = isSuccess, name = name, rank = (RankType)row.Rank, rewardQuantity = told.Count };
        return [heading, .. told, new SpaceAttachmentData()];
    }

    /// <summary>People of the same rank to whom the same has happened share a row. The worst comes first.</summary>
    public static IEnumerable<DeploymentStaffReportData> Merge(IEnumerable<DeploymentStaffReportData> staff, string name) =>
        staff.Order().GroupBy(each => (each.state, each.rank)).Select(group => new DeploymentStaffReportData
        {
            name = name,
            type = group.First().type,
            rank = group.Key.rank,
            state = group.Key.state,
            quantity = group.Count(),
        });

    static ResourceReportData Describe(ResourceRecord reward, string name) =>
        new() { type = reward.Type, itemId = reward.ItemID, amount = reward.Amount, missionName = name };
}
