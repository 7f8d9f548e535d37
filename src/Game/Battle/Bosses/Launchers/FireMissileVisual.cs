namespace Drellix.Game.Battle.Bosses;

/// <summary>Rockets on a rack, which are gone for a moment when one was fired.</summary>
public sealed class FireMissileVisual : Component
{
    [Setting] SceneObject[] _missle = [];
    [Setting("Seconds.")] float _disappearTime = 0.5f;

    /// <summary>The first shot says when they come back.</summary>
    public void OnFireMissile()
    {
        Show(false);
        Later(Wait.Seconds(_disappearTime), () => Show(true));
    }

    void Show(bool isThere)
    {
        foreach (var missile in _missle) missile.SetActive(isThere);
    }
}
