/*
 * Gives icons and translated names of stats. The longer GetName builds on the shorter one and adds
 * a class in brackets for two kinds of attack: detail is a WMGunType for TypedAttack and a class
 * number for ClassAttack, and is ignored for other types.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>The stats that bonuses raise.</summary>
public sealed class BuffTypeSO
{
    [Setting] List<BuffTypeInfo> _infos = [];

    /// <summary>
    /// The first entry of the type counts; null means that the stat is not listed, which GetName
    /// turns into an empty text.
    /// </summary>
    public BuffTypeInfo? GetInfo(BuffType type) => _infos.Find(info => info.Type == type);

    /// <summary>In the player's language.</summary>
    public string GetName(BuffType type) => GetInfo(type) is { } info ? LocalizationManager.GetTranslation(info.Name) : "";

    /// <summary>With the class that profits, where it is only one.</summary>
    public string GetName(BuffType type, int detail, ClassIconSO classes) => type switch
    {
        BuffType.TypedAttack => $"{GetName(type)} ({LocalizationManager.GetTranslation(classes.GetDMGClassTermWithType((WMGunType)detail))})",
        BuffType.ClassAttack => $"{GetName(type)} ({LocalizationManager.GetTranslation(classes.GetClassTermWithType(detail))})",
        _ => GetName(type),
    };
}

public sealed class BuffTypeInfo
{
    [Setting] public BuffType Type { get; private set; }

    [Setting(Names = "Icon")] public string? Icon { get; private set; }

    /// <summary>
    /// A key, not the text to show: GetName translates it at each call, so names fetched after a
    /// change of language are in the new one.
    /// </summary>
    [Setting("Term.", Names = "Term")] public string Name { get; private set; } = "";
}
