namespace Drellix.Engine.Scenes;

public static class Life
{
    /// <summary>False for null and for objects and components that were destroyed, also behind an interface.</summary>
    public static bool IsAlive([NotNullWhen(true)] this object? thing) => thing switch
    {
        null => false,
        Component component => !component.IsGone,
        SceneObject scene => !scene.IsGone,
        Transform transform => !transform.Object.IsGone,
        _ => true,
    };

    /// <summary>The thing itself while it lives, else null, so that <c>?.</c> and <c>??</c> can be used.</summary>
    public static T? Alive<T>(this T? thing) where T : class => thing.IsAlive() ? thing : null;
}
