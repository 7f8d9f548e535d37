using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Garage;

/// <summary>
/// The vehicle on its turntable that the tabs Home and Garage share. It turns by itself or with the finger, follows what the
/// player does in the garage, and shows itself to each tab from another place.
/// </summary>
public sealed class GarageViewer : Singleton<GarageViewer>
{
    /// <summary>Seconds of a full turn, and before it begins.</summary>
    const float TurnTime = 15, Delay = 1;

    /// <summary>Seconds until the first turn, while the camera arrives.</summary>
    const float InitTime = 1.5f;

    /// <summary>Begins the names of what the skills put around their vehicles; the vehicle's model ends them.</summary>
    const string SkillOf = "SkillOf";

    [Setting("Canvas units of a swipe for each degree.")] float _sweepDivine = 12;
    [Setting("Moves the camera by the clips Init, Unlock and CamRotate.")] Animator? _animator;
    [Setting("What turns.")] Transform _rotator;
    [Setting("What the clips move; it carries the camera.")] Transform _camKeyTrans;
    [Setting] Camera _camera;
    [Setting("Where the home tab looks from.")] ViewData _homeView = new();
    [Setting("Where the garage looks from.")] ViewData _garageView = new();
    [Setting("Stands around the vehicle on the home tab.")] SceneObject? _homePlace;
    [Setting("Stands around the vehicle in the garage.")] SceneObject? _garagePlace;
    [Setting] VehicleView _view;
    [Setting] DroneOutgameManager? _droneOutgameManager;
    [Setting("Shows the vehicle in the pictures of other screens; switched off until one asks.")] Stage? _portrait;

    SignalBus _signal;
    TweenRun _rotationAnim;
    VisualVehicle? _portrayed;
    float _portraitHeight;
    bool _isSkillAtWork;
    string _clip = "";

    [Inject]
    void Constructor(SignalBus signal) => _signal = signal;

    /// <summary>Shows or hides the vehicle.</summary>
    public void SetEnableView(bool active) => _view.Object.SetActive(active);

    /// <summary>Nobody sees the vehicle and its drone behind a screen that shows them itself.</summary>
    public void LeaveTurntable()
    {
        SetEnableView(false);
        _droneOutgameManager?.HideDrone();
    }

    /// <summary>The vehicle alone, as a picture for an image. It turns and changes with the one on the turntable.</summary>
    public Stage? GetVisual()
    {
        _portrait?.Object.Show();
        Portray();
        return _portrait;
    }

    /// <summary>Whether that picture shows the skill of the vehicle, too.</summary>
    public void ShowSkill(bool isAtWork)
    {
        if (_isSkillAtWork == isAtWork) return;
        _isSkillAtWork = isAtWork;
        _portrayed = null;
    }

    public void Play()
    {
        Stop();
        _rotationAnim = _rotator.SpinBy(new Vector3(0, 360, 0), TurnTime).After(Delay).WithEase(Ease.Linear).Loop(-1, LoopKind.Incremental);
    }

    public void Stop() => _rotationAnim.Kill();

    public void ResetRotate()
    {
        Stop();
        _rotator.LocalRotation = Quaternion.Identity;
    }

    /// <summary>Leads the camera around.</summary>
    /// <param name="value">1 is full speed; a negative one leads it back.</param>
    public void ChangeCamSpeed(float value)
    {
        if (_clip != "CamRotate") MoveCamera("CamRotate");
        if (_animator is not null) _animator.Speed = Math.Clamp(value, -1, 1);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _portraitHeight = _portrait?.Height ?? 0;
    }

    protected override void OnStarted()
    {
        Look(_homeView);
        _signal.Subscribe<ChangeTabSignal>(OnChangeTab);
        _signal.Subscribe<EquipmentCarSignal>(OnEquipmentCar);
        _signal.Subscribe<ChooseCarSignal>(OnChooseCar);
        _signal.Subscribe<ShowVisualCarSignal>(OnShowVisualCar);
        _signal.Subscribe<UnlockSuccessSignal>(OnUnlockCar);
        _signal.Subscribe<UpgradeSuccessfulSignal>(_view.PlayUpgrade);
        _signal.Subscribe<EnhanceSuccessfulSignal>(_view.PlayUpgrade);
        _signal.Subscribe<EvolveSignal>(PerformEnhance);
        _signal.Subscribe<SwipePreview>(Rotate);
        _signal.Subscribe<ChangeRotatePreviewState>(ChangeState);
        StartRoutine(Arrive());
    }

