namespace Drellix.Game.UI.Base;

/// <summary>What belongs to a kind of things that the tech lab builds.</summary>
/// <param name="NotSeen">The red dots of a tab that is new, of things to fetch, and of things that can be built.</param>
public readonly record struct CraftKind(ResourceType Resource, Notify NotSeen, Notify Completed, Notify Ready)
{
    public static CraftKind Of(ItemType type) => type switch
    {
        ItemType.Car => new(ResourceType.Vehicle, Notify.NotSeenCraftVehicle, Notify.CompletedCraftVehicle, Notify.ReadyCraftVehicle),
        ItemType.Drone => new(ResourceType.Drone, Notify.NotSeenCraftDrone, Notify.CompletedCraftDrone, Notify.ReadyCraftDrone),
        ItemType.Attachment => new(ResourceType.Attachment, Notify.NotSeenCraftAttachment, Notify.CompletedCraftAttachment, Notify.ReadyCraftAttachment),
        _ => new(ResourceType.Weapon, Notify.NotSeenCraftWeapon, Notify.CompletedCraftWeapon, Notify.ReadyCraftWeapon),
    };
}
