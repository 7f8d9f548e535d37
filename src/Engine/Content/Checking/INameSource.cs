namespace Drellix.Engine.Content.Checking;

/// <summary>A name that code or a table will ask for.</summary>
/// <param name="Kind">"Template" for templates, views and scenes, "Term" for texts, else the class of a catalogue.</param>
/// <param name="By">Who asks: a file, or a class.</param>
public readonly record struct ExpectedName(string Kind, string Name, string By, int Line = 0);

/// <summary>Tells the content check which names the game expects. Every class of this kind is asked.</summary>
public interface INameSource
{
    /// <param name="folder">The content folder, for those that read tables; null in tests without files.</param>
    IEnumerable<ExpectedName> Names(string? folder);
}
