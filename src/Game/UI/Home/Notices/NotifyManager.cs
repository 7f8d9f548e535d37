using Drellix.Game.UI.Garage;

namespace Drellix.Game.UI.Home;

/// <summary>Keeps the red dots of a scene right. Whatever may change a count has all dots in view look again, once a frame.</summary>
public sealed class NotifyManager : Singleton<NotifyManager>
{
    readonly List<NotifyObject> _notifyList = [];
    MenuNotifyGeneral? _rules;
    bool _isDue;

    /// <summary>From the first frame on; the tables may come later when a scene is opened by itself.</summary>
    public int Count(Notify type) => (_rules ??= Container.Create<MenuNotifyGeneral>()).Count(type);

    /// <summary>It shows its count with the next frame, and from then on.</summary>
    public void Register(NotifyObject notifyObject)
    {
        _notifyList.Add(notifyObject);
        StartNotify();
    }

    public void Forget(NotifyObject notifyObject) => _notifyList.Remove(notifyObject);

    public void StartNotify() => _isDue = true;

    protected override void OnCreated()
    {
        base.OnCreated();
        Listen<ChangeTabSignal>(OnTabChanged);
        // What the player did on a screen may be what a dot called for.
        Listen<ScreenHideSignal>(StartNotify);
        Listen<AddEquipmentSignal>(StartNotify);
        Listen<RevealItemSignal>(StartNotify);
        Listen<CheckEnhanceSignal>(StartNotify);
        Listen<EvolveSignal>(StartNotify);
        Listen<ChooseCarSignal>(StartNotify);
        Listen<ClickSkillSignal>(StartNotify);
        Listen<UnlockSuccessSignal>(StartNotify);
        Listen<UpgradeSuccessfulSignal>(StartNotify);
        Listen<UnlockSlotSignal>(StartNotify);
        Listen<AddNewStaffSignal>(StartNotify);
        Listen<FacilityChangeLevelSignal>(StartNotify);
        Listen<ReceivePlayerTaskSignal>(StartNotify);
        Listen<CompleteTaskSignal>(StartNotify);
        Listen<NewTasksSignal>(StartNotify);
        Listen<CoinChangedSignal>(StartNotify);
        Listen<CashChangedSignal>(StartNotify);
        Listen<SpecialResourceChangedSignal>(StartNotify);
        Listen<RawFuelChangedSignal>(StartNotify);
        Listen<RawCMetalChangedSignal>(StartNotify);
        Listen<RawPMetalChangedSignal>(StartNotify);
        Listen<LoadBlueprintDataSucceededSignal>(StartNotify);
    }

    protected override void OnFrame()
    {
        if (!_isDue) return;
        _isDue = false;
        // A dot that comes or goes with another one changes the list.
        foreach (var notifyObject in _notifyList.ToArray()) notifyObject.RunTimeValid();
    }

    /// <summary>The shop's dot has done its work once the shop was opened.</summary>
    void OnTabChanged(ChangeTabSignal signal)
    {
        if (signal.targetTab == NavigateBtnEnum.Shop) StaticParams.ShopGeneralNotify = 0;
        StartNotify();
    }
}
