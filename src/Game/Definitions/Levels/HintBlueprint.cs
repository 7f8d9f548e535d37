/*
 * Supplies a random hint, translated from its term.
 */
namespace Drellix.Game.Definitions.Levels;

/// <summary>Hints of the loading screen.</summary>
[BlueprintReader("LoadingText"), KeysFromZero]
public sealed class HintBlueprint : GenericBlueprintByRow<int, HintRecord>
{
    /// <summary>
    /// The drawn number is itself the row key, so keys must run from 0 without gaps: three hints
    /// need 0, 1 and 2.
    /// </summary>
    public string GetRandomHint() => LocalizationManager.GetTranslation(this[World.Current.Random.Range(0, Count)].Text);
}

public sealed class HintRecord
{
    public int ID { get; init; }
    [Term]
    public string Text { get; init; }
}
