/*
 * Brings presenters and their views together and keeps the stack of what is open. A request goes
 * through Open to Obtain, which takes the presenter from the pool or has Make build it and load
 * its view; the presenter then opens itself and fires ScreenShowSignal, and Show puts it on top of
 * the stack. ScreenHideSignal leads to OnClosed, which takes it out and brings back the one below.
 * The two roots and the Instantiator must be set before screens are asked for. A scene change
 * empties the pool and the stack and swaps the dictionary of pending loads, by which running tasks
 * notice that their scene is over.
 */
using System.Reflection;

namespace Drellix.Game.App.Screens;

/// <summary>
/// The screens and popups of the present scene, in the order in which they lie over each other. A screen hides what lies
/// below it, a popup only covers it; when the top one closes, the next one opens again. Presenters do the opening and closing,
/// the manager follows their signals.
/// </summary>
public sealed class ScreenManager : Component, IScreenManager
{
    /// <summary>
    /// One object serves all announcements, so a handler that keeps it will see isSuccess change
    /// later.
    /// </summary>
    readonly LoadAddressableSignal _signal = new() { type = TypeLoading.Popup };

    /// <summary>
    /// From bottom to top, the last being the top one. Hidden screens stay listed, closed ones do
    /// not, and Show keeps a presenter from being listed twice.
    /// </summary>
    readonly List<IScreenPresenter> _activeScreens = [];
    readonly Dictionary<Type, IScreenPresenter> _screenPool = [];

    /// <summary>Presenters whose views are on their way; another scene begins another list.</summary>
    Dictionary<Type, Task<IScreenPresenter>> _awaited = [];
    /// <summary>
    /// The previous one is what was current before the latest Show, not necessarily the neighbour
    /// below; GetPreviousScreenOf tells that.
    /// </summary>
    IScreenPresenter? _currentActiveScreen, _previousActiveScreen;
    SignalBus _signalBus = null!;
    bool _escapable;

    /// <summary>
    /// Parent of the views in sight. Once it is no longer alive, IsStill is false and pending
    /// screens are given up.
    /// </summary>
    public Transform CurrentRootScreen { get; set; } = null!;

    public Transform CurrentHiddenRoot { get; set; } = null!;

    public Container Instantiator { get; set; } = null!;

    public IScreenPresenter? CurrentScreen => _currentActiveScreen;

    public int GetNumberOfScreenCurrentlyActive => _activeScreens.Count;

    [Inject]
    void Init(SignalBus signalBus)
    {
        _signalBus = signalBus;
        _escapable = true;
        signalBus.Subscribe<StartLoadingNewSceneSignal>(LeaveScene);
        signalBus.Subscribe<ScreenShowSignal>(OnShown);
        signalBus.Subscribe<ScreenHideSignal>(OnClosed);
        signalBus.Subscribe<ManualInitScreenSignal>(OnMade);
        signalBus.Subscribe<ScreenSelfDestroyedSignal>(OnViewDestroyed);
        signalBus.Subscribe<PopupBlurBgShowedSignal>(OnBlurShown);
        signalBus.Subscribe<ForceScreenEscapableSignal>(OnForceEscapable);
        World.Input.Back += OnBack;
    }

    /// <summary>
    /// Makes the screen if need be but does not open it. Unlike with OpenScreen, a failure while
    /// making it reaches the caller.
    /// </summary>
    public Task<T?> GetScreen<T>() where T : class, IScreenPresenter => GetScreen<T>(typeof(T));

    public async Task<T?> GetScreen<T>(Type type) where T : class, IScreenPresenter => await Obtain(type) as T;

    /// <summary>
    /// Gets a screen ready before anyone opens it: loads it, lets it rehearse if it can, and puts
    /// it under the hidden root. A screen already in the pool is left alone.
    /// </summary>
    public async Task PrepareScreen<T>() where T : class, IScreenPresenter
    {
        if (_screenPool.ContainsKey(typeof(T))) return;
        // Taken before the first await: CleanUpAllScreen puts another dictionary in its place, so
        // comparing references later shows a change of scene.
        var scene = _awaited;
        string path = InfoOf(typeof(T)).ScreenAssetPath;
        await World.Content.Rehearse(path, LifeToken);
        // Whoever has left the scene meanwhile needs it no more.
        if (!IsStill(scene)) return;
        var screen = await Obtain(typeof(T));
        if (!IsWaiting() || CurrentRootScreen.Find(path)?.Object.Get<IScreenView>() is not { } view) return;
        if (screen is IRehearsing actor)
        {
            if (!await Rehearse(actor, view, IsWaiting)) return;
            // Ends what the rehearsal may have subscribed, since opening binds the screen afresh.
            screen.Dispose();
        }
        // Closes the view directly: the presenter still has the status Closed, so its own
        // CloseView would return without doing anything.
        view.Close();
        screen.SetViewParent(CurrentHiddenRoot);

        // The player may open it at any moment.
        bool IsWaiting() => IsStill(scene) && screen.ScreenStatus == ScreenStatus.Closed;
    }

