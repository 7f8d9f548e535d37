namespace Drellix.Game.PlayerData.Managers;

/// <summary>
/// The one way to change the home base. Whatever changes fires a signal, so that screens and the server's copy follow. Each
/// field of work has a file of its own.
/// </summary>
public sealed partial class BasementRecordManager(SignalBus signalBus, BasementRecord basement, UserRecordManager player, Container container)
    : IInitializable, IDisposable
{
    readonly UpdateBmStaffSignal _updateStaffSignal = new();
    readonly FacilityChangeLevelSignal _changeLevelSignal = new();
    readonly FacilityQuantityStaffChangeSignal _quantityStaffSignal = new();
    readonly AddNewStaffSignal _addNewStaffSignal = new();

    [Inject] readonly ILocalDataServices _store;

    /// <summary>Asked for when it is first needed: it needs this manager itself.</summary>
    [field: AllowNull]
    IRecordMirror Mirror => field ??= container.Resolve<IRecordMirror>();

    public void Initialize()
    {
        signalBus.Subscribe<LoadBlueprintDataSucceededSignal>(OnBlueprintLoaded);
        signalBus.Subscribe<PlayerReplacedSignal>(OnPlayerReplaced);
        signalBus.Subscribe<DayChangedSignal>(CheckNewDayInBarrack);
        signalBus.Subscribe<FacilityChangeLevelSignal>(CollectFacilityNews);
        signalBus.Subscribe<ResourceProcessAmountSignal>(CollectResourceNews);
        signalBus.Subscribe<FacilityQuantityStaffChangeSignal>(CollectStaffNews);
    }

    public void Dispose()
    {
        signalBus.Unsubscribe<LoadBlueprintDataSucceededSignal>(OnBlueprintLoaded);
        signalBus.Unsubscribe<PlayerReplacedSignal>(OnPlayerReplaced);
        signalBus.Unsubscribe<DayChangedSignal>(CheckNewDayInBarrack);
        signalBus.Unsubscribe<FacilityChangeLevelSignal>(CollectFacilityNews);
        signalBus.Unsubscribe<ResourceProcessAmountSignal>(CollectResourceNews);
        signalBus.Unsubscribe<FacilityQuantityStaffChangeSignal>(CollectStaffNews);
        StopDuties();
    }

    /// <summary>The player is at home: the factory has worked meanwhile, and a new day has its deployments, wherever he looks first.</summary>
    public void GoOnWorking()
    {
        // A scene that is opened by itself may be there before the tables.
        if (_deployments.Count == 0) return;
        using var passage = Meanwhile.Begin();
        MendTimes();
        ActiveFactoryProcess();
        CheckNewDayInBarrack();
        ActiveRecoverScan();
    }

    /// <summary>The player looks at the base: what happened to its people meanwhile happens now.</summary>
    public void BeginDuties()
    {
        using var passage = Meanwhile.Begin();
        GoOnWorking();
        CalculateIllnessStaff();
        DischargeInjuredStaff(out _);
    }

    void StopDuties()
    {
        DeactiveRecoverScan();
        _factoryTimer?.Dispose();
    }

    public void CompensateStaff() => basement.IsCompensatedStaff = true;

    /// <summary>An empty base, when the account starts anew.</summary>
    public void HardResetData()
    {
        basement.Init();
        basement.Validate();
    }

    /// <summary>Sends the whole base.</summary>
    public void SendNwBmCompensateStaff() => Mirror.SendSeqMess(new CSUpdateBasementData(basement));

    public FactoryRecord GetFactoryRecord() => basement.FactoryRecord;

    public TechLabRecord GetTechLabRecord() => basement.TechLabRecord;

    public ServiceCenterRecord GetServiceCenterRecord() => basement.ServiceCenterRecord;

    public BarrackRecord GetBarrackRecord() => basement.BarrackRecord;

    public MedicalBayRecord GetMedicalBayRecord() => basement.MedicalBayRecord;

    /// <summary>Leaves out what no table knows. For each record that was read, once the tables are there.</summary>
    /// <returns>False when something was taken away.</returns>
    public bool FitToTables()
    {
        if (_deployments.Count == 0) return true;
        bool knowsAll = StoredList.KeepKnown(Deployments, deployment => _deployments.ContainsKey(deployment.TypeID))
            & StoredList.KeepKnown(CraftItems, IsInCraftTree);
        for (int place = 0; place < CraftItems.Count; place++) CraftItems[place].ID = place;
        foreach (var staff in basement.Staffs.FindAll(staff => !_staffPassives.ContainsKey(staff.Passive)))
        {
            knowsAll &= staff.Passive < 0;
            staff.Passive = -1;
        }
        AdmitForgottenPatients();
        MendTimes();
        return knowsAll;
    }

    void OnPlayerReplaced()
    {
        CheckStaffStuckInDeployment();
        // The news are about the base of the player before.
        ClearNews();
        ClearListSickStaffNeedToShow();
    }

    void OnBlueprintLoaded()
    {
        if (!FitToTables()) Guard.Run(_store.KeepBackup);
        CompensateStaff();
        CheckStaffStuckInDeployment();
    }
}
