/*
 * Gives the quests of the current mission level to the rows in order, then keeps the rows up to
 * date from quest signals. Rows are hidden at start and set up one played frame later, before the
 * signals are subscribed, because a signal finds its row by the quest ID that SetUp stored. The
 * quest type decides what a row counts and how it is written, so SetQuestInfo and OnUpdate have to
 * agree on it.
 */
namespace Drellix.Game.UI.Battle;

/// <summary>The goals of a resource mission, one row for each.</summary>
public sealed class MissionHUD : Component
{
    const string Plain = "{0}/{1}";

    /// <summary>
    /// The placeholders themselves are passed in, so the result is a format that the row later
    /// fills with count and target.
    /// </summary>
    static string Shares => Figures.Shares("{0}", "{1}");

    /// <summary>Stands for the end of a level that knows no hurry.</summary>
    const int NoLimit = 9999;

    [Setting("One for each goal that a mission may have.")] UIObjective[] _objectives = [];
    [Setting("For prisoners, and for kills in percent.", Names = "Icon")] string[] _iconObjectives = [];
    [Setting] SwapArea? _swapArea;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly MissionBlueprint _missionBlueprint;
    [Inject] readonly GameClientTracker _tracker;
    [Inject] readonly QuestBlueprint _questBlueprint;

    public void ChangeSide(bool isLeft) => _swapArea?.ChangeSide(isLeft);

    protected override void OnStarted()
    {
        foreach (var row in _objectives) row.Object.Hide();
        Later(Wait.NextPlayedFrame, Begin);
    }

    void Begin()
    {
        int[] quests = _missionBlueprint.GetQuests(_tracker.CurrentMission, _tracker.CurrentLevelMission) ?? [];
        // Quests beyond the last row are left out, and rows beyond the last quest stay hidden.
        for (int i = 0; i < Math.Min(quests.Length, _objectives.Length); i++) SetQuestInfo(_objectives[i], _questBlueprint[quests[i]]);
        _signalBus.Subscribe<QuestUpdateSignal>(OnUpdate);
        _signalBus.Subscribe<QuestClearSignal>(signal => RowOf(signal.QuestID)?.SetComplete());
        _signalBus.Subscribe<QuestFailedSignal>(signal => RowOf(signal.QuestID)?.SetFailed());
    }

    UIObjective? RowOf(int quest) => Array.Find(_objectives, row => row.ID == quest);

    void SetQuestInfo(UIObjective row, QuestRecord quest)
    {
        switch (quest.Type)
        {
            case QuestType.ClearLevel:
                // A quest of 90 seconds gets 90 as its limit; one of less than a second gets
                // NoLimit and dashes.
                bool isTimed = quest.TimeInSeconds >= 1;
                row.SetUp(quest.ID, 0, isTimed ? quest.TimeInSeconds : NoLimit, isFailIfReachTarget: isTimed);
                row.SetText(isTimed ? Figures.Seconds(quest.TimeInSeconds) : "---");
                break;
            case QuestType.RescuePOW:
                // A level without prisons gives a target of 0, which SetUp completes at once;
                // SetText then leaves that text alone.
                row.SetUp(quest.ID, 0, LevelManager.Instance.GetAllSpecificConstructs<EnemyPrison>().Count, isFailIfReachTarget: false);
                row.SetIcon(_iconObjectives[0], 1);
                row.SetText(Plain);
                break;
            case QuestType.KillEnemyByPercent or QuestType.KillEnemyXByPercent:
                row.SetUp(quest.ID, 0, quest.PercentValue, isFailIfReachTarget: false);
                row.SetIcon(_iconObjectives[1], 1);
                row.SetText(Shares);
                break;
            default:
                row.SetUp(quest.ID, 0, quest.Type == QuestType.ProtectX ? 1 : quest.NValue, isFailIfReachTarget: false);
                row.SetText(Plain);
                break;
        }
    }

    void OnUpdate(QuestUpdateSignal signal)
    {
        if (RowOf(signal.ID) is not { } row) return;
        switch (_questBlueprint[signal.ID].Type)
        {
            // These rows do not count here; they end through the clear or failed signal.
            case QuestType.ClearLevel or QuestType.ProtectX:
                break;
            case QuestType.RescuePOW:
                // The total is read from the level; the signal only prompts it.
                row.Set(LevelManager.Instance.TotalRescuedPOWs, punch: true, 0, Plain);
                break;
            case QuestType.KillEnemyByPercent or QuestType.KillEnemyXByPercent:
                row.Set((int)signal.CounterFloat, punch: true, 0, Shares);
                break;
            default:
                row.Set(signal.CounterInt, punch: true, 0, Plain);
                break;
        }
    }
}
