using Sylvan.Data.Csv;

namespace Drellix.Game.Definitions.Reading;

/// <summary>
/// Turns the rows of one text into the records of a table or nested collection. A row with a key starts a record; every
/// row also goes to the collections of the record started last, so records nest to any depth.
/// </summary>
sealed class BlueprintRecordReader<TKey, TRecord>
    where TKey : notnull
    where TRecord : class, new()
{
    readonly Type _owner;
    readonly string _keyName;
    readonly int _keyColumn;
    readonly int[] _positions;
    readonly Column[] _columns;
    readonly NestedReader[] _nested;
    readonly TableCheck? _check = TableCheck.Current;
    SubBlueprintByRow<TKey, TRecord>? _target;
    bool _hasRecord;

    public BlueprintRecordReader(Type owner, CsvDataReader rows)
    {
        _owner = owner;
        _keyName = RecordSchema.KeyOf(owner, typeof(TRecord));
        _keyColumn = CsvHelper.FindColumn(rows, _keyName);
        var schema = RecordSchema.Of(typeof(TRecord));
        _columns = schema.Columns;
        _positions = new int[_columns.Length];
        for (int i = 0, last = 0; i < _columns.Length; i++)
        {
            _positions[i] = CsvHelper.FindColumn(rows, _columns[i].Name, last);
            last = _positions[i] + 1;
        }
        _nested = Array.ConvertAll(schema.Nested, each => each.Open(rows));
    }

    /// <summary>Sends the records from now on to this collection.</summary>
    public void Fill(SubBlueprintByRow<TKey, TRecord> target)
    {
        _target = target;
        _hasRecord = false;
    }

    public void Add(CsvDataReader row)
    {
        if (_keyColumn >= 0 && !row.GetFieldSpan(_keyColumn).Trim().IsEmpty) StartRecord(row);
        else
        {
            _check?.SeeRowWithoutKey(row, _keyName, _columns, _positions);
            if (_hasRecord) Feed(row);
        }
    }

    void StartRecord(CsvDataReader row)
    {
        var record = new TRecord();
        for (int i = 0; i < _columns.Length; i++)
        {
            if (_check is null) _columns[i].Read(record, row, _positions[i], _owner);
            else _check.Read(_columns[i], record, row, _positions[i], _owner);
        }
        _check?.SeeRecord(record, row, _target!);
        foreach (var nested in _nested) nested.Start(record);
        _hasRecord = true;
        Feed(row);
        try
        {
            var value = TypeConverterCache<TKey>.Convert(row.GetFieldSpan(_keyColumn).Trim());
            _check?.SeeKey(_owner, row, _keyName, value, _target!.Count > 0 ? _target.GetAt(_target.Count - 1).Key : null);
            _target!.Add(value, record);
        }
        catch (Exception error)
        {
            var wrongKey = new BlueprintReadException(_owner.FullName!, row.RowNumber, _keyName, row.GetString(_keyColumn), error);
            if (_check is null) throw wrongKey;
            _check.Add(wrongKey);
        }
    }

    void Feed(CsvDataReader row)
    {
        foreach (var nested in _nested) nested.Add(row);
    }
}

/// <summary>Reads one nested collection of the records of one text.</summary>
abstract class NestedReader
{
    /// <summary>Gives a new record its empty collection.</summary>
    public abstract void Start(object record);

    public abstract void Add(CsvDataReader row);
}

/// <param name="setter">Address of the setter of the record's property.</param>
sealed unsafe class NestedReader<TCollection, TKey, TRecord>(nint setter, CsvDataReader rows) : NestedReader
    where TCollection : SubBlueprintByRow<TKey, TRecord>, new()
    where TKey : notnull
    where TRecord : class, new()
{
    readonly BlueprintRecordReader<TKey, TRecord> _reader = new(typeof(TCollection), rows);

    public override void Start(object record)
    {
        var collection = new TCollection();
        ((delegate*<object, TCollection, void>)setter)(record, collection);
        _reader.Fill(collection);
    }

    public override void Add(CsvDataReader row) => _reader.Add(row);
}
