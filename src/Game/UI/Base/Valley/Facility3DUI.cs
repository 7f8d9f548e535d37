/*
 * Shows one building of the valley as the base's record has it, and ends its expansion when the
 * time is up. Setup picks either the building site with a countdown or the model of the current
 * rank; it runs at each enabling and when work on this building starts or ends. When the countdown
 * is over, CompleteExpansion raises the rank and fires a signal that this component hears itself,
 * which leads back to Setup. Between Open and UnSelect, OnStep dyes the meshes that Open has
 * gathered.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Base;

/// <summary>A building of the valley. It looks like its rank, is a building site while it grows, and pulses while it is chosen.</summary>
public sealed class Facility3DUI : Component
{
    /// <summary>Seconds, and how much larger it becomes, when it is chosen.</summary>
    const float HopTime = 0.2f, HopSize = 0.2f;

    /// <summary>Somebody on a building site, and the percent of those who are there at any time.</summary>
    const string Worker = "worker";
    const int WorkersThere = 70;

    [Setting] public FacilityType FacilityType { get; private set; }
    [Setting("Carries the building.")] Transform _model;
    [Setting("Its looks, by the number that the table gives each rank; without any it keeps what stands there.")] SceneObject[] _levelModels = [];
    [Setting("The building site.")] SceneObject? _expandingModel;
    [Setting("Shown while nothing is built.")] SceneObject[] _normalPeople = [];
    [Setting("Its name over the plot.")] FacilityLabel? _label;
    [Setting] Facility3DEffectController? _effects;
    [Setting("Pulses to and fro, a second.")] float _speedChangeColor = 1.6f;
    [Setting("What it is dyed with at the height of a pulse.")] Colour _selectColor = new(1.4f, 1.25f, 0.95f);

    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly BasementRecordManager _basementRecordManager;

    readonly OnSelectFacility _selectSignal = new();
    readonly CompleteUpRankFacility _completeSignal = new();
    readonly List<Mesh> _meshes = [];

    SceneObject? _template, _shown;
    float _pulse;

    public bool IsSelected { get; private set; }

    /// <summary>
    /// Looked for upwards at each use; with none above, Press does nothing.
    /// </summary>
    PressDetector? Detector => Object.GetAbove<PressDetector>();

    /// <summary>The player has tapped it or its name.</summary>
    public void Press() => Detector?.Press(this);

    public void Open()
    {
        _selectSignal.type = FacilityType;
        _signalBus.Fire(_selectSignal);
        // Ends a hop that is still under way and restores the size, so that quick taps do not add
        // up.
        _model.KillTweens();
        _model.LocalScale = Vector3.One;
        _model.PunchScale(new Vector3(HopSize), HopTime);
        // Gathered at each choice, because ShowModel may have replaced the model since the last
        // one.
        _meshes.Clear();
        _model.Object.GetAllBelow(_meshes);
        _pulse = 0;
        IsSelected = true;
    }

    public void UnSelect()
    {
        if (!IsSelected) return;
        IsSelected = false;
        Dye(Colour.White);
    }

    /// <summary>Shows what the base's record says.</summary>
    public void Setup()
    {
        // A start of -1 means that no work is under way.
        long start = _basementRecordManager.GetStartTimeUpRankFacility(FacilityType);
        ShowName();
        _label?.TimeFill.Object.Hide();
        foreach (var each in _normalPeople) each.SetActive(start == -1);
        if (start != -1)
        {
            ShowExpansion(start);
            return;
        }
        // Rank 0 is shown with the look of rank 1.
        int look = _basementRecordManager.GetRankModel3D(FacilityType, Math.Max(1, _basementRecordManager.GetRankFacility(FacilityType)));
        // A number past the end falls back to the last model: with 3 models, look 5 shows the one
        // at index 2.
        if (_levelModels.Length > 0) ShowModel(_levelModels[Math.Min(look, _levelModels.Length - 1)]);
        _effects?.StopBuildingProcessFX();
    }

    protected override void OnCreated()
    {
        _label?.Pressed = Press;
        Listen<CompleteUpRankFacility>(signal => SetupIfMine(signal.type));
        Listen<StartUpRankFacilitySignal>(signal => SetupIfMine(signal.type));
        Listen<CloseFacilityBox>(UnSelect);
        Listen<ChangeTabSignal>(UnSelect);
        ListenWhileOn<FacilityChangeLevelSignal>(ShowName);
    }

    protected override void OnEnabled() => Setup();

    protected override void OnStep()
    {
        if (!IsSelected) return;
        // Runs from 0 to 2 and wraps, rising in the first half and falling in the second, so 0.5
        // and 1.5 both mix in half of the colour. The factor 2 makes one whole pulse out of each 2
        // units.
        _pulse = (_pulse + GameTime.StepLength * _speedChangeColor * 2) % 2;
        Dye(Colour.Mix(Colour.White, _selectColor, _pulse < 1 ? _pulse : 2 - _pulse));
    }

    /// <summary>A hidden building does so when it is seen again.</summary>
    void SetupIfMine(FacilityType type)
    {
        if (type == FacilityType && IsOn) Setup();
    }

    void ShowName() =>
        _label?.Show(FacilityType, _basementRecordManager.GetFacilityName(FacilityType), _basementRecordManager.GetFacilityLevel(FacilityType));

    void ShowExpansion(long start)
    {
        ShowModel(_expandingModel);
        // Each worker has a chance of its own, so the number on the site varies, and it is drawn
        // again at each Setup even if the model stays.
        foreach (var child in _shown?.Transform.Children ?? [])
            if (child.Object.Name == Worker) child.Object.SetActive(Random.Shared.Next(100) < WorkersThere);
        _effects?.PlayBuildingProcessFX();
        // The time belongs to the rank that is being built, one above the present one. A start of
        // 1000 and a total of 600 give an end of 1600.
        long total = _basementRecordManager.GetTimeExpandReq(FacilityType, _basementRecordManager.GetRankFacility(FacilityType) + 1);
        if (_label is null) return;
        _label.TimeFill.Setup(total, CompleteExpansion);
        _label.TimeFill.StartCountDown(start + total);
    }

    /// <summary>The only place where work on a building ends.</summary>
    void CompleteExpansion()
    {
        using var passage = Meanwhile.Begin();
        _basementRecordManager.UpRankFacility(FacilityType, 1);
        // Has to be cleared before the signal: Setup answers it, and with the old start it would
        // show the building site and count down again.
        _basementRecordManager.SetStartTimeUpRankFacility(FacilityType, -1);
        (_completeSignal.type, _completeSignal.isSuccess) = (FacilityType, true);
        _signalBus.Fire(_completeSignal);
        _effects?.PlayUpgradeSuccessFX();
    }

    void ShowModel(SceneObject? template)
    {
        // The same template keeps the model that stands there, so Setup can run often without
        // building it anew.
        if (template is null || template == _template) return;
        // Ends the choice while the old meshes still exist; those of the new model are not in the
        // list until the next Open.
        UnSelect();
        _shown?.Destroy();
        _template = template;
        _shown = World.Content.Make(template, _model);
    }

    void Dye(Colour colour)
    {
        foreach (var mesh in _meshes)
            if (mesh.IsAlive()) mesh.Material.Colour = colour;
    }
}
