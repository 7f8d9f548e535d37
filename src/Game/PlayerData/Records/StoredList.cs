namespace Drellix.Game.PlayerData.Records;

/// <summary>Mends the lists of stored and received records, in which anything may be missing.</summary>
static class StoredList
{
    /// <summary>Leaves out what is missing.</summary>
    public static List<T> Mend<T>(List<T>? list) where T : class
    {
        list ??= [];
        list.RemoveAll(static entry => entry is null);
        return list;
    }

    /// <summary>Leaves out what the tables of this game don't have.</summary>
    /// <returns>Whether they have all of it.</returns>
    public static bool KeepKnown<T>(List<T> list, Predicate<T> isKnown)
    {
        int unknown = list.RemoveAll(entry => !isKnown(entry));
        if (unknown > 0) Log.Warning($"{unknown} {typeof(T).Name} of the player's record are left out, since no table has them.");
        return unknown == 0;
    }

    /// <summary>A newer game may know more states. Here such a thing begins anew.</summary>
    public static T KnownOrFirst<T>(T state) where T : struct, Enum => Enum.IsDefined(state) ? state : default;

    /// <summary>Puts a new entry in the place of a missing one, where places count.</summary>
    public static List<T> Fill<T>(List<T>? list) where T : class, new()
    {
        list ??= [];
        for (int i = 0; i < list.Count; i++) list[i] ??= new();
        return list;
    }
}
