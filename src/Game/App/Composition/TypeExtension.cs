namespace Drellix.Game.App.Composition;

public static class TypeExtension
{
    /// <summary>True for a class that derives from a generic class, whatever its arguments.</summary>
    /// <param name="baseType">Without arguments, such as typeof(List&lt;&gt;).</param>
    public static bool IsSubclassOfRawGeneric(this Type? toCheck, Type baseType)
    {
        for (; toCheck is not null && toCheck != typeof(object); toCheck = toCheck.BaseType)
            if ((toCheck.IsGenericType ? toCheck.GetGenericTypeDefinition() : toCheck) == baseType) return true;
        return false;
    }

    /// <summary>The attribute of an object's class, or none.</summary>
    public static T? GetCustomAttribute<T>(this object instance) where T : Attribute =>
        (T?)Attribute.GetCustomAttribute(instance.GetType(), typeof(T));
}
