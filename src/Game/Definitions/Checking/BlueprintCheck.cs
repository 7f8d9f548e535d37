/*
 * Checks the definition tables in passes that share _checks and _faults. Run first compares the
 * list of files and their headers with the table classes, then reads each table, and only then
 * looks up the keys that tables name in each other. FindNames uses the same reading to collect
 * names for another check and gives back no faults. The constructor is private, so each call
 * starts with an empty state.
 */
using System.Reflection;
using Drellix.Engine.Content.Checking;
using Sylvan.Data.Csv;

namespace Drellix.Game.Definitions.Checking;

/// <summary>
/// Finds every mistake in the definition tables: reads them with the game's own reader, then looks whether the rows that
/// they name in each other exist.
/// </summary>
public sealed class BlueprintCheck
{
    readonly SDataSet _dataSet;
    /// <summary>
    /// Tables made so far. One that another table asks for in its constructor is thus the same
    /// object that Read fills.
    /// </summary>
    readonly Dictionary<Type, IGenericBlueprint> _tables = [];
    /// <summary>
    /// What the reading of each table left behind: its keys, mistakes, needs and outside names.
    /// </summary>
    readonly Dictionary<Type, TableCheck> _checks = [];
    readonly List<Fault> _faults = [];

    BlueprintCheck(SDataSet dataSet) => _dataSet = dataSet;

    public static IReadOnlyList<Fault> Run(SDataSet dataSet)
    {
        var check = new BlueprintCheck(dataSet);
        dataSet.Refresh();
        check.CheckFiles();
        foreach (var table in SDataSet.TableClasses) check.Read(table);
        // Needs its own loop: a table may name rows of one that is read after it, whose keys are
        // unknown until all are read.
        foreach (var table in SDataSet.TableClasses) check.CheckNeeds(table);
        // The sort is stable, so faults on the same line stay in the order they were found.
        return [.. check._faults.OrderBy(fault => fault.File, StringComparer.Ordinal).ThenBy(fault => fault.Line)];
    }

    /// <summary>What the tables name outside themselves, each name where it stands first. The check of all content takes them.</summary>
    public static IReadOnlyList<ExpectedName> FindNames(SDataSet dataSet)
    {
        var check = new BlueprintCheck(dataSet);
        dataSet.Refresh();
        var names = new List<ExpectedName>();
        foreach (var table in SDataSet.TableClasses)
        {
            check.Read(table);
            foreach (var name in check._checks[table].Names)
            {
                var (file, line) = dataSet.Locate(table, name.Row);
                names.Add(new ExpectedName(name.Kind, name.Name, $"tables/{file}.csv", line));
            }
        }
        // DistinctBy keeps the first of equal pairs, so the order of TableClasses decides which
        // place is reported for a name.
        return [.. names.DistinctBy(name => (name.Kind, name.Name))];
    }

    /// <summary>The columns of a table: the key first, those of nested collections last.</summary>
    public static IReadOnlyList<string> GetHeader(Type table)
    {
        // A class without a collection is a sheet with one setting a row, hence the two fixed
        // columns.
        if (RecordSchema.CollectionOf(table) is not { } collection) return ["Key", "Value"];
        var columns = new List<string>();
        AddColumns(table, collection.GenericTypeArguments[1], columns);
        return columns;
    }

    static void AddColumns(Type owner, Type record, List<string> columns)
    {
        string key = RecordSchema.KeyOf(owner, record);
        // The key is often a property of the record too, and nested records may repeat a name; the
        // test keeps each column single.
        if (!columns.Contains(key)) columns.Add(key);
        // Splits plain columns (true) from nested collections (false). In the prisoners' guns,
        // RotateStrategy comes before FireRate, which belongs to the nested ranks;
        // GunRankCollection itself gives no column.
        var properties = RecordSchema.PropertiesOf(record).ToLookup(property => RecordSchema.CollectionOf(property.PropertyType) is null);
        foreach (var column in properties[true])
            if (!columns.Contains(column.Name)) columns.Add(column.Name);
        foreach (var nested in properties[false])
            AddColumns(nested.PropertyType, RecordSchema.CollectionOf(nested.PropertyType)!.GenericTypeArguments[1], columns);
    }

