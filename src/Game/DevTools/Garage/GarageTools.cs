/*
 * Gives a developer direct ways into garage windows, and sets up the player's record for them.
 * Grant, Stock, Perfect, Ruin and WinLevels change what the player owns or has reached; most other
 * methods open a screen with a model built on the spot. Tabs that no screen offers go through
 * OpenVehicle or OpenEquipment, which wait for the window, and then through Host, which adds the
 * tab and takes it away when the window closes. Changes are made to the running player's record,
 * so their order matters: Ruin undoes the materials of Grant.
 */
using Drellix.Game.DevTools.NodeMaps;
using Drellix.Game.UI.Garage;
using Drellix.Game.UI.Home;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.DevTools.Garage;

/// <summary>
/// Opens the windows of the garage that the game opens rarely or not at all, over the running home scene, and grants what
/// they cost. Open it with ./play --scene GarageTools.
/// </summary>
public sealed class GarageTools : Component
{
    /// <summary>
    /// Handed to the calls here that add or take resources and items.
    /// </summary>
    const string Where = "garage_tools";
    /// <summary>
    /// Vehicle, Drone and Mod are IDs of the pieces that are granted and shown. Passives is how
    /// many passives of a vehicle Perfect tries, from 0 to 4, and ThirdSlotLevel is the reached
    /// level at which WinLevels stops.
    /// </summary>
    const int Amount = 500, Vehicle = 3, Drone = 3, Mod = 1, ThirdSlotLevel = 30, AllStars = 111, Passives = 5, Fortune = 87_654_321;

    [Inject] readonly IScreenManager _screens;
    [Inject] readonly UserRecordManager _player;
    [Inject] readonly ReceiveResourceManager _receive;
    [Inject] readonly PlayerDroneBlueprint _drones;
    [Inject] readonly WeaponModBlueprint _mods;
    [Inject] readonly PlayerAttachmentBlueprint _attachments;

    /// <summary>Everything that upgrades, tuning and rolls cost.</summary>
    public void Grant()
    {
        // A lesson would lead whoever looks at a screen.
        _player.SetCompleteStep((int)TutorialIndex.Attachment);
        ResourceType[] kinds = [ResourceType.Coin, ResourceType.Cash, ResourceType.OptionChangePart,
            ResourceType.OptionLockPart, ResourceType.PowerCell, ResourceType.UpgradeCircuit];
        // Comes to 50,000 of each kind for each call.
        foreach (var kind in kinds) _player.AddResourceWithType(kind, 0, Amount * 100, 0, Where);
        for (int kit = 0; kit < 4; kit++) _player.AddResourceWithType(ResourceType.TuningKit, kit, Amount, 0, Where);
        for (int item = 0; item < 2; item++)
        {
            _player.AddResourceWithType(ResourceType.LimitBreakHammer, item, 3, 0, Where);
            _player.AddResourceWithType(ResourceType.MetalAlloy, item, Amount, 0, Where);
        }
        for (int engine = 0; engine < 6; engine++) _player.AddResourceWithType(ResourceType.EvoEngine, engine, Amount, 0, Where);
        // The windows need something to work on, so missing equipment is granted along with the
        // materials.
        GrantEquipment();
    }

    /// <summary>Everything that can be fitted, once for each tap.</summary>
    public void Stock()
    {
        // The counter itself serves as the ID, here and in the two loops below, so the tables must
        // number their rows from 0 without gaps.
        for (int drone = 0; drone < _drones.Count; drone++) _player.AddDroneToInventory(drone, drone, Where);
        for (int mod = 0; mod < _mods.Count; mod++) _player.AddModToInventory(mod, mod * 2, Where);
        for (int attachment = 0; attachment < _attachments.Count; attachment++) _player.AddAttachmentToInventory(attachment, 0, Where);
    }

