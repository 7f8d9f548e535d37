namespace Drellix.Game.UI.Tutorials;

/// <summary>
/// Decides whether a tutorial may begin, one at a time, and writes down which are done. Its node lies over the scene's screens and
/// holds the panels of the tutorials. It hears of them by <see cref="TutorialStartSignal"/> and <see cref="TutorialCompleteSignal"/>.
/// </summary>
public sealed class CanvasTutorials : UglyHumbleSingleton<CanvasTutorials>
{
    public const string NPC_HEHEY = "NPC_he_hey", NPC_SURPRISE = "NPC_surprise";

    const string PanelPrefix = "PanelTutorial";
    const int None = -1;

    /// <summary>How dark the panels make the scene: not at all, behind a dialog, around a control.</summary>
    public static readonly Colour NO_HOVER = Colour.Clear, LIGHTDARK_HOVER = Colour.Black.WithAlpha(0.3f), DARK_HOVER = Colour.Black.WithAlpha(0.7f);

    [Setting("Shown while a tutorial stops the game.")] SceneObject _tutorialBackground;
    [Setting("The tutorials that stand in the scene.")] List<TutorialStep> _stepPanels = [];
    [Inject] readonly Container _container;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly TimeWrapper _time;

    /// <summary>Another scene is on its way, and the screens of this one are gone before it.</summary>
    bool _isSceneOver;

    /// <summary>Whether a tutorial has the player for itself. Scenes without tutorials have no instance.</summary>
    public static bool IsBusy => Instance is { IsPerformingTutorial: true };

    public bool IsPerformingTutorial => PerformingTutorial >= 0;

    /// <summary>-1 when none runs.</summary>
    public int PerformingTutorial { get; private set; } = None;

    /// <summary>One has run since the scene began, perhaps to its end.</summary>
    public bool HasTaught { get; private set; }

    /// <summary>It hears requests from now on.</summary>
    public bool IsReadyToCheck { get; private set; }

    /// <summary>Requests reach it before the panels, which begin only what it has accepted.</summary>
    protected override void OnStarted()
    {
        _signalBus.Subscribe<TutorialStartSignal>(OnStartRequest);
        _signalBus.Subscribe<TutorialCompleteSignal>(OnComplete);
        Listen<StartLoadingNewSceneSignal>(() => _isSceneOver = true);
        foreach (var step in _stepPanels) step.InitStep();
        Object.Hide();
        IsReadyToCheck = true;
    }

    /// <summary>A scene may end in the middle of a tutorial. The next one has its back key again.</summary>
    protected override void OnDestroyed()
    {
        if (IsPerformingTutorial) LetGo();
    }

    void OnStartRequest(TutorialStartSignal request)
    {
        if (_isSceneOver || IsPerformingTutorial || _userRecordManager.GetTutorialState((int)request.tutorialIndex)) return;
        if (_stepPanels.Exists(step => step.IndexOfTutorial == request.tutorialIndex))
        {
            Perform(request);
            return;
        }
        if (TrySpawnTutorialStep(request.tutorialIndex) is not { } spawned) return;
        _stepPanels.Add(spawned);
        spawned.InitStep();
        Perform(request);
        spawned.BeginTutorial();
    }

    TutorialStep? TrySpawnTutorialStep(TutorialIndex index)
    {
        string template = $"{PanelPrefix}{index}";
        if (World.Content.Has(template)) return World.Content.Make(template, Transform, _container)!.Get<TutorialStep>();
        Log.Warning($"Not Found Tutorial Panel. Name Must be {template}");
        return null;
    }

    void Perform(TutorialStartSignal request)
    {
        PerformingTutorial = (int)request.tutorialIndex;
        HasTaught = true;
        World.Input.TurnPage();
        _signalBus.Fire(new ForceScreenEscapableSignal { Escapable = false });
        Object.Show();
        _tutorialBackground.SetActive(request.stopTime);
        if (request.stopTime) _time.PauseFor(this);
        if (request.parent is not null) Transform.SetParent(request.parent, keepWorld: false);
    }

    void OnComplete(TutorialCompleteSignal signal)
    {
        _userRecordManager.SetCompleteStep((int)signal.tutorialIndex);
        _userRecordManager.Save();
        if ((int)signal.tutorialIndex != PerformingTutorial) return;
        LetGo();
        Object.Hide();
    }

    void LetGo()
    {
        PerformingTutorial = None;
        World.Input.TurnPage();
        _signalBus.Fire(new ForceScreenEscapableSignal { Escapable = true });
        _time.UnpauseFor(this);
    }
}
