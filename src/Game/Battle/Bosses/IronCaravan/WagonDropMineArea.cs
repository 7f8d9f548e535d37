namespace Drellix.Game.Battle.Bosses;

/// <summary>A rectangle on the map. It stays where it was at first.</summary>
public sealed class WagonDropMineArea : Component
{
    [Setting("The lower left corner of the area.", Required = true)] Transform _bottomLeft;
    [Setting("The upper right corner of the area.", Required = true)] Transform _topRight;

    Vector2 _min, _max;

    public bool CheckPointInsideArea(Vector3 point) => point.X > _min.X && point.X < _max.X && point.Y > _min.Y && point.Y < _max.Y;

    protected override void OnCreated() => (_min, _max) = (_bottomLeft.Position.Flat(), _topRight.Position.Flat());
}
