namespace Drellix.Game.Definitions.HomeBase;

/// <summary>Predefined staff that gacha banners can give.</summary>
[BlueprintReader("StaticStaff")]
public sealed class StaticStaffBlueprint : GenericBlueprintByRow<int, StaticStaffData>;

public sealed class StaticStaffData
{
    public int ID { get; init; }
    public int FirstNameID { get; init; }
    public int LastNameID { get; init; }

    /// <summary>One for each working facility.</summary>
    public int[] StatPoints { get; init; }

    public int NationalID { get; init; }
    public int AvatarID { get; init; }

    [RowOf<StaffPassiveBlueprints>]
    public int PassiveID { get; init; }

    /// <summary>A <see cref="StaffAvatarType"/>.</summary>
    public int AvatarTypeID { get; init; }
}

/// <summary>Sets of pictures for staff.</summary>
public enum StaffAvatarType
{
    SET_A = 0,
    SET_B = 1,
    SET_C = 2,
    BARRACK = 3,
    TECHLAB = 4,
    FACTORY = 5,
    SERVICE = 6,
}
