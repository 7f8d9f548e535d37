using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Shop;

/// <summary>Keeps the next great level of the battle pass in view while the player looks at the ones before it.</summary>
public sealed class MilestonePreview : Component
{
    /// <summary>Seconds.</summary>
    const float SlideTime = 0.5f;

    [Setting("They take turns: one leaves while the next one comes.")] RewardComboCellView[] _milestoneReward = [];
    [Setting("Leads to the level that is shown.")] Button _gotoNextBtn;
    [Setting] Vector2 _showingMilestonePos;
    [Setting] Vector2 _hidingMilestonePos;

    [Inject] readonly PlayerBattlePassBlueprint _passes;

    int _showing;
    bool _isShown;

    /// <summary>From 0; -1 before the first one.</summary>
    public int Level { get; private set; } = -1;

    UIRect Showing => (UIRect)_milestoneReward[_showing].Transform;

    /// <param name="lastVisible">The last level that the track shows now.</param>
    public void Follow(int battlePassID, int lastVisible)
    {
        int next = _passes.GetNextMilestoneLevel(battlePassID, lastVisible);
        if (next != Level)
        {
            if (_isShown) Slide(Showing, _hidingMilestonePos);
            _showing = (_showing + 1) % _milestoneReward.Length;
            Level = next;
            _isShown = false;
        }
        _milestoneReward[_showing].SetData(battlePassID, next);
        if (lastVisible < next != _isShown) Show(lastVisible < next);
    }

    protected override void OnDisabled()
    {
        foreach (var cell in _milestoneReward)
        {
            cell.Transform.KillTweens();
            ((UIRect)cell.Transform).AnchoredPosition = _hidingMilestonePos;
        }
        Level = -1;
        _isShown = false;
    }

    void Show(bool isShown)
    {
        _isShown = isShown;
        _gotoNextBtn.Object.SetActive(isShown);
        Slide(Showing, isShown ? _showingMilestonePos : _hidingMilestonePos);
    }

    static void Slide(UIRect cell, Vector2 to)
    {
        cell.KillTweens();
        cell.SlideTo(to, SlideTime).On(Clock.Real).WithEase(Ease.OutCirc);
    }
}
