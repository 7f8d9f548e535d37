namespace Drellix.Game.Battle.Bosses;

/// <summary>Drops mines while its object runs through an area, up, down or to the right.</summary>
public sealed class BossDropMineAction : AVolleyAction
{
    [Setting] BossRayMoveStrategy _moveStrategy;
    [Setting] WagonDropMineArea _dropMineArea;
    [Setting("Seconds from one time to the next.")] float _dropInterval = 0.4f;
    [Setting("A mine comes to each of them.", Required = true)] Transform[] _spawnTransforms = [];
    [Setting("Template of the mines.", Required = true)] SceneObject _minePrefabs;

    protected override int Shots => 1;

    protected override float Delay => _dropInterval;

    protected override int Volleys => -1;

    protected override float FirstAfter => Delay;

    protected override bool MayBegin() => _moveStrategy.IsMovingOnVerticleRay && _dropMineArea.CheckPointInsideArea(Transform.Position);

    protected override void Fire(int shot)
    {
        foreach (var place in _spawnTransforms) PoolServices.SpawnObject(_minePrefabs, place.Position.WithZ(0));
    }
}

/// <summary>A rectangle on the map. It stays where it was at first.</summary>
public sealed class WagonDropMineArea : Component
{
    [Setting("A corner.", Required = true)] Transform _bottomLeft;
    [Setting("The other one.", Required = true)] Transform _topRight;

    Vector2 _min, _max;

    public bool CheckPointInsideArea(Vector3 point) => point.X > _min.X && point.X < _max.X && point.Y > _min.Y && point.Y < _max.Y;

    protected override void OnCreated() => (_min, _max) = (_bottomLeft.Position.Flat(), _topRight.Position.Flat());
}
