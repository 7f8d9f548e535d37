/*
 * Level, experience and share are worked out from the player's record and the table whenever they
 * are read, so the bar stores only the pass's number and two runs. SetData draws the state at
 * once. A gain of experience for this pass goes through UpdateExp to DoAnimUpdate, which moves the
 * bar and, with a new level, counts the number up. The runs end in UpdateExpBar and UpdateLevel,
 * which write the true state again.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Shop;

/// <summary>The player's level of the battle pass and the way to the next one. What is gained meanwhile runs in.</summary>
public sealed class BattlePassExpBar : Component
{
    /// <summary>Seconds of each fill, and how much the number grows with a new level.</summary>
    const float StepTime = 0.2f, Punch = 0.3f;

    [Setting] RangeWidget _slider;
    [Setting] TextWidget _levelTMP;
    [Setting] TextWidget _expTMP;

    [Inject] readonly UserRecordManager _player;
    [Inject] readonly PlayerBattlePassBlueprint _passes;

    int _battlePassID;
    TweenRun _filling, _counting;

    int Exp => _player.GetCurrentExpBattlePass(_battlePassID);

    int Level => _player.GetCurrentLevelBattlePass(_battlePassID);

    bool IsMax => Level >= _passes.GetMaxLevelBattlePass(_battlePassID);

    /// <summary>
    /// Experience is stored as a total, so what the earlier levels took is subtracted: 250 in all
    /// with 200 up to this level gives 50.
    /// </summary>
    int ExpInLevel => Exp - _passes.GetTotalExpUntilLevel(_battlePassID, Level);

    int ExpOfLevel => _passes.GetGapExpAtLevelToNext(_battlePassID, Level);

    /// <summary>
    /// The last level has no way to a next one, so the bar is full there and the division is not
    /// reached.
    /// </summary>
    float Share => IsMax ? 1 : (float)ExpInLevel / ExpOfLevel;

    public void SetData(int battlePassID)
    {
        _battlePassID = battlePassID;
        // A running fill is left alone, as it ends in UpdateExpBar, which reads the pass just set.
        if (_filling.IsActive) return;
        UpdateLevel();
        UpdateExpBar();
    }

    public void UpdateLevel()
    {
        // Levels count from 0 in the record and from 1 on the screen.
        _levelTMP.Write(Level + 1);
        _levelTMP.Rect.LocalScale = Vector3.One;
    }

    public void UpdateExpBar()
    {
        _slider.Value = Share;
        _expTMP.Text = IsMax ? ScriptLocalization.max : World.Texts.Format("exp_x", $"{ExpInLevel}/{ExpOfLevel}");
    }

    /// <summary>Fills the bar once for each new level.</summary>
    public void DoAnimUpdate(int amountExpUpdate)
    {
        // The record already holds the gain when this runs, so the old level is found by taking
        // the gain off again. If that gives level 2 and the player is now at 3, one level was
        // gained.
        int before = _passes.GetLevelWithExp(_battlePassID, Exp - amountExpUpdate), gained = Level - before;
        // Both runs stop first, since an older one would go on writing to the same bar and number.
        _filling.Kill();
        _counting.Kill();
        if (gained < 1)
        {
            // A count that was under way stands still now.
            UpdateLevel();
            _filling = Fill(Share).On(Clock.Real).OnComplete(UpdateExpBar);
            return;
        }
        _filling = World.Tweens.Sequence(this).On(Clock.Real).Append(Fill(1));
        for (int i = 2; i < gained; i++) _filling.Call(Empty).Append(Fill(1));
        _filling.Call(Empty).Append(Fill(Share)).OnComplete(UpdateExpBar);
        // A punch that was cut short can leave the number at an odd size, which the new one would
        // start from.
        _levelTMP.Rect.LocalScale = Vector3.One;
        _counting = World.Tweens.Sequence(_levelTMP).On(Clock.Real)
            .Append(_levelTMP.CountTo(before + 1, Level + 1, (gained + 1) * StepTime))
            .Join(_levelTMP.Rect.PunchScale(new Vector3(Punch), StepTime).Loop(gained))
            .OnComplete(UpdateLevel);
    }

    protected override void OnCreated() => ListenWhileOn<SpecialResourceChangedSignal>(UpdateExp);

    protected override void OnDisabled()
    {
        // Once the runs are stopped, the next SetData finds no active fill and draws the true
        // state.
        _filling.Kill();
        _counting.Kill();
    }

    void UpdateExp(SpecialResourceChangedSignal signal)
    {
        // Other resources, other passes and losses do not move the bar.
        if (signal.type == ResourceType.BattlePassExp && signal.ItemID == _battlePassID && signal.ValueChange > 0) DoAnimUpdate(signal.ValueChange);
    }

    TweenRun Fill(float share) => _slider.ValueTo(share, StepTime).WithEase(Ease.InOutSine);

    void Empty() => _slider.Value = 0;
}
