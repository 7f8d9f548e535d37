using System.Globalization;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Drellix.Game.Definitions.Reading;

/// <summary>Makes a value of the text of a cell, which comes without white space around it.</summary>
delegate T CellConverter<T>(ReadOnlySpan<char> cell);

/// <summary>The converter of one type, chosen when the type is first met.</summary>
static class TypeConverterCache<T>
{
    public static readonly CellConverter<T> Convert = (CellConverter<T>)TypeConverterCache.Choose(typeof(T));
}

/// <summary>
/// The syntax of cells. Numbers are written the same way on every device. Lists are split at commas, records and pairs at
/// colons, without trimming the parts.
/// </summary>
static class TypeConverterCache
{
    static readonly float[] _powersOfTen = [1, 10, 100, 1e3f, 1e4f, 1e5f, 1e6f, 1e7f];

    static readonly Dictionary<Type, Delegate> _converters = new()
    {
        [typeof(string)] = new CellConverter<string>(cell => cell.IsEmpty ? "" : cell.ToString()),
        [typeof(char)] = new CellConverter<char>(cell => cell.Length == 1 ? cell[0] : throw Fail<char>(cell)),
        [typeof(bool)] = new CellConverter<bool>(ToBool),
        [typeof(int)] = new CellConverter<int>(ToInt),
        [typeof(long)] = new CellConverter<long>(ToWhole<long>),
        [typeof(short)] = new CellConverter<short>(ToWhole<short>),
        [typeof(byte)] = new CellConverter<byte>(ToWhole<byte>),
        [typeof(float)] = new CellConverter<float>(ToFloat),
        [typeof(double)] = new CellConverter<double>(ToFraction<double>),
        [typeof(Vector2)] = new CellConverter<Vector2>(ToVector2),
        [typeof(Vector3)] = new CellConverter<Vector3>(ToVector3),
        [typeof(DateTime)] = new CellConverter<DateTime>(ToDate),
        [typeof(ResourceRecord)] = new CellConverter<ResourceRecord>(ToResource),
        [typeof(RatioValueInt)] = new CellConverter<RatioValueInt>(ToRatioInt),
        [typeof(RatioValueFloat)] = new CellConverter<RatioValueFloat>(ToRatioFloat),
        [typeof(TuningNodeData)] = new CellConverter<TuningNodeData>(ToNodeData),
        [typeof(StatCollectionRecord)] = new CellConverter<StatCollectionRecord>(ToStatCollection),
    };

    public static Delegate Choose(Type type)
    {
        if (_converters.TryGetValue(type, out var known)) return known;
        if (type.IsEnum) return Of(type, nameof(ToEnum), type);
        if (type.IsArray) return Of(type, nameof(ToArray), type.GetElementType()!);
        if (type.IsGenericType)
        {
            var (generic, arguments) = (type.GetGenericTypeDefinition(), type.GenericTypeArguments);
            if (generic == typeof(Nullable<>)) return Of(type, nameof(ToNullable), arguments);
            if (generic == typeof(List<>)) return Of(type, nameof(ToList), arguments);
            if (generic == typeof(Dictionary<,>)) return Of(type, nameof(ToDictionary), arguments);
            if (generic == typeof(ValueTuple<,>)) return Of(type, nameof(ToPair), arguments);
            if (generic == typeof(ValueTuple<,,>)) return Of(type, nameof(ToTriple), arguments);
        }
        return Of(type, nameof(Refuse), type);
    }

    static Delegate Of(Type type, string method, params Type[] arguments) =>
        typeof(TypeConverterCache).GetMethod(method, BindingFlags.Static | BindingFlags.NonPublic)!.MakeGenericMethod(arguments)
            .CreateDelegate(typeof(CellConverter<>).MakeGenericType(type));

    static T Refuse<T>(ReadOnlySpan<char> cell) => throw Fail<T>(cell);

    static int ToInt(ReadOnlySpan<char> cell) => TryReadDigits(cell, out int digits, out int decimals) && decimals < 0 ? digits : ToWhole<int>(cell);

    /// <summary>Up to seven digits and a power of ten are exact in single precision, so their quotient is rounded once, as it must be.</summary>
    static float ToFloat(ReadOnlySpan<char> cell) =>
        TryReadDigits(cell, out int digits, out int decimals) ? decimals <= 0 ? digits : digits / _powersOfTen[decimals] : ToFraction<float>(cell);

