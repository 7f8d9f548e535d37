/*
 * Looks up a key and calls the factory only when it is missing; a stored null counts as found.
 */
namespace Drellix.Game.App.Util;

public static class DictionaryExtensions
{
    public static T GetOrAdd<TK, T>(this IDictionary<TK, T> dictionary, TK key, Func<T> valueFunc)
    {
        if (!dictionary.TryGetValue(key, out var value)) dictionary.Add(key, value = valueFunc());
        return value;
    }
}
