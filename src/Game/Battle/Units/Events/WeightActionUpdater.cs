namespace Drellix.Game.Battle.Units;

/// <summary>Puts another action in the place of an option of a weighted choice.</summary>
public sealed class WeightActionUpdater : Component
{
    [Setting("Place of the option, counted from 0.")] int _oldActionIndex;
    [Setting] ABaseAction _newAction;
    [Setting("-1 keeps the weight.")] int _newWeight = -1;
    [Setting] WeightAction _weightAction;
    [Setting("In loops, or in seconds; -1 keeps the time.")] float _cdTime = -1;
    [Setting("Counts the time in seconds.")] bool _cdInSecond;

    public void UpdateAction() => _weightAction.ChangeAction(_oldActionIndex, _newAction, _newWeight, _cdTime, _cdInSecond);
}
