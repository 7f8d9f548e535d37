/*
 * Turns one float from the settings into the number that each kind of animator parameter needs.
 */
namespace Drellix.Game.Battle.Units;

public enum AnimationParamType { Int = 0, Float = 1, Bool = 2, Trigger = 3 }

/// <summary>
/// From 2.7 an Int gets 2, a Bool 1 and a Float 2.7; a Trigger gets 1 whatever the value.
/// </summary>
static class AnimationParams
{
    /// <summary>Writes a parameter whose kind only content knows.</summary>
    public static void Set(this Animator animator, AnimationParamType type, string name, float value) => animator.SetNumber(name, type switch
    {
        AnimationParamType.Int => (int)value,
        AnimationParamType.Bool => value > 0 ? 1 : 0,
        AnimationParamType.Trigger => 1,
        _ => value,
    });
}
