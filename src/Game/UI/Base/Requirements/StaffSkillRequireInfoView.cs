namespace Drellix.Game.UI.Base.Requirements;

public sealed class StaffSkillRequireInfoView : RequirementInfoView<StaffSkillRequiredData>
{
    [Inject] readonly BasementRecordManager _basementRecordManager;
    [Inject] readonly StaffPassiveBlueprints _staffPassiveBlueprints;

    public override void UpdateUI()
    {
        var skill = _staffPassiveBlueprints[_data.skillId];
        string name = LocalizationManager.GetTranslation(skill.Name);
        string text = skill.Value < 1 ? name : string.Format(name, skill.Value);
        Show(null, text, _basementRecordManager.GetAmountStaffHaveSkill(_data.skillId), _data.requireAmount);
    }
}

/// <summary>A row of them.</summary>
public sealed class StaffSkillRequiredCellView : GenericEnhanceCellView<StaffSkillRequiredData>;
