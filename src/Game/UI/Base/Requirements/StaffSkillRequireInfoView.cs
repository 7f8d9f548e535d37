/*
 * Shows how many staff have a needed skill, against how many must.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

public sealed class StaffSkillRequireInfoView : RequirementInfoView<StaffSkillRequiredData>
{
    [Inject] readonly BasementRecordManager _basementRecordManager;

    /// <summary>
    /// No icon is passed, so the one set on the row stays.
    /// </summary>
    public override void UpdateUI() => Show(
        null, _basementRecordManager.GetNameStaffSkillByIDSkill(_data.skillId),
        _basementRecordManager.GetAmountStaffHaveSkill(_data.skillId), _data.requireAmount);
}

/// <summary>A row of them.</summary>
public sealed class StaffSkillRequiredCellView : GenericEnhanceCellView<StaffSkillRequiredData>;
