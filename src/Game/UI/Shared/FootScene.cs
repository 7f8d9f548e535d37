/*
 * Fits a stage into the space under the rows of the shown list, anew in each late update, so that
 * it follows changes of rows and of list. It measures the free room, sizes or hides its own place,
 * and then sets the stage so that the ground lies at the wanted height.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>A scene in the room that a list leaves below it. Of several lists the one that is shown counts.</summary>
public sealed class FootScene : Component, IChecked
{
    [Setting] RecyclingList[] _lists = [];
    [Setting] Stage _stage;
    [Setting("Stays on the ground in the middle.")] UIRect? _light;
    [Setting("Where a list leaves less room the scene is hidden, in canvas units.")] float _least = 200;
    /// <summary>
    /// Goes by the same index as _lists, so both need the same length and order; Check reports a
    /// difference in length.
    /// </summary>
    [Setting("How far it goes on below each of the lists.")] float[] _below = [];
    [Setting("World units that are seen at least, across and above the ground.")] Vector2 _view = new(8, 3);
    [Setting("How high the ground rises above the end of the lists, as a share of the room.")] float _rise = 0.12f;

    public IEnumerable<string> Check()
    {
        if (_below.Length != _lists.Length) yield return $"{_lists.Length} lists have {_below.Length} distances below them; each needs one.";
    }

    protected override void OnLate()
    {
        var place = (UIRect)Transform;
        int shown = Array.FindIndex(_lists, static list => list.IsOn);
        // The height of the list less the end of its last row. Without a shown list it is 0, so
        // _least must stay above 0 to keep the index -1 away from _below.
        float free = shown < 0 ? 0 : _lists[shown].Rect.Height - _lists[shown].StartOf(_lists[shown].Count);
        bool isSeen = free >= _least;
        place.Alpha = isSeen ? 1 : 0;
        place.Size = place.Size with { Y = isSeen ? free + _below[shown] : 0 };
        if (!isSeen) return;
        float ground = _below[shown] + free * _rise;
        _light?.AnchoredPosition = new Vector2(0, ground);
        // The larger scale wins, so that both least extents fit. A place 1000 wide and 500 high
        // with the ground at 60 gives max(8/1000, 3/440) = 0.008, thus a height of 4 world units.
        _stage.Height = place.Height * MathF.Max(_view.X / place.Width, _view.Y / (place.Height - ground));
        // In the same example 4 * (0.5 - 60/500) = 1.52: the middle of the picture lies that far
        // above the ground.
        _stage.Middle = _stage.Height * (0.5f - ground / place.Height);
    }
}
