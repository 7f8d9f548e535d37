/*
 * Adds to its base a fall of effects at a fixed interval while it shoots, and another place to
 * steer for: the point on a plane at _zCoorProject that the main camera gives for the squad.
 * Without a main camera it takes the target's own place.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Flies high above the ground and turns to where the squad is seen from there. Something falls from it on its way.</summary>
public sealed class Boss95HomingProjectBullet : EnemyBulletBaseWithEventMark
{
    [Setting("What falls.", PlaysOnce = true)] SceneObject _smallFire;
    [Setting("Seconds from one to the next.")] float _intervalSpawn = 0.4f;
    [Setting("Where it falls.")] Transform[] _positionSpawns = [];
    [Setting("Size of what falls.")] float _scaleRatio = 1;
    [Setting("Its height: below 0 is above the ground.")] float _zCoorProject = -2;
    [Inject] readonly PlayerTransform _playerTransform;

    float _nextFall;

    public override void SetActive(bool isActive)
    {
        base.SetActive(isActive);
        _nextFall = _intervalSpawn;
    }

    public override void UpdateMove(float deltaTime)
    {
        base.UpdateMove(deltaTime);
        if (!_shooting || _selfTimeCount < _nextFall) return;
        // Adds to the due time, not to the current one, so delays do not pile up: 0.4, 0.8, 1.2.
        _nextFall += _intervalSpawn;
        foreach (var place in _positionSpawns) PoolServices.SpawnEffect(_smallFire, place.Position, GameServices.RotIdentity, _scaleRatio);
    }

    protected override Vector3 PlaceOf(Transform target) =>
        World.Scenery.Cameras.Main?.ThroughToPlane(_playerTransform.GetPosition, _zCoorProject) ?? target.Position;
}
