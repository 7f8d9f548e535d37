namespace Drellix.Game.Battle.Combat;

/// <summary>Constants, draws and formulas that battles and screens share.</summary>
public static partial class GameServices
{
    /// <summary>Radius of a vehicle of the squad; whoever looks for it adds it to its range.</summary>
    public const float PlayerSize = 1.1f;

    public const float HalfPlayerSize = PlayerSize / 2;

    /// <summary>How far inside its range an enemy takes its place.</summary>
    public const float EnemySafeShootingDistance = 2;

    /// <summary>Seconds between two alarms of an enemy that fights.</summary>
    public const float FireAggroInterval = 5;

    /// <summary>What a new player owns.</summary>
    public const int ENERGY_INIT = 200, CASH_INIT = 150, GOLD_INIT = 300;

    /// <summary>The most that one coin on the field may be worth.</summary>
    public const int MAX_COIN_VALUE = 9999;

    /// <summary>Levels to win before a part of the game opens.</summary>
    public const int
        TUTORIAL_STAFFMANAGEMENT_REQUIRE = 20,
        GACHA_UNLOCKLEVEL_REQUIRE = 9,
        CHAT_UNLOCKLEVEL_REQUIRE = 9,
        FRIEND_UNLOCKLEVEL_REQUIRE = 9,
        BP_UNLOCKLEVEL_REQUIRE = 4;

    /// <summary>Percent chance to be asked for a rating.</summary>
    public const int RATE_SHOW_POPUP_RATING = 12;

    public const int MAX_MINION_RANK = 3;

    /// <summary>Colours of changed values in texts.</summary>
    public const string DECREASE_COLOR_CODE = "FA5151", INCREASE_COLOR_CODE = "85BC61", WHITE_COLOR_CODE = "FFFFFF";

    public const string TIME_FORMAT = "hh':'mm':'ss", LONG_TIME_FORMAT = "{0:%d}d{0:%h}h";

    /// <summary>Stands effects up on the map.</summary>
    public static readonly Quaternion RotIdentity = Rotations.OnMapUp;

    public static readonly Colour HitColor = new(1, 0.619f, 0.619f), IceColor = new(0, 0.6271186f, 1);

    /// <summary>Enemies that fly.</summary>
    public static readonly int[] AirBorneObjIDs = [13, 38];

    /// <summary>The number of members, which is the length of arrays that have a value for each.</summary>
    public static int GetEnumCount<T>() where T : struct, Enum => EnumCount<T>.Value;

    static class EnumCount<T> where T : struct, Enum
    {
        public static readonly int Value = Enum.GetNames<T>().Length;
    }
}
