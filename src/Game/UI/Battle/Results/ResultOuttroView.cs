namespace Drellix.Game.UI.Battle;

public sealed class ResultOuttroView : BaseView
{
    [Setting("Shown after a victory, and after a defeat.")] SceneObject _won, _lost;
    [Setting] Label _tmpLevel, _mainObjective, _coins, _nextText;
    [Setting] Image _nextBtnIcon;
    [Setting] RewardRow _questRewards;
    [Setting] Button _homeBtn, _mapBtn, _nextBtn, _receiveBonusBtn;
    [Setting] Label _bonusRewardTMP;

    public Label TmpLevel => _tmpLevel;

    public Label MainObjective => _mainObjective;

    public Label Coins => _coins;

    public RewardRow QuestRewards => _questRewards;

    public Button HomeBtn => _homeBtn;

    public Button MapBtn => _mapBtn;

    public Button NextBtn => _nextBtn;

    public Button ReceiveBonusBtn => _receiveBonusBtn;

    public Label BonusRewardTMP => _bonusRewardTMP;

    public void ShowOutcome(bool isWon)
    {
        _won.SetActive(isWon);
        _lost.SetActive(!isWon);
        _nextBtnIcon.Icon = isWon ? "next" : "replay";
        _nextText.Text = LocalizationManager.GetTranslation(isWon ? "next" : "again");
    }
}
