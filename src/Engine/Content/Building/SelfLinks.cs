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
    public static void Fill(Component component, ThingPlan plan)
    {
        foreach (var setting in SettingSheet.Of(component.GetType()).All)
        {
            if (plan.Values.ContainsKey(setting.Name)) continue;
            var shape = ValueShape.Of(setting.Type);
            if (shape.Key is null && shape.Item is { } item && CanLink(item)) FillList(component, setting, shape, item);
            else if (CanLink(setting.Type) && setting.Get(component) is null && (ByName(component, setting) ?? Partner(component, setting.Type)) is { } found) setting.Set(component, found);
        }
    }

    static bool CanLink(Type type) => ValueShape.Of(type).IsLink || (type.IsInterface && type.Namespace?.StartsWith("System") != true);

    static object? ByName(Component component, Setting setting)
    {
        List<Transform> level = [component.Transform], next = [];
        while (level.Count > 0)
        {
            foreach (var at in level)
                foreach (var child in at.ChildList)
                {
                    if (child.Object.Name.Equals(setting.Name, StringComparison.OrdinalIgnoreCase) && Links.Fitting(setting.Type, child.Object) is { } found) return found;
                    next.Add(child);
                }
            (level, next) = (next, level);
            next.Clear();
        }
        return null;
    }

    static void FillList(Component component, Setting setting, ValueShape shape, Type item)
    {
        if (setting.Get(component) is ICollection { Count: > 0 }) return;
        var found = new List<object>();
        Collect(component.Transform);
        if (found.Count == 0) return;
        if (shape.Type.IsArray)
        {
            var array = Array.CreateInstance(item, found.Count);
            for (int i = 0; i < found.Count; i++) array.SetValue(found[i], i);
            setting.Set(component, array);
            return;
        }
        var list = (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(item))!;
        foreach (var each in found) list.Add(each);
        if (setting.Type.IsInstanceOfType(list)) setting.Set(component, list);

        void Collect(Transform at)
        {
            foreach (var child in at.ChildList)
            {
                if (child.Object.Name.Equals(setting.Name, StringComparison.OrdinalIgnoreCase) && Links.Fitting(item, child.Object) is { } fitting) found.Add(fitting);
                Collect(child);
            }
        }
    }

    static object? Partner(Component component, Type type)
    {
        if (!type.IsDefined(typeof(PartnerAttribute), true)) return null;
        for (var at = component.Transform; at is not null; at = at.Parent)
            if (at.Object.Get(type) is { } found && found != component) return found;
        return Below(component.Transform);

        object? Below(Transform at)
        {
            foreach (var child in at.ChildList)
                if ((child.Object.Get(type) ?? Below(child)) is { } found) return found;
            return null;
        }
    }
}
