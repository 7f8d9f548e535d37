using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

public static class RequiredResources
{
    /// <summary>Rows for a price, each with what the player has of it.</summary>
    public static IEnumerable<DataRequireResourceItem> GetRequireResourceItems(this UserRecordManager player, IEnumerable<ResourceRecord> price) =>
        price.Select(record => new DataRequireResourceItem
        {
            type = record.Type,
            itemId = record.ItemID,
            currentAmount = player.GetResourceWithType(record.Type, record.ItemID),
            requireAmount = record.Amount,
        });
}
