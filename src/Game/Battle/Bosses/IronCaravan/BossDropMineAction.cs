namespace Drellix.Game.Battle.Bosses;

/// <summary>Drops mines into an area while the train runs up, down or to the right.</summary>
public sealed class BossDropMineAction : AVolleyAction
{
    [Setting] BossRayMoveStrategy _moveStrategy;
    [Setting] WagonDropMineArea _dropMineArea;
    [Setting("Seconds from one time to the next.")] float _dropInterval = 0.4f;
    [Setting("The places to which mines come, one to each.", Required = true)] Transform[] _spawnTransforms = [];
    [Setting("Template of the mines.", Required = true)] SceneObject _minePrefabs;

    protected override int Shots => 1;

    protected override float Delay => _dropInterval;

    protected override int Volleys => -1;

    protected override float FirstAfter => Delay;

    /// <summary>A wagon may come into the area long after its engine.</summary>
    protected override bool MayBegin() =>
        _moveStrategy.IsMovingOnVerticleRay && Array.Exists(_spawnTransforms, place => _dropMineArea.CheckPointInsideArea(place.Position));

    protected override void Fire(int shot)
    {
        foreach (var place in _spawnTransforms) PoolServices.SpawnObject(_minePrefabs, place.Position.WithZ(0));
    }
}
