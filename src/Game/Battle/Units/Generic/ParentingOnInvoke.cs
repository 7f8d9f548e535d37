namespace Drellix.Game.Battle.Units;

/// <summary>Takes something off its parent, and puts it under another one. It stays where it is.</summary>
public sealed class ParentingOnInvoke : Component
{
    [Setting] Transform _targetTransform;
    [Setting] Transform _dedicatedParent;

    public void UnParent() => _targetTransform.SetParent(null, keepWorld: true);

    public void ReParent() => _targetTransform.SetParent(_dedicatedParent, keepWorld: true);
}
