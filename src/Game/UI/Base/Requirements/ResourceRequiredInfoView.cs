/*
 * Shows one resource of a price, with icon and name looked up by type and item.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

public sealed class ResourceRequiredInfoView : RequirementInfoView<DataRequireResourceItem>
{
    [Inject] readonly ResourceIconSO _resourceIconSo;

    /// <summary>
    /// The owned amount was read when the row was made, so a later change needs new rows.
    /// </summary>
    public override void UpdateUI() => Show(
        _resourceIconSo.GetResourceIcon(_data.type, _data.itemId), _resourceIconSo.GetResourceName(_data.type, _data.itemId),
        _data.currentAmount, _data.requireAmount);
}

/// <summary>A row of them.</summary>
public sealed class ResourceRequiredCellView : GenericEnhanceCellView<DataRequireResourceItem>;
