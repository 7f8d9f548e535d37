/*
 * Draws one battle pass level with its common and premium reward, either as a row of the track or
 * as the goal in MilestonePreview. The list version of SetData keeps the row's data, while the
 * other one clears it, and a null _data marks the cell as a goal. Rows fire a signal when they go
 * on or off, which leads BattlePassPresenter to update the goal. The row after the player's level
 * is longer and carries a bar that sells that level.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Shop;

/// <summary>A level of the battle pass with its two rewards: a row of the track, or the next goal below it.</summary>
public sealed class RewardComboCellView : AdvanceCellView
{
    /// <summary>Canvas units that the line of the next level grows, and its seconds.</summary>
    const float LineGrowth = 600, LineTime = 0.3f;

    [Setting("Length along the list, in canvas units.")] float _cellViewSize = 158;
    [Setting("What the row of the next level is longer.")] float _nextLevelSize = 104;
    [Setting] RewardBPInfo _common;
    [Setting] RewardBPInfo _premium;
    [Setting] TextWidget _levelTMP;
    [Setting("Holds the number.")] Widget _levelPlate;
    [Setting("Of the plate before the level is reached.", Names = "Style")] string _aheadLook = "passLevel";
    [Setting("Of the plate from then on.", Names = "Style")] string _reachedLook = "passLevelReached";
    [Setting("The line from the level before.")] UIRect? _currentLevelReached;
    [Setting("The line to the next level.")] UIRect? _nextLevelReached;
    [Setting("Sells the next level.")] UIRect? _nextLevelBar;
    [Setting] UIRect? _separatorBar;
    [Setting] Button? _purchaseBtn;
    [Setting] TextWidget? _nextLevelTMP;
    [Setting] TextWidget? _priceTMP;

    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly UserRecordManager _player;
    [Inject] readonly LevelPurchase _levels;
    [Inject] readonly IScreenManager _screens;

    readonly BattlePassModel _model = new();
    BPComboRewardData? _data;
    Vector2? _separatorSize;

    public override string Type => nameof(BPComboRewardData);

    /// <summary>
    /// The list needs the length before the row is filled, so it comes from the data alone: 158 for
    /// most rows, 158 + 104 = 262 for the next level.
    /// </summary>
    public override float CellViewSize(Data data) => _cellViewSize + (((BPComboRewardData)data).isNext ? _nextLevelSize : 0);

    public override void SetData(IReadOnlyList<object> data, int firstIndex)
    {
        _data = (BPComboRewardData)data[firstIndex];
        ShowLevel(_data.battlePassID, _data.level);
        ShowNextLevelBar(_data.isNext);
    }

    /// <summary>As the next goal, outside the list.</summary>
    public void SetData(int battlePassID, int level)
    {
        // Keeps the goal silent in TellScrolled. Its signal would lead back to Follow, which fills
        // this very cell.
        _data = null;
        ShowLevel(battlePassID, level);
        ShowNextLevelBar(false);
    }

    public override void Refresh()
    {
        // Redraws rewards and lines but leaves the bar alone, so the separator does not play its
        // growth again.
        if (_data is not null) ShowLevel(_data.battlePassID, _data.level);
    }

    protected override void OnCreated() => _purchaseBtn?.OnClick.Add(ShowPurchaseNextLevel);

    /// <summary>The list shows a row while it is on.</summary>
    protected override void OnEnabled() => TellScrolled();

    protected override void OnDisabled() => TellScrolled();

    void TellScrolled()
    {
        if (_data is not null) _signalBus.Fire<ScrolledToNewRewardBattlePassSignal>();
    }

    void ShowLevel(int battlePassID, int level)
    {
        _model.battlePassID = battlePassID;
        int reached = _player.GetCurrentLevelBattlePass(battlePassID);
        _common.SetData(battlePassID, level);
        _premium.SetData(battlePassID, level);
        _levelTMP.Write(level + 1);
        // With level 4 reached, row 4 has the reached plate and the line leading to it, but not
        // the line onward. Row 3 has both lines and row 5 neither.
        _levelPlate.Style = reached >= level ? _reachedLook : _aheadLook;
        _currentLevelReached?.Object.SetActive(reached >= level);
        _nextLevelReached?.Object.SetActive(reached > level);
    }

    void ShowNextLevelBar(bool isNext)
    {
        if (_nextLevelBar is null) return;
        _nextLevelBar.Object.SetActive(isNext);
        if (!isNext) return;
        // _data is set here, because only the list version of SetData can pass true.
        _nextLevelTMP?.Text = World.Texts.Format("level_x_now", _data!.level + 1);
        // Relies on ShowLevel having set the pass in _model. The price is counted from the
        // player's own level, so it fits only the row marked as next.
        var price = _levels.GetPrice(_model.battlePassID, 1);
        _priceTMP?.Text = $"{UIServices.ToIconResource(price)} {price.Amount}";
        if (_separatorBar is not { } line) return;
        // The full size is kept once, as later calls may find the line in the middle of growing.
        var size = _separatorSize ??= line.SizeDelta;
        // Ends a growth still under way, so that two tweens do not work on the same size. A line
        // of 800 then starts at 200 and grows back to 800.
        line.KillTweens(complete: true);
        line.SizeDelta = size with { X = size.X - LineGrowth };
        line.ResizeTo(size, LineTime).On(Clock.Real).WithEase(Ease.InCubic);
    }

    void ShowPurchaseNextLevel() => _screens.OpenScreen<PurchaseLevelPresenter, BattlePassModel>(_model);
}
