namespace Drellix.Game.Battle.Bosses;

/// <summary>A place in each cell of a grid around its object, in any order. An heir leaves some of them free.</summary>
public abstract class AGridRaidMarker : ABombRaidMarker, IChecked
{
    [Setting("World units of the grid.")] protected float _width = 25, _height = 10;
    [Setting("Cells from the bottom to the top.")] protected int _row = 3;
    [Setting("Cells from the left to the right.")] protected int _col = 8;
    [Setting("World units by which a place may lie beside the middle of its cell.")] float _deltaRandom = 1;

    public IEnumerable<string> Check()
    {
        if (_row < 1 || _col < 1) yield return $"the grid has {_row} rows and {_col} columns; one of each is the least.";
    }

    public override int GetTotalMissile() => _row * _col;

    public override Vector3[] GetPosition()
    {
        var places = new List<Vector3>();
        for (int row = 0; row < _row; row++)
            for (int column = 0; column < _col; column++)
                if (MiddleOf(row, column) + (World.Random.InDisc() * _deltaRandom).At(0) is var place && !IsFree(place)) places.Add(place);
        World.Random.Shuffle(places);
        return [.. places];
    }

    /// <summary>No bomb falls there.</summary>
    protected virtual bool IsFree(Vector3 place) => false;

    protected Vector3 MiddleOf(int row, int column) =>
        Transform.Position + new Vector3(_width * ((column + 0.5f) / _col - 0.5f), _height * ((row + 0.5f) / _row - 0.5f), 0);
}

/// <summary>The whole grid.</summary>
public sealed class DropMissileArea : AGridRaidMarker;

/// <summary>Leaves a circle free around a cell near a lower corner.</summary>
public sealed class DropMissileAreaWithException : AGridRaidMarker
{
    [Setting("Columns from either side in which the circle may lie.")] int _side = 1;
    [Setting("Rows from the bottom in which it may lie.")] int _bottom = 1;
    [Setting("World units: its radius.")] float _range = 5;

    /// <summary>The middle of the circle of the last places.</summary>
    public Vector3 Safe { get; private set; }

    public override Vector3[] GetPosition()
    {
        int column = World.Random.Range(0, _side);
        Safe = MiddleOf(World.Random.Range(0, _bottom), World.Random.Range(0, 2) == 0 ? column : _col - 1 - column);
        return base.GetPosition();
    }

    protected override bool IsFree(Vector3 place) => Vector3.Distance(place, Safe) < _range;
}

/// <summary>Leaves some areas free.</summary>
public sealed class DropMissileAreaExtend : AGridRaidMarker
{
    [Setting] AExceptionArea[] _exceptionArea = [];

    protected override bool IsFree(Vector3 place) => Array.Exists(_exceptionArea, area => area.ContainPosition(place));
}
