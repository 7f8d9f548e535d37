namespace Drellix.Game.Battle.Units;

/// <summary>Writes a parameter of an animator when it is called.</summary>
public sealed class SetAnimationStateOnInvoke : Component
{
    [Setting] Animator _animator;
    [Setting] AnimationParamType _type;
    [Setting] string _paramName = "";
    [Setting("Above 0 is on. Triggers need none.")] float _paramValue;

    public void ChangeAnimationState() => _animator.Set(_type, _paramName, _paramValue);
}
