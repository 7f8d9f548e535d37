namespace Drellix.Game.Battle.Projectiles;

/// <summary>A bullet that flies by rules of its own. What it keeps of a flight it forgets at the end, since it is used again.</summary>
public class DrellixBaseBullet : Component
{
    public virtual void SetActive(bool isActive) => Object.SetActive(isActive);

    public virtual void OnFinishedShot()
    {
    }
}
