/*
 * Copies a value that a setting holds, in a way picked by its type. Of looks the way up in a
 * static map, where Choose puts it on first use, and Copy then runs it. Containers hand their
 * items to TreeCopy.Value and records go through a SettingCopier. The ways are shared by all
 * callers, so they hold only facts about the type; what belongs to one run of copying travels in
 * the TreeCopy argument.
 */
using System.Collections.Concurrent;
using Drellix.Engine.Content.Classes;

namespace Drellix.Engine.Content.Building;

/// <summary>How a value that may hold references is copied, chosen once for each class.</summary>
abstract class ValueCopy
{
    static readonly ConcurrentDictionary<Type, ValueCopy> _ways = new();

    public static ValueCopy Of(Type type) => _ways.GetOrAdd(type, Choose);

    public abstract object Copy(object value, TreeCopy copy);

    /// <summary>
    /// Generic containers are matched by their exact definition, so a class derived from
    /// List&lt;&gt; gets past these tests and is judged by its shape in the last line.
    /// </summary>
    static ValueCopy Choose(Type type)
    {
        if (type == typeof(Calls)) return new CallsWay();
        if (type.IsArray) return Generic(typeof(ArrayWay<>), type.GetElementType()!);
        if (type.IsGenericType)
        {
            var general = type.GetGenericTypeDefinition();
            if (general == typeof(List<>)) return Generic(typeof(ListWay<>), type.GetGenericArguments());
            if (general == typeof(HashSet<>)) return Generic(typeof(SetWay<>), type.GetGenericArguments());
            if (general == typeof(Dictionary<,>)) return Generic(typeof(MapWay<,>), type.GetGenericArguments());
        }
        return ValueShape.Of(type).IsRecord ? new RecordWay(SettingCopier.Of(type), type.IsValueType) : new SameWay();
    }

    /// <summary>
    /// Closes an open way over the item types: Dictionary&lt;string, int&gt; leads to
    /// MapWay&lt;string, int&gt;.
    /// </summary>
    static ValueCopy Generic(Type way, params Type[] of) => (ValueCopy)Activator.CreateInstance(way.MakeGenericType(of))!;

    sealed class SameWay : ValueCopy
    {
        public override object Copy(object value, TreeCopy copy) => value;
    }

    sealed class CallsWay : ValueCopy
    {
        /// <summary>
        /// Aim builds new Calls from the wired operations only, so listeners that code added to the
        /// source are not in the copy.
        /// </summary>
        public override object Copy(object value, TreeCopy copy) => ((Calls)value).Aim(copy.Link);
    }

    sealed class RecordWay(SettingCopier settings, bool isStruct) : ValueCopy
    {
        public override object Copy(object value, TreeCopy copy)
        {
            if (copy.IsShared(value)) return value;
            // A class instance met twice gives the same copy twice. Structs have no identity, so
            // they are neither looked up nor noted.
            if (!isStruct && copy.Find(value) is { } done) return done;
            var made = settings.Make();
            // Must come before the settings are copied: a setting that leads back to this record
            // then finds the unfinished copy instead of starting another without end.
            if (!isStruct) copy.Note(value, made);
            settings.Copy(value, made, copy);
            // Runs last, because OnFilled may rely on every setting being in place.
            if (made is IFilled filled) Guard.Run(filled, static each => each.OnFilled());
            return made;
        }
    }

    sealed class ArrayWay<T> : ValueCopy
    {
        readonly bool _isPlain = ValueShape.Of(typeof(T)).IsPlain;

        public override object Copy(object value, TreeCopy copy)
        {
            // Clone copies only the slots. That is enough for plain items; others still point at
            // the source's objects until the loop replaces them.
            var made = (T[])((T[])value).Clone();
            if (_isPlain) return made;
            for (int i = 0; i < made.Length; i++) made[i] = (T)copy.Value(made[i])!;
            return made;
        }
    }

    sealed class ListWay<T> : ValueCopy
    {
        readonly bool _isPlain = ValueShape.Of(typeof(T)).IsPlain;

        public override object Copy(object value, TreeCopy copy)
        {
            var made = new List<T>((List<T>)value);
            if (_isPlain) return made;
            for (int i = 0; i < made.Count; i++) made[i] = (T)copy.Value(made[i])!;
            return made;
        }
    }

    sealed class SetWay<T> : ValueCopy
    {
        public override object Copy(object value, TreeCopy copy) => new HashSet<T>(((HashSet<T>)value).Select(item => (T)copy.Value(item)!));
    }

    sealed class MapWay<TKey, T> : ValueCopy where TKey : notnull
    {
        public override object Copy(object value, TreeCopy copy)
        {
            var from = (Dictionary<TKey, T>)value;
            // Takes over the comparer, so a map that ignores case still does.
            var made = new Dictionary<TKey, T>(from.Count, from.Comparer);
            // Keys are copied too and hashed anew; Add throws if two copied keys turn out equal.
            foreach (var (key, item) in from) made.Add((TKey)copy.Value(key)!, (T)copy.Value(item)!);
            return made;
        }
    }
}
