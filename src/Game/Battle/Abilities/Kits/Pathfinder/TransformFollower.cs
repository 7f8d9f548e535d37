namespace Drellix.Game.Battle.Abilities;

/// <summary>A mark that stays on whom it follows, and is gone without anybody.</summary>
public sealed class TransformFollower : Component
{
    Transform? _target;

    public void Follow(Transform? target)
    {
        _target = target;
        if (target is not null) Transform.Position = target.Position;
        if (Object.IsSwitchedOn != target is not null) Object.SetActive(target is not null);
    }

    protected override void OnStep()
    {
        if (_target.IsAlive()) Transform.Position = _target.Position;
    }
}
