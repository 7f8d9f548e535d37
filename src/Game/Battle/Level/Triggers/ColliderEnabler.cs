namespace Drellix.Game.Battle.Level;

/// <summary>Opens and closes a way for events of a level.</summary>
public sealed class ColliderEnabler : Component
{
    [Setting(Required = true)] Collider[] _colliders = [];

    public void EnableCollider() => SetAll(true);

    public void DisableCollider() => SetAll(false);

    void SetAll(bool isOn)
    {
        foreach (var collider in _colliders) collider.Enabled = isOn;
    }
}
