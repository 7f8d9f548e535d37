namespace Drellix.Game.UI.Battle;

public sealed class UIPopupRevive : BaseView
{
    [Setting("Seconds to decide.")] int _duration = 5;
    [Setting] Button _btnAds, _btnCash;
    [Setting] Label _txtCountDown, _txtCash;
    [Setting("Empties with the time.")] Arc _countDownRing;
    [Setting("By slot.")] InGameCarItem[] _items = [];

    public int Duration => _duration;

    public Button BtnAds => _btnAds;

    public Button BtnCash => _btnCash;

    public Label TxtCountDown => _txtCountDown;

    public Arc CountDownRing => _countDownRing;

    public Label TxtCash => _txtCash;

    public InGameCarItem[] Items => _items;
}
