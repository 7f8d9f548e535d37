namespace Drellix.Game.Battle.Actions;

public enum AnimationParamType { Int = 0, Float = 1, Bool = 2, Trigger = 3 }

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

/// <summary>Writes a parameter of an animator when it is called.</summary>
public sealed class AnimationPlayer : Component
{
    [Setting] Animator _animator;
    [Setting] AnimationParamType _type;
    [Setting] string _paramName = "";
    [Setting("Above 0 is on. Triggers need none.")] float _paramValue;

    public void PlayAnimation() => _animator.Set(_type, _paramName, _paramValue);
}

/// <summary>Writes a parameter of an animator.</summary>
public sealed class SetAnimationStateAction : AInstantAction
{
    [Setting] Animator _animator;
    [Setting] AnimationParamType _type;
    [Setting] string _paramName = "";
    [Setting("Above 0 is on. Triggers need none.")] float _paramValue;

    protected override void Do() => _animator.Set(_type, _paramName, _paramValue);
}
