/*
 * Shows a facility level that something needs, as a row with the present level against the
 * required one.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

public sealed class FacilityLevelRequiredInfoView : RequirementInfoView<FacilityLevelRequiredData>
{
    [Inject] readonly FacilitySO _facilityIconSo;
    [Inject] readonly BasementRecordManager _basementRecordManager;

    /// <summary>
    /// A type without an entry yields no icon, and Show then leaves the one already there.
    /// </summary>
    public override void UpdateUI() => Show(
        _facilityIconSo.Icons.GetValueOrDefault(_data.type), $"{_basementRecordManager.GetFacilityName(_data.type)} {Figures.LevelSign}",
        _basementRecordManager.GetFacilityLevel(_data.type), _data.levelRequired);
}

/// <summary>A row of them.</summary>
public sealed class FacilityLevelRequiredCellView : GenericEnhanceCellView<FacilityLevelRequiredData>;
