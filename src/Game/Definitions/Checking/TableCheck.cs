using System.Reflection;
using Sylvan.Data.Csv;
using Column = Drellix.Game.Definitions.Reading.Column;

namespace Drellix.Game.Definitions.Checking;

/// <summary>
/// Looks over the shoulder of the reader while one table is read: wrong cells are gathered instead of ending the reading,
/// and what other tables must have is noted.
/// </summary>
sealed class TableCheck
{
    static readonly Dictionary<ResourceType, Type> _itemTables = new()
    {
        [ResourceType.Vehicle] = typeof(PlayerVehicleBlueprint),
        [ResourceType.Weapon] = typeof(PlayerGunBlueprint),
        [ResourceType.Drone] = typeof(PlayerDroneBlueprint),
        [ResourceType.Attachment] = typeof(PlayerAttachmentBlueprint),
        [ResourceType.WeaponMod] = typeof(WeaponModBlueprint),
        [ResourceType.Booster] = typeof(BoosterBlueprint),
    };

    /// <summary>The check of the table that this thread reads. Without one, reading is quick and lenient.</summary>
    [ThreadStatic] public static TableCheck? Current;

    public readonly record struct Mistake(int Row, string Message);

    /// <param name="Table">Where the key must be.</param>
    public readonly record struct Need(int Row, string Column, Type Table, int Key);

    /// <param name="Kind">"Term", "Template" or another kind of content.</param>
    public readonly record struct ContentName(int Row, string Column, string Kind, string Name);

    /// <summary>How the names of scenes begin in the mission whose stages come now.</summary>
    string _stages = "";

    public List<Mistake> Mistakes { get; } = [];

    public List<Need> Needs { get; } = [];

    /// <summary>What the table names outside the tables.</summary>
    public List<ContentName> Names { get; } = [];

    /// <summary>The keys of the table itself, without those of its collections.</summary>
    public HashSet<string> Keys { get; } = [];

    public void Read(Column column, object record, CsvDataReader row, int position, Type owner)
    {
        if (position < 0) return;
        try
        {
            column.Read(record, row, position, owner);
            object? value = column.Property.GetValue(record);
            NoteNeeds(column.Property, row, value);
            NoteNames(column.Property, row, value);
        }
        catch (BlueprintReadException error)
        {
            Add(error);
        }
    }

    public void Add(BlueprintReadException error) => Mistakes.Add(new Mistake(error.Row, error.Summary));

    /// <param name="before">The key before this one, if there is any.</param>
    public void SeeKey(Type owner, CsvDataReader row, string column, object key, object? before)
    {
        if (owner.IsAssignableTo(typeof(IGenericBlueprint))) Keys.Add(key.ToString()!);
        if (!owner.IsDefined(typeof(KeysFromZeroAttribute))) return;
        int expected = before is int last ? last + 1 : 0;
        if (!key.Equals(expected))
            Mistakes.Add(new Mistake(row.RowNumber, $"{column} is '{key}'. These keys run from 0 without gaps, so {expected} must come here."));
    }

    /// <summary>A row without a key only adds to the record above it, so what it says of a record of its own would be lost.</summary>
    public void SeeRowWithoutKey(CsvDataReader row, string key, Column[] columns, int[] positions)
    {
        for (int i = 0; i < columns.Length; i++)
        {
            if (positions[i] < 0 || row.GetFieldSpan(positions[i]).Trim().IsEmpty) continue;
            Mistakes.Add(new Mistake(row.RowNumber, $"{key} is empty, though {columns[i].Name} is set."));
            return;
        }
    }

    /// <summary>Looks at the lengths of a record's lists, and at what only the whole record tells.</summary>
    /// <param name="above">The records that came before it.</param>
    public void SeeRecord(object record, CsvDataReader row, IEnumerable<object> above)
    {
        if (record is MissionRecord mission) _stages = mission.ScenePrefix;
        if (record is MissionLevelRecord stage) Names.Add(new ContentName(row.RowNumber, nameof(stage.Level), "Template", _stages + stage.Level));
        if (record is TaskRecord { Available: true, TaskType: var type }
            && above.Any(other => other is TaskRecord { Available: true } first && first.TaskType == type))
            Mistakes.Add(new Mistake(row.RowNumber, $"A row above counts {type} already, and only the first available one gains progress."));
        if (record is QuestRecord { Type: QuestType.KillEnemyXByPercent or QuestType.KillEnemyXByCounter } quest)
            Needs.Add(new Need(row.RowNumber, nameof(quest.XValue), typeof(EnemyBlueprint), quest.XValue));
        foreach (var property in RecordSchema.PropertiesOf(record.GetType()))
        {
            if (property.IsDefined(typeof(NotNegativeAttribute)) && property.GetValue(record) is IConvertible value
                && value.ToDouble(null) is < 0 and var number)
                Mistakes.Add(new Mistake(row.RowNumber, $"{property.Name} is {number}; it cannot be below 0."));
            if (property.GetValue(record) is not Array list) continue;
            int least = property.GetCustomAttribute<AtLeastAttribute>()?.Count ?? 0;
            if (list.Length < least) Mistakes.Add(new Mistake(row.RowNumber, $"{property.Name} has {list.Length} entries and needs {least}."));
            if (property.GetCustomAttribute<OneForAttribute>() is not { } pair
                || record.GetType().GetProperty(pair.Column)!.GetValue(record) is not Array other)
                continue;
            if (list.Length != other.Length)
                Mistakes.Add(new Mistake(row.RowNumber, $"{property.Name} has {list.Length} entries, {pair.Column} has {other.Length}."));
        }
    }

    void NoteNeeds(PropertyInfo property, CsvDataReader row, object? value)
    {
        foreach (var keys in property.GetCustomAttributes<RowOfAttribute>())
            foreach (int key in value as int[] ?? [(int)value!])
                if (key >= 0) Needs.Add(new Need(row.RowNumber, property.Name, keys.Table, key));
        foreach (var resource in value as ResourceRecord[] ?? (value is ResourceRecord single ? [single] : []))
        {
            if (resource.Amount < 0 && property.IsDefined(typeof(NotNegativeAttribute)))
                Mistakes.Add(new Mistake(row.RowNumber, $"{property.Name} has an amount of {resource.Amount}; it cannot be below 0."));
            if (resource.ItemID >= 0 && _itemTables.TryGetValue(resource.Type, out var table))
                Needs.Add(new Need(row.RowNumber, property.Name, table, resource.ItemID));
        }
    }

    void NoteNames(PropertyInfo property, CsvDataReader row, object? value)
    {
        if (property.GetCustomAttribute<ContentNameAttribute>() is { } content)
        {
            string[] names = value as string[] ?? [(string)value!];
            if (names is ["", ..] && content is ScriptAttribute { Optional: false })
                Mistakes.Add(new Mistake(row.RowNumber, $"{property.Name} names no class."));
            foreach (string name in names) Note(content.Kind, name);
        }
        foreach (var stat in value as StatCollectionRecord[] ?? []) Note("Term", stat.Description);

        void Note(string kind, string name)
        {
            if (name != "") Names.Add(new ContentName(row.RowNumber, property.Name, kind, name));
        }
    }
}
