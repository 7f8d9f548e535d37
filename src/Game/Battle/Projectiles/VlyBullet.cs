namespace Drellix.Game.Battle.Projectiles;

/// <summary>A bullet that flies by a pattern.</summary>
[Coming]
public class VlyBullet : Component
{
    public virtual void SetActive(bool isActive) => Object.SetActive(isActive);

    /// <summary>Ends its flight; it does not go back to its pool by itself.</summary>
    public virtual void OnFinishedShot()
    {
    }
}
