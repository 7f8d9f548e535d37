namespace Drellix.Engine.Content.Building;

static class Links
{
    /// <summary>What a setting of a type takes from an object or component that it names: that itself or the fitting component.</summary>
    public static object? Fitting(Type type, object found)
    {
        if (type.IsInstanceOfType(found) && type != typeof(object)) return found;
        if (type == typeof(object)) return found;
        var on = found as SceneObject ?? ((Component)found).Object;
        if (type == typeof(SceneObject)) return on;
        if (typeof(Transform).IsAssignableFrom(type)) return type.IsInstanceOfType(on.Transform) ? on.Transform : null;
        return on.Get(type);
    }
}
