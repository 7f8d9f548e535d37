/*
 * Fires one curved shot for each escort still standing, with the count, the delay and the shot
 * itself supplied to the base. Each shot aims at a random place around the squad's position at
 * that moment.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Each escort that still stands lobs something at the squad, one after the other.</summary>
public sealed class EscortVolleyAction : AVolleyAction
{
    [Setting] EscortedBoss _boss;
    [Setting("Template of what they throw, which flies a curve.", Required = true)] SceneObject _bulletPrefab;
    [Setting("Seconds from one to the next.")] float _delayBetween = 0.5f;
    [Setting("World units of the arc's control point above the ground.")] float _height = 9;
    [Setting("World units around the squad.")] float _randomRange = 1.5f;
    [Setting("With each shot.")] Calls _shootingEvent = new();
    [Inject] readonly PlayerTransform _playerTransform;

    protected override int Shots => _boss.Standing.Count();

    protected override float Delay => _delayBetween;

    protected override void Fire(int shot)
    {
        // Escorts may fall during the volley, which shortens the list, so a late index can find
        // nobody and its shot is dropped.
        if (_boss.Standing.ElementAtOrDefault(shot) is not { } escort) return;
        var from = escort.Transform.Position - Vector3.UnitZ;
        var to = _playerTransform.GetPosition + (World.Random.InDisc() * _randomRange).At(0);
        // Up is negative z: from z -1 to z 0 with a height of 9, the control point is at z -9.5.
        PoolServices.SpawnBezierBullet(_bulletPrefab, from)?.Shoot(0, [from, (from + to) / 2 - Vector3.UnitZ * _height, to]);
        _shootingEvent.Run();
    }
}