    /// <summary>
    /// Makes neither presenter nor view; a later opening still goes through Obtain.
    /// </summary>
    public async Task LoadTemplate(Type type) => await LoadTemplate(InfoOf(type));

    /// <summary>Fills a screen out of sight, a step a frame.</summary>
    /// <returns>False when somebody needed it, or nobody any more, before it was done.</returns>
    static async Task<bool> Rehearse(IRehearsing actor, IScreenView view, Func<bool> isWaiting)
    {
        await Delay.NextFrame();
        // Asked again after each wait, because a step must not run on a screen that has been
        // opened in between.
        if (!isWaiting()) return false;
        view.StepAside();
        actor.Rehearse();
        foreach (var step in actor.Rest)
        {
            await Delay.NextFrame();
            if (!isWaiting()) return false;
            step();
        }
        await Delay.Frames(actor.Frames);
        return isWaiting();
    }

    public Task<T?> OpenScreen<T>() where T : class, IScreenPresenter => OpenScreen<T>(typeof(T));

    public Task<T?> OpenScreen<T>(Type type) where T : class, IScreenPresenter => Open<T>(type, static presenter => presenter.OpenView());

    /// <summary>
    /// A presenter that does not take this type of model is opened without it, and no error is
    /// logged.
    /// </summary>
    public Task<TPresenter?> OpenScreen<TPresenter, TModel>(TModel model) where TPresenter : class, IScreenPresenter =>
        Open<TPresenter>(typeof(TPresenter), presenter =>
        {
            if (presenter is IScreenPresenter<TModel> withModel) withModel.OpenView(model);
            else presenter.OpenView();
        });

    public Task<TPresenter?> OpenScreen<TPresenter>(Type type, object? model) where TPresenter : class, IScreenPresenter =>
        Open<TPresenter>(type, presenter =>
        {
            // The base presenters with a model ignore null or a model of another type here, and so
            // open with the one they had.
            presenter.SetModel(model);
            presenter.OpenView();
        });

    public void CloseCurrentScreen()
    {
        // The list is left to OnClosed: if the screen were removed here, it would no longer count
        // as the top one there, and the one below would not open again.
        if (_activeScreens.Count > 0) _activeScreens[^1].CloseView();
    }

    public void CloseScreen<T>() where T : class, IScreenPresenter => GetPresenterByType(typeof(T))?.CloseView();

    public void CloseAllScreen()
    {
        // The list is emptied before anything closes. Otherwise, with A, B and C open, closing C
        // would make OnClosed open B again. The presenters stay in the pool.
        var screens = _activeScreens.ToArray();
        _activeScreens.Clear();
        foreach (var screen in screens) screen.CloseView();
        _currentActiveScreen = _previousActiveScreen = null;
    }

    public void CleanUpAllScreen()
    {
        _activeScreens.Clear();
        _currentActiveScreen = _previousActiveScreen = null;
        // Presenters are released without being closed, so no ScreenHideSignal reopens anything.
        // The call goes through the interface, where the base presenter passes over one that has
        // no view yet.
        foreach (var presenter in _screenPool.Values) Guard.Run(presenter, static each => each.Dispose());
        _screenPool.Clear();
        // A new dictionary instead of Clear, as tasks still running compare theirs with this one
        // to learn that they are too late.
        _awaited = [];
    }

    public T? GetPresenterByType<T>() where T : class, IScreenPresenter => GetPresenterByType(typeof(T)) as T;

    public IScreenPresenter? GetPresenterByType(Type type) => _screenPool.GetValueOrDefault(type);

    public bool IsExistPresenter<T>() where T : class, IScreenPresenter => IsExistPresenter(typeof(T));

    public bool IsExistPresenter(Type type) => _screenPool.ContainsKey(type);

    public bool PresenterIsShowing<T>() where T : class, IScreenPresenter => PresenterIsShowing(typeof(T));

    /// <summary>
    /// A covered screen with the status Hide does not count as showing, though it is still in the
    /// stack.
    /// </summary>
    public bool PresenterIsShowing(Type type) => GetPresenterByType(type) is { ScreenStatus: ScreenStatus.Opened };

