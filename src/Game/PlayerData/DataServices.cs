namespace Drellix.Game.PlayerData;

/// <summary>The most that a player can own of anything. Amounts beyond it are refused, and stored ones repaired.</summary>
public static class DataServices
{
    /// <summary>Of most whole amounts.</summary>
    const int MostWhole = 123456788;

    /// <summary>Of stored coins.</summary>
    const int MostCoins = 999999998;

    /// <summary>Fractional amounts stay below it.</summary>
    const float FractionEnd = 123456792;

    public static bool IsValueReachedThreshold(long value) => value > MostWhole;

    public static bool IsValueReachedThreshold(float value) => value >= FractionEnd;

    public static bool IsValueReachedExtendThreshold(int value) => value > MostCoins;

    /// <summary>The amount itself, or another one when it is above the limit. Nobody owns less than nothing.</summary>
    public static int Check(int amount, int otherwise = 0) => IsValueReachedThreshold(amount) ? otherwise : Math.Max(0, amount);

    public static int CheckCoins(int amount, int otherwise) => IsValueReachedExtendThreshold(amount) ? otherwise : Math.Max(0, amount);

    public static float Check(float amount) => IsValueReachedThreshold(amount) || !float.IsFinite(amount) ? 0 : MathF.Max(0, amount);
}
