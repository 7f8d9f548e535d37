namespace Drellix.Game.App.Screens;

/// <summary>
/// Opens and closes screens by the type of their presenter. Each type has one presenter and one view a scene; they are kept
/// when they close. Opening may wait for a view that is not loaded yet; nobody needs to wait for it. What cannot open is
/// skipped with a line in the log, and its task gives null.
/// </summary>
public interface IScreenManager
{
    /// <summary>The presenter with its view, without opening it.</summary>
    Task<T?> GetScreen<T>() where T : class, IScreenPresenter;

    Task<T?> GetScreen<T>(Type type) where T : class, IScreenPresenter;

    /// <summary>Makes a screen that the player may open soon, most of it on another thread.</summary>
    Task PrepareScreen<T>() where T : class, IScreenPresenter;

    /// <summary>Loads only what the view is made from. The screen then opens within the frame in which it is asked for.</summary>
    Task LoadTemplate(Type type);

    Task<T?> OpenScreen<T>() where T : class, IScreenPresenter;

    Task<T?> OpenScreen<T>(Type type) where T : class, IScreenPresenter;

    Task<TPresenter?> OpenScreen<TPresenter, TModel>(TModel model) where TPresenter : class, IScreenPresenter;

    Task<TPresenter?> OpenScreen<TPresenter>(Type type, object? model) where TPresenter : class, IScreenPresenter;

    /// <summary>Closes what lies on top.</summary>
    void CloseCurrentScreen();

    void CloseScreen<T>() where T : class, IScreenPresenter;

    void CloseAllScreen();

    /// <summary>Forgets all screens of a scene that is going to end.</summary>
    void CleanUpAllScreen();

    /// <summary>Parent of the open views.</summary>
    Transform CurrentRootScreen { get; set; }

    /// <summary>Parent of the closed views.</summary>
    Transform CurrentHiddenRoot { get; set; }

    /// <summary>The scene's container, from which presenters take their services.</summary>
    Container Instantiator { get; set; }

    T? GetPresenterByType<T>() where T : class, IScreenPresenter;

    IScreenPresenter? GetPresenterByType(Type type);

    bool IsExistPresenter<T>() where T : class, IScreenPresenter;

    bool IsExistPresenter(Type type);

    bool PresenterIsShowing<T>() where T : class, IScreenPresenter;

    bool PresenterIsShowing(Type type);

    /// <summary>The one that was shown last.</summary>
    IScreenPresenter? CurrentScreen { get; }

    /// <summary>How many lie over each other, covered ones included.</summary>
    int GetNumberOfScreenCurrentlyActive { get; }

    /// <summary>What lies directly below a screen.</summary>
    IScreenPresenter? GetPreviousScreenOf(IScreenPresenter screen);
}