    /// <summary>Everything that the player owns at its highest level, and more money than any cost.</summary>
    public void Perfect()
    {
        foreach (var vehicle in _player.GetVehicles())
        {
            // Each upgrade answers whether it went through, so the empty loops in this method
            // repeat one until it is refused. An upgrade that went on answering true would never
            // let the loop end.
            while (_player.UpgradeVehicleByMapID(vehicle.MapID)) { }
            for (int passive = 0; passive < Passives; passive++)
                while (_player.UpgradePassiveOfVehicle(vehicle.ID, passive)) { }
            // The unlocking is the condition of the loop: node 0 is unlocked and raised as far as
            // it goes, then node 1, until a node refuses to unlock.
            for (int node = 0; _player.UnlockNodeVehicle(vehicle.ID, node); node++)
                while (_player.UpgradeNodeVehicle(vehicle.ID, node)) { }
        }
        foreach (var drone in _player.GetDrones())
            while (_player.UpgradeDroneByMapID(drone.MapID)) { }
        // The skill is tried only when the level is refused, and after each skill step the level
        // is tried again; the loop ends when both refuse in one round.
        foreach (var mod in _player.GetMods())
            while (_player.UpgradeModByMapID(mod.MapID) || _player.UpgradeSkillModByMapID(mod.MapID)) { }
        foreach (var attachment in _player.GetAttachments()) _player.UpgradeAttachmentByMapID(attachment.MapID);
        // Added after the upgrades, so that nothing they spend is taken from it.
        _player.AddResourceWithType(ResourceType.Coin, 0, Fortune, 0, Where);
        _player.AddResourceWithType(ResourceType.Cash, 0, Fortune, 0, Where);
    }

    /// <summary>Takes all money and material, so that one sees how the screens refuse.</summary>
    public void Ruin()
    {
        // Items 0 to 5 cover all that Grant hands out, as its longest row is the six engines.
        // Kinds of which nothing is owned are passed over, so no removal of zero is asked for.
        foreach (var kind in Enum.GetValues<ResourceType>())
            for (int item = 0; item < 6; item++)
                if (_player.GetResourceWithType(kind, item) is > 0 and var owned) _player.MinusResourceWithType(kind, item, owned, Where);
    }

    /// <summary>Wins until the squad may have a third vehicle.</summary>
    public void WinLevels()
    {
        while (_player.GetMaxReachedLevel() < ThirdSlotLevel) _player.CompleteLevel(_player.GetMaxReachedLevel(), LevelDifficulty.Easy, AllStars);
    }

    /// <summary>
    /// Needs no Grant beforehand, since DroneToEnhance adds a drone if there is none.
    /// </summary>
    public void RollOptions() => _screens.OpenScreen<EnhanceEquipmentPanelPresenter, EnhanceModel>(DroneToEnhance());

    /// <summary>The button of the options does not lead there yet.</summary>
    public void LockOptions() => OpenEquipment(DroneToEnhance(), (presenter, _) =>
        presenter.View.Object.GetBelow<LockRollStatPanel>(withInactive: true)!.RefreshLockOption()).Forget(this);

    /// <summary>The player's record refuses.</summary>
    public void EvolveAsPlayer() => OpenEvolution(null);

    /// <summary>
    /// Puts its own step in place of the tab's: it raises EvoLevel on the vehicle's item and
    /// reports success, so the evolution goes on where the player's record would refuse.
    /// </summary>
    public void Evolve() => OpenEvolution(id =>
    {
        _player.GetVehicleItemByMapID(id)!.EvoLevel++;
        return true;
    });

    public void BreakVehicleLimit() => OpenVehicle((presenter, model) =>
        Host<EnhanceCarPanelView, EnhanceCarTab, VehicleLimitBreak>(presenter, EnhanceCarTab.LimitBreak, tab => tab.BindData(model, presenter))).Forget(this);

    public void BreakLimit() => OpenEquipment(DroneToEnhance(), (presenter, model) =>
        Host<EnhanceEquipmentPanelView, EnhanceEquipmentTab, EquipmentLimitBreak>(
            presenter, EnhanceEquipmentTab.LimitBreak, tab => tab.BindData(model, presenter))).Forget(this);

    public void Strengthen() => OpenEquipment(DroneToEnhance(), (presenter, model) =>
        Host<EnhanceEquipmentPanelView, EnhanceEquipmentTab, EquipmentStrengthening>(
            presenter, EnhanceEquipmentTab.StrengThening, tab => tab.BindData(model, presenter))).Forget(this);

