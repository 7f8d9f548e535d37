namespace Drellix.Game.App.Util;

public static class ComponentHelper
{
    /// <summary>From a collider to the unit it belongs to: the nearest one on active objects here and above, else the object's own.</summary>
    public static T? TryGetComponent<T>(this Component component) where T : class => component.Object.GetAbove<T>() ?? component.Get<T>();

    /// <summary>Whether the list holds this very object, not just an equal one.</summary>
    public static bool IsListContain<T>(this List<T> list, T item) where T : class
    {
        foreach (var each in list)
            if (ReferenceEquals(each, item)) return true;
        return false;
    }
}
