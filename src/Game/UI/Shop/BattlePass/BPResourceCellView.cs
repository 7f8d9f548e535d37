/*
 * Passes the record at the row's index to the reward view on its node, which is looked up once and
 * kept.
 */
namespace Drellix.Game.UI.Shop;

/// <summary>One reward in a list.</summary>
public sealed class BPResourceCellView : ListCell
{
    RewardItemView Item => field ??= Get<RewardItemView>()!;

    public override void SetData(IReadOnlyList<object> data, int firstIndex) => Item.SetData((ScrollResourceData)data[firstIndex]);
}
