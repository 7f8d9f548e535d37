namespace Drellix.Game.Battle.Projectiles;

/// <summary>The children fly at once, and ride on its object besides.</summary>
public sealed class SetParentTransition : APreShotTransition
{
    public override void ShowTransition(IReadOnlyList<VlyBullet> bullets, Action callback)
    {
        foreach (var bullet in bullets) bullet.Transform.SetParent(Transform);
        callback();
    }
}
