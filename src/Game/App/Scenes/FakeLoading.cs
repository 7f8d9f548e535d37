using Drellix.Engine.Tweens;

namespace Drellix.Game.App.Scenes;

/// <summary>
/// The page that a player sees first. Its bar follows the start of the game; when the tables are there, it opens home, or the
/// tutorial for a new player.
/// </summary>
public sealed class FakeLoading : Component
{
    /// <summary>Where the bar goes at once, and the seconds that its movements take.</summary>
    const float FirstValue = 0.05f, FirstTime = 0.3f, StepTime = 0.8f, LastTime = 1;

    /// <summary>Progress of a scene that only waits for its activation.</summary>
    const float Ready = 0.9f;

    /// <summary>Seconds before the next scene when an ad is ready, and before the tutorial.</summary>
    const float ShortWait = 1;

    /// <summary>With "1" new players begin at home. That is for scripts whose matter are not the first steps.</summary>
    const string SkipSetting = "DRELLIX_SKIP_TUTORIAL";

    [Setting("Seconds before home when no ad is ready.")] float _threshold = 2;
    [Setting] TextWidget _txtLoading;
    [Setting] TextWidget _txtVersion;
    [Setting] TextWidget _txtCode;
    [Setting] RangeWidget _slider;

    [Inject] readonly SignalBus _signal;
    [Inject] readonly GameClientTracker _tracker;
    [Inject] readonly UserRecordManager _recordManager;
    [Inject] readonly GameSettings _settings;
    [Inject] readonly IClientLog _clientLog;
    [Inject] readonly NetworkMessageManager _network;
    [Inject] readonly IScreenManager _screenManager;
    OldAccountCompensation _compensation;

    bool _firstLoadData;
    float _lastPercent;
    TweenRun _bar;

    [Inject]
    void Init(Container container)
    {
        _compensation = container.Create<OldAccountCompensation>();
        // The records are read after this scene was injected.
        _signal.Subscribe<InitDataSignal>(OnInitData);
    }

    protected override void OnStarted()
    {
        UpdateUI();
        ScreenWarmUp.Start(World);
        _signal.Subscribe<LoadingSignal>(OnLoading);
        _signal.Subscribe<LoadBlueprintDataSucceededSignal>(OnBlueprintLoaded);
        _signal.Subscribe<BlueprintIsDamagedSignal>(OnBlueprintDamaged);
        _slider.OnChange.Add(ShowPercent);
        MoveBar(FirstValue, FirstTime);
    }

    void OnInitData() => _firstLoadData = true;

    void OnLoading(LoadingSignal signal)
    {
        _lastPercent = Math.Clamp(signal.Percent, 0, 1);
        MoveBar(_lastPercent, StepTime);
    }

    void OnBlueprintLoaded()
    {
        ShowIDIfHaving();
        if (_firstLoadData) ApplyFirstLoadChanges();
        if (Guard.Run(LoadNextScene)) _network.SendRequestGetPoint();
        else OnBlueprintDamaged();
    }

    void OnBlueprintDamaged()
    {
        _bar.Kill();
        _screenManager.OpenScreen<UIPopupDamagedPresenter>();
    }

    void UpdateUI()
    {
        _txtVersion.Text = $"v.{GetType().Assembly.GetName().Version!.ToString(3)}";
        ShowIDIfHaving();
    }

    void ShowIDIfHaving()
    {
        int code = _recordManager.GetUserCode();
        _txtCode.Object.SetActive(code > 1);
        _txtCode.Text = $"ID: {code}";
    }

    void ShowPercent() => _txtLoading.WriteShare((long)(_slider.Value * 100));

    void MoveBar(float value, float seconds)
    {
        _bar.Kill();
        _bar = _slider.ValueTo(value, seconds);
    }

    /// <summary>New players get the stick that is the default now.</summary>
    void ApplyFirstLoadChanges() => _settings.StaticJoystick = DrellixConfig.RemoteConfig.StaticJoystick;

    void LoadNextScene()
    {
        bool isNew = !_recordManager.GetTutorialState(0) && _recordManager.GetMaxReachedLevel() == 0;
        if (isNew && Environment.GetEnvironmentVariable(SkipSetting) != "1")
        {
            _tracker.SetIsTutorialLevel();
            _clientLog.LogFunnel("lv_chart", 0, "play_lv_tut", 0);
            LoadScene(SceneNames.TutorialLevel, main: false);
        }
        else
        {
            LoadScene(SceneNames.Home, main: true);
        }
    }

    void LoadScene(string sceneName, bool main)
    {
        var load = World.Scenes.Load(sceneName);
        load.AllowActivation = false;
        if (_lastPercent > _slider.Value) MoveBar(_lastPercent, LastTime);
        if (main) _compensation.Run();
        StartRoutine(OpenWhenReady(load, main));
    }

    IEnumerator<Wait> OpenWhenReady(SceneLoad load, bool main)
    {
        var ads = AdsManager.Instance;
        yield return Wait.For(StartRoutine(ads.WaitShowConsent()));
        yield return Wait.For(_bar);
        _bar.Kill();
        do
        {
            yield return Wait.NextFrame;
            if (load.Error is not null)
            {
                OnBlueprintDamaged();
                yield break;
            }
            _slider.Value = _lastPercent + (1 - _lastPercent) * load.Progress;
        }
        while (load.Progress < Ready);

        if (main)
            for (float timing = 0; !IsLoadOtherCompleted(ref timing);) yield return Wait.NextFrame;
        else
            yield return Wait.Seconds(ShortWait);
        _slider.Value = 1;
        yield return Wait.NextFrame;
        SceneDirector.SetCurrentScene(load.Name);
        GameAssets.UnloadUnusedAssets(load.Name);
        GameAssets.UnloadUnusedAssets(SceneNames.Loading);
        load.AllowActivation = true;
        // This page ends with its scene, unless the next one cannot be built.
        while (load.Error is null) yield return Wait.NextFrame;
        OnBlueprintDamaged();
    }

    /// <summary>Ads get a moment to load before home.</summary>
    bool IsLoadOtherCompleted(ref float timing)
    {
        var ads = AdsManager.Instance;
        timing += World.Time.Delta;
        return !ads.HasService || timing >= (ads.IsAdReady ? ShortWait : _threshold);
    }
}
