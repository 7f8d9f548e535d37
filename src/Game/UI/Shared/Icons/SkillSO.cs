/*
 * Finds the picture and the term of a skill by its id, or null where the id is unknown;
 * IconRollStatSO inherits the lookup, uses the number of a perk as the id and translates the term
 * itself.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>Skills of the vehicles.</summary>
public class SkillSO
{
    [Setting] public List<ItemSkill> Items { get; private set; } = [];

    public string? GetItemWithID(int id) => Find(id)?.Image;

    /// <summary>The term, not its text.</summary>
    public string? GetNameWithID(int id) => Find(id)?.Name;

    ItemSkill? Find(int id) => Items.Find(item => item.Id == id);
}

public sealed class ItemSkill
{
    [Setting] public int Id { get; private set; }

    [Setting("Term.", Names = "Term")] public string Name { get; private set; } = "";

    [Setting(Names = "Icon")] public string? Image { get; private set; }
}
