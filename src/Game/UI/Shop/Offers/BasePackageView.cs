namespace Drellix.Game.UI.Shop;

public sealed class BasePackageView : BaseView
{
    [Setting] TextWidget _titleTMP;
    [Setting] Button _buyBtn;
    [Setting] Button _closeBtn;
    [Setting("Lets the player ask for no more offers today.")] Toggle _hideRecommendToggle;
    [Setting("What the package holds.")] RewardGroup _rewardGroup;
    [Setting("Says how often it can still be had.")] TextWidget? _contentTMP;
    [Setting("Tells when a package that is sold out comes back.")] RestockTimer? _restock;
    [Setting("Holds the time that is left.")] UIRect? _timeGo;
    [Setting] TextWidget? _timeTMP;

    public TextWidget TitleTMP => _titleTMP;

    public Button BuyBtn => _buyBtn;

    public Button CloseBtn => _closeBtn;

    public Toggle HideRecommendToggle => _hideRecommendToggle;

    public RewardGroup RewardGroup => _rewardGroup;

    public TextWidget? ContentTMP => _contentTMP;

    public RestockTimer? Restock => _restock;

    public UIRect? TimeGo => _timeGo;

    public TextWidget? TimeTMP => _timeTMP;
}
