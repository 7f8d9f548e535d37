/*
 * Shows one day of the newcomer's rewards and reports taps on it. SetUpItem may run again on each
 * refresh, because the click handler is added once in OnCreated and reads the day and the callback
 * from fields. The owner follows it with HighlightItem, which marks the day that can be claimed,
 * and calls ShowVisualClaim when the cell has popped up.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>A day of a new player's rewards.</summary>
public sealed class DayFirstLoginItem : Component
{
    [Setting] TextWidget _tmpDay;
    [Setting] TextWidget _tmpAmount;
    [Setting] public Image IconImage { get; private set; }
    [Setting] Button _button;
    [Setting("Shown on days that were claimed.")] UIRect _claimedMark;
    [Setting("Shown on the day that can be claimed.")] UIRect _effectHighlight;
    [Setting("Lies behind the picture on that day, whose colour would hide it.")] UIRect _disc;
    [Setting("Runs once when the day appears.")] Shine _shinyEffect;

    [Inject] readonly ResourceIconSO _icons;

    Action<int>? _callback;
    int _index;

    /// <param name="day">From 1.</param>
    /// <param name="name">Shown in place of an amount.</param>
    /// <param name="callback">Gets the day when it is tapped.</param>
    public void SetUpItem(int day, ResourceRecord reward, string? name, bool isClaim, Action<int> callback)
    {
        (_index, _callback) = (day, callback);
        _tmpDay.Text = World.Texts.Format("day_x", day);
        IconImage.Icon = _icons.GetResourceIcon(reward);
        _tmpAmount.Text = name ?? $"{reward.Amount}";
        _claimedMark.Object.SetActive(isClaim);
        IconImage.Rect.Alpha = isClaim ? 0.45f : 1;
        _button.IsOff = isClaim;
        _shinyEffect.Enabled = !isClaim;
    }

    public void HighlightItem(bool isSelecting)
    {
        _button.Chosen = isSelecting;
        _disc.Object.SetActive(isSelecting);
        _effectHighlight.Object.SetActive(isSelecting);
    }

    public void ShowVisualClaim()
    {
        // The claimed mark doubles as the memory of the claim, so SetUpItem has to come before
        // this; a claimed day gets no shine.
        if (!_claimedMark.Object.IsActive) _shinyEffect.Restart();
    }

    protected override void OnCreated() => _button.OnClick.Add(() => _callback?.Invoke(_index));
}
