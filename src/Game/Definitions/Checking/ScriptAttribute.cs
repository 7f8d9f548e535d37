namespace Drellix.Game.Definitions.Checking;

/// <summary>
/// A column that names classes of one family. In a list, only the first entry must be there. The check of the tables sees
/// to it.
/// </summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class ScriptAttribute(ScriptFamily family) : Attribute
{
    /// <summary>An empty cell stands for none.</summary>
    public bool Optional { get; init; }

    /// <summary>The first name that is not of the family; null when all are right.</summary>
    public string? FindWrong(object? value)
    {
        var names = value as string[] ?? [(string)value!];
        for (int i = 0; i < names.Length; i++)
            if (names[i] == "" ? i == 0 && !Optional : !ScriptNames.Has(family, names[i])) return names[i];
        return null;
    }
}
