using System.Collections.Concurrent;
using System.Reflection;
using Sylvan.Data.Csv;

namespace Drellix.Game.Definitions.Reading;

/// <summary>
/// What the properties of records mean, found once by reflection: a settable property is a column of its name, or a nested
/// collection. Those that a class declares itself come before the inherited ones.
/// </summary>
sealed class RecordSchema
{
    static readonly ConcurrentDictionary<Type, RecordSchema> _schemas = new();
    static readonly ConcurrentDictionary<Type, string> _keys = new();

    RecordSchema(Type record)
    {
        var properties = PropertiesOf(record).ToLookup(property => CollectionOf(property.PropertyType) is null);
        Columns = [.. properties[true].Select(property => (Column)Make(typeof(Column<>), property, property.PropertyType))];
        Nested = [.. properties[false].Select(property =>
            (NestedCollection)Make(typeof(NestedCollection<,,>), property,
                [property.PropertyType, .. CollectionOf(property.PropertyType)!.GenericTypeArguments]))];
    }

    public Column[] Columns { get; }

    public NestedCollection[] Nested { get; }

    public static RecordSchema Of(Type record) => _schemas.GetOrAdd(record, static each => new RecordSchema(each));

    /// <summary>The key column of a table or nested collection.</summary>
    public static string KeyOf(Type owner, Type record) => _keys.GetOrAdd(owner, static (each, record) =>
        each.GetCustomAttribute<CsvHeaderKeyAttribute>()?.HeaderKey
            ?? PropertiesOf(record).First(property => CollectionOf(property.PropertyType) is null).Name, record);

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

/// <summary>A column and the property that it fills.</summary>
abstract class Column(PropertyInfo property)
{
    public PropertyInfo Property { get; } = property;

    public string Name { get; } = property.Name;

    /// <param name="position">Where the column stands in this text, -1 when it is missing.</param>
    public void Read(object record, CsvDataReader row, int position, Type owner)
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

    protected abstract void Set(object record, ReadOnlySpan<char> cell);
}

/// <summary>
/// Calls the property's setter through its address. A delegate would need a type of its own for each class of records, and
/// making those hundreds of types takes longer than reading all tables.
/// </summary>
sealed unsafe class Column<TValue>(PropertyInfo property) : Column(property)
{
    readonly delegate*<object, TValue, void> _set = (delegate*<object, TValue, void>)property.SetMethod!.MethodHandle.GetFunctionPointer();
    readonly CellConverter<TValue> _convert = TypeConverterCache<TValue>.Convert;

    protected override void Set(object record, ReadOnlySpan<char> cell) => _set(record, _convert(cell));
}

/// <summary>A nested collection and the property that holds it.</summary>
abstract class NestedCollection
{
    public abstract NestedReader Open(CsvDataReader rows);
}

sealed class NestedCollection<TCollection, TKey, TRecord>(PropertyInfo property) : NestedCollection
    where TCollection : SubBlueprintByRow<TKey, TRecord>, new()
    where TKey : notnull
    where TRecord : class, new()
{
    public override NestedReader Open(CsvDataReader rows) =>
        new NestedReader<TCollection, TKey, TRecord>(property.SetMethod!.MethodHandle.GetFunctionPointer(), rows);
}
