/*
 * Slides the next milestone of the battle pass in and out beside the track. BattlePassPresenter
 * calls Follow with the last visible level after scrolling, and Level then tells it where the
 * milestone button leads. The cells take turns, so the leaving one keeps its old content while the
 * next one arrives.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Shop;

/// <summary>Keeps the next great level of the battle pass in view while the player looks at the ones before it.</summary>
public sealed class MilestonePreview : Component
{
    /// <summary>Seconds.</summary>
    const float SlideTime = 0.5f;

    [Setting("They take turns: one leaves while the next one comes.")] RewardComboCellView[] _milestoneReward = [];
    [Setting("Leads to the level that is shown.")] Button _gotoNextBtn;
    [Setting("Takes the room of the goal when there is none.")] UIRect _track;
    [Setting("Room of the goal, in canvas units.")] float _room = 200;
    [Setting] Vector2 _showingMilestonePos;
    [Setting] Vector2 _hidingMilestonePos;

    [Inject] readonly PlayerBattlePassBlueprint _passes;

    int _showing;
    float? _trackHeight;
    UIRect? _shown;

    /// <summary>From 0; -1 before the first one.</summary>
    public int Level { get; private set; } = -1;

    /// <param name="lastVisible">The last level that the track shows now.</param>
    public void Follow(int battlePassID, int lastVisible)
    {
        int next = _passes.GetNextMilestoneLevel(battlePassID, lastVisible);
        // Moves on only when the goal changes; with two cells, index 1 is followed by (1 + 1) % 2
        // = 0. The array needs at least one cell, as its length is the divisor.
        if (next != Level) _showing = (_showing + 1) % _milestoneReward.Length;
        Level = next;
        _milestoneReward[_showing].SetData(battlePassID, next);
        bool isAhead = lastVisible < next;
        _gotoNextBtn.Object.SetActive(isAhead);
        // Measured once, before the first change. A track of 900 gets 1100 without a goal;
        // measuring again would add the room a second time.
        _trackHeight ??= _track.Height;
        _track.Height = _trackHeight.Value + (isAhead ? 0 : _room);
        Show(isAhead ? (UIRect)_milestoneReward[_showing].Transform : null);
    }

    protected override void OnDisabled()
    {
        foreach (var cell in _milestoneReward)
        {
            cell.Transform.KillTweens();
            ((UIRect)cell.Transform).AnchoredPosition = _hidingMilestonePos;
        }
        // Forgetting the shown cell and the level lets the next Follow slide a goal in again, even
        // the same one.
        _shown = null;
        Level = -1;
    }

    void Show(UIRect? cell)
    {
        // Follow runs on every scroll, and an unchanged cell must not start its slide again.
        if (cell == _shown) return;
        if (_shown is not null) Slide(_shown, _hidingMilestonePos);
        if (cell is not null) Slide(cell, _showingMilestonePos);
        _shown = cell;
    }

    static void Slide(UIRect cell, Vector2 to)
    {
        cell.KillTweens();
        cell.SlideTo(to, SlideTime).On(Clock.Real).WithEase(Ease.OutCirc);
    }
}
