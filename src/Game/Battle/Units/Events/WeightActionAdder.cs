/*
 * Hands one configured action, with its weight and cooldown, to a weighted choice; a flag lets
 * only the first call through.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Gives a weighted choice one more option, once.</summary>
public sealed class WeightActionAdder : Component
{
    [Setting] WeightAction _weightAction;
    [Setting] ABaseAction _newAction;
    [Setting("Weight of its chance beside those of the other actions.")] float _weight = 1;
    [Setting("In loops, or in seconds; 0 or less for none.")] float _cdTime = -1;
    [Setting("Counts the time in seconds.")] bool _cdInSecond;

    /// <summary>
    /// Not reset here, so a later call does not enter the same option twice.
    /// </summary>
    bool _isDone;

    public void AddAction()
    {
        if (_isDone) return;
        _isDone = true;
        _weightAction.AddAction(_newAction, _weight, _cdTime, _cdInSecond);
    }
}
