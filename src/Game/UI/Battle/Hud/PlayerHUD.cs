using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Battle;

/// <summary>Coins, prisoners and kills of this battle.</summary>
public sealed class PlayerHUD : Component
{
    static readonly Vector3 _punchScale = new(0.15f);
    static readonly Colour _doneColour = new(0.37f, 0.86f, 0.58f);

    [Setting] Label _coinTxt, _powsTxt, _killsTxt;
    [Setting("Gone during the fight with a boss.")] SceneObject _objectiveArea;
    [Setting("Only in levels with prisoners.")] SceneObject _powsArea;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly QuestBlueprint _questBlueprint;
    [Inject] readonly QuestTracker _questTracker;

    float _targetPercent;

    protected override void OnStarted() => StartRoutine(Begin());

    IEnumerator<Wait> Begin()
    {
        yield return Wait.Frames(2);
        _targetPercent = _questBlueprint[_questTracker.GetQuestWithType(QuestType.KillEnemyByPercent).ID].PercentValue;
        _coinTxt.Write(0);
        ShowPrisoners();
        _killsTxt.Text = $"0/{_targetPercent}%";
        _signalBus.Subscribe<PlayerReceiveCoinSignal>(OnReceiveCoin);
        _signalBus.Subscribe<QuestUpdateSignal>(OnQuestUpdate);
        _signalBus.Subscribe<RescuedPOWSignal>(ShowPrisoners);
        _signalBus.Subscribe<LevelStateChangedSignal>(OnLevelState);
    }

    void OnLevelState(LevelStateChangedSignal signal)
    {
        if (signal.State == LevelState.FacingBoss) _objectiveArea.Hide();
    }

    void OnReceiveCoin(PlayerReceiveCoinSignal signal)
    {
        Punch(_coinTxt);
        _coinTxt.Write(signal.totalCollected);
    }

    void ShowPrisoners()
    {
        int inLevel = _questTracker.GetNumberPOWsInLevel;
        _powsArea.SetActive(inLevel > 0);
        _powsTxt.Text = $"{LevelManager.Instance.TotalRescuedPOWs}/{inLevel}";
    }

    void OnQuestUpdate(QuestUpdateSignal signal)
    {
        if (_questBlueprint[signal.ID].Type != QuestType.KillEnemyByPercent) return;
        Punch(_killsTxt);
        if (signal.IsComplete) _killsTxt.Colour = _doneColour;
        _killsTxt.Text = signal.IsComplete ? ScriptLocalization.complete : $"{(int)signal.CounterFloat}/{_targetPercent}%";
    }

    static void Punch(Label label)
    {
        label.Transform.KillTweens();
        label.Transform.LocalScale = Vector3.One;
        label.Transform.PunchScale(_punchScale, 0.25f, vibrato: 1);
    }
}
