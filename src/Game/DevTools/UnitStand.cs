/*
 * Shows the templates in turn at this object's position: the start sends out the first, and Next
 * knocks out a unit that still lives before it sends the following one.
 */
namespace Drellix.Game.DevTools;

/// <summary>Sends out one kind of unit that nothing hurts, until <see cref="Next"/> goes on to another.</summary>
public sealed class UnitStand : Component, IChecked
{
    [Setting("Templates of units.")] SceneObject[] _units = [];
    [Setting("Says what is shown.")] Label? _label;
    [Inject] readonly SignalBus _signalBus;

    BaseEnemy? _unit;
    /// <summary>
    /// Begins at -1 so that the first Next gives (-1 + 1) % count = 0.
    /// </summary>
    int _shown = -1;

    public IEnumerable<string> Check()
    {
        // Next divides by the number of templates, which throws when there are none.
        if (_units.Length == 0) yield return "units is empty.";
    }

    public void Next()
    {
        if (_unit.IsAlive()) _unit.KnockOut();
        _shown = (_shown + 1) % _units.Length;
        _label?.Text = _units[_shown].Name;
        _unit = Reinforcements.SendOut(_units[_shown], Transform.Position, _signalBus);
        if (_unit is not EnemySucide) _unit?.Guard();
    }

    protected override void OnStarted() => Next();
}