    /// <summary>
    /// The powers are fixed samples that show a gain of 272; they are not worked out from the
    /// vehicle in slot 0.
    /// </summary>
    public void RankUp() => _screens.OpenScreen<RankupReviewPresenter, RankupReviewModel>(new RankupReviewModel
    {
        VehicleID = _player.GetVehicleMapIDAtSlot(0),
        PrePower = 3914,
        CurrentPower = 4186,
        UnlockedPassiveID = 1,
    });

    public void BuyVehicle() =>
        _screens.OpenScreen<UnlockCWPresenter, UnlockVehicleCWModel>(new UnlockVehicleCWModel { vehicleID = Vehicle, hideButtons = false });

    /// <summary>
    /// Sample values that belong to no item of the player.
    /// </summary>
    public void EvolveResult() => _screens.OpenScreen<UpgradeItemPresenter, UpgradeItemModel>(new UpgradeItemModel
    {
        tmpName = "Bulwark",
        intStar = 2,
        maxStar = 10,
        deltaRank = 2,
        isAddStar = true,
    });

    public void ResetTuning() =>
        _screens.OpenScreen<ResetTuningCWPresenter, InfoCarModel>(new InfoCarModel { vehicleID = _player.GetVehicleMapIDAtSlot(0), title = "Reset?" });

    public void Tune() => _screens.OpenScreen<EnhanceCarPanelPresenter, EnhanceModel>(new EnhanceModel
    {
        mapId = _player.GetVehicleMapIDAtSlot(0),
        itemType = ItemType.Car,
        resetTab = true,
    });

    /// <summary>The rows of the table on the nodes of the map.</summary>
    public void ShowNodeRecords() => OpenVehicle(LayRecords).Forget(this);

    public void ShowVehicle() => Receive(ResourceType.Vehicle, Vehicle);

    public void ShowDrone() => Receive(ResourceType.Drone, Drone);

    public void ShowAttachment() => Receive(ResourceType.Attachment, 1);

    public void ShowMod() => Receive(ResourceType.WeaponMod, Mod);

    /// <summary>
    /// Opens the presenter itself, while the four methods above go through ReceiveResourceManager.
    /// </summary>
    public void ShowAmount() => _screens.OpenScreen<ReceivedResourcePresenter, ReceiveResourceModel>(new ReceiveResourceModel
    {
        resource = new ResourceRecord { Type = ResourceType.Coin, Amount = Amount },
    });

    /// <summary>
    /// Mixes the cases a reward cell may meet: staff with no amount set and staff with 3, large and
    /// small amounts, and a drone that also needs an ItemID.
    /// </summary>
    public void ShowRewards() => _screens.OpenScreen<RewardInfoPresenter, ResultModel>(new ResultModel
    {
        resources =
        [
            new() { Type = ResourceType.Coin, Amount = 1200 }, new() { Type = ResourceType.Cash, Amount = 30 }, new() { Type = ResourceType.Staff },
            new() { Type = ResourceType.Staff, Amount = 3 },
            new() { Type = ResourceType.TuningKit, Amount = 12 }, new() { Type = ResourceType.PowerCell, Amount = 4 },
            new() { Type = ResourceType.Drone, ItemID = Drone, Amount = 1 },
            new() { Type = ResourceType.SupplyTicket, Amount = 2 },
        ],
    });

    public void ShowResource() => Explain<ResourceInfoPresenter>(ResourceType.EvoEngine);

    public void ShowRawResource() => Explain<RawResourceInfoPresenter>(ResourceType.RawFuel);

    /// <summary>One of each kind to fit, and a second vehicle.</summary>
    void GrantEquipment()
    {
        // Each piece is added only if it is missing, so repeated grants pile up materials but not
        // equipment. The vehicle is looked for by its ID, the others by whether one of the kind is
        // owned at all.
        if (!_player.IsVehicleInInventory(Vehicle)) _player.AddVehicleToInventory(Vehicle, 0, Where);
        if (_player.GetDrones().Count == 0) _player.AddDroneToInventory(Drone, 0, Where);
        if (_player.GetMods().Count == 0) _player.AddModToInventory(Mod, 0, Where);
        if (_player.GetAttachments().Count == 0) _player.AddAttachmentToInventory(0, 0, Where);
    }

