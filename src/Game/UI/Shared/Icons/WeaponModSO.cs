/*
 * Finds the pictures of weapon mods by id or by effect type. A mod can have a normal picture, one
 * for the shop and one as a reward. The last two fall back to the normal one where they are not
 * set.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>Weapon mods by id and by what they do.</summary>
public sealed class WeaponModSO
{
    [Setting] public List<ModItem> Items { get; private set; } = [];

    [Setting("As rewards, where those are other ones.")] public List<IconResourceEquipment> ModIcons { get; private set; } = [];

    public string? GetItemWithID(int id) => Items.FindBy(id, static (item, id) => item.Id == id)?.Image;

    public string? GetItemWithType(WMEffectType type) => Items.Find(item => item.Type == type)?.Image;

    public string? GetItemShopWithType(WMEffectType type) => Items.Find(item => item.Type == type)?.ImageShop;

    /// <summary>
    /// A missing entry and an entry without a picture both lead on to the normal picture.
    /// </summary>
    public string? GetResourceItemWithID(int id) => ModIcons.Find(icon => icon.Id == id)?.ResourceImage ?? GetItemWithID(id);
}

public sealed class ModItem
{
    [Setting] public int Id { get; private set; }

    [Setting("What it does.")] public WMEffectType Type { get; private set; }

    [Setting(Names = "Icon")] public string? Image { get; private set; }

    /// <summary>
    /// The fallback happens on reading, so it does not matter which of the two pictures is set
    /// first.
    /// </summary>
    [Setting("In the shop, where that is another one.", Names = "Icon")] public string? ImageShop { get => field ?? Image; private set; }
}
