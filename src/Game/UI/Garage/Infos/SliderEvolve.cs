/*
 * Shows progress within a rank as a sliding bar, a text such as 2/5 and a row of step markers.
 * SetInfo moves the bar from where it stands, while Reset and SetMaxUpgrade set it at once. All
 * three stop the running move first, or it would go on writing over the new value.
 */
using System.Globalization;
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Garage;

/// <summary>How far an item has come within its rank, in steps.</summary>
public sealed class SliderEvolve : Component
{
    /// <summary>Seconds.</summary>
    const float FillTime = 0.1f, MoveTime = 0.2f;

    [Setting] RangeWidget _slider;
    [Setting("Says how many steps of how many.")] Label _textMeshProUGUI;
    [Setting("A marker for one step; may be missing.")] SceneObject? _object;
    [Setting("Where the markers stand.")] UIRect? _decor;

    readonly List<SceneObject> _objects = [];
    TweenRun _move;

    public void Reset()
    {
        _move.Kill();
        _slider.Value = 0;
    }

    /// <summary>
    /// Expects y above 0, since x is divided by it. With the bar at 0.8, x 2 and y 5 give the
    /// target 0.4: the bar fills to 1, then runs to 0.4.
    /// </summary>
    public void SetInfo(float x, float y)
    {
        float target = x / y;
        _move.Kill();
        _move = World.Tweens.Sequence(_slider).On(Clock.Real);
        // A new rank begins: first the old one fills up.
        if (_slider.Value > target) _move.Append(_slider.ValueTo(1, FillTime));
        _move.Append(_slider.ValueTo(target, MoveTime));
        _textMeshProUGUI.Text = string.Create(CultureInfo.InvariantCulture, $"{x}/{y}");
        ShowMarkers(y);
    }

    public void SetMaxUpgrade()
    {
        _move.Kill();
        _slider.Value = 1;
        _textMeshProUGUI.Text = ScriptLocalization.max_upgrade;
        ShowMarkers(0);
    }

    void ShowMarkers(float count)
    {
        while (_object is not null && _objects.Count < (int)count) _objects.Add(World.Content.Make(_object, _decor));
        // Markers are made when needed and kept; spare ones are only hidden, so a count of 0 hides
        // them all.
        for (int i = 0; i < _objects.Count; i++) _objects[i].SetActive(i < count);
    }
}
