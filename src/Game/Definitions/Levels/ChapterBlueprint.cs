/*
 * Supplies chapter names, which the table stores as terms and GetChapterName translates on each
 * call.
 */
namespace Drellix.Game.Definitions.Levels;

[BlueprintReader("Chapter")]
public sealed class ChapterBlueprint : GenericBlueprintByRow<int, ChapterRecord>
{
    public const int LevelsInChapter = 10;

    /// <summary>
    /// The id must have a row, as it is not checked.
    /// </summary>
    public string GetChapterName(int id) => LocalizationManager.GetTranslation(this[id].Name);
}

public sealed class ChapterRecord
{
    public int ID { get; init; }
    [Term]
    public string Name { get; init; }
}
