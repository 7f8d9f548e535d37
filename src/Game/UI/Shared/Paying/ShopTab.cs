namespace Drellix.Game.UI.Shared;

/// <summary>The pages of the shop, in the order of their tabs.</summary>
public enum ShopTab { Package, Resource, WeaponMod, Drone, Attachment, SpecialResource }
