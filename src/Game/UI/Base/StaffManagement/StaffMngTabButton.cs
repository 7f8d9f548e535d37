/*
 * A press does not mark the tab itself: it fires ChangeStaffMngTabSignal, and the tabs that hear
 * it, the pressed one included, compare its type with their own. The tab that matches and has a
 * dot then stores who has been seen and fires RevealItemSignal for that dot.
 */
namespace Drellix.Game.UI.Base;

/// <summary>Leads to the people of a place.</summary>
public sealed class StaffMngTabButton : Component
{
    [Setting] FacilityType _type;

    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly BasementRecordManager _basementRecordManager;

    Button SelfBtn => field ??= Get<Button>()!;

    /// <summary>How many are there.</summary>
    public void ShowCount() => SelfBtn.Write(_basementRecordManager.GetStaffQuantity(_type));

    protected override void OnCreated()
    {
        SelfBtn.OnClick.Add(OnClick);
        Listen<ChangeStaffMngTabSignal>(HandleOnSelectTab);
    }

    void OnClick() => _signalBus.Fire(new ChangeStaffMngTabSignal { type = _type });

    void HandleOnSelectTab(ChangeStaffMngTabSignal signal)
    {
        SelfBtn.Chosen = signal.type == _type;
        if (!SelfBtn.Chosen || DotOf(_type) is not { } dot) return;
        // Takes the staff of the whole base, not only of this place, and comes before the signal
        // so that its listeners find the new list.
        StaticParams.SeenStaff[dot] = [.. _basementRecordManager.GetAllStaff()];
        _signalBus.Fire(new RevealItemSignal { itemType = dot });
    }

    static Notify? DotOf(FacilityType type) => type switch
    {
        FacilityType.Barrack => Notify.NewStaffBarrack,
        FacilityType.TechLab => Notify.NewStaffTechLab,
        FacilityType.Factory => Notify.NewStaffFactory,
        FacilityType.ServiceCenter => Notify.NewStaffServiceCenter,
        FacilityType.WaitingRoom => Notify.NewStaffWaitingList,
        _ => null,
    };
}
