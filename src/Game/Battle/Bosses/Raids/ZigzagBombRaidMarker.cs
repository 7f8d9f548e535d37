namespace Drellix.Game.Battle.Bosses;

/// <summary>One way that winds down the map: a row to one side, some steps down, a row back. It begins at the left end of the first row.</summary>
public sealed class ZigzagBombRaidMarker : ABombRaidMarker
{
    [Setting("World units from one place to the next.")] float _distanceBetween = 1;
    [Setting("Places of a row.")] int _rowNodes = 25;
    [Setting("Steps down from one row to the next.")] int _colNodes = 4;
    [Setting("Rows and steps between them, both counted.")] int _loop = 8;
    [Setting("The first row leads to the right.")] bool _startLeft = true;

    public override int GetTotalMissile() => GetPosition().Length;

    public override Vector3[] GetPosition()
    {
        var place = Transform.Position - Vector3.UnitX * (_distanceBetween * _rowNodes / 2);
        var places = new List<Vector3> { place };
        bool isToRight = _startLeft;
        for (int leg = 0; leg < _loop; leg++)
        {
            bool isRow = leg % 2 == 0;
            var way = isRow ? (isToRight ? Vector3.UnitX : -Vector3.UnitX) : -Vector3.UnitY;
            for (int i = isRow ? 1 : 0; i < (isRow ? _rowNodes : _colNodes); i++)
            {
                place += way * _distanceBetween;
                places.Add(place);
            }
            if (isRow) isToRight = !isToRight;
        }
        return [.. places];
    }
}
