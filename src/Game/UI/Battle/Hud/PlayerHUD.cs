/*
 * Turns signals of the battle into texts and small punches. Begin sets the first values and only
 * then subscribes, so no handler runs before the target share is known. Coins and kills come with
 * their signals, while prisoners are read afresh from LevelManager and QuestTracker. The level
 * state hides the objectives and shuts the cards around the meeting with a boss.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Battle;

/// <summary>Coins, prisoners and kills of this battle, and the cards of the squad.</summary>
public sealed class PlayerHUD : Component
{
    const float PunchScale = 0.15f;

    [Setting] Label _coinTxt, _powsTxt, _killsTxt;
    [Setting("Gone during the fight with a boss.")] SceneObject _objectiveArea;
    [Setting("Only in levels with prisoners.")] SceneObject _powsArea;
    [Setting("Shown when the kills are enough.")] ObjectiveClear _clear;
    [Setting] SwapArea _swapArea;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly QuestBlueprint _questBlueprint;
    [Inject] readonly QuestTracker _questTracker;

    /// <summary>
    /// Share of kills that the quest asks for, read once in Begin and used for the text and for the
    /// clear sign.
    /// </summary>
    float _targetPercent;
    TweenRun _flash;

    public void ChangeSide(bool isLeft) => _swapArea.ChangeSide(isLeft);

    public SwappableButton GetSwapBtn(int index) => _swapArea.Buttons[index];

    protected override void OnStarted() => Later(Wait.PlayedFrames(2), Begin);

    void Begin()
    {
        _targetPercent = _questBlueprint[_questTracker.GetQuestWithType(QuestType.KillEnemyByPercent).ID].PercentValue;
        _coinTxt.Write(0);
        ShowPrisoners();
        _killsTxt.WriteShares(0, _targetPercent);
        _signalBus.Subscribe<PlayerReceiveCoinSignal>(OnReceiveCoin);
        _signalBus.Subscribe<QuestUpdateSignal>(OnQuestUpdate);
        _signalBus.Subscribe<QuestClearSignal>(OnQuestClear);
        _signalBus.Subscribe<RescueStarCompleteUXSignal>(OnRescue);
        _signalBus.Subscribe<LevelStateChangedSignal>(OnLevelState);
    }

    /// <summary>The squad is led to the boss: nobody takes over on the way, and the boss's health needs the room.</summary>
    void OnLevelState(LevelStateChangedSignal signal)
    {
        if (signal.State == LevelState.FacingBoss)
        {
            _objectiveArea.Hide();
            // Shut until StartedBossFight opens the cards again; the objectives are not brought
            // back here.
            _swapArea.SwapShut(true);
        }
        else if (signal.State == LevelState.StartedBossFight) _swapArea.SwapShut(false);
    }

    void OnReceiveCoin(PlayerReceiveCoinSignal signal)
    {
        _coinTxt.Transform.PunchOnce(PunchScale);
        // The signal carries the total, so nothing is added up here, and coins missed before Begin
        // appear with the next signal.
        _coinTxt.Write(signal.totalCollected);
    }

    void OnRescue()
    {
        _powsArea.Transform.PunchOnce(PunchScale);
        // A flash still running from the last rescue would go on towards white and spoil the green
        // that ShowPrisoners may set.
        _flash.Kill();
        ShowPrisoners();
        // With 3 in the level, the second rescue flashes gold and fades to white; the third
        // returns here and stays green.
        if (LevelManager.Instance.TotalRescuedPOWs >= _questTracker.GetNumberPOWsInLevel) return;
        _powsTxt.Colour = HudTones.Gold;
        _flash = _powsTxt.ColourTo(Colour.White, 0.4f).WithEase(Ease.InQuart);
    }

    void ShowPrisoners()
    {
        int inLevel = _questTracker.GetNumberPOWsInLevel, rescued = LevelManager.Instance.TotalRescuedPOWs;
        _powsArea.SetActive(inLevel > 0);
        _powsTxt.Text = $"{rescued}/{inLevel}";
        // Also true for 0 of 0, but then the area is hidden.
        if (rescued >= inLevel) _powsTxt.Colour = HudTones.Good;
    }

    void OnQuestUpdate(QuestUpdateSignal signal)
    {
        if (_questBlueprint[signal.ID].Type != QuestType.KillEnemyByPercent) return;
        _killsTxt.Transform.PunchOnce(PunchScale);
        if (!signal.IsComplete)
        {
            // The cast drops the fraction: 49.9 shows as 49, so a target of 50 isn't shown as
            // reached too early.
            _killsTxt.WriteShares((int)signal.CounterFloat, _targetPercent);
            return;
        }
        _killsTxt.Colour = HudTones.Good;
        _killsTxt.Text = ScriptLocalization.complete;
    }

    void OnQuestClear(QuestClearSignal signal)
    {
        if (signal.QuestType == QuestType.KillEnemyByPercent) _clear.SetTarget(_targetPercent);
    }
}
