namespace Drellix.Game.UI.Base.Deployments.Report;

/// <summary>The deployments to fetch, in the order in which they are told.</summary>
public sealed class ReportModel : ConfirmWindowBaseModel
{
    public List<DeploymentRecord> Record = [];
}
