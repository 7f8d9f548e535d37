namespace Drellix.Game.Battle.Actions;

/// <summary>Plays an effect: the one that stands there, or a new one each time.</summary>
public sealed class VfxPlayer : Component
{
    [Setting] Particles _particleSystem;
    [Setting("Takes it for a template.")] bool _spawnFromPool;
    [Setting("New ones appear there; here without one.")] Transform? _target;
    [Setting("Size of new ones.")] float _scaleFactor = 1;

    public void PlayerVfx()
    {
        if (!_spawnFromPool) _particleSystem.Play();
        else PoolServices.SpawnEffect(_particleSystem.Object, (_target ?? Transform).Position, GameServices.RotIdentity, _scaleFactor);
    }
}

/// <summary>Makes a copy of something each time.</summary>
public class ObjectSpawner : Component
{
    [Setting("What it makes.")] protected SceneObject _prefab;
    [Setting("It appears there.")] protected Transform _target;

    public void Spawn() => Place(PoolServices.SpawnObject(_prefab, _target.Position));

    protected virtual void Place(Transform made)
    {
    }
}

/// <summary>What it makes can change during the fight, and may look where its place looks.</summary>
public sealed class ObjectSpawnerPro : ObjectSpawner
{
    [Setting] bool _matchTargetQuaternion;

    public void ChangePrefab(SceneObject newPrefab) => _prefab = newPrefab;

    protected override void Place(Transform made)
    {
        if (_matchTargetQuaternion) made.Rotation = _target.Rotation;
    }
}

/// <summary>Announces a unit that stands in the scene already, as if it had just come.</summary>
public sealed class SpawnEnemyOnInvoke : Component
{
    [Setting] BaseEnemy _spawnEnemy;
    [Inject] readonly SignalBus _signalBus;

    public void SpawnExistEnemy() => _signalBus.Fire(new EnemySpawnSignal { enemy = _spawnEnemy });
}

/// <summary>Puts a mark where something is.</summary>
public sealed class PlaceMilestoneAtTargetOnInvoke : Component
{
    [Setting("The mark.")] Transform _milestone;
    [Setting("Where the squad is.")] bool _atPlayer = true;
    [Setting("Else there.")] Transform? _targetTransform;
    [Setting("Anywhere around that place.")] bool _randomizeAround;
    [Setting("World units.")] float _radius = 1;
    [Inject] readonly PlayerTransform _playerTransform;

    public void PlaceMilestone()
    {
        if (_atPlayer) _milestone.Position = _playerTransform.GetPosition;
        else if (_targetTransform is not null)
            _milestone.Position = _targetTransform.Position + (_randomizeAround ? World.Random.InDisc() * _radius : default).At(0);
    }
}
