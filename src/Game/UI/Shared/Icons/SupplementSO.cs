namespace Drellix.Game.UI.Shared;

/// <summary>The supplements of the base.</summary>
public sealed class SupplementSO
{
    [Setting] List<SupplementIcon> _infos = [];

    public SupplementIcon? GetIcon(SupplementItemType type) => _infos.Find(info => info.Type == type);

    /// <summary>In the player's language.</summary>
    public string GetName(SupplementItemType type) => GetIcon(type) is { } info ? LocalizationManager.GetTranslation(info.NameTerm) : "";

    /// <summary>In the player's language; where a kind stands twice, the later one describes it.</summary>
    public string GetDescription(SupplementItemType type) =>
        _infos.FindLast(info => info.Type == type) is { } info ? LocalizationManager.GetTranslation(info.DescriptionTerm) : "";
}

public sealed class SupplementIcon
{
    [Setting] public SupplementItemType Type { get; private set; }

    [Setting(Names = "Icon")] public string? MainIcon { get; private set; }

    [Setting("In the corner of the main one.", Names = "Icon")] public string? SubIcon { get; private set; }

    [Setting(Names = "Term")] public string NameTerm { get; private set; } = "";

    [Setting(Names = "Term")] public string DescriptionTerm { get; private set; } = "";
}
