/*
 * Writes one animator parameter as an instant action, through AnimationParams.Set, which converts
 * _paramValue to suit _type.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Writes a parameter of an animator.</summary>
public sealed class SetAnimationStateAction : AInstantAction
{
    [Setting] Animator _animator;
    [Setting] AnimationParamType _type;
    [Setting] string _paramName = "";
    [Setting("Above 0 is on. Triggers need none.")] float _paramValue;

    protected override void Do() => _animator.Set(_type, _paramName, _paramValue);
}
