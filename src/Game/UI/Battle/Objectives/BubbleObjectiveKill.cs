/*
 * Starts one played frame late, takes the kill quest's percentage as its target and rewrites the
 * label at each update of that quest type, until one reports completion. Without a quest tracker
 * it hides and does not subscribe.
 */
namespace Drellix.Game.UI.Battle;

/// <summary>Says at a closed gate how many enemies are still to be beaten. It goes when they are.</summary>
public sealed class BubbleObjectiveKill : Component
{
    const float PunchScale = 0.15f;

    [Setting] Label _killsTxt;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly QuestBlueprint _questBlueprint;
    [Inject(Optional = true)] readonly QuestTracker? _questTracker;

    float _targetPercent;

    protected override void OnStarted() => Later(Wait.NextPlayedFrame, Begin);

    void Begin()
    {
        if (_questTracker is null)
        {
            Object.Hide();
            return;
        }
        _targetPercent = _questBlueprint[_questTracker.GetQuestWithType(QuestType.KillEnemyByPercent).ID].PercentValue;
        Write(0);
        _signalBus.Subscribe<QuestUpdateSignal>(OnUpdate);
    }

    void OnUpdate(QuestUpdateSignal signal)
    {
        // The type is compared, not the ID, so an update of another quest of this type is written
        // here too.
        if (_questBlueprint[signal.ID].Type != QuestType.KillEnemyByPercent) return;
        Transform.PunchOnce(PunchScale);
        Write(signal.CounterFloat);
        if (signal.IsComplete) Object.Hide();
    }

    /// <summary>
    /// The cast drops the fraction, so 59.8 is written as 59.
    /// </summary>
    void Write(float percent) => _killsTxt.WriteShares((int)percent, _targetPercent);
}
