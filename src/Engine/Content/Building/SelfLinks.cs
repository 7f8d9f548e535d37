using System.Collections;
using Drellix.Engine.Content.Classes;
using Drellix.Engine.Content.Trees;

namespace Drellix.Engine.Content.Building;

/// <summary>
/// Empty links fill themselves: a setting takes the object of its own name below, a list takes all of that name, and a
/// usual partner is found on the same object, above or below.
/// </summary>
static class SelfLinks
{
    /// <param name="thing">A component or a record in its fields.</param>
    /// <param name="on">Where it stands.</param>
    /// <param name="fault">Gets what is wrong with the thing.</param>
    public static void Fill(object thing, ThingPlan plan, Transform on, Action<Spot, string> fault)
    {
        foreach (var setting in SettingSheet.Of(thing.GetType()).All)
        {
            if (plan.Values.ContainsKey(setting.Name)) continue;
            var shape = ValueShape.Of(setting.Type);
            if (shape.Key is null && shape.Item is { } item && CanLink(item)) FillList(thing, setting, shape, item, on);
            else if (CanLink(setting.Type) && setting.Get(thing) is null && (ByName(on, setting) ?? Partner(thing, setting.Type, on)) is { } found)
            {
                setting.Set(thing, found);
                if (Rivals(thing, setting.Type, found) is { } rivals)
                    fault(plan.Spot, $"{ClassRegistry.NameOf(plan.Type)}: {setting.Name} may be {rivals}; say which one.");
            }
        }
    }

    static bool CanLink(Type type) => ValueShape.Of(type).IsLink || (type.IsInterface && type.Namespace?.StartsWith("System") != true);

    static object? ByName(Transform on, Setting setting)
    {
        List<Transform> level = [on], next = [];
        while (level.Count > 0)
        {
            foreach (var at in level)
                foreach (var child in at.ChildList)
                {
                    if (child.Object.Name.Equals(setting.Name, StringComparison.OrdinalIgnoreCase) && Links.Fitting(setting.Type, child.Object) is { } found)
                        return found;
                    next.Add(child);
                }
            (level, next) = (next, level);
            next.Clear();
        }
        return null;
    }

    /// <summary>The names of all that fit as well as the one that was found; null when it is alone.</summary>
    static string? Rivals(object thing, Type type, object found)
    {
        if (found is not Component { Object: { } on }) return null;
        var fitting = on.Components.Where(each => each != thing && type.IsInstanceOfType(each)).ToArray();
        return fitting.Length < 2 ? null : string.Join(" or ", fitting.Select(static each => ClassRegistry.NameOf(each.GetType())));
    }

    static void FillList(object thing, Setting setting, ValueShape shape, Type item, Transform on)
    {
        if (setting.Get(thing) is ICollection { Count: > 0 }) return;
        var found = new List<object?>();
        Collect(on);
        if (found.Count == 0) return;
        setting.Set(thing, ListMaker.Make(shape, found));

        void Collect(Transform at)
        {
            foreach (var child in at.ChildList)
            {
                if (child.Object.Name.Equals(setting.Name, StringComparison.OrdinalIgnoreCase) && Links.Fitting(item, child.Object) is { } fitting)
                    found.Add(fitting);
                Collect(child);
            }
        }
    }

    static object? Partner(object thing, Type type, Transform on)
    {
        if (!SettingSheet.Of(type).IsPartner) return null;
        for (var at = on; at is not null; at = at.Parent)
            if (at.Object.Get(type) is { } found && found != thing) return found;
        return Below(on);

        object? Below(Transform at)
        {
            foreach (var child in at.ChildList)
                if ((child.Object.Get(type) ?? Below(child)) is { } found) return found;
            return null;
        }
    }
}
