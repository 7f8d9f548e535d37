/*
 * Listens while enabled for the signal that a record was chosen, compares the record's height with
 * two threshold lines, and scrolls the list when the record is on or beyond one of them.
 */
namespace Drellix.Game.App.Screens.Lists;

/// <summary>Moves a record that was chosen near an edge further into view.</summary>
public class ASelectScrollView : AdvanceScrollView
{
    /// <summary>Seconds.</summary>
    const float MoveTime = 0.2f;

    [Setting("A line near the upper edge; without it the list stays.")] UIRect? _topThreshold;
    [Setting("A line near the lower edge; without it the list stays.")] UIRect? _botThreshold;
    [Setting] ScrollRectEnsureVisible? _ensureVisible;
    [Inject] readonly SignalBus _signal;

    protected override void OnEnabled()
    {
        if (_signal.IsDeclared<ChooseItemInListSignal>()) ListenWhileOn<ChooseItemInListSignal>(OnChooseItem);
    }

    void OnChooseItem(ChooseItemInListSignal signal)
    {
        if (_topThreshold is null || _botThreshold is null || _ensureVisible is null) return;
        var item = (UIRect)signal.itemTransform;
        // The height is that of the item's parent, while the scroll target is worked out for the
        // item itself.
        float height = item.Parent!.Position.Y;
        // With lines at 800 and 200, a height of 850 picks the upper, 200 the lower, and 500
        // neither, so the list stays.
        var line = height >= _topThreshold.Position.Y ? _topThreshold : height <= _botThreshold.Position.Y ? _botThreshold : null;
        if (line is not null) scroller.MoveToNormal(_ensureVisible.GetNormalizedPosition(item, line), MoveTime);
    }
}

/// <summary>A record of a list was chosen.</summary>
public sealed class ChooseItemInListSignal
{
    public Transform itemTransform = null!;
}
