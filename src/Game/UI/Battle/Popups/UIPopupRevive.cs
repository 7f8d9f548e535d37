namespace Drellix.Game.UI.Battle;

public sealed class UIPopupRevive : BaseView
{
    /// <summary>Begins the names of the pictures of beaten vehicles.</summary>
    const string Downed = "downed/";

    [Setting("Seconds to decide.")] int _duration = 5;
    [Setting] Button _btnAds, _btnCash;
    [Setting("For who does not want to wait for the end of the time.")] Button _btnGiveUp;
    [Setting] Label _txtCountDown, _txtCash;
    [Setting("Empties with the time.")] Arc _countDownRing;
    [Setting("By slot.")] InGameCarItem[] _items = [];
    [Setting("The chosen vehicle, large.")] Image _chosen;
    [Setting("Shown if there is a choice.")] SceneObject _choice;

    public int Duration => _duration;

    public Button BtnAds => _btnAds;

    public Button BtnCash => _btnCash;

    public Button BtnGiveUp => _btnGiveUp;

    public Label TxtCountDown => _txtCountDown;

    public Arc CountDownRing => _countDownRing;

    public Label TxtCash => _txtCash;

    public InGameCarItem[] Items => _items;

    public void ShowChosen(int slot)
    {
        _chosen.Icon = Downed + _items[slot].Picture;
        for (int i = 0; i < _items.Length; i++) _items[i].Select(i == slot);
    }

    /// <summary>A squad of one needs no cards.</summary>
    public void ShowChoice() => _choice.SetActive(_items.Count(static item => item.Picture is not null) > 1);
}
