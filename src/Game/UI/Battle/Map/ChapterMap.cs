/*
 * Lays out one chapter when it is created: the buttons go to their places, the gate takes its
 * side, the road is led through the places and the scenery fills what stays free. Buttons and
 * places are matched by index, so both arrays need the same length and order. The title, the star
 * count and the state of the gate are set from outside, at any time.
 */
namespace Drellix.Game.UI.Battle;

/// <summary>Ten levels of the map, behind a gate.</summary>
public sealed class ChapterMap : Component, IChecked
{
    [Setting("From the first to the last.")] public SelectLevelButton[] LevelButtons { get; private set; } = [];
    [Setting] Label _title;
    [Setting("How many of its stars were won.")] Label _stars;
    [Setting] SceneObject _imgGateOpen, _imgGateClose;
    [Setting("Its sign: right of the road, or left of it where the road turns right.")] UIRect _gate;
    [Setting("Middles of its levels, from its own middle: the course of the road.", Required = true)] Vector2[] _places = [];
    [Setting("Leads from level to level.")] MapRoad _road;
    [Setting("What the road has to cross.")] MapBand[] _bands = [];
    [Setting("Stands beside the road.")] MapScenery _scenery;
    [Setting("The view opens around it: so all levels and the sign are seen.")] public UIRect Sight { get; private set; }

    public void SetTitle(string title) => _title.Text = title;

    /// <param name="stars">Those that were won at its levels.</param>
    /// <param name="most">As many as there are.</param>
    public void SetStars(int stars, int most) => _stars.Text = $"{stars}/{most}";

    /// <param name="isFirst">It lies before all gates: the one behind the squad is closed.</param>
    public void SetUp_Chapter(bool isAvailable, bool isFirst)
    {
        _imgGateOpen.SetActive(isAvailable && !isFirst);
        // The exact opposite of the line above, so one picture shows at a time. An available first
        // chapter still gets the closed gate.
        _imgGateClose.SetActive(!isAvailable || isFirst);
    }

    public IEnumerable<string> Check()
    {
        // With too few places the loop in OnCreated would run past their end; with too many the
        // road would wind through spots without a button.
        if (_places.Length != LevelButtons.Length) yield return $"{LevelButtons.Length} levels have {_places.Length} places; each needs one.";
    }

    protected override void OnCreated()
    {
        for (int i = 0; i < LevelButtons.Length; i++) LevelButtons[i].Place = _places[i];
        // A first level at X 120 sends a sign from 300 to -300. This comes before the scenery,
        // which reads the sign's position to keep it free.
        if (_places[0].X > 0) _gate.AnchoredPosition *= new Vector2(-1, 1);
        _road.Through(_places, _bands);
        // Needs the points that Through has just filled: without them each distance to the road
        // would count as endless, and things would grow on it.
        _scenery.Around(_road, _places, _bands, _gate);
    }
}
