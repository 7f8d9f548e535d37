namespace Drellix.Game.Battle.Combat;

// Small helpers of the screens that show items and rewards.

public static partial class GameServices
{
    static readonly (int Value, string Numeral)[] _numerals =
    [
        (1000, "M"), (900, "CM"), (500, "D"), (400, "CD"), (100, "C"), (90, "XC"), (50, "L"), (40, "XL"), (10, "X"), (9, "IX"), (5, "V"), (4, "IV"), (1, "I"),
    ];

    /// <summary>From 1 to 3999; nothing for other numbers.</summary>
    /// <param name="extraOne">For numbers that are counted from 0.</param>
    public static string ToRoman(int number, bool extraOne = false)
    {
        if (extraOne) number++;
        if (number is < 1 or > 3999) return "";
        string text = "";
        foreach (var (value, numeral) in _numerals)
            for (; number >= value; number -= value) text += numeral;
        return text;
    }

    /// <summary>The amount of the first one; 0 when there is none.</summary>
    /// <param name="id">-1 for any item.</param>
    public static int GetAmountResourceWithType(IEnumerable<ResourceRecord> records, ResourceType type, int id) =>
        records.FirstOrDefault(record => record.Type == type && (id == -1 || record.ItemID == id)).Amount;

    public static List<DataRollStat> JoinTwoSmallList(List<DataRollStat> list1, List<DataRollStat> list2) => [.. list1, .. list2];

    /// <summary>The supplement of the base that improves a power.</summary>
    public static SupplementItemType ConvertPlayerPowerToSupplementUpgradeType(PlayerPowerType power) => power switch
    {
        PlayerPowerType.POWER_HEALING => SupplementItemType.RepairUpgrade,
        PlayerPowerType.POWER_LIGHTNING => SupplementItemType.LightningUpgrade,
        PlayerPowerType.POWER_SHIELD => SupplementItemType.ShieldMatrixUpgrade,
        PlayerPowerType.POWER_FORCE_SHIELD => SupplementItemType.InvincibleUpgrade,
        PlayerPowerType.POWER_ARTILLERY => SupplementItemType.ArtilleryUpgrade,
        PlayerPowerType.POWER_DRONE_UPGRADE => SupplementItemType.UnleashedUpgrade,
        _ => SupplementItemType.FrenzyUpgrade,
    };

    public static SupplementItemType ConvertPlayerPowerToSupplementUpgradeType(int power) => ConvertPlayerPowerToSupplementUpgradeType((PlayerPowerType)power);

    /// <summary>The power that a supplement improves. Not the way back: several powers share one.</summary>
    public static PlayerPowerType ConvertSupplementUpgradeTypeToPlayerPower(SupplementItemType upgradeType) => upgradeType switch
    {
        SupplementItemType.RepairUpgrade => PlayerPowerType.POWER_HEALING,
        SupplementItemType.ShieldMatrixUpgrade => PlayerPowerType.POWER_SHIELD,
        SupplementItemType.InvincibleUpgrade => PlayerPowerType.POWER_FORCE_SHIELD,
        SupplementItemType.ArtilleryUpgrade => PlayerPowerType.POWER_ARTILLERY,
        SupplementItemType.UnleashedUpgrade => PlayerPowerType.POWER_DRONE_UPGRADE,
        SupplementItemType.LightningUpgrade => PlayerPowerType.POWER_LIGHTNING,
        _ => PlayerPowerType.POWER_GUN_UPGRADE,
    };
}
