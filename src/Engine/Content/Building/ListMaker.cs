/*
 * Builds collections whose element type is known only at run time. Make keeps one maker for each
 * collection type, so reflection is needed to create the maker but not for later lists.
 */
using System.Collections.Concurrent;
using Drellix.Engine.Content.Classes;

namespace Drellix.Engine.Content.Building;

/// <summary>Makes the list, array or set that a setting wants.</summary>
abstract class ListMaker
{
    static readonly ConcurrentDictionary<Type, ListMaker> _makers = new();

    public static object Make(ValueShape shape, List<object?> items) =>
        _makers.GetOrAdd(shape.Type, static (_, shape) => (ListMaker)Activator.CreateInstance(typeof(Of<>).MakeGenericType(shape.Item!), shape.Type)!, shape)
            .Make(items);

    protected abstract object Make(List<object?> items);

    sealed class Of<T>(Type wanted) : ListMaker
    {
        protected override object Make(List<object?> items)
        {
            var array = new T[items.Count];
            for (int i = 0; i < array.Length; i++) array[i] = (T)items[i]!;
            if (wanted.IsArray) return array;
            // A set drops duplicates; whatever is neither an array nor a HashSet<T> gets a
            // List<T>, which also suits interfaces such as IReadOnlyList<T>.
            return wanted == typeof(HashSet<T>) ? new HashSet<T>(array) : new List<T>(array);
        }
    }
}
