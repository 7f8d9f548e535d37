/*
 * Shows either the victory or the defeat, and holds the rest back for a moment. Present sets what
 * depends on the outcome, hides the three delayed parts and starts the routine that brings them
 * back. The reward items must be filled before it is called, since the routine only animates them.
 */
namespace Drellix.Game.UI.Battle;

public sealed class ResultOuttroTutorialView : BaseView
{
    /// <summary>Seconds for which only the outcome is seen, and then until the rewards pop up.</summary>
    const float IntroTime = 0.9f, RewardDelay = 0.5f;

    [Setting("Coins and cash of the level.")] RewardItem[] _rewardItems = [];
    [Setting("The coins that were picked up, and the first member of the staff.")] public RewardItem[] PlayCoinRewardItems { get; private set; } = [];
    [Setting] public Button BtnNextLevel { get; private set; }
    [Setting] public Button BtnGoHome { get; private set; }
    [Setting("Begins the level again after a defeat.")] public Button BtnAgain { get; private set; }
    [Setting] SceneObject _victory, _defeat;
    [Setting("Shown once the victory has been seen.")] SceneObject _result, _playReward, _bottomBtns;

    public RewardItem[] TutorialRewardItems => _rewardItems;

    public void Present(bool isWon)
    {
        _victory.SetActive(isWon);
        _defeat.SetActive(!isWon);
        BtnAgain.Object.SetActive(!isWon);
        ShowAll(false);
        StartRoutine(isWon ? Reveal() : LetRepeat());
    }

    IEnumerator<Wait> Reveal()
    {
        yield return Wait.RealSeconds(IntroTime);
        ShowAll(true);
        yield return Wait.RealSeconds(RewardDelay);
        // Comes 0.9 + 0.5 = 1.4 seconds after Present. The items for coins and cash of the level
        // get no pop.
        foreach (var item in PlayCoinRewardItems) item.FirstShowVisual();
    }

    IEnumerator<Wait> LetRepeat()
    {
        yield return Wait.RealSeconds(IntroTime);
        // Only the buttons return, because a defeat has no rewards to show.
        _bottomBtns.Show();
    }

    void ShowAll(bool isOn)
    {
        _result.SetActive(isOn);
        _playReward.SetActive(isOn);
        _bottomBtns.SetActive(isOn);
    }
}
