namespace Drellix.Game.UI.Battle;

public sealed class BuyBoosterView : BaseView
{
    [Setting("One for each pack that a booster has.")] BuyBoosterBtn[] _buyBoosterBtns = [];
    [Setting] Label _nameTMP, _desTMP;
    [Setting] Button _closeButton;

    public BuyBoosterBtn[] BuyBoosterBtns => _buyBoosterBtns;

    public Label NameTMP => _nameTMP;

    public Label DesTMP => _desTMP;

    public Button CloseButton => _closeButton;
}
