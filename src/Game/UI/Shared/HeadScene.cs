namespace Drellix.Game.UI.Shared;

/// <summary>A scene above a list. It grows by the room that the rows leave free.</summary>
public sealed class HeadScene : Component
{
    [Setting("Stands at the foot of its room, as high as it may become.")] RecyclingList _list;
    [Setting] Stage _stage;
    [Setting("World units that are seen at least, across and upright.")] Vector2 _view = new(10, 5);
    [Setting("How much of the ground is seen before the middle of the model, in world units.")] float _ground = 1;
    [Setting("Share of any further height that shows ground, too; the rest is sky.")] float _groundShare;

    float _least, _mostRows;

    protected override void OnCreated() => (_least, _mostRows) = (((UIRect)Transform).Size.Y, _list.Rect.Size.Y);

    protected override void OnLate()
    {
        var place = (UIRect)Transform;
        float rows = Math.Min(_list.StartOf(_list.Count), _mostRows);
        _list.Rect.Size = _list.Rect.Size with { Y = rows };
        place.Size = place.Size with { Y = _least + _mostRows - rows };
        // The picture may leave room for a text at the foot of the place.
        var picture = (UIRect)_stage.Transform;
        _stage.Height = picture.Height * MathF.Max(_view.X / picture.Width, _view.Y / picture.Height);
        _stage.Middle = _stage.Height / 2 - _ground - (_stage.Height - _view.Y) * _groundShare;
    }
}
