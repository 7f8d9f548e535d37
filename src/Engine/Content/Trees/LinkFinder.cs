/*
 * Resolves link paths such as "Door/Lamp" in a tree of object plans, giving the object or
 * component meant, or null with a fault. Find starts where a link was written: Outwards searches
 * below that place, then from parent to parent, and further path parts are searched below what was
 * just found. FindInside starts at a copy instead. Both rest on Nearest, which walks the tree
 * level by level, using Search for components and Take to refuse a second match on one level. A
 * failed search without a fault gets a message with a hint.
 */
using Drellix.Engine.Content.Classes;

namespace Drellix.Engine.Content.Trees;

/// <summary>Finds what "#Name" means: the nearest of that name, first below, then around, outwards.</summary>
static class LinkFinder
{
    /// <summary>An <see cref="ObjectPlan"/> or a <see cref="ThingPlan"/>; null with the reason when there is none or more than one.</summary>
    public static object? Find(Home home, string path, out string? fault)
    {
        fault = null;
        var parts = path.Split('/', StringSplitOptions.TrimEntries);
        object? found = parts[0] switch
        {
            "this" => home.At,
            "root" => home.Scope.Top,
            var name => Outwards(home, name, out fault),
        };
        for (int i = 1; i < parts.Length && found is not null; i++)
        {
            if (found is not ObjectPlan around)
            {
                fault = $"#{path}: {parts[i - 1]} is a component and holds nothing.";
                return null;
            }
            // The scope is null here, so once the first part has named a copy, later parts may
            // reach what other templates wrote inside it.
            found = Nearest(around, parts[i], null, withTop: false, out fault);
        }
        if (found is null) fault ??= WhyMissing(home, path, parts[0]);
        return found;
    }

    /// <summary>A link sees only what its own template wrote; into a copy leads a path that names the copy first.</summary>
    static string WhyMissing(Home home, string path, string name)
    {
        var missing = $"#{path} is not in this template.";
        if (home.Scope.Top is not { } top) return missing;
        if (Nearest(top, name, null, withTop: false, out _) is not { } hidden) return missing + Meant(top, name, home.Scope);
        // Climbs from the hidden match to the first object written in the link's own template,
        // which is the copy to name: a #Lamp hidden in the copy Door gives the advice #Door/Lamp.
        var copy = hidden is ThingPlan thing ? thing.Home.At : ((ObjectPlan)hidden).Parent;
        while (copy is not null && copy.WrittenIn != home.Scope) copy = copy.Parent;
        return copy is null || copy == top ? missing : $"#{path} stands in a copy: write #{copy.Name}/{path}.";
    }

    /// <summary>Inside a copy, for its changes.</summary>
    public static object? FindInside(ObjectPlan copy, string path, out string? fault)
    {
        var parts = path.Split('/', StringSplitOptions.TrimEntries);
        // Names written in the copied template itself win, even over a nearer one from a copy
        // nested in it; only then are all scopes searched.
        object? found = parts[0] is "this" or "root"
            ? copy
            : Nearest(copy, parts[0], copy.Inner, false, out fault) ?? Nearest(copy, parts[0], null, false, out fault);
        fault = null;
        for (int i = 1; i < parts.Length && found is ObjectPlan around; i++) found = Nearest(around, parts[i], null, false, out fault);
        if (found is null) fault ??= $"the copy holds no #{path}.{Meant(copy, parts[^1], null)}";
        return found;
    }

    /// <param name="scope">Only what is written there; null takes all.</param>
    static string Meant(ObjectPlan top, string name, Scope? scope)
    {
        return Spelling.Guess(name, NamesBelow(top));

        IEnumerable<string> NamesBelow(ObjectPlan plan)
        {
            foreach (var child in plan.Children)
            {
                // The scope holds back only the name. The child is still walked, since an object
                // of this scope may stand below one of another.
                if (child.Name.Length > 0 && (scope is null || child.WrittenIn == scope)) yield return child.Name;
                foreach (string inner in NamesBelow(child)) yield return inner;
            }
        }
    }

    static object? Outwards(Home home, string name, out string? fault)
    {
        fault = null;
        for (var at = home.At; at is not null; at = at.Parent)
        {
            // The object holding the link is not matched by its own name, while its parents are. A
            // double name ends the climb, so that no farther match hides the clash.
            if (Nearest(at, name, home.Scope, withTop: at != home.At, out fault) is { } found) return found;
            if (fault is not null || at == home.Scope.Top) return null;
        }
        return null;
    }

    /// <param name="scope">Only what is written there; null takes all.</param>
    static object? Nearest(ObjectPlan top, string name, Scope? scope, bool withTop, out string? fault)
    {
        fault = null;
        // One pass handles one distance from the top. Components count as near as their object;
        // children and objects in fields are one step further.
        List<ObjectPlan> level = [top], next = [];
        for (bool isTop = true; level.Count > 0; isTop = false)
        {
            object? found = null;
            foreach (var plan in level)
            {
                bool isNamed = (!isTop || withTop) && plan.Name == name && (scope is null || plan.WrittenIn == scope);
                if (isNamed && !Take(plan, ref found, name, out fault)) return null;
                foreach (var component in plan.Components)
                    if (!Search(component, name, scope, ref found, next, out fault)) return null;
                next.AddRange(plan.Children);
            }
            // The level must be finished before returning, or a second match equally near would go
            // unnoticed.
            if (found is not null) return found;
            (level, next) = (next, level);
            next.Clear();
        }
        return null;
    }

    /// <summary>Looks at a component and what stands in its fields; objects there wait for the next level.</summary>
    static bool Search(ThingPlan component, string name, Scope? scope, ref object? found, List<ObjectPlan> next, out string? fault)
    {
        fault = null;
        // A removed component cannot be matched, yet its fields are still searched.
        if (component.As == name && !component.IsRemoved && (scope is null || component.Home.Scope == scope) && !Take(component, ref found, name, out fault))
            return false;
        foreach (var value in component.Values.Values)
        {
            if (value is TextValue) continue;
            next.AddRange(value.Objects());
            foreach (var inner in value.Things())
                if (!Search(inner, name, scope, ref found, next, out fault)) return false;
        }
        return true;
    }

    /// <summary>
    /// Accepts the first match of a level and returns false on the second; callers then give null,
    /// and the fault tells a double name from a missing one.
    /// </summary>
    static bool Take(object match, ref object? found, string name, out string? fault)
    {
        fault = found is null ? null : $"two things are called {name} and equally near; give them different names or a path.";
        found = match;
        return fault is null;
    }
}
