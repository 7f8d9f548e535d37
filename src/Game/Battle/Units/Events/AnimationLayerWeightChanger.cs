namespace Drellix.Game.Battle.Units;

/// <summary>Lets a layer of an animator count, or no longer.</summary>
public sealed class AnimationLayerWeightChanger : Component
{
    [Setting] Animator _animator;
    [Setting] int _layer;
    [Setting("0 to 1.")] float _weightValue = 1;

    public void Change() => _animator.SetWeight(_layer, _weightValue);
}
