namespace Drellix.Game.App.Composition;

public static class ContainerUtils
{
    /// <summary>Binds every concrete class of a kind under its own name. All exist from the start.</summary>
    public static void BindAllTypeDriveFrom<T>(this Container container)
    {
        foreach (var type in ReflectionUtils.GetAllDriveType<T>()) container.Bind(type).AtStart();
    }
}
