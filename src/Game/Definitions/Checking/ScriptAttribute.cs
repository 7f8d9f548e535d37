namespace Drellix.Game.Definitions.Checking;

/// <summary>A column that names classes of one family. In a list, only the first entry must be there.</summary>
/// <typeparam name="T">What all of them derive from, or implement.</typeparam>
public sealed class ScriptAttribute<T>() : ScriptAttribute(typeof(T)) where T : class;

public abstract class ScriptAttribute(Type family) : ContentNameAttribute(family.Name)
{
    /// <summary>An empty cell stands for none.</summary>
    public bool Optional { get; init; }
}
