using Drellix.Engine.Content.Classes;

namespace Drellix.Engine.Content.Trees;

/// <summary>What the element of an object may set: what every object has, and the settings of its transform class.</summary>
sealed class ObjectSheet(Type transform)
{
    public static readonly string[] Common = ["at", "turn", "scale", "active", "tag", "layer"];

    readonly SettingSheet _sheet = SettingSheet.Of(transform);

    public bool Has(string name) => Array.Exists(Common, each => each.Equals(name, StringComparison.OrdinalIgnoreCase)) || _sheet.Find(name) is not null;
}
