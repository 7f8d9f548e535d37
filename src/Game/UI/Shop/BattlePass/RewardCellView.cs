using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>Rewards side by side in a list.</summary>
public sealed class RewardCellView : GenericEnhanceCellView<ScrollResourceData>;

/// <summary>Picture and amount of a reward.</summary>
public sealed class RewardItemView : AEnhanceItemView<ScrollResourceData>
{
    [Setting] Image _icon;
    [Setting] TextWidget _amount;

    [Inject] readonly ResourceIconSO _icons;

    public override void UpdateUI()
    {
        _icon.Icon = _icons.GetResourceIcon(_data.record);
        _amount.Write(_data.record.Amount);
    }
}
