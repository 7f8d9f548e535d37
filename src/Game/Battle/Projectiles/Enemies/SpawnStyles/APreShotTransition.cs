namespace Drellix.Game.Battle.Projectiles;

/// <summary>Moves the children of a bullet that splits into place before they fly.</summary>
[Partner]
public abstract class APreShotTransition : Component
{
    [Setting("Children fly from where it left them, the way they look then.")] public bool useTransitionPosition;

    /// <param name="callback">Called once, when the children may fly.</param>
    public abstract void ShowTransition(IReadOnlyList<VlyBullet> bullets, Action callback);
}
