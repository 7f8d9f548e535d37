namespace Drellix.Game.Definitions.Equipment;

/// <summary>The vehicles. An id is also the map id of the vehicle in the player's garage.</summary>
[BlueprintReader("PlayerVehicles"), KeysFromZero]
public sealed class PlayerVehicleBlueprint : GenericBlueprintByRow<int, PlayerVehicleRecord>
{
    public int GetMaxLevelOfVehicle(int vehicleID)
    {
        var levels = this[vehicleID].VehicleLevelCollection;
        return levels.GetAt(levels.Count - 1).Value.Level;
    }

    public bool CheckAvailableVehicle(int vehicleID) => this[vehicleID].Available;
}

public sealed class PlayerVehicleRecord
{
    public int ID { get; init; }

    /// <summary>Listed in the garage.</summary>
    public bool Available { get; init; }

    public VehicleClass Class { get; init; }
    public WMGunType DamageClass { get; init; }

    [RowOf<PlayerGunBlueprint>]
    public int GunID { get; init; }

    [Term]
    public string Name { get; init; }
    public int StartingLevel { get; init; }
    public ResourceRecord CompensatePrice { get; init; }
    public ResourceRecord Price { get; init; }

    /// <summary>Seconds between uses of the skill.</summary>
    public int Cooldown { get; init; }

    public float ShootingRange { get; init; }
    public float MovementSpeed { get; init; }

    /// <summary>Charges of the skill.</summary>
    public int Charges { get; init; }

    public PlayerVehicleLevelCollection VehicleLevelCollection { get; init; }

    public PlayerVehicleLevelRecord GetLevelRecord(int level) => VehicleLevelCollection[level];
}

public sealed class PlayerVehicleLevelCollection : SubBlueprintByRow<int, PlayerVehicleLevelRecord>;

public sealed class PlayerVehicleLevelRecord
{
    public int Level { get; init; }

    /// <summary>Read it through <see cref="GetHP"/>.</summary>
    public float Hp { get; init; }

    public float Def { get; init; }
    public float ContactDamage { get; init; }

    /// <summary>Room for attachments.</summary>
    public int Capacity { get; init; }

    /// <summary>Cost of the next level.</summary>
    public ResourceRecord UpgradeCost { get; init; }

    public float GetHP() => Hp * (DrellixConfig.RemoteConfig.PlayerHealthRate is >= 0.2f and <= 5 and var rate ? rate : 1);
}
