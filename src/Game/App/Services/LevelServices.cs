namespace Drellix.Game.App.Services;

/// <summary>What all battles share.</summary>
[Coming]
public static class LevelServices
{
    /// <summary>How much stronger enemies are at a difficulty.</summary>
    public static float GetMultipleValues(LevelDifficulty difficulty) => difficulty switch
    {
        LevelDifficulty.Normal => 2,
        LevelDifficulty.Hard => 3.5f,
        _ => 1,
    };

    /// <summary>Flags are packed as decimal digits, the first in the units.</summary>
    public static bool Decode(int value, int index)
    {
        for (; index > 0 && value > 0; index--) value /= 10;
        return value > 0 && value % 10 != 0;
    }

    /// <summary>How many flags are set.</summary>
    public static int DecodeCounter(int value)
    {
        int count = 0;
        for (; value > 0; value /= 10)
            if (value % 10 != 0) count++;
        return count;
    }
}
