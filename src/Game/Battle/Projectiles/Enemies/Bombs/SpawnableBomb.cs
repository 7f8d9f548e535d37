namespace Drellix.Game.Battle.Projectiles;

/// <summary>Lies for a moment, then bursts and sends out others. Only its distance on the map counts.</summary>
public sealed class SpawnableBomb : AFallingBomb
{
    [Setting] ABombSpawnStrategy _spawnStrategy;
    [Setting("Seconds from its landing to the blast.")] float _delayExplode = 0.7f;
    [Setting("Reach of the blast in world units, squared.")] float _sqrExplodeRange = 2;

    protected override bool Reaches(Vector3 squad) =>
        Vector2.DistanceSquared(_bullet.Position.Flat(), squad.Flat()) < _sqrExplodeRange + GameServices.PlayerSize * GameServices.PlayerSize;

    protected override void OnLanded() => StartRoutine(BurnDown());

    IEnumerator<Wait> BurnDown()
    {
        yield return Wait.StepSeconds(_delayExplode);
        _spawnStrategy.Spawn(_bullet.Position);
        Explode();
    }
}