    /// <summary>Reads short plain numbers, which most cells hold, several times faster than the library does.</summary>
    /// <param name="decimals">Digits after the point; -1 without one.</param>
    static bool TryReadDigits(ReadOnlySpan<char> cell, out int digits, out int decimals)
    {
        (digits, decimals) = (0, -1);
        if (cell.Length is 0 or > 8 || cell is ".") return false;
        foreach (char c in cell)
        {
            if (char.IsAsciiDigit(c))
            {
                digits = digits * 10 + c - '0';
                if (decimals >= 0) decimals++;
            }
            else if (c == '.' && decimals < 0)
            {
                decimals = 0;
            }
            else
            {
                return false;
            }
        }
        return true;
    }

    static T ToWhole<T>(ReadOnlySpan<char> cell) where T : INumberBase<T> =>
        T.TryParse(cell, NumberStyles.Integer, NumberFormatInfo.InvariantInfo, out var value) ? value : throw Fail<T>(cell);

    static T ToFraction<T>(ReadOnlySpan<char> cell) where T : INumberBase<T> =>
        T.TryParse(cell, NumberStyles.Float, NumberFormatInfo.InvariantInfo, out var value) && T.IsFinite(value) ? value : throw Fail<T>(cell);

    static bool ToBool(ReadOnlySpan<char> cell)
    {
        if (bool.TryParse(cell, out bool value)) return value;
        return int.TryParse(cell, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) && number is 0 or 1
            ? number == 1
            : throw Fail<bool>(cell);
    }

    static T ToEnum<T>(ReadOnlySpan<char> cell) where T : struct, Enum
    {
        if (EnumMembers<T>.ByName.TryGetValue(cell, out int value)) return Unsafe.BitCast<int, T>(value);
        return Enum.TryParse(typeof(T), cell, out object? other) && Enum.IsDefined(typeof(T), other) ? (T)other : throw Fail<T>(cell);
    }

    static DateTime ToDate(ReadOnlySpan<char> cell) =>
        DateTime.TryParseExact(cell, "o", CultureInfo.InvariantCulture, DateTimeStyles.AdjustToUniversal, out var value) ? value : default;

    static T? ToNullable<T>(ReadOnlySpan<char> cell) where T : struct => cell.IsEmpty ? null : TypeConverterCache<T>.Convert(cell);

    /// <summary>An empty cell is an empty list, never a missing one.</summary>
    static T[] ToArray<T>(ReadOnlySpan<char> cell)
    {
        if (cell.IsEmpty) return [];
        var values = new T[cell.Count(',') + 1];
        int count = 0;
        foreach (var part in cell.Split(',')) values[count++] = TypeConverterCache<T>.Convert(cell[part]);
        return values;
    }

    static List<T> ToList<T>(ReadOnlySpan<char> cell) => [.. ToArray<T>(cell)];

    /// <summary>Items key:value split at commas, or at semicolons when the values are lists.</summary>
    static Dictionary<TKey, TValue> ToDictionary<TKey, TValue>(ReadOnlySpan<char> cell) where TKey : notnull
    {
        var values = new Dictionary<TKey, TValue>();
        if (cell.IsEmpty) return values;
        foreach (var item in cell.Split(typeof(TValue).IsArray ? ';' : ','))
        {
            var (key, value) = ToPair<TKey, TValue>(cell[item]);
            values.Add(key, value);
        }
        return values;
    }

    static (T1, T2) ToPair<T1, T2>(ReadOnlySpan<char> cell)
    {
        if (cell.IsEmpty) return default;
        Span<Range> parts = stackalloc Range[3];
        Split(cell, parts, 2);
        return (TypeConverterCache<T1>.Convert(cell[parts[0]]), TypeConverterCache<T2>.Convert(cell[parts[1]]));
    }

    static (T1, T2, T3) ToTriple<T1, T2, T3>(ReadOnlySpan<char> cell)
    {
        if (cell.IsEmpty) return default;
        Span<Range> parts = stackalloc Range[4];
        Split(cell, parts, 3);
        return (TypeConverterCache<T1>.Convert(cell[parts[0]]), TypeConverterCache<T2>.Convert(cell[parts[1]]), TypeConverterCache<T3>.Convert(cell[parts[2]]));
    }

    static Vector2 ToVector2(ReadOnlySpan<char> cell)
    {
        if (cell.IsEmpty) return default;
        var parts = ToArray<float>(cell);
        return parts.Length == 2 ? new Vector2(parts) : throw Fail<Vector2>(cell);
    }

