using System.Collections.Concurrent;
using System.Reflection;
using Sylvan.Data.Csv;

namespace Drellix.Game.Definitions.Reading;

/// <summary>
/// What the properties of records mean, found once by reflection: a settable property is a column of its name, or a nested
/// collection. Those that a class declares itself come before the inherited ones.
/// </summary>
static class RecordSchema
{
    static readonly ConcurrentDictionary<Type, object> _columns = new();

    public static Column<TRecord>[] ColumnsOf<TRecord>(Type type) => (Column<TRecord>[])_columns.GetOrAdd(type, static each =>
        PropertiesOf(each).Where(property => CollectionOf(property.PropertyType) is null)
            .Select(property => (Column<TRecord>)Make(typeof(Column<,,>), property, typeof(TRecord), each, property.PropertyType)).ToArray());

    public static NestedCollection<TRecord>[] NestedOf<TRecord>() =>
        (from property in PropertiesOf(typeof(TRecord))
         let collection = CollectionOf(property.PropertyType)
         where collection is not null
         select (NestedCollection<TRecord>)Make(typeof(NestedCollection<,,,>), property, [typeof(TRecord), property.PropertyType, .. collection.GenericTypeArguments])).ToArray();

    /// <summary>The key column of a table or nested collection.</summary>
    public static string KeyOf(Type owner, Type record) => owner.GetCustomAttribute<CsvHeaderKeyAttribute>()?.HeaderKey
        ?? PropertiesOf(record).First(property => CollectionOf(property.PropertyType) is null).Name;

    public static IEnumerable<PropertyInfo> PropertiesOf(Type type)
    {
        for (var at = type; at is not null && at != typeof(object); at = at.BaseType)
            foreach (var property in at.GetProperties(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly))
                if (property.SetMethod is { IsPublic: true } && property.GetIndexParameters().Length == 0) yield return property;
    }

    /// <summary>The collection base of a property's type, with its key and record as arguments; null for a plain column.</summary>
    public static Type? CollectionOf(Type type)
    {
        for (var at = type.BaseType; at is not null; at = at.BaseType)
            if (at.IsGenericType && at.GetGenericTypeDefinition() == typeof(SubBlueprintByRow<,>)) return at;
        return null;
    }

    static object Make(Type generic, PropertyInfo property, params Type[] arguments) =>
        Activator.CreateInstance(generic.MakeGenericType(arguments), property)!;
}

/// <summary>The schema of one kind of record.</summary>
static class RecordSchema<TRecord> where TRecord : class, new()
{
    public static readonly Column<TRecord>[] Columns = RecordSchema.ColumnsOf<TRecord>(typeof(TRecord));

    public static readonly NestedCollection<TRecord>[] Nested = RecordSchema.NestedOf<TRecord>();
}

/// <summary>A column and the property that it fills.</summary>
abstract class Column<TRecord>(PropertyInfo property)
{
    public PropertyInfo Property { get; } = property;

    public string Name { get; } = property.Name;

    /// <param name="position">Where the column stands in this text, -1 when it is missing.</param>
    public void Read(TRecord record, CsvDataReader row, int position, Type owner)
    {
        try
        {
            if (position < 0) throw new IndexOutOfRangeException("The table has no such column.");
            Set(record, row.GetFieldSpan(position).Trim());
        }
        catch (IndexOutOfRangeException error)
        {
            throw new FieldDontExistInBlueprint(owner.FullName!, row.RowNumber, Name, position < 0 ? "" : row.GetString(position), error);
        }
        catch (Exception error)
        {
            throw new BlueprintReadException(owner.FullName!, row.RowNumber, Name, row.GetString(position), error);
        }
    }

    protected abstract void Set(TRecord record, ReadOnlySpan<char> cell);
}

/// <typeparam name="TOwner">The class that declares the property, which is <typeparamref name="TRecord"/> or derives from it.</typeparam>
sealed class Column<TRecord, TOwner, TValue>(PropertyInfo property) : Column<TRecord>(property)
    where TRecord : class
    where TOwner : class, TRecord
{
    readonly Action<TOwner, TValue> _set = property.SetMethod!.CreateDelegate<Action<TOwner, TValue>>();
    readonly CellConverter<TValue> _convert = TypeConverterCache<TValue>.Convert;

    protected override void Set(TRecord record, ReadOnlySpan<char> cell) => _set((TOwner)record, _convert(cell));
}

/// <summary>A nested collection and the property that holds it.</summary>
abstract class NestedCollection<TRecord>
{
    public abstract NestedReader<TRecord> Open(CsvDataReader rows);
}

sealed class NestedCollection<TRecord, TCollection, TKey, TNested>(PropertyInfo property) : NestedCollection<TRecord>
    where TCollection : SubBlueprintByRow<TKey, TNested>, new()
    where TKey : notnull
    where TNested : class, new()
{
    readonly Action<TRecord, TCollection> _set = property.SetMethod!.CreateDelegate<Action<TRecord, TCollection>>();

    public override NestedReader<TRecord> Open(CsvDataReader rows) => new NestedReader<TRecord, TCollection, TKey, TNested>(_set, rows);
}
