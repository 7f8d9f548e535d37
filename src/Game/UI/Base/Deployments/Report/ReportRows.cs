/*
 * Draws the rows of the deployment report: the heading with the outcome, the resources brought,
 * and the staff grouped by what happened to them. DeploymentClaim makes the data objects and
 * DeploymentReportPresenter loads them into the list. Each view's UpdateUI then copies its _data
 * into its widgets; counting and merging were settled before. The cell classes add nothing of
 * their own and bind the generic cell to one type of data.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>How a deployment went.</summary>
public sealed class DeploymentReportInfoView : AEnhanceItemView<CompleteDeploymentData>
{
    [Setting] TextWidget _stateText;
    [Setting] TextWidget _nameText;
    [Setting] RankPlate _rankText;
    [Setting("Looks chosen after a success.")] Widget _ground;

    public override void UpdateUI()
    {
        var (colour, state) = _data.isSuccess ? (TextColours.Good, ScriptLocalization.success) : (TextColours.Bad, ScriptLocalization.failed);
        // The colour is put into the text as markup, so it must be hex digits without the #, which
        // is added here.
        _stateText.Text = $"<color=#{colour}>{state}</color>";
        _nameText.Text = _data.name;
        _rankText.Show(_data.rank);
        // Set for both outcomes, so a view that showed a success before loses that look when it is
        // given a failure.
        _ground.Chosen = _data.isSuccess;
    }
}

public sealed class DeploymentReportCellView : GenericEnhanceCellView<CompleteDeploymentData>;

/// <summary>What was brought.</summary>
public sealed class ResourceReportInfoView : AEnhanceItemView<ResourceReportData>
{
    [Setting] Image _icon;
    [Setting] TextWidget _nameText;
    [Setting] TextWidget _amountText;

    [Inject] readonly ResourceIconSO _resourceIconSo;

    public override void UpdateUI()
    {
        _icon.Icon = _resourceIconSo.GetResourceIcon(_data.type, _data.itemId);
        // A resource without a name gets an empty text instead of null.
        _nameText.Text = _resourceIconSo.GetResourceName(_data.type, _data.itemId) ?? "";
        _amountText.Text = UIServices.ConvertCurrency(_data.amount, false);
    }
}

public sealed class ResourceReportCellView : GenericEnhanceCellView<ResourceReportData>;

/// <summary>People who came along, were hurt or lost.</summary>
public sealed class DeploymentStaffReportView : AEnhanceItemView<DeploymentStaffReportData>
{
    [Setting] Image _facilityIcon;
    [Setting] RankPlate _rankText;
    [Setting] TextWidget _quantityText;
    [Setting] TextWidget _statusText;
    [Setting("Stands before the text.")] Image _sign;
    [Setting("What the sign shows for what has happened.", Names = "Icon")] Dictionary<StaffState, string> _signs = [];
    [Setting("Looks of sign and text for what has happened.", Names = "Style")] Dictionary<StaffState, string> _statusStyles = [];

    [Inject] readonly FacilitySO _facilitySo;

    public override void UpdateUI()
    {
        _facilityIcon.Icon = _facilitySo.GetIcon(_data.type);
        _rankText.Show(_data.rank);
        // The size of the group that Merge made of people with the same state and rank, so at
        // least 1.
        _quantityText.Write(_data.quantity);
        _statusText.Text = $"{ScriptLocalization.staff} ({LocalizationManager.GetTranslation(_data.state.GetDescription())})";
        // A state missing from the table yields null instead of an exception, so a new StaffState
        // needs an entry in both tables to get its sign and style.
        _sign.Icon = _signs.GetValueOrDefault(_data.state);
        _sign.Style = _statusText.Style = _statusStyles.GetValueOrDefault(_data.state);
    }
}

public sealed class DeploymentStaffReportCellView : GenericEnhanceCellView<DeploymentStaffReportData>;

/// <summary>Room between the reports.</summary>
public sealed class SpaceCellView : ListCell;
