namespace Drellix.Game.App.Screens;

/// <summary>Windows that no change of the scene takes away.</summary>
public static class LastingWindows
{
    /// <summary>Seconds until a scene that follows may show it.</summary>
    const float Pause = 0.5f;

    /// <summary>Opens a window, and again whenever it has ended with its scene. One that is being left opens none.</summary>
    public static async Task KeepOpen<T>(this IScreenManager screens, Func<Task<T?>> open, Func<bool> isOver, CancellationToken life)
        where T : class, IScreenPresenter
    {
        while (!isOver())
        {
            var window = await open();
            if (window is null) await Delay.RealSeconds(Pause, life);
            else await Delay.Until(() => isOver() || screens.GetPresenterByType<T>() != window, token: life);
        }
    }
}
