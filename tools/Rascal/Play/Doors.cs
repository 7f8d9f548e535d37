using Drellix.Game.Definitions.HomeBase;
using Drellix.Game.UI.Base;
using Drellix.Game.UI.Battle;
using Drellix.Game.UI.Garage;
using Drellix.Game.UI.Shop;
using Drellix.Game.UI.Social;
using static Drellix.Rascal.Play.Door;

namespace Drellix.Rascal.Play;

/// <summary>All windows in which something can be bought, moved or fitted, and which he would seldom reach by chance.</summary>
static class Doors
{
    const int Missions = 3, Boosters = 3, PeopleAtOnce = 4;

    public static Door[] All { get; } =
    [
        new(NavigateBtnEnum.Shop, null),
        new(NavigateBtnEnum.Garage, null),
        new(NavigateBtnEnum.Garage, null, To<GarageCWPresenter>(static (device, _) => SignalsOf(device).Fire<RemoveCarPopupSignal>())),
        new(NavigateBtnEnum.Garage, null, To<EnhanceCarPanelPresenter, EnhanceModel>(ToVehicle)),
        new(NavigateBtnEnum.Garage, null, To<SkillInfoPresenter, SkillInfoModel>(ToSkills)),
        new(NavigateBtnEnum.Garage, Feature.Gacha, To<WeaponModPresenter, SlotModel>(ToSlot)),
        new(NavigateBtnEnum.Garage, Feature.Gacha, To<DronePanelPresenter, SlotModel>(ToSlot)),
        new(NavigateBtnEnum.Garage, Feature.Gacha, To<AttachmentPanelPresenter, SlotModel>(ToSlot)),
        new(NavigateBtnEnum.Garage, Feature.Gacha, To<EnhanceEquipmentPanelPresenter, EnhanceModel>(ToDrone)),
        new(NavigateBtnEnum.Base, Feature.Base, To<BarrackPresenter>()),
        new(NavigateBtnEnum.Base, Feature.Base, To<OverviewFactoryInfoPresenter>()),
        new(NavigateBtnEnum.Base, Feature.Base, ToLab(ItemType.Attachment), ToCraft<InfoAttachmentCraftItemPresenter>(ItemType.Attachment)),
        new(NavigateBtnEnum.Base, Feature.Base, ToLab(ItemType.Car), ToCraft<InfoVehicleCraftItemPresenter>(ItemType.Car)),
        new(NavigateBtnEnum.Base, Feature.Base, ToLab(ItemType.Drone), ToCraft<InfoCraftItemPresenter>(ItemType.Drone)),
        new(NavigateBtnEnum.Base, Feature.Base, ToFactory()),
        new(NavigateBtnEnum.Base, Feature.Base, ToFactory(), ToSupplement(FacilityType.Factory)),
        new(NavigateBtnEnum.Base, Feature.Base, ToServices()),
        new(NavigateBtnEnum.Base, Feature.Base, ToServices(), ToSupplement(FacilityType.ServiceCenter)),
        new(NavigateBtnEnum.Base, Feature.Base, ToStaff()),
        new(NavigateBtnEnum.Base, Feature.Base, ToStaff(), To<ManualAssignStaffCWPresenter, ManualStaffToAssignModel>(ToMove),
            To<DismissStaffCWPresenter>(Dismiss)),
        new(NavigateBtnEnum.Home, null, To<BuyBoosterPresenter, BoosterViewModel>(ToBooster)),
        new(NavigateBtnEnum.Home, Feature.BattlePass, ToPass<BattlePassPresenter>()),
        new(NavigateBtnEnum.Home, Feature.BattlePass, ToPass<BattlePassPresenter>(), ToPass<PurchaseLevelPresenter>()),
        new(NavigateBtnEnum.Home, Feature.Friends, To<PopUpFriendPresenter>(), To<PopUpAddFriendPresenter>()),
        new(NavigateBtnEnum.Home, Feature.Gacha, To<GachaPanelPresenter>()),
        new(NavigateBtnEnum.Event, Feature.Missions, To<BuyMissionTicketsPresenter>(AskForTickets)),
    ];

    static SignalBus SignalsOf(Device device) => device.World.Scenes.Active.Container.Signals;

