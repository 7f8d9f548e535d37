namespace Drellix.Game.PlayerData.Records;

/// <summary>Everything that the player owns and has done.</summary>
public sealed class UserData : IData
{
    public ResourceData Resource { get; set; }

    public PlayerData Player { get; set; }

    public InventoryData Inventory { get; set; }

    public LevelData Level { get; set; }

    public TutorialData Tutorial { get; set; }

    public ShopData Shop { get; set; }

    public TimeData Time { get; set; }

    public RewardData Reward { get; set; }

    public MixData Mix { get; set; }

    public MissionData Mission { get; set; }

    public GachaData Gacha { get; set; }

    public BattlePassData BattlePass { get; set; }

    public PlayerTasksData TasksData { get; set; }

    /// <summary>What only the server may change.</summary>
    public MustGetServerData MustGetServerData { get; set; }

    IEnumerable<IData> Blocks =>
        [Resource, Player, Inventory, Level, Tutorial, Shop, Time, Reward, Mix, Mission, Gacha, BattlePass, TasksData, MustGetServerData];

    public void Init()
    {
        MakeMissing();
        foreach (var block in Blocks) block.Init();
    }

    /// <summary>A block that was missing holds zeros and empty lists, not the gifts of a new player.</summary>
    public void Validate()
    {
        MakeMissing();
        foreach (var block in Blocks) block.Validate();
        CheckGarage();
    }

    public override string ToString() =>
        $"Resource:  {Resource}  | Player: {Player}\nInventory: {Inventory} | Level: {Level}\nTutorial:  {Tutorial}";

    void MakeMissing()
    {
        Resource ??= new();
        Player ??= new();
        Inventory ??= new();
        Level ??= new();
        Tutorial ??= new();
        Shop ??= new();
        Time ??= new();
        Reward ??= new();
        Mix ??= new();
        Mission ??= new();
        Gacha ??= new();
        BattlePass ??= new();
        TasksData ??= new();
        MustGetServerData ??= new();
    }

    /// <summary>
    /// No slot may hold what the player doesn't own, and the first one always has a vehicle. Whatever holds one is open: a squad of locked slots
    /// could not drive.
    /// </summary>
    void CheckGarage()
    {
        for (int i = 0; i < Player.Garage.Length; i++)
        {
            var slot = Player.Garage[i];
            if (Inventory.ContainsVehicle(slot.VehicleMapID))
            {
                slot.IsUnlock = true;
                if (!Inventory.Weapons.Exists(gun => gun.MapID == slot.WeaponMapID)) slot.WeaponMapID = -1;
                if (!Inventory.ContainsDrone(slot.DroneMapID)) slot.DroneMapID = -1;
                continue;
            }
            slot.ResetIDs();
            if (i == 0) (slot.VehicleMapID, slot.IsUnlock) = (Inventory.Vehicles[0].MapID, true);
        }
    }
}