    public IScreenPresenter? GetPreviousScreenOf(IScreenPresenter screen)
    {
        int at = _activeScreens.IndexOf(screen);
        // Both the bottom screen (0) and one that is not listed (-1) give null. In A, B, C, asking
        // for B finds index 1 and gives A.
        return at > 0 ? _activeScreens[at - 1] : null;
    }

    /// <summary>
    /// The common path of all OpenScreen methods. Callers must expect null: a scene that ended
    /// meanwhile gives it silently, other failures are logged first.
    /// </summary>
    async Task<T?> Open<T>(Type type, Action<IScreenPresenter> open) where T : class, IScreenPresenter
    {
        try
        {
            if (await Obtain(type) is T presenter)
            {
                open(presenter);
                presenter.FirstLook();
                return presenter;
            }
            Log.Error($"The {typeof(T).Name} screen does not exist");
        }
        catch (OperationCanceledException)
        {
        }
        catch (Exception error)
        {
            Log.Error(error, this);
        }
        return null;
    }

    /// <summary>At once when it is there; everyone who asks while its view is loaded gets the same one.</summary>
    Task<IScreenPresenter> Obtain(Type type)
    {
        if (_screenPool.TryGetValue(type, out var known)) return Task.FromResult(known);
        if (_awaited.TryGetValue(type, out var awaited)) return awaited;
        var made = Make(type);
        // A task that finished at once has already run its own removal in Make. Adding it now
        // would leave it here for good, and a failed one would be handed to everyone who asks
        // later.
        if (!made.IsCompleted) _awaited.Add(type, made);
        return made;
    }

    async Task<IScreenPresenter> Make(Type type)
    {
        // Kept so that the finally block removes the entry from the dictionary it was added to,
        // and not a newer one for the same type in the next scene.
        var awaited = _awaited;
        try
        {
            var presenter = (IScreenPresenter)Instantiator.Create(type);
            var info = InfoOf(presenter.GetType());
            var template = await LoadTemplate(info);
            // Checked after the wait and before the view is made, so that no view is put under a
            // root that is gone or belongs to another scene.
            if (!IsStill(awaited)) throw new OperationCanceledException($"The scene has ended before {type.Name} was there.");
            var view = World.Content.Make(template, CurrentRootScreen, info.InjectIntoView ? Instantiator : null);
            Join(presenter, view);
            _screenPool.TryAdd(type, presenter);
            return presenter;
        }
        finally
        {
            awaited.Remove(type);
        }
    }

    /// <summary>
    /// The scene in which these screens were asked for. One on its way out still asks for some after its own have been forgotten; the next one may have
    /// no place for any.
    /// </summary>
    bool IsStill(Dictionary<Type, Task<IScreenPresenter>> scene) => scene == _awaited && CurrentRootScreen.IsAlive();

    async Task<SceneObject> LoadTemplate(ScreenInfoAttribute info)
    {
        if (!info.LoadByAddressable)
            return await GameAssets.LoadResourceAssetAsync<SceneObject>(info.ScreenAssetPath)
                ?? throw new KeyNotFoundException($"There is no view \"{info.ScreenAssetPath}\".");
        // Only this branch announces loading, and only if the attribute asks for it. The finally
        // block sends the second announcement after a failed load too, so whoever waits for the
        // end hears of it.
        Announce(isLoaded: false);
        try
        {
            return await GameAssets.LoadAssetAsync<SceneObject>(info.ScreenAssetPath).Task;
        }
        finally
        {
            Announce(isLoaded: true);
        }

        void Announce(bool isLoaded)
        {
            if (!info.ShowLoading) return;
            _signal.isSuccess = isLoaded;
            _signalBus.Fire(_signal);
        }
    }

    /// <summary>Its screens stay in sight until the next scene is there. Whoever has paid for that must not tap himself elsewhere.</summary>
    void LeaveScene()
    {
        if (CurrentRootScreen is UIRect root) root.Hits = false;
        CleanUpAllScreen();
    }

    void OnShown(ScreenShowSignal signal) => Show(signal.ScreenPresenter);

