namespace Drellix.Game.Battle.Projectiles;

/// <summary>A bullet that flies by rules of its own.</summary>
[Coming]
public class DrellixBaseBullet : Component
{
    public virtual void SetActive(bool isActive) => Object.SetActive(isActive);

    public virtual void OnFinishedShot()
    {
    }
}
