namespace Drellix.Game.UI.Shop;

public sealed class ScreenFistLoginIntervalView : BaseView
{
    [Setting("Left out, all below it.")] DayFirstLoginItem[] _dayItems = [];
    [Setting] Button _btnReceive;
    [Setting] TextWidget _tmpReceive;

    public IReadOnlyList<DayFirstLoginItem> DayItems =>
        _dayItems.Length > 0 ? _dayItems : _dayItems = [.. Object.GetAllBelow<DayFirstLoginItem>(withInactive: true)];

    public Button BtnReceive => _btnReceive;

    public TextWidget TMPReceive => _tmpReceive;
}
