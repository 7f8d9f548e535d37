namespace Drellix.Game.UI.Base;

/// <summary>Knows which building of the valley is chosen.</summary>
public sealed class PressDetector : Component
{
    [Setting] FacilityCameraFocuster _focuster;

    [Inject] readonly SignalBus _signal;

    readonly CloseFacilityBox _closeSignal = new();

    Facility3DUI? _selected;

    public void Press(Facility3DUI facility)
    {
        if (_selected != facility) _selected?.UnSelect();
        _selected = facility;
        AudioManager.Play2DSfx("base_select_facility");
        facility.Open();
        _focuster.FocusTo(facility);
    }

    /// <summary>Between the buildings: all of the valley comes back into view.</summary>
    public void PressGround()
    {
        if (_selected is not null) _focuster.FocusOrigin();
        _selected = null;
        _signal.Fire(_closeSignal);
    }

    protected override void OnCreated() => Listen<ChangeTabSignal>(() => _selected = null);
}
