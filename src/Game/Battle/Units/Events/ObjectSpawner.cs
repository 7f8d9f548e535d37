namespace Drellix.Game.Battle.Units;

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
