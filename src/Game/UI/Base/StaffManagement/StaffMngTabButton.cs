namespace Drellix.Game.UI.Base.StaffManagement;

/// <summary>Leads to the people of a place.</summary>
public sealed class StaffMngTabButton : Component
{
    [Setting] FacilityType _type;

    [Inject] readonly SignalBus _signalBus;

    Button SelfBtn => field ??= Get<Button>()!;

    protected override void OnCreated()
    {
        SelfBtn.OnClick.Add(OnClick);
        Listen<ChangeStaffMngTabSignal>(HandleOnSelectTab);
    }

    void OnClick() => _signalBus.Fire(new ChangeStaffMngTabSignal { type = _type });

    void HandleOnSelectTab(ChangeStaffMngTabSignal signal) => SelfBtn.Chosen = signal.type == _type;
}
