/*
 * Writes a plain text table about a class for someone who writes content. Of looks for a concrete
 * class and lists each setting with its kind, default and meaning; a name that fits none goes to
 * OfKind, which lists the classes of a base or interface. Defaults are not declared anywhere but
 * read from a fresh instance made by Sample. The texts about classes come from ClassSummaries,
 * those about settings from their marks.
 */
using System.Collections;
using System.Globalization;
using System.Text;
using Drellix.Engine.Content.Classes;

namespace Drellix.Engine.Content.Checking;

/// <summary>What content may write about a class: its settings with their defaults and meaning.</summary>
public static class ClassDescription
{
    /// <summary>Null for a name that no class has.</summary>
    public static string? Of(string name, ClassRegistry classes)
    {
        // The exact name goes first; only then does the first name that differs in case alone
        // count.
        var type = classes.Find(name) ?? classes.Find(classes.Names.FirstOrDefault(each => each.Equals(name, StringComparison.OrdinalIgnoreCase)) ?? "");
        if (type is null) return OfKind(name, classes);
        var text = new StringBuilder(ClassRegistry.NameOf(type));
        // Object and Component say nothing useful as a base. The name of a generic base ends in a
        // backtick and a count, which Split cuts off: "Shelf`1" becomes "Shelf".
        if (type.BaseType is { } above && above != typeof(object) && above != typeof(Component))
            text.Append(" is a ").Append(ClassRegistry.NameOf(above).Split('`')[0]);
        text.AppendLine();
        if (new ClassSummaries().Of(type) is { Length: > 0 } summary) text.AppendLine(summary);

        var sample = Sample(type);
        // All rows are made before any is written, because the width of each column depends on its
        // longest entry.
        var rows = SettingSheet.Of(type).All
            .Select(setting => (Name: NameOf(setting), Kind: KindOf(setting.Type),
                Default: sample is null ? "" : Write(setting.Get(sample), setting.Type), Meaning: MeaningOf(setting, sample)))
            .ToArray();
        // Also keeps Max below from throwing, as it does on an empty sequence.
        if (rows.Length == 0) return text.AppendLine("  has no settings.").ToString();
        int names = rows.Max(row => row.Name.Length), kinds = rows.Max(row => row.Kind.Length), defaults = rows.Max(row => row.Default.Length);
        foreach (var (setting, kind, standard, meaning) in rows)
            text.AppendLine($"  {setting.PadRight(names)}  {kind.PadRight(kinds)}  {standard.PadRight(defaults)}  {meaning}".TrimEnd());
        return text.ToString();
    }

    /// <summary>The concrete classes of a base class or an interface, each with its meaning and what it adds to the settings of the base.</summary>
    static string? OfKind(string name, ClassRegistry classes)
    {
        if (classes.FindKind(name) is not { } kind) return null;
        var members = classes.All(kind).OrderBy(ClassRegistry.NameOf, StringComparer.Ordinal).ToArray();
        var text = new StringBuilder(kind.Name);
        if (members.Length == 0) return text.AppendLine(" has no classes yet.").ToString();
        text.AppendLine(" is one of these:");
        int width = members.Max(member => ClassRegistry.NameOf(member).Length);
        var common = SettingSheet.Of(kind);
        var summaries = new ClassSummaries();
        foreach (var member in members)
        {
            // Settings that the base has as well are left out here and named once in the last
            // line.
            var own = SettingSheet.Of(member).All.Where(setting => common.Find(setting.Name) is null).Select(NameOf).ToArray();
            string settings = own.Length == 0 ? "" : $"[{string.Join(' ', own)}]";
            text.AppendLine($"  {ClassRegistry.NameOf(member).PadRight(width)}  {$"{summaries.Of(member)} {settings}".Trim()}".TrimEnd());
        }
        if (common.All.Count > 0) text.AppendLine($"All have: {string.Join(' ', common.All.Select(NameOf))}");
        return text.ToString();
    }

    /// <summary>
    /// Settings are shown with a small first letter: MaxSpeed becomes maxSpeed.
    /// </summary>
    static string NameOf(Setting setting) => char.ToLowerInvariant(setting.Name[0]) + setting.Name[1..];

    /// <summary>
    /// Null when no instance can be made, for instance without a parameterless constructor or when
    /// the constructor throws. The description is then written without defaults.
    /// </summary>
    static object? Sample(Type type)
    {
        try
        {
            return Activator.CreateInstance(type, nonPublic: true);
        }
        catch (Exception)
        {
            return null;
        }
    }

    /// <param name="sample">A new thing of the class; what it has by itself need not be set.</param>
    static string MeaningOf(Setting setting, object? sample)
    {
        var meaning = setting.Mark?.Description ?? "";
        // With a sample the setting itself tells whether it is still missing there, so one that
        // the constructor fills is not asked for. Without a sample only the mark can tell.
        bool mustBeSet = sample is null ? setting.Mark is { Required: true } : setting.IsMissing(sample);
        return mustBeSet ? $"{meaning} Must be set.".TrimStart() : meaning;
    }

    /// <summary>
    /// Calls itself for keys and items, so a map from string to float reads "map of text to
    /// number". The key is tested first because a map has an item too and would otherwise pass for
    /// a list.
    /// </summary>
    static string KindOf(Type type)
    {
        var shape = ValueShape.Of(type);
        if (shape.Key is { } key) return $"map of {KindOf(key)} to {KindOf(shape.Item!)}";
        if (shape.Item is { } item) return $"list of {KindOf(item)}";
        if (shape.Type == typeof(float) || shape.Type == typeof(double)) return "number";
        if (shape.Type == typeof(int) || shape.Type == typeof(long)) return "whole number";
        if (shape.Type == typeof(bool)) return "switch";
        if (shape.Type == typeof(Between)) return "number or range";
        if (shape.Type == typeof(string)) return "text";
        if (shape.Type == typeof(SceneObject)) return "object or template";
        // An enum shows at most six names: one with eight values lists six and ends in "|...", one
        // with six is shown whole.
        return shape.Type.IsEnum ? string.Join('|', Enum.GetNames(shape.Type).Take(6)) + (Enum.GetNames(shape.Type).Length > 6 ? "|..." : "") : shape.Type.Name;
    }

    /// <summary>
    /// The order of the cases matters. Vectors are IFormattable too and would be written with
    /// brackets and separators if that case came first. Enums do take that case and give their
    /// names. What is left is named by its class when the setting's type is abstract or an
    /// interface, since the class is then what content has to choose.
    /// </summary>
    static string Write(object? value, Type settingType) => value switch
    {
        null or "" => "-",
        bool flag => flag ? "true" : "false",
        Vector2 v => FormattableString.Invariant($"{v.X} {v.Y}"),
        Vector3 v => FormattableString.Invariant($"{v.X} {v.Y} {v.Z}"),
        string text => text,
        ICollection { Count: 0 } => "-",
        ICollection list => $"{list.Count} items",
        IFormattable number => number.ToString(null, CultureInfo.InvariantCulture),
        _ when settingType.IsAbstract => $"new {ClassRegistry.NameOf(value.GetType())}",
        _ => HasText(value) ? value.ToString()! : "-",
    };

    /// <summary>Else its text would only be the full name of its class.</summary>
    static bool HasText(object value) =>
        !ValueShape.Of(value.GetType()).IsRecord && value.ToString() is { Length: > 0 } text && text != value.GetType().ToString();
}
