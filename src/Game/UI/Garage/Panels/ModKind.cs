/*
 * Turns a mod that the player owns into the facts of its card. Describe finds the mod by its map
 * id, then reads the bonus by level and the name and skills by table id; DescribeSkills joins the
 * main skill and the extra ones, a line for each.
 */
using System.Globalization;

namespace Drellix.Game.UI.Garage.Panels;

public sealed class ModKind(
    UserRecordManager player, WMStatBlueprint levels, WMLevelSkillBlueprint skills, WMExtraSkillBlueprint extras)
    : EquipmentKind(player)
{
    public override ItemType Type => ItemType.Mod;

    public override int FittedAt(int slot) => Player.GetModMapIDAtSlot(slot);

    public override ItemFacts Describe(int mapID)
    {
        // The mod has to exist, so the -1 of an empty slot must be caught before.
        var mod = Player.GetModItemByMapID(mapID)!;
        string bonus = levels[mod.Level].AtkBonus.ToString("F1", CultureInfo.InvariantCulture);
        return new ItemFacts(mod.ID, skills.GetName(mod.ID), mod.Level, GameServices.ConvertLevelToRank(mod.Level) + 1,
            $"+{bonus}%", DescribeSkills(mod.ID, mod.SubLevel, mod.Level));
    }

    /// <summary>What a mod does, and what it will do once it is better.</summary>
    public string DescribeSkills(int id, int skillLevel, int level)
    {
        var lines = new List<string> { skills.GetDescription(id, skillLevel) };
        for (int extra = 0; extra < extras[id].LevelCollection.Count; extra++)
        {
            string line = extras.GetDescription(id, extra);
            // With an extra level of 1, extras 0 and 1 are open; extra 2 is coloured and names its
            // level, counted from 1.
            bool isOpen = extras.GetExtraLevelWithLevel(id, level) >= extra;
            lines.Add(isOpen ? line : $"<color=mist>{line} {World.Current.Texts.Format("unlock_at_x", extras.GetRequireLevel(id, extra) + 1)}</color>");
        }
        return string.Join("\n", lines);
    }
}
