/*
 * Walks the whole plan, including objects held in fields, and reports each component whose "as"
 * equals an object name written in the same scope.
 */
namespace Drellix.Engine.Content.Trees;

/// <summary>Finds components whose "as" is also the name of an object: links to one of them would reach the other.</summary>
static class NameClashes
{
    public static void Report(ObjectPlan top, FaultList faults)
    {
        // Both collections are filled before any comparison, because the object may come after the
        // component in the walk.
        var named = new List<ThingPlan>();
        var objects = new HashSet<(Scope, string)>();
        Gather(top);
        foreach (var thing in named)
            if (objects.Contains((thing.Home.Scope, thing.As!)))
                faults.Add(thing.Spot, $"as=\"{thing.As}\" is also the name of an object; call one of them otherwise.");

        void Gather(ObjectPlan plan)
        {
            objects.Add((plan.WrittenIn, plan.Name));
            foreach (var component in plan.Components)
                foreach (var thing in component.WithInner())
                {
                    // A removed component cannot clash, but objects in its fields are still
                    // gathered.
                    if (thing is { As: not null, IsRemoved: false }) named.Add(thing);
                    foreach (var value in thing.Values.Values)
                        foreach (var held in value.Objects()) Gather(held);
                }
            foreach (var child in plan.Children) Gather(child);
        }
    }
}
