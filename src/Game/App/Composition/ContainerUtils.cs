namespace Drellix.Game.App.Composition;

public static class ContainerUtils
{
    /// <summary>Binds every concrete class of a kind under its own name. All exist from the start.</summary>
    public static void BindAllTypeDriveFrom<T>(this Container container)
    {
        foreach (var type in ReflectionUtils.GetAllDriveType<T>()) container.Bind(type).AtStart();
    }

    /// <summary>Binds the presenter of a view that stands in the scene from the start, and tells the screen manager of it.</summary>
    public static void InitScreenManually<T>(this Container container) where T : class, IScreenPresenter =>
        container.Bind<T>().AtStart().WhenMade(made => container.Signals.Fire(new ManualInitScreenSignal { ScreenPresenter = (T)made }));
}
