namespace Drellix.Game.Battle.Bosses;

/// <summary>Places of a figure, high above the ground.</summary>
public abstract class AGeometry : Component
{
    public abstract Vector3[] GetEdgesPosition();
}

/// <summary>A figure that stays where its pivot was at first.</summary>
public abstract class APresetGeometry : AGeometry
{
    [Setting("Its middle.", Required = true)] Transform _pivot;
    [Setting("World units above the ground.")] float _height = 30;

    Vector3[] _positions = [];

    public sealed override Vector3[] GetEdgesPosition() => _positions;

    protected override void OnCreated() => _positions = [.. Corners().Select(corner => _pivot.Position + corner.At(-_height))];

    /// <summary>Seen from the pivot.</summary>
    protected abstract IEnumerable<Vector2> Corners();
}

public sealed class PresetPolygonsGeometry : APresetGeometry
{
    [Setting("Corners; the first one lies above the pivot.")] int _edge = 5;
    [Setting("World units.")] float _radius = 5;

    /// <summary>Whole degrees from one corner to the next.</summary>
    protected override IEnumerable<Vector2> Corners() => Enumerable.Range(0, _edge).Select(i => Vector2.UnitY.Turned(i * (360 / _edge)) * _radius);
}

/// <summary>The middle, two places on one side of it and two closer ones on the other.</summary>
public sealed class PresetWGeometry : APresetGeometry
{
    [Setting("World units up the map, and half of the width.")] float _topSpace = 2.5f, _topHalfWidth = 6;
    [Setting("World units down the map, and half of the width.")] float _bottomSpace = 1.5f, _bottomHalfWidth = 3.5f;
    [Setting("By which the one in the middle lies elsewhere.")] Vector3 _middileOffset;
    [Setting("-1 turns the figure upside down.")] int _upDirection = 1;

    protected override IEnumerable<Vector2> Corners()
    {
        float top = _upDirection * _topSpace, bottom = -_upDirection * _bottomSpace;
        return [_middileOffset.Flat(), new(_topHalfWidth, top), new(-_topHalfWidth, top), new(_bottomHalfWidth, bottom), new(-_bottomHalfWidth, bottom)];
    }
}

/// <summary>One of several figures each time, in turn.</summary>
public sealed class SequenceGeometry : AGeometry
{
    [Setting(Required = true)] AGeometry[] _geometries = [];

    int _selectedGeometry;

    public override Vector3[] GetEdgesPosition()
    {
        var geometry = _geometries[_selectedGeometry];
        _selectedGeometry = (_selectedGeometry + 1) % _geometries.Length;
        return geometry.GetEdgesPosition();
    }
}