    void CheckFiles()
    {
        var known = _dataSet.Names.ToHashSet();
        var read = new HashSet<string>();
        foreach (var table in SDataSet.TableClasses)
        {
            var files = SDataSet.FilesOf(table);
            foreach (string? name in new[] { files.DataPath, files.SubDataPath })
            {
                // A table without a second file has null here.
                if (name is null) continue;
                read.Add(name);
                if (!known.Contains(name)) Add(SDataSet.ListFile, 0, $"{name} is missing from the list.");
                else if (_dataSet.GetDataText(name).Length == 0) Add(name + ".csv", 0, "The table is missing or empty.");
                else CheckHeader(table, name);
            }
        }
        // The other direction: names in the list that no table class claims.
        foreach (string name in known.Except(read)) Add(SDataSet.ListFile, 0, $"Nothing reads {name}.");
    }

    void CheckHeader(Type table, string name)
    {
        // Sheets carry their names down the first column, so the rows are compared and not the
        // header.
        if (table.IsSubclassOf(typeof(GenericBlueprintByColumn)))
        {
            CheckSheet(table, name);
            return;
        }
        using var rows = CsvHelper.Open(_dataSet.GetDataText(name));
        string[] found = [.. Enumerable.Range(0, rows.FieldCount).Select(rows.GetName)], wanted = [.. GetHeader(table)];
        foreach (string column in wanted.Except(found)) Add(name + ".csv", 1, $"The column {column} is missing.");
        foreach (string column in found.Except(wanted)) Add(name + ".csv", 1, $"The column '{column}' means nothing here.");
        // Except compares sets and hides repeats: with ID, Rate, Rate found and ID, Rate wanted,
        // both loops above stay silent.
        foreach (var twice in found.GroupBy(column => column).Where(same => same.Count() > 1))
            Add(name + ".csv", 1, $"The column {twice.Key} stands there twice.");
    }

    /// <summary>A setting without a row would silently be 0.</summary>
    void CheckSheet(Type sheet, string name)
    {
        var found = new HashSet<string>();
        using var rows = CsvHelper.Open(_dataSet.GetDataText(name));
        while (rows.Read()) found.Add(rows.GetFieldSpan(0).Trim().ToString());
        foreach (var setting in RecordSchema.Of(sheet).Columns)
            if (!found.Contains(setting.Name) && !setting.Property.IsDefined(typeof(SpareAttribute)))
                Add(name + ".csv", 1, $"The row {setting.Name} is missing.");
    }

    void Read(Type type)
    {
        // Entered in _checks before reading starts, so later passes find an entry even for a table
        // that is empty or breaks off.
        var check = _checks[type] = TableCheck.Current = new TableCheck();
        try
        {
            string text = _dataSet.GetDataText(type);
            if (text.Length > 0) Make(type).DeserializeFromCsv(text);
        }
        catch (CsvFormatException error)
        {
            // A broken CSV ends the reading of this table only, and its error joins the other
            // mistakes. Other exceptions end the whole run.
            check.Mistakes.Add(new TableCheck.Mistake(error.RowNumber, error.Message));
        }
        finally
        {
            // Current is static, so it is cleared even after an error, lest later reading report
            // into this table's check.
            TableCheck.Current = null;
        }
        foreach (var mistake in check.Mistakes) Add(type, mistake.Row, mistake.Message);
    }

    void CheckNeeds(Type type)
    {
        // Keys are compared as text, hence ToString.
        foreach (var need in _checks[type].Needs)
            if (!_checks[need.Table].Keys.Contains(need.Key.ToString()))
                Add(type, need.Row, $"{need.Column} names {need.Key}, which {SDataSet.FilesOf(need.Table).DataPath} does not have.");
    }

    /// <summary>Makes a table and those that it asks for.</summary>
    IGenericBlueprint Make(Type type)
    {
        if (_tables.TryGetValue(type, out var made)) return made;
        var needs = type.GetConstructors()[0].GetParameters().Select(parameter => parameter.ParameterType);
        // Tables are made recursively, anything else with its parameterless constructor. The
        // result is stored only after its arguments exist, so tables must not ask for each other
        // in a circle.
        object[] arguments = [.. needs.Select(need => need.IsAssignableTo(typeof(IGenericBlueprint)) ? Make(need) : Activator.CreateInstance(need)!)];
        return _tables[type] = (IGenericBlueprint)Activator.CreateInstance(type, arguments)!;
    }

    void Add(Type table, int row, string message)
    {
        // Turns a row of the table into its file and line, as a table may be spread over two
        // files.
        var (name, line) = _dataSet.Locate(table, row);
        Add(name + ".csv", line, message);
    }

    void Add(string file, int line, string message) => _faults.Add(new Fault("tables/" + file, line, message));
}
