namespace Drellix.Game.UI.Shared;

/// <summary>The stats of rolled options and perks.</summary>
public sealed class IconRollStatSO : SkillSO
{
    [Setting("Stands for all perks in the filter.", Names = "Icon")] public string? itemAllPerks { get; private set; }

    public string NameOf(PerkStatType perk) => LocalizationManager.GetTranslation(GetNameWithID((int)perk) ?? "");

    /// <summary>All that a new attachment does, such as Armour piercing +4%, Damage +2%.</summary>
    public string GainsOf(PlayerAttachmentRecord attachment) =>
        string.Join(", ", attachment.GetGains(0).Select(each => $"{NameOf(each.Perk)} {each.Gain}"));
}
