namespace Drellix.Game.PlayerData;

/// <summary>The most that a player can own of anything.</summary>
public static class ResourceLimits
{
    /// <summary>Of most whole amounts.</summary>
    public const int Whole = 123456788;

    /// <summary>Of coins.</summary>
    public const int Coins = 999999998;

    /// <summary>Fractional amounts stay below it.</summary>
    public const float Fraction = 123456790;

    /// <summary>The amount itself, or another one when it is above the limit.</summary>
    public static int Check(int amount, int otherwise = 0, int limit = Whole) => amount > limit ? otherwise : amount;

    public static float Check(float amount) => amount >= Fraction || !float.IsFinite(amount) ? 0 : amount;
}
