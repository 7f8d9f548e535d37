namespace Drellix.Game.DevTools.Garage;

/// <summary>
/// Opens the windows of the garage that the game opens rarely or not at all, over the running home scene, and grants what
/// they cost. Open it with ./play --scene GarageTools.
/// </summary>
public sealed class GarageTools : Component
{
    const string Where = "garage_tools";
    const int Amount = 500, Vehicle = 3, Drone = 3, Mod = 1;

    [Inject] readonly IScreenManager _screens;
    [Inject] readonly UserRecordManager _player;
    [Inject] readonly ReceiveResourceManager _receive;

    /// <summary>Everything that upgrades, tuning and rolls cost.</summary>
    public void Grant()
    {
        ResourceType[] kinds = [ResourceType.Coin, ResourceType.Cash, ResourceType.OptionChangePart, ResourceType.OptionLockPart, ResourceType.PowerCell, ResourceType.UpgradeCircuit];
        foreach (var kind in kinds) _player.AddResourceWithType(kind, 0, Amount * 100, 0, Where);
        for (int kit = 0; kit < 4; kit++) _player.AddResourceWithType(ResourceType.TuningKit, kit, Amount, 0, Where);
        for (int item = 0; item < 2; item++)
        {
            _player.AddResourceWithType(ResourceType.LimitBreakHammer, item, 3, 0, Where);
            _player.AddResourceWithType(ResourceType.MetalAlloy, item, Amount, 0, Where);
        }
        for (int engine = 0; engine < 6; engine++) _player.AddResourceWithType(ResourceType.EvoEngine, engine, Amount, 0, Where);
    }

    public void Tune() => _screens.OpenScreen<EnhanceCarPanelPresenter, EnhanceModel>(new EnhanceModel
    {
        mapId = _player.GetVehicleMapIDAtSlot(0),
        itemType = ItemType.Car,
        resetTab = true,
    });

    public void ShowVehicle() => Receive(ResourceType.Vehicle, Vehicle);

    public void ShowDrone() => Receive(ResourceType.Drone, Drone);

    public void ShowAttachment() => Receive(ResourceType.Attachment, 1);

    public void ShowMod() => Receive(ResourceType.WeaponMod, Mod);

    public void ShowAmount() => _screens.OpenScreen<ReceivedResourcePresenter, ReceiveResourceModel>(new ReceiveResourceModel
    {
        resource = new ResourceRecord { Type = ResourceType.Coin, Amount = Amount },
    });

    public void ShowRewards() => _screens.OpenScreen<RewardInfoPresenter, ResultModel>(new ResultModel
    {
        resources =
        [
            new() { Type = ResourceType.Coin, Amount = 1200 }, new() { Type = ResourceType.Cash, Amount = 30 }, new() { Type = ResourceType.Staff },
            new() { Type = ResourceType.TuningKit, Amount = 12 }, new() { Type = ResourceType.PowerCell, Amount = 4 }, new() { Type = ResourceType.Drone, ItemID = Drone, Amount = 1 },
            new() { Type = ResourceType.SupplyTicket, Amount = 2 },
        ],
    });

    public void ShowResource() => Explain<ResourceInfoPresenter>(ResourceType.EvoEngine);

    public void ShowRawResource() => Explain<RawResourceInfoPresenter>(ResourceType.RawFuel);

    void Receive(ResourceType type, int id) => _receive.ShowReceive(new ResourceRecord { Type = type, ItemID = id, Amount = 1 }, default, false);

    void Explain<T>(ResourceType type) where T : class, IScreenPresenter => _screens.OpenScreen<T, InfoResourceModel>(new InfoResourceModel { type = type });
}
