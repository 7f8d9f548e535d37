namespace Drellix.Game.UI.Battle;

public sealed class ResultOuttroView : BaseView
{
    [Setting] VisualResultOutro _visualResultOutro;
    [Setting] Label _tmpLevel, _mainObjective, _coins, _nextText;
    [Setting("Tells whether the goal was reached.")] Image _objectiveSign;
    [Setting] Image _nextBtnIcon;
    [Setting] RewardRow _questRewards;
    [Setting] Button _homeBtn, _mapBtn, _nextBtn, _receiveBonusBtn;
    [Setting] Label _bonusRewardTMP;
    [Setting("On the button: what an ad brings, and what stands there once that was claimed.")] SceneObject _bonus, _bonusClaimed;
    [Setting("Says after a defeat that the player can pay for an upgrade.")] SceneObject _advice;
    [Setting("Says what the first tuning kits are for.")] SceneObject _kitAdvice;
    [Setting("On both of them: the way to the garage.")] Button[] _garageBtns = [];

    public Label TmpLevel => _tmpLevel;

    public Label Coins => _coins;

    public RewardRow QuestRewards => _questRewards;

    public Button HomeBtn => _homeBtn;

    public Button MapBtn => _mapBtn;

    public Button NextBtn => _nextBtn;

    public Button ReceiveBonusBtn => _receiveBonusBtn;

    public SceneObject Advice => _advice;

    public SceneObject KitAdvice => _kitAdvice;

    public Button[] GarageBtns => _garageBtns;

    public void ShowOutcome(bool isWon)
    {
        _nextBtnIcon.Icon = isWon ? "chevrons" : "replay";
        _nextText.Text = LocalizationManager.GetTranslation(isWon ? "next" : "again");
        _visualResultOutro.SetCompleteAction(_questRewards.Reveal);
        _visualResultOutro.ShowVisual(isWon);
    }

    /// <summary>Nobody is promised again what he has.</summary>
    public void ChangeBonusBtnState(bool isActive)
    {
        _receiveBonusBtn.IsOff = !isActive;
        _bonus.SetActive(isActive);
        _bonusClaimed.SetActive(!isActive);
    }

    public void ShowBonus(int coins) => _bonusRewardTMP.Write(coins, "+");

    public void ShowObjective(string text, bool isDone)
    {
        var colour = isDone ? new Colour(0.76f, 0.95f, 0.65f) : new Colour(0.96f, 0.4f, 0.4f);
        _mainObjective.Text = text;
        _mainObjective.Colour = colour;
        _objectiveSign.Icon = isDone ? "check" : "close";
        _objectiveSign.Colour = colour;
    }
}
