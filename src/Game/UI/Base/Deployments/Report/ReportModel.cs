namespace Drellix.Game.UI.Base;

/// <summary>The deployments to fetch, in the order in which they are told.</summary>
public sealed class ReportModel : ConfirmWindowBaseModel
{
    public List<DeploymentRecord> Record = [];
}
