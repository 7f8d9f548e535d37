namespace Drellix.Game.Battle.Units;

/// <summary>Switches whether the unit can be rammed.</summary>
public sealed class ToggleKnockBackListenerAction : AInstantAction
{
    [Setting] AssaultKnockBackDynamicListener _knockBackListener;
    [Setting] bool _isEnable = true;

    protected override void Do() => _knockBackListener.IsTakeDamage = _isEnable;
}
