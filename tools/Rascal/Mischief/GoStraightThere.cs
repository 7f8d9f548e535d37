using Drellix.Game.UI.Base;
using Drellix.Game.UI.Garage;
using Drellix.Game.UI.Home;
using Drellix.Game.UI.Shop;
using Drellix.Game.UI.Tutorials;

namespace Drellix.Rascal.Mischief;

/// <summary>Opens one of the rooms in which much can be bought, moved and fitted. By chance he would seldom come so far.</summary>
sealed class GoStraightThere : AMischief
{
    /// <summary>Seconds until a tab has slid in.</summary>
    const float Way = 0.7f;

    /// <summary>What the tech lab builds.</summary>
    static readonly ItemType[] _crafts = [ItemType.Drone, ItemType.Attachment, ItemType.Car];

    static readonly (NavigateBtnEnum Tab, Action<Device, Random> Open)[] _rooms =
    [
        (NavigateBtnEnum.Garage, static (device, _) => Fit<WeaponModPresenter>(device)),
        (NavigateBtnEnum.Garage, static (device, _) => Fit<DronePanelPresenter>(device)),
        (NavigateBtnEnum.Garage, static (device, _) => Fit<AttachmentPanelPresenter>(device)),
        (NavigateBtnEnum.Garage, static (device, _) => Enhance<EnhanceCarPanelPresenter>(device, ItemType.Car, Vehicle(device))),
        (NavigateBtnEnum.Garage, static (device, chance) => EnhanceDrone(device, chance)),
        (NavigateBtnEnum.Garage, static (device, _) => Open<SkillInfoPresenter, SkillInfoModel>(device, new SkillInfoModel { id = Vehicle(device) })),
        (NavigateBtnEnum.Base, static (device, _) => device.Screens.OpenScreen<BarrackPresenter>()),
        (NavigateBtnEnum.Base, static (device, chance) =>
            Open<TechLabPresenter, FocusModel>(device, new FocusModel { tab = _crafts[chance.Next(_crafts.Length)] })),
        (NavigateBtnEnum.Base, static (device, chance) => Open<FactoryPresenter, FactoryOpenModel>(device, new FactoryOpenModel { page = chance.Next(2) })),
        (NavigateBtnEnum.Base, static (device, _) => Open<ServiceCenterPresenter, ServiceCenterOpenModel>(device, new ServiceCenterOpenModel())),
        (NavigateBtnEnum.Base, static (device, chance) =>
            Open<StaffManagerPresenter, StaffMngScreenModel>(device, new StaffMngScreenModel { Type = (FacilityType)chance.Next(-1, 5) })),
        (NavigateBtnEnum.Home, static (device, _) => Open<BattlePassPresenter, BattlePassModel>(device, new BattlePassModel())),
        (NavigateBtnEnum.Home, static (device, _) => device.Screens.OpenScreen<GachaPanelPresenter>()),
    ];

    public override int Share => 60;

    /// <summary>He is known there.</summary>
    public override bool IsPossible(Career career) =>
        career.Device is { IsAtHome: true, Screens.CurrentScreen: HomeScreenPresenter } device && !CanvasTutorials.IsBusy
            && device.Player.IsOpen(Feature.Base) && device.Player.IsOpen(Feature.Gacha);

    public override string Do(Career career, Random chance)
    {
        var device = career.Device;
        var (tab, open) = _rooms[chance.Next(_rooms.Length)];
        device.World.Scenes.Active.Container.Signals.Fire(new ChangeTabSignal { targetTab = tab });
        device.Look(Way);
        if (!IsPossible(career)) return $"{tab}, and something comes between";
        if (Vehicle(device) < 0) return $"{tab}, where no vehicle stands";
        open(device, chance);
        device.Look(Way);
        return device.Screens.CurrentScreen?.GetType().Name ?? "nowhere";
    }

    /// <summary>In the slot that the garage shows.</summary>
    static int Vehicle(Device device) => device.Player.GetVehicleIDAtSlot(BaseItem.CurrentSlot);

    static void Fit<T>(Device device) where T : class, IScreenPresenter => Open<T, SlotModel>(device, new SlotModel { slot = BaseItem.CurrentSlot });

    static void Enhance<T>(Device device, ItemType type, int mapID) where T : class, IScreenPresenter =>
        Open<T, EnhanceModel>(device, new EnhanceModel { mapId = mapID, itemType = type, resetTab = true });

    static void EnhanceDrone(Device device, Random chance)
    {
        if (device.Player.GetDrones() is not { Count: > 0 } drones) return;
        Enhance<EnhanceEquipmentPanelPresenter>(device, ItemType.Drone, drones[chance.Next(drones.Count)].MapID);
    }

    static void Open<T, TModel>(Device device, TModel model) where T : class, IScreenPresenter => device.Screens.OpenScreen<T, TModel>(model);
}
