/*
 * Drops a set number of missiles straight down, each at a place that the aiming component picks.
 * DropMissile starts the Drop routine, and StopDropping ends it early.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Lets missiles fall around the squad, one after the other.</summary>
public sealed class DropMissileEvent : Component, IChecked
{
    [Setting("Template of the missiles, which fly a curve.", Required = true)] SceneObject _missilePrefab;
    [Setting("Where they come down.")] AMissileAiming _missileAiming;
    [Setting("How many.")] int _spawnNumbers = 8;
    [Setting("Seconds from one to the next.")] float _delayBetween = 0.4f;
    [Setting("World units that they fall.")] float _height = 40;
    [Inject] readonly PlayerTransform _playerTransform;

    public IEnumerable<string> Check()
    {
        if (_missilePrefab.Get<IBezierBullet>() is null) yield return $"\"{_missilePrefab.Name}\" is no missile that flies a curve.";
    }

    public void DropMissile()
    {
        // A call during a running drop cuts that off and starts the count anew, so two never mix.
        StopRoutines();
        StartRoutine(Drop());
    }

    /// <summary>What falls already comes down.</summary>
    public void StopDropping() => StopRoutines();

    IEnumerator<Wait> Drop()
    {
        for (int i = 0; i < _spawnNumbers; i++)
        {
            yield return Wait.StepSeconds(_delayBetween);
            // Passed on before each missile, because the aiming keeps only what it was last given.
            _missileAiming.Init(_playerTransform.Value);
            var place = _missileAiming.GetMissileDestination();
            // Up is negative Z: above a place at Z 0, a height of 40 starts the missile at Z -40.
            var top = place - Vector3.UnitZ * _height;
            PoolServices.SpawnBezierBullet(_missilePrefab, top)?.Shoot(0, [top, place]);
        }
    }
}