    protected override void OnLate()
    {
        if (_portrait is { Object.IsActive: true }) Portray();
    }

    IEnumerator<Wait> Arrive()
    {
        MoveCamera("Init");
        yield return Wait.Seconds(InitTime);
        Play();
    }

    void OnChangeTab(ChangeTabSignal signal)
    {
        bool isHome = signal.targetTab == NavigateBtnEnum.Home, isGarage = signal.targetTab == NavigateBtnEnum.Garage;
        SetEnableView(isHome || isGarage);
        if (!isHome && !isGarage) return;
        _homePlace?.SetActive(isHome);
        _garagePlace?.SetActive(isGarage);
        _view.OnChangeTab();
        _droneOutgameManager?.OnChangeTab(signal.targetTab);
        Look(isHome ? _homeView : _garageView);
        // Nobody meets it from behind.
        ResetRotate();
        Play();
    }

    void OnEquipmentCar(EquipmentCarSignal signal)
    {
        _view.OnEquipmentCar(signal);
        _droneOutgameManager?.OnEquipmentCar(signal);
    }

    void OnChooseCar(ChooseCarSignal signal) => LookAt(signal.id);

    void OnShowVisualCar(ShowVisualCarSignal signal) => LookAt(signal.id);

    /// <summary>The new vehicle stands still until the window that presents it lets it turn.</summary>
    void OnUnlockCar(UnlockSuccessSignal signal)
    {
        _view.ChangeVehicleVisual(signal.vehicleID);
        _droneOutgameManager?.HideDrone();
        // Else the first turn would begin in the middle of it.
        StopRoutines();
        ResetRotate();
        MoveCamera("Unlock");
    }

    void PerformEnhance(EvolveSignal signal)
    {
        _view.PerformEnhance(signal);
        _droneOutgameManager?.HideDrone();
    }

    void Rotate(SwipePreview signal) => _rotator.LocalRotation *= Rotations.FromEuler(0, -signal.force / _sweepDivine, 0);

    void ChangeState(ChangeRotatePreviewState signal)
    {
        if (signal.reset) ResetRotate();
        Stop();
        if (signal.isRotate) Play();
    }

    void LookAt(int vehicle)
    {
        _view.ChangeVisualVehicle(vehicle);
        _droneOutgameManager?.OnChooseCar(vehicle);
    }

    void MoveCamera(string clip)
    {
        _clip = clip;
        if (_animator is null) return;
        _animator.Speed = 1;
        _animator.Play(clip);
    }

    void Portray()
    {
        if (_portrait is null) return;
        // Its own camera stays; what the clips do to that of the turntable is done to the vehicle.
        _portrait.Turn = _view.Transform.LocalEuler.Y + _rotator.LocalEuler.Y + _camKeyTrans.LocalEuler.Z;
        _portrait.Height = _portraitHeight * (1 + _camKeyTrans.LocalPosition.Y / _garageView.CameraPosition.Y);
        if (_portrayed == _view.Current) return;
        _portrayed = _view.Current;
        _portrait.Model = _portrayed is null ? null : World.Content.Make(_portrayed.Model, _portrait.Transform);
        _portrait.Model?.Transform.LocalScale = _portrayed!.Transform.LocalScale;
        if (_isSkillAtWork && _portrayed is not null) World.Content.Make(SkillOf + _portrayed.Model, _portrait.Model!.Transform);
    }

    void Look(ViewData view)
    {
        _camera.Transform.LocalPosition = view.CameraPosition;
        _camera.Transform.LocalEuler = view.CameraRotation;
        _camera.FieldOfView = view.CameraFOV;
    }
}