    /// <summary>The vehicle in the slot that the garage shows.</summary>
    static int VehicleOf(Device device) => device.Player.GetVehicleIDAtSlot(BaseItem.CurrentSlot);

    static SlotModel? ToSlot(Device device, Random chance) => VehicleOf(device) < 0 ? null : new SlotModel { slot = BaseItem.CurrentSlot };

    static SkillInfoModel? ToSkills(Device device, Random chance) => VehicleOf(device) < 0 ? null : new SkillInfoModel { id = VehicleOf(device) };

    static EnhanceModel? ToVehicle(Device device, Random chance) =>
        VehicleOf(device) < 0 ? null : new EnhanceModel { mapId = VehicleOf(device), itemType = ItemType.Car, resetTab = true };

    static EnhanceModel? ToDrone(Device device, Random chance) => device.Player.GetDrones() is { Count: > 0 } drones
        ? new EnhanceModel { mapId = drones[chance.Next(drones.Count)].MapID, itemType = ItemType.Drone, resetTab = true }
        : null;

    static Func<Device, Random, bool> ToLab(ItemType craft) => To<TechLabPresenter, FocusModel>((_, _) => new FocusModel { tab = craft });

    static Func<Device, Random, bool> ToCraft<T>(ItemType craft) where T : class, IScreenPresenter => To<T, AbstractInfoCraftItemModel>((device, chance) =>
    {
        CraftItemNodeData[] nodes = [.. device.Get<BasementRecordManager>().GetCraftItemCollectionWithType(craft)];
        return new AbstractInfoCraftItemModel { CraftItemNodeData = nodes[chance.Next(nodes.Length)] };
    });

    static Func<Device, Random, bool> ToFactory() =>
        To<FactoryPresenter, FactoryOpenModel>(static (_, chance) => new FactoryOpenModel { page = chance.Next(2) });

    static Func<Device, Random, bool> ToServices() =>
        To<ServiceCenterPresenter, ServiceCenterOpenModel>(static (_, _) => new ServiceCenterOpenModel());

    static Func<Device, Random, bool> ToSupplement(FacilityType place) => To<SupplementInfoPresenter, SupplementDataModel>((device, chance) =>
    {
        SupplementItemData[] offers = [.. device.Get<BasementRecordManager>().GetAllSupplementItemDatas().Where(row => row.FacilityID == (int)place)];
        return new SupplementDataModel { NodeID = offers[chance.Next(offers.Length)].NodeID, Type = place };
    });

    static Func<Device, Random, bool> ToStaff() =>
        To<StaffManagerPresenter, StaffMngScreenModel>(static (_, chance) => new StaffMngScreenModel { Type = (FacilityType)chance.Next(-1, 5) });

    static ManualStaffToAssignModel? ToMove(Device device, Random chance)
    {
        var place = (FacilityType)chance.Next(-1, 4);
        var people = device.Get<BasementRecordManager>().GetStaffInFacility(place).FindAll(static staff => staff.State == StaffState.AVAILABLE);
        return people.Count == 0 ? null : new ManualStaffToAssignModel { facilityType = place, staffs = [.. people.Take(chance.Next(1, PeopleAtOnce))] };
    }

    /// <summary>Those who were about to be moved, by the buttons that the player has for it.</summary>
    static void Dismiss(Device device, Random chance)
    {
        var view = ((ManualAssignStaffCWPresenter)device.Screens.CurrentScreen!).View;
        device.Fingers.Tap(view.DismissBtn);
        device.Look(HomeScreen.Way);
        device.Fingers.Tap(view.ConfirmAssignBtn.Button);
    }

    static BoosterViewModel ToBooster(Device device, Random chance) => new() { BoosterID = chance.Next(Boosters) };

    static Func<Device, Random, bool> ToPass<T>() where T : class, IScreenPresenter => To<T, BattlePassModel>(static (_, _) => new BattlePassModel());

    static void AskForTickets(Device device, Random chance)
    {
        var model = new BuyTicketModel { missionID = chance.Next(Missions), title = "" };
        device.World.Scenes.Active.Container.Resolve<MissionTickets>()
            .OnDay(() => device.Screens.OpenScreen<BuyMissionTicketsPresenter, BuyTicketModel>(model));
    }
}
