namespace Drellix.Game.Battle.Units;

/// <summary>A mark or an effect that stays on whom it follows.</summary>
public sealed class TransformFollower : Component
{
    Transform? _target;

    /// <summary>It is shown on its target, and hidden without one.</summary>
    public void Follow(Transform? target)
    {
        _target = target;
        if (target is not null) Transform.Position = target.Position;
        if (Object.IsSwitchedOn != target is not null) Object.SetActive(target is not null);
    }

    /// <summary>It stays where it is.</summary>
    public void Release() => _target = null;

    protected override void OnStep()
    {
        if (_target.IsAlive()) Transform.Position = _target.Position;
    }
}
