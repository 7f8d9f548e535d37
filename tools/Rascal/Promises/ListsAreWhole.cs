using Drellix.Game.UI.Garage;
using Drellix.Game.UI.Shared;

namespace Drellix.Rascal.Promises;

/// <summary>
/// The lists of the garage show all that the player has, each thing once, and where it is fitted. What comes by itself while he looks at them
/// may stand there only the next time.
/// </summary>
sealed class ListsAreWhole : APromise
{
    public override string? Ask(Career career)
    {
        var (device, player) = (career.Device, career.Device.Player);
        if (!device.IsAtHome) return null;
        return device.Screens.CurrentScreen switch
        {
            DronePanelPresenter panel => Compare(panel.View, player.GetDrones(), player.GetSlotByDroneMapID),
            WeaponModPresenter panel => Compare(panel.View, player.GetMods(), player.GetSlotByModMapID),
            AttachmentPanelPresenter panel when CachedAttachmentFilter.Current.PerkType == CachedAttachmentFilter.AllPerks =>
                Compare(panel.View, player.GetAttachments(), player.GetSlotByAttachmentMapID),
            _ => null,
        };
    }

    static string? Compare(BaseEquipmentView view, IEnumerable<IMapItem> owned, Func<int, int> slotOf)
    {
        if (!view.Object.IsActive) return null;
        var rows = view.ItemScrollView.Data.OfType<ItemData>().ToArray();
        int[] here = [.. rows.Select(static row => row.MapID).Order()];
        int[] there = [.. owned.Select(static item => item.MapID).Where(id => id <= here.LastOrDefault()).Order()];
        if (!here.SequenceEqual(there)) return $"{view.GetType().Name} lists {here.Length}, the player has {there.Length}";
        var wrong = Array.Find(rows, row => row.slot != slotOf(row.MapID));
        return wrong is null ? null : $"{view.GetType().Name} shows {wrong.MapID} in slot {wrong.slot}, it is in {slotOf(wrong.MapID)}";
    }
}
