/*
 * Finds the picture and builds the name of a tuning kit by its id. The picture comes straight from
 * the entry, while the name of a kit for one stat also needs what ShortNameOf gives for its
 * BuffType. Kit 0 is the one for everything and goes by its term alone.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>Tuning kits: one for everything, the others each for a stat.</summary>
public sealed class TuningKitSO
{
    [Setting] public List<ItemTuningKit> Items { get; private set; } = [];

    public string? GetItemWithID(int id) => Items.Find(item => item.Id == id)?.Image;

    /// <summary>In the player's language, with the stat that the kit is for.</summary>
    public string? GetNameWithID(int id)
    {
        foreach (var item in Items)
        {
            if (item.Id != id) continue;
            if (id == 0) return LocalizationManager.GetTranslation(item.Name);
            // A kit with BuffType.Attack has its term formatted with "ATK". Where the stat has no
            // short name, the search goes on to later entries with the same id and may end in
            // null.
            if (ShortNameOf(item.BuffType) is { } stat) return World.Current.Texts.Format(item.Name, stat);
        }
        return null;
    }

    /// <summary>
    /// Fixed abbreviations, the same in every language.
    /// </summary>
    static string? ShortNameOf(BuffType type) => type switch
    {
        BuffType.Health => "HP",
        BuffType.Attack => "ATK",
        BuffType.Def => "DEF",
        _ => null,
    };
}

public sealed class ItemTuningKit
{
    [Setting] public int Id { get; private set; }

    [Setting("Term.", Names = "Term")] public string Name { get; private set; } = "";

    [Setting("The stat it is for.")] public BuffType BuffType { get; private set; }

    [Setting(Names = "Icon")] public string? Image { get; private set; }
}
