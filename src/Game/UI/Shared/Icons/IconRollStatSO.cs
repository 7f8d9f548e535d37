namespace Drellix.Game.UI.Shared;

/// <summary>The stats of rolled options and perks.</summary>
public sealed class IconRollStatSO : SkillSO
{
    [Setting("Stands for all perks in the filter.", Names = "Icon")] string? _itemAllPerks;

    public string? itemAllPerks => _itemAllPerks;
}
