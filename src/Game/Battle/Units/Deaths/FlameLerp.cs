namespace Drellix.Game.Battle.Units;

/// <summary>Stays behind its moving parent and eases back to its place, as a flame does in the wind.</summary>
public sealed class FlameLerp : Component
{
    [Setting("Share of the way back in each step.")] float _speed = 0.05f;

    Vector3 _originLocal, _previousPosition;

    protected override void OnCreated() => _originLocal = Transform.LocalPosition;

    protected override void OnEnabled()
    {
        Transform.LocalPosition = _originLocal;
        _previousPosition = Transform.Position;
    }

    protected override void OnStep()
    {
        Transform.Position = _previousPosition;
        Transform.LocalPosition = Vector3.Lerp(Transform.LocalPosition, _originLocal, Math.Clamp(_speed, 0, 1));
        _previousPosition = Transform.Position;
    }
}
