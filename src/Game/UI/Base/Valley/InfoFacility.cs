/*
 * Fills the box of one chosen building and slides it in and out. The caller runs Init to write
 * texts, icon and red dots for a facility type, then Open to bring the container up from below;
 * Close sends it down again and also answers CloseFacilityBox and ChangeTabSignal. IsShowing and
 * Type carry the state between these calls, and a change of a facility's level rewrites the
 * contents while the box shows. Both buttons choose a screen by Type and then ask for the valley
 * to be hidden.
 */
using Drellix.Engine.Tweens;
using Drellix.Game.UI.Home;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>The box of a chosen building: one button leads to the building itself, the other to the work in it.</summary>
public sealed class InfoFacility : Component
{
    /// <summary>Seconds.</summary>
    const float OpenTime = 0.5f, CloseTime = 0.2f;

    [Setting("All of the box.")] UIRect _container;
    [Setting] Image _icon;
    [Setting] TextWidget _nameText;
    [Setting] TextWidget _levelText;
    [Setting("What the building is for.")] TextWidget _aboutText;
    [Setting] public Button DetailInfoBtn { get; private set; }
    [Setting] public Button FunctionBtn { get; private set; }
    [Setting("What one does in each building.")] FacilityFunction[] _functions = [];
    [Setting("Red dots, by facility, beginning with the barracks.")] NotifyObject[] _notifyObjects = [];
    [Setting("How far below it waits, in canvas units.")] float _depth = 620;

    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly IScreenManager _screenManager;
    [Inject] readonly BasementRecordManager _basementRecordManager;
    [Inject] readonly FacilitySO _facilitySo;

    readonly FactoryOpenModel _factoryModel = new();
    readonly ServiceCenterOpenModel _serviceCenterModel = new();

    /// <summary>
    /// Resting height, read from the layout in OnCreated before any slide moves the container. Open
    /// and Close both reckon from it.
    /// </summary>
    float _shownY;

    public FacilityType Type { get; private set; }

    public bool IsShowing { get; private set; }

    /// <summary>
    /// Writes contents and state but moves nothing, so Refresh can run it on a box in view without
    /// a second slide. It has to run before Close can have any effect, since IsShowing is set here.
    /// </summary>
    public void Init(FacilityType type)
    {
        IsShowing = true;
        Type = type;
        int level = _basementRecordManager.GetFacilityLevel(type);
        _icon.Icon = _facilitySo.GetIcon(type);
        _nameText.Text = _basementRecordManager.GetFacilityName(type);
        _levelText.Text = type.IsWorkplace() ? World.Texts.Format("level_x", level) : $"<sprite=0> {CountPeople(type)}";
        DetailInfoBtn.Object.SetActive(type.IsWorkplace());
        // Each type needs an entry in _functions: without one, the button and the text about the
        // building keep what they showed before.
        if (Array.Find(_functions, each => each.Type == type) is { } function)
        {
            (FunctionBtn.Text, FunctionBtn.Icon) = (LocalizationManager.GetTranslation(function.Text), function.Icon);
            _aboutText.Text = LocalizationManager.GetTranslation(function.About ?? _basementRecordManager.GetFacilityDescription(type));
        }
        // The dots are picked by the number of the enum: value 2 shows only _notifyObjects[2], and
        // a value past the end hides them all. Reordering FacilityType would therefore move the
        // dots to other buildings.
        for (int i = 0; i < _notifyObjects.Length; i++) _notifyObjects[i].Object.SetActive(i == (int)type);
        NotifyManager.Instance.StartNotify();
    }

    public void Open()
    {
        _container.Object.Show();
        _container.KillTweens();
        // Starts from the bottom even if a close was still under way. With _shownY at 100 and a
        // depth of 620 it rises from -520 to 100, where OutBack carries it a little too far and
        // back.
        _container.LocalPosition = _container.LocalPosition with { Y = _shownY - _depth };
        _container.MoveLocalTo(Axis.Y, _shownY, OpenTime).On(Clock.Real).WithEase(Ease.OutBack);
    }

    public void Close()
    {
        if (!IsShowing) return;
        // Cleared at once and not after the slide, so a box on its way down counts as closed and
        // the same building can be chosen again. A second close then stops at the check above and
        // doesn't restart the slide.
        IsShowing = false;
        _container.KillTweens();
        _container.MoveLocalTo(Axis.Y, _shownY - _depth, CloseTime).On(Clock.Real).OnComplete(_container.Object.Hide);
    }

    protected override void OnCreated()
    {
        _shownY = _container.LocalPosition.Y;
        _container.Object.Hide();
        DetailInfoBtn.OnClick.Add(OpenOverview);
        FunctionBtn.OnClick.Add(OpenWork);
        Listen<CloseFacilityBox>(Close);
        Listen<ChangeTabSignal>(Close);
        Listen<FacilityChangeLevelSignal>(Refresh);
    }

    /// <summary>People may have moved on a screen above it.</summary>
    void Refresh()
    {
        if (IsShowing) Init(Type);
    }

    /// <summary>The command centre looks after everybody.</summary>
    int CountPeople(FacilityType type) =>
        type == FacilityType.CommandCenter ? _basementRecordManager.GetAllStaff().Count : _basementRecordManager.GetStaffQuantity(type);

    void OpenOverview()
    {
        switch (Type)
        {
            case FacilityType.Barrack: _screenManager.OpenScreen<OverviewBarrackPresenter>(); break;
            case FacilityType.TechLab: _screenManager.OpenScreen<OverviewTechLabPresenter>(); break;
            case FacilityType.Factory: _screenManager.OpenScreen<OverviewFactoryInfoPresenter>(); break;
            case FacilityType.ServiceCenter: _screenManager.OpenScreen<OverviewServiceCenterInfoPresenter>(); break;
        }
        HideArea();
    }

    void OpenWork()
    {
        // Both models are reused for each opening, so a page left over from last time has to be
        // cleared.
        _factoryModel.page = _serviceCenterModel.page = 0;
        switch (Type)
        {
            case FacilityType.Barrack: _screenManager.OpenScreen<BarrackPresenter>(); break;
            case FacilityType.TechLab: _screenManager.OpenScreen<TechLabPresenter, FocusModel>(new FocusModel { tab = ItemType.Attachment }); break;
            case FacilityType.Factory: _screenManager.OpenScreen<FactoryPresenter, FactoryOpenModel>(_factoryModel); break;
            case FacilityType.ServiceCenter: _screenManager.OpenScreen<ServiceCenterPresenter, ServiceCenterOpenModel>(_serviceCenterModel); break;
            default:
                // Buildings without a work screen of their own lead to the staff. Choosing the tab
                // None closes this box and brings the camera back to the whole valley; the cases
                // above leave the tab alone, so the box stays as it is behind their screens.
                _signalBus.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.None });
                // Nobody works in the command centre itself.
                var place = Type == FacilityType.CommandCenter ? FacilityType.Barrack : Type;
                _screenManager.OpenScreen<StaffManagerPresenter, StaffMngScreenModel>(new StaffMngScreenModel { Type = place, IsFromArea = true });
                break;
        }
        HideArea();
    }

    void HideArea() => _signalBus.Fire(new ChangeStateBasementArea { isHide = true });
}

/// <summary>What one does in a building, as its button says it.</summary>
public sealed class FacilityFunction
{
    [Setting] public FacilityType Type { get; private set; }

    [Setting(Names = "Term")] public string Text { get; private set; } = "";

    [Setting(Names = "Icon")] public string Icon { get; private set; } = "";

    [Setting("What the building is for, where the table of facilities doesn't tell.", Names = "Term")] public string? About { get; private set; }
}