    void Show(IScreenPresenter screen)
    {
        World.Input.TurnPage();
        _previousActiveScreen = _currentActiveScreen;
        _currentActiveScreen = screen;
        // Comes before the sibling index is set, because a closed view lies under the hidden root
        // and the index counts the children of this one.
        screen.SetViewParent(CurrentRootScreen);
        // Its view may have been there before those of others.
        if (_activeScreens.Count > 0 && _activeScreens[^1] != screen) screen.ViewSiblingIndex = CurrentRootScreen.ChildCount;
        // Moves a listed screen to the top without doubling it: showing A in A, B, C gives B, C,
        // A.
        _activeScreens.Remove(screen);
        _activeScreens.Add(screen);
        if (_previousActiveScreen is not { } previous || previous == screen) return;
        if (screen.IsClosePrevious)
        {
            // This runs OnClosed before it returns. The new screen is already last in the list by
            // now, so the closing one is not the top and nothing below is reopened.
            previous.CloseView();
            _previousActiveScreen = null;
            return;
        }
        previous.OnOverlap();
        // Under a popup the previous one stays in view; if that is a popup itself, OnBlurShown
        // hides it later.
        if (!screen.IsPopup) previous.HideView();
    }

    void OnClosed(ScreenHideSignal signal)
    {
        World.Input.TurnPage();
        var screen = signal.ScreenPresenter;
        // Must be read before the removal. Closing a screen further down leaves the top one as it
        // is, and a ComingPresenter, which is never listed, reopens nothing.
        bool wasTop = _activeScreens.Count > 0 && _activeScreens[^1] == screen;
        _activeScreens.Remove(screen);
        if (wasTop && _activeScreens.Count > 0)
        {
            var next = _activeScreens[^1];
            next.OnFocus();
            // A screen that was only covered by a popup is still Opened, and its OpenView would
            // return without firing ScreenShowSignal, so Show is called directly. A hidden one
            // fires the signal and gets to Show that way.
            if (next.ScreenStatus == ScreenStatus.Opened) Show(next);
            else next.OpenView();
        }
        screen.SetViewParent(CurrentHiddenRoot);
    }

    /// <summary>A popup below another one stays until the blurred ground between them can take its picture.</summary>
    void OnBlurShown()
    {
        // An ordinary screen below a popup is not hidden here. Both fields hold the same presenter
        // when one was shown twice in a row.
        if (_previousActiveScreen is not { IsPopup: true } previous || previous == _currentActiveScreen) return;
        if (previous.ScreenStatus != ScreenStatus.Hide) previous.HideView();
    }

    void OnMade(ManualInitScreenSignal signal)
    {
        var presenter = signal.ScreenPresenter;
        if (!_screenPool.TryAdd(presenter.GetType(), presenter)) return;
        string path = InfoOf(presenter.GetType()).ScreenAssetPath;
        // Nothing is loaded for such a screen: its view is looked up under the root by the asset
        // path, so the node must be found by that path.
        if (CurrentRootScreen.Find(path) is { } view) Join(presenter, view.Object);
        else Log.Error($"The {path} object may be not instantiated in the RootUICanvas!!!");
    }

    void OnViewDestroyed(ScreenSelfDestroyedSignal signal)
    {
        var screen = signal.ScreenPresenter;
        if (_previousActiveScreen == screen) _previousActiveScreen = null;
        // The view of an old scene may end when the new scene has its own presenter of this type.
        if (GetPresenterByType(screen.GetType()) == screen) _screenPool.Remove(screen.GetType());
        // Unlike OnClosed, this opens nothing below the screen that is gone.
        _activeScreens.Remove(screen);
    }

    void OnForceEscapable(ForceScreenEscapableSignal signal) => _escapable = signal.Escapable;

    void OnBack()
    {
        if (!_escapable || _activeScreens.Count == 0) return;
        var top = _activeScreens[^1];
        // Asked even when this is the last screen; false uses up the key press.
        if (!top.EscapeAction()) return;
        // The back key does not close the last screen. In the home scene it opens the exit popup
        // instead, which makes two, so the next press can close that popup.
        if (_activeScreens.Count > 1) top.CloseView();
        else if (World.Scenes.Active.Name == SceneNames.Home) OpenScreen<UIPopupExitPresenter>();
    }

    static void Join(IScreenPresenter presenter, SceneObject viewObject)
    {
        var view = viewObject.Get<IScreenView>() ?? throw new InvalidOperationException($"\"{viewObject.Name}\" has no view component.");
        presenter.SetView(view);
        // With the base presenters, SetView has already run OnViewReady if the view was ready, so
        // that method cannot count on the view knowing its presenter.
        view.SetPresenter(presenter);
    }

    /// <summary>
    /// Every presenter class that gets a view here needs a ScreenInfoAttribute; without one, Open
    /// logs the exception and returns null.
    /// </summary>
    static ScreenInfoAttribute InfoOf(Type presenter) =>
        presenter.GetCustomAttribute<ScreenInfoAttribute>() ?? throw new InvalidOperationException($"{presenter.Name} names no view.");
}
