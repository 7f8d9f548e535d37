/*
 * Looks up pictures, names and descriptions for two kinds of class: damage classes by WMGunType
 * and vehicle classes by number. The public methods go through one of the two Find overloads,
 * which the type of the argument picks. An unknown class gives null for a picture but an empty
 * text for a term.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>Damage classes, and the classes of vehicles. Terms are not translated.</summary>
public sealed class ClassIconSO
{
    [Setting] public List<DamageClassItem> DamageClassItems { get; private set; } = [];

    [Setting] public List<ClassItem> ClassItems { get; private set; } = [];

    public string? GetDMGClassIconWithType(WMGunType type) => Find(type)?.Image;

    public string GetDMGClassTermWithType(WMGunType type) => Find(type)?.Term ?? "";

    public string GetDMGClassDescriptionWithType(WMGunType type) => Find(type)?.DesTerm ?? "";

    public string? GetClassIconWithType(int id) => Find(id)?.Image;

    public string GetClassTermWithType(int id) => Find(id)?.Term ?? "";

    public string GetClassDescriptionWithType(int id) => Find(id)?.DesTerm ?? "";

    /// <summary>
    /// The key goes in as an argument of its own, so that the lambda can be static and needs no
    /// closure for each call.
    /// </summary>
    DamageClassItem? Find(WMGunType type) => DamageClassItems.FindBy(type, static (item, type) => item.Type == type);

    ClassItem? Find(int id) => ClassItems.FindBy(id, static (item, id) => item.Id == id);
}

/// <summary>What all classes tell.</summary>
public abstract class ClassTexts
{
    [Setting(Names = "Term")] public string Term { get; private set; } = "";

    [Setting("Term of the description.", Names = "Term")] public string DesTerm { get; private set; } = "";

    [Setting(Names = "Icon")] public string? Image { get; private set; }
}

public sealed class DamageClassItem : ClassTexts
{
    [Setting] public WMGunType Type { get; private set; }
}

public sealed class ClassItem : ClassTexts
{
    [Setting] public int Id { get; private set; }
}
