/*
 * Three parallel arrays map a record's class name to its row template and length; PlaceOf finds
 * the shared index for both lookups.
 */
namespace Drellix.Game.App.Screens.Lists;

/// <summary>Finds rows and their lengths by the class names of the records, in lists that belong together.</summary>
public sealed class AdvanceListScrollView : DataScrollView, IChecked
{
    [Setting("Class names of the records.")] string[] nameTypeData = [];
    [Setting("Template of the row for each class of records, in their order.")] ListCell[] cellViewTemplate = [];
    [Setting("Length of each of these rows, in canvas units.")] float[] cellViewSize = [];

    public IEnumerable<string> Check()
    {
        // With three names but two lengths, the third record would get index 2 and reading its
        // length would throw.
        int records = nameTypeData.Length, rows = cellViewTemplate.Length, lengths = cellViewSize.Length;
        if (rows != records || lengths != records) yield return $"{records} records have {rows} rows and {lengths} lengths; each needs one of both.";
    }

    /// <summary>
    /// A record without an entry gets length 0 here silently; TemplateOf logs it.
    /// </summary>
    protected override float SizeOf(Data item) => PlaceOf(item) is >= 0 and var place ? cellViewSize[place] : 0;

    protected override ListCell? TemplateOf(Data item)
    {
        if (PlaceOf(item) is >= 0 and var place) return cellViewTemplate[place];
        Log.Error($"Wrong name type data or something: \"{Object.Path}\" has no row for {item.GetType().Name}.");
        return null;
    }

    /// <summary>
    /// Compares the runtime class name without its namespace, so a derived record needs its own
    /// entry; gives -1 when none matches.
    /// </summary>
    int PlaceOf(Data item) => Array.IndexOf(nameTypeData, item.GetType().Name);
}
