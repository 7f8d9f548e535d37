namespace Drellix.Game.Battle.Projectiles;

/// <summary>Lets those that fall go off one after the other.</summary>
public sealed class SetExplodeTimeTransition : APreShotTransition
{
    [Setting("Seconds from the landing to the blast, for each of them. Who has none keeps his own.")] float[] timeToExplode = [];

    public override void ShowTransition(IReadOnlyList<VlyBullet> bullets, Action callback)
    {
        for (int i = 0; i < bullets.Count && i < timeToExplode.Length; i++) (bullets[i] as FallSpawnedBullet)?.SetTimeExplode(timeToExplode[i]);
        callback();
    }
}
