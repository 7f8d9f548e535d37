/*
 * Hands the presenter its button, label and day cells, which are looked up below the view on first
 * use if none were set.
 */
namespace Drellix.Game.UI.Shop;

public sealed class ScreenFistLoginIntervalView : BaseView
{
    [Setting("Left out, all below it.")] DayFirstLoginItem[] _dayItems = [];
    [Setting] public Button BtnReceive { get; private set; }
    [Setting] public TextWidget TMPReceive { get; private set; }

    public IReadOnlyList<DayFirstLoginItem> DayItems =>
        _dayItems.Length > 0 ? _dayItems : _dayItems = [.. Object.GetAllBelow<DayFirstLoginItem>(withInactive: true)];
}
