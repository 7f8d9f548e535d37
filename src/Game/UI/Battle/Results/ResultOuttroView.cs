using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Battle;

public sealed class ResultOuttroView : BaseView
{
    /// <summary>Seconds for which only the outcome is seen, and of the way of the coins.</summary>
    const float IntroTime = 0.9f, SlideTime = 0.3f;

    /// <summary>Seconds until the rewards pop up.</summary>
    const float RewardDelay = 0.5f;

    /// <summary>From where the coins come, in canvas units.</summary>
    const float SlideWay = 100;

    [Setting("Shown after a victory, and after a defeat.")] SceneObject _won, _lost;
    [Setting("Shown once the outcome has been seen.")] SceneObject _result, _controlBtns;
    [Setting("The coins of this battle.")] UIRect _playReward;
    [Setting] Label _tmpLevel, _mainObjective, _coins, _nextText;
    [Setting("Tells whether the goal was reached.")] Image _objectiveSign;
    [Setting] Image _nextBtnIcon;
    [Setting] RewardRow _questRewards;
    [Setting] Button _homeBtn, _mapBtn, _nextBtn, _receiveBonusBtn;
    [Setting] Label _bonusRewardTMP;

    public Label TmpLevel => _tmpLevel;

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
        _nextBtnIcon.Icon = isWon ? "chevrons" : "replay";
        _nextText.Text = LocalizationManager.GetTranslation(isWon ? "next" : "again");
        StartRoutine(Present());
    }

    public void ShowObjective(string text, bool isDone)
    {
        var colour = isDone ? new Colour(0.76f, 0.95f, 0.65f) : new Colour(0.96f, 0.4f, 0.4f);
        _mainObjective.Text = text;
        _mainObjective.Colour = colour;
        _objectiveSign.Icon = isDone ? "check" : "close";
        _objectiveSign.Colour = colour;
    }

    /// <summary>Nobody leaves before he has seen what he got.</summary>
    IEnumerator<Wait> Present()
    {
        _result.Hide();
        _controlBtns.Hide();
        _playReward.Object.Hide();
        yield return Wait.RealSeconds(IntroTime);
        _result.Show();
        _controlBtns.Show();
        LetLeave(false);
        var place = _playReward.AnchoredPosition;
        _playReward.Object.Show();
        _playReward.AnchoredPosition = place + new Vector2(0, SlideWay);
        _playReward.SlideTo(place, SlideTime).On(Clock.Real);
        yield return Wait.RealSeconds(RewardDelay);
        yield return Wait.For(_questRewards.Reveal());
        LetLeave(true);
    }

    void LetLeave(bool isOn)
    {
        _homeBtn.Interactable = isOn;
        _mapBtn.Interactable = isOn;
        _nextBtn.Interactable = isOn;
    }
}
