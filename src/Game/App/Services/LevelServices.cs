namespace Drellix.Game.App.Services;

/// <summary>What all battles share.</summary>
public static class LevelServices
{
    /// <summary>One for each quest of a level at one difficulty.</summary>
    public const int NUMBER_STARS_PER_MODE = 3;

    public const int MAX_MISSION_REWARD_MILESTONE = 5, REVIVE_TIMES = 1;

    /// <summary>Seconds between a boss's end and that of the battle.</summary>
    public const float BOSS_ENDING_TIME = 4;

    public const float HP_PEAK = 100_000_000;

    /// <summary>World units.</summary>
    public const int AGGRO_RANGE_ADDITION = 5, MAX_AGGRO_RANGE_ADDITION = 10;

    /// <summary>World units.</summary>
    public const float DEFAULT_CONSTRUCT_HEIGHT = 4;

    public const int LAYER_PLAYER_SHIELD = Layers.PlayerShield, LAYER_PLAYER_BULLET = Layers.PlayerShot, LAYER_OBSTACLE = Layers.Obstacle,
        LAYER_ENEMY_BULLET = Layers.EnemyShot, LAYER_ENEMY = Layers.Enemy, LAYER_UI_OBJECT_3D = Layers.Inert;

    // Masks for casts.
    public const int RAYCAST_PLAYER = 1 << Layers.Player,
        RAYCAST_OBSTACLE_N_CONSTRUCT = 1 << Layers.Obstacle | 1 << Layers.Construct,
        RAYCAST_BLOCK_WHEELS = RAYCAST_OBSTACLE_N_CONSTRUCT | 1 << Layers.HighBlock | 1 << Layers.PathBlock | 1 << Layers.Water,
        RAYCAST_BLOCK_SIGHT_LAYER = 1 << Layers.SightBlock | 1 << Layers.Obstacle,
        RAYCAST_BLOCK_SIGHT_ENEMY = RAYCAST_BLOCK_SIGHT_LAYER | 1 << Layers.Construct | 1 << Layers.HighBlock,
        RAYCAST_TARGET_LAYER = 1 << Layers.Enemy | 1 << Layers.Construct | 1 << Layers.HighBlock | 1 << Layers.Air,
        RAYCAST_ALL = RAYCAST_BLOCK_SIGHT_LAYER | RAYCAST_TARGET_LAYER;

    // Effects and pickups by name.
    public const string FX_IGNITE = "FX_Effect_FireBody", FX_STUN = "FX_Effect_Stun", FX_DEBUFF_EXPLODE = "FX_Debuff_Explode",
        FX_DEBUFF_TIME = "Fx_Effect_Poison", FX_PICK_UP_ITEM = "FX_PickItems", FX_DEATH_MARKER = "FX_Effect_DeathMarker", FX_HEAL = "FX_Heal",
        OBJ_COIN = "Coin", OBJ_POWERUP = "InGamePowerUp", OBJ_HEALING = "HealingItem", AD_POWERUP = "AdPowerUp";

    /// <summary>The vehicle on the field, or the factory that it defends.</summary>
    public static bool IsSquad(this Collider collider) => collider.Object.Tag == "Player";

    /// <summary>The stars of a level at one difficulty; 0 for any other number of flags.</summary>
    public static int EncodeStars(bool[] stars) => stars.Length == NUMBER_STARS_PER_MODE ? Encode(stars) : 0;

    /// <summary>Packs flags as decimal digits, the first in the units.</summary>
    public static int Encode(bool[] flags)
    {
        int value = 0, digit = 1;
        foreach (bool flag in flags)
        {
            if (flag) value += digit;
            digit *= 10;
        }
        return value;
    }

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

    /// <summary>How many of the three stars are set.</summary>
    public static int NumberOfStars(int value) => DecodeCounter(value % 1000);

    /// <summary>How much stronger enemies are at a difficulty.</summary>
    public static float GetMultipleValues(LevelDifficulty difficulty) => difficulty switch
    {
        LevelDifficulty.Normal => 2,
        LevelDifficulty.Hard => 3.5f,
        _ => 1,
    };

    /// <summary>A value grows by a share of itself with each level; every tenth level raises what that share is taken of.</summary>
    public static float GetIncrementValue(float baseValue, float increment, int level)
    {
        for (int tens = level / 10; tens > 0; tens--) baseValue *= 1 + 10 * increment;
        return baseValue + level % 10 * increment * baseValue;
    }

    /// <summary>Runs an action after seconds of game time, at once for 0 or less. Without a token it ends with the scene.</summary>
    public static void Delay(Action? action, float seconds, CancellationToken token = default)
    {
        if (action is null) return;
        if (seconds <= 0) action();
        else Wait().Forget();

        async Task Wait()
        {
            await Engine.Timing.Delay.Seconds(seconds, token);
            action();
        }
    }

    /// <summary>Starts a script's action later, unless it is cancelled before.</summary>
    public static void Delay(ABaseAction action, float seconds) => action.After(seconds, action.Execute);
}