    static Vector3 ToVector3(ReadOnlySpan<char> cell)
    {
        if (cell.IsEmpty) return default;
        var parts = ToArray<float>(cell);
        return parts.Length == 3 ? new Vector3(parts) : throw Fail<Vector3>(cell);
    }

    static ResourceRecord ToResource(ReadOnlySpan<char> cell)
    {
        if (cell.IsEmpty) return default;
        Span<Range> parts = stackalloc Range[5];
        int count = Split(cell, parts, 3);
        int level = count > 3 ? Part<int>(cell[parts[3]]) : 0;
        return new ResourceRecord(Part<ResourceType>(cell[parts[0]]), Part<int>(cell[parts[1]]), Part<int>(cell[parts[2]]), level);
    }

    static RatioValueInt ToRatioInt(ReadOnlySpan<char> cell)
    {
        if (cell.IsEmpty) return default;
        Span<Range> parts = stackalloc Range[3];
        Split(cell, parts, 2);
        return new RatioValueInt(Part<float>(cell[parts[0]]), Part<int>(cell[parts[1]]));
    }

    static RatioValueFloat ToRatioFloat(ReadOnlySpan<char> cell)
    {
        if (cell.IsEmpty) return default;
        Span<Range> parts = stackalloc Range[3];
        Split(cell, parts, 2);
        return new RatioValueFloat(Part<float>(cell[parts[0]]), Part<float>(cell[parts[1]]));
    }

    static TuningNodeData ToNodeData(ReadOnlySpan<char> cell)
    {
        if (cell.IsEmpty) return default;
        Span<Range> parts = stackalloc Range[3];
        Split(cell, parts, 2);
        return new TuningNodeData(Part<BuffType>(cell[parts[0]]), Part<float>(cell[parts[1]]));
    }

    static StatCollectionRecord ToStatCollection(ReadOnlySpan<char> cell)
    {
        Span<Range> parts = stackalloc Range[4];
        int count = cell.IsEmpty ? 0 : Split(cell, parts, 3);
        if (count == 0 || cell[parts[0]].IsEmpty) return new StatCollectionRecord(default, "", "", []);
        var values = count > 3 ? cell[parts[3]] : default;
        var buffValues = new float[count > 3 ? values.Count(':') + 1 : 0];
        int at = 0;
        if (count > 3)
            foreach (var part in values.Split(':')) buffValues[at++] = Part<float>(values[part]);
        return new StatCollectionRecord(Part<StatsAbilityEnum>(cell[parts[0]]), cell[parts[1]].ToString(), cell[parts[2]].ToString(), buffValues);
    }

    /// <summary>Cuts a cell into its parts, which colons separate; the last range takes all that is left.</summary>
    static int Split(ReadOnlySpan<char> cell, Span<Range> parts, int needed)
    {
        int count = cell.Split(parts, ':');
        return count >= needed ? count : throw new IndexOutOfRangeException($"'{cell}' has {count} parts and needs {needed}.");
    }

    /// <summary>A part of a record such as Coin:0:500: zero when it cannot be read, unless the table is being checked.</summary>
    static T Part<T>(ReadOnlySpan<char> part)
    {
        try
        {
            return TypeConverterCache<T>.Convert(part);
        }
        catch (ConversionException) when (TableCheck.Current is null)
        {
            return default!;
        }
    }

    static ConversionException Fail<T>(ReadOnlySpan<char> cell) => new(cell.ToString(), typeof(T));

    static Dictionary<string, int>.AlternateLookup<ReadOnlySpan<char>> MembersOf(Type type)
    {
        var (names, numbers) = (Enum.GetNames(type), (int[])Enum.GetValuesAsUnderlyingType(type));
        var byName = new Dictionary<string, int>(names.Length, StringComparer.Ordinal);
        for (int i = 0; i < names.Length; i++) byName.Add(names[i], numbers[i]);
        return byName.GetAlternateLookup<ReadOnlySpan<char>>();
    }

    /// <summary>As numbers: a dictionary with values of its own type would be compiled anew for each enum, while the player waits.</summary>
    static class EnumMembers<T> where T : struct, Enum
    {
        public static readonly Dictionary<string, int>.AlternateLookup<ReadOnlySpan<char>> ByName = MembersOf(typeof(T));
    }
}