    /// <summary>The first drone, a new one if there is none.</summary>
    EnhanceModel DroneToEnhance()
    {
        // Makes sure that the list has a first entry, which the next line reads without a check.
        if (_player.GetDrones().Count == 0) _player.AddDroneToInventory(Drone, 0, Where);
        return new EnhanceModel { mapId = _player.GetDrones()[0].MapID, itemType = ItemType.Drone, resetTab = true };
    }

    void OpenEvolution(Func<int, bool>? step) => OpenVehicle((presenter, model) =>
        Host<EnhanceCarPanelView, EnhanceCarTab, VehicleEvolve>(presenter, EnhanceCarTab.Evolve, tab =>
        {
            // Set before BindData, so that the tab has the step by the time it is bound. With null
            // the tab keeps its own step, which is how EvolveAsPlayer meets the refusal.
            if (step is not null) tab.TakeStep = step;
            tab.BindData(model, presenter);
        })).Forget(this);

    async Task OpenVehicle(Action<EnhanceCarPanelPresenter, EnhanceModel> then)
    {
        var model = new EnhanceModel { mapId = _player.GetVehicleMapIDAtSlot(0), itemType = ItemType.Car, resetTab = true };
        // The action needs the presenter, so it runs once the screen is open; if none comes back,
        // it is skipped. Callers hand the task to Forget and do not wait for the window.
        if (await _screens.OpenScreen<EnhanceCarPanelPresenter, EnhanceModel>(model) is { } presenter) then(presenter, model);
    }

    void LayRecords(EnhanceCarPanelPresenter presenter, EnhanceModel model)
    {
        var view = presenter.View;
        // Made below the map node view, so that the records lie on the map and move with it.
        var records = World.Content.Make("NodeRecords", view.Object.GetBelow<MapNodeView>()!.Transform)!;
        records.Get<NodeMapManager>()!.ShowRecords(model.mapId);
        view.ViewDidClose += Remove;

        void Remove()
        {
            // Unhooks itself so that it runs once for each opening; otherwise a view that opens
            // again would call it for records already destroyed.
            view.ViewDidClose -= Remove;
            records.Destroy();
        }
    }

    async Task OpenEquipment(EnhanceModel model, Action<EnhanceEquipmentPanelPresenter, EnhanceModel> then)
    {
        // Works like OpenVehicle, but the caller brings the model, as the drone may have to be
        // granted first.
        if (await _screens.OpenScreen<EnhanceEquipmentPanelPresenter, EnhanceModel>(model) is { } presenter) then(presenter, model);
    }

    /// <summary>Adds a tab that no screen of the game shows to the one for which it is made, until that closes.</summary>
    void Host<TView, TTab, TPanel>(EnhancePanelPresenter<TView, TTab> presenter, TTab number, Action<TPanel> bind)
        where TView : EnhancePanelView where TTab : struct, Enum where TPanel : Component, IEnhancePanel
    {
        var view = presenter.View;
        // The name of the content comes from the class, so VehicleEvolve loads "VehicleEvolveTab".
        // Renaming a panel class means renaming its content too, or nothing is found and this line
        // fails.
        var panel = World.Content.Make($"{typeof(TPanel).Name}Tab", view.Transform, view.Container)!.Get<TPanel>()!;
        // Takes the place of the back button among the siblings, so that the button comes after
        // the panel and is not covered by it.
        panel.Transform.SiblingIndex = view.BackBtn.Transform.SiblingIndex;
        // Bound before it is added and chosen, so that the tab has its data when it is first
        // shown.
        bind(panel);
        presenter.AddTab(number, panel);
        presenter.ChooseTab(number);
        view.ViewDidClose += Remove;

        void Remove()
        {
            view.ViewDidClose -= Remove;
            // The presenter lets go of the tab before the panel is destroyed, so that it is not
            // left holding a dead one.
            presenter.RemoveTab(number);
            panel.Object.Destroy();
        }
    }

    void Receive(ResourceType type, int id) => _receive.ShowReceive(new ResourceRecord { Type = type, ItemID = id, Amount = 1 }, default, false);

    /// <summary>
    /// T picks the window; the model is the same for each and carries only the type.
    /// </summary>
    void Explain<T>(ResourceType type) where T : class, IScreenPresenter => _screens.OpenScreen<T, InfoResourceModel>(new InfoResourceModel { type = type });
}
