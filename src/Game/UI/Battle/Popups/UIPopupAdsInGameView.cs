using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Battle;

public sealed class UIPopupAdsInGameView : BaseView
{
    [Setting] Button _btnAds, _btnCancel, _btnClose;
    [Setting] Label _amountText;
    [Setting] Image _itemIcon;
    [Setting("Where the icons of a reward fly.")] UIRect _flyTarget;
    [Setting] FlyToMeter[] _flyIcons = [];

    public Button BtnAds => _btnAds;

    public Button BtnCancel => _btnCancel;

    public Button BtnClose => _btnClose;

    public Label AmountText => _amountText;

    public Image ItemIcon => _itemIcon;

    public UIRect FlyTarget => _flyTarget;

    public FlyToMeter[] FlyIcons => _flyIcons;
}
