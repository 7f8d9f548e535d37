/*
 * Gives its base class the number of waves and the pauses, and spawns one bomb on each corner of
 * the figure whenever Fire is called.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Drops bombs in a figure, wave after wave.</summary>
public sealed class GeometryBombRaidAction : AVolleyAction, IChecked
{
    [Setting] AGeometry _geometry;
    [Setting("Template of the bombs.")] SceneObject _drellixBulletPrefab;
    [Setting("How many waves of bombs fall.")] int _totalWave = 1;
    [Setting("Seconds before each wave.")] float _delayBetween;

    protected override int Shots => _totalWave;

    protected override float Delay => _delayBetween;

    protected override float FirstAfter => _delayBetween;

    public IEnumerable<string> Check()
    {
        if (_drellixBulletPrefab.Get<DrellixBullet>() is null) yield return $"\"{_drellixBulletPrefab.Name}\" is no DrellixBullet.";
    }

    protected override void Fire(int shot)
    {
        // Asked again for each wave, so a SequenceGeometry shows its next figure each time. The
        // places are used as they come, with no height added, unlike in ABombRaid.Drop.
        foreach (var place in _geometry.GetEdgesPosition())
            PoolServices.SpawnAtBulletPool(_drellixBulletPrefab, place).Object.Get<DrellixBullet>()?.SetActive(true);
    }
}
