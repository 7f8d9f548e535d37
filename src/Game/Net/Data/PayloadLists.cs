namespace Drellix.Game.Net.Data;

/// <summary>Lists go over element by element, in their order; what is missing in one stays missing.</summary>
static class PayloadLists
{
    /// <summary>An absent list gives an empty one.</summary>
    public static List<TTo> Each<TFrom, TTo>(this List<TFrom>? list, Func<TFrom, TTo> convert) => list.EachIfAny(convert) ?? [];

    /// <summary>An absent list stays absent.</summary>
    public static List<TTo>? EachIfAny<TFrom, TTo>(this List<TFrom>? list, Func<TFrom, TTo> convert) =>
        list?.ConvertAll(element => element is null ? default! : convert(element));

    [return: NotNullIfNotNull(nameof(list))]
    public static List<int>? Copy(this List<int>? list) => list is null ? null : [.. list];

    [return: NotNullIfNotNull(nameof(map))]
    public static Dictionary<int, int>? Copy(this Dictionary<int, int>? map) => map is null ? null : new(map);
}
