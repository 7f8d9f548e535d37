/*
 * Draws the end of a campaign battle from values that its presenter passes in. ShowOutcome leaves
 * the timing to VisualResultOutro, which calls back for the quest rewards, while a new star runs
 * on a timer of its own. The bonus methods may be called again, as happens when coins arrive late.
 */
namespace Drellix.Game.UI.Battle;

public sealed class ResultOuttroView : BaseView
{
    /// <summary>Seconds from the outcome to the new star.</summary>
    const float StarDelay = 0.6f;

    [Setting] VisualResultOutro _visualResultOutro;
    [Setting] public Label TmpLevel { get; private set; }
    [Setting] public Label Coins { get; private set; }
    [Setting] Label _mainObjective, _nextText;
    [Setting("Tells whether the goal was reached.")] Image _objectiveSign;
    [Setting("Tells after a defeat that the squad had to reach the end, too.")] SceneObject _endMissed;
    [Setting] Image _nextBtnIcon;
    [Setting("What it takes to try again.")] SceneObject _price;
    [Setting] Label _energy;
    [Setting("One for each difficulty, from the easiest on.")] ClaimIcon[] _stars = [];
    [Setting] public RewardRow QuestRewards { get; private set; }
    [Setting("Says of all rewards that the player has them from an earlier victory.")] public SceneObject WonBefore { get; private set; }
    [Setting] public Button HomeBtn { get; private set; }
    [Setting] public Button MapBtn { get; private set; }
    [Setting] public Button NextBtn { get; private set; }
    [Setting] public Button ReceiveBonusBtn { get; private set; }
    [Setting] Label _bonusRewardTMP;
    [Setting("On the button: what an ad brings, and what stands there once that was claimed.")] SceneObject _bonus, _bonusClaimed;
    [Setting("Says after a defeat that the player can pay for an upgrade.")] public SceneObject Advice { get; private set; }
    [Setting("Says what the first tuning kits are for.")] public SceneObject KitAdvice { get; private set; }
    [Setting("On both of them: the way to the garage.")] public Button[] GarageBtns { get; private set; } = [];

    public void ShowOutcome(bool isWon, int energy)
    {
        _price.SetActive(!isWon);
        _energy.Write(energy);
        // The presenter's listener on this button branches on the same outcome: it leads on after
        // a victory and replays after a defeat. Icon, text and price have to agree with that.
        _nextBtnIcon.Icon = isWon ? "chevrons" : "replay";
        _nextText.Text = isWon ? ScriptLocalization.next : ScriptLocalization.again;
        // Set before ShowVisual, whose routine calls it after 0.9 + 0.5 = 1.4 seconds and opens
        // the ways out once the returned routine has ended.
        _visualResultOutro.SetCompleteAction(QuestRewards.Reveal);
        _visualResultOutro.ShowVisual(isWon);
    }

    /// <summary>The star of a first victory comes when its outcome has been read.</summary>
    /// <param name="count">How many difficulties are won.</param>
    public void ShowStars(int count, bool isLastNew)
    {
        for (int i = 0; i < Math.Min(count, _stars.Length); i++)
        {
            // With count 2 and a new star, the first appears at once and the second is stamped
            // later. A count above the number of icons is cut off, and then no star is stamped, as
            // the loop ends before count - 1.
            if (isLastNew && i == count - 1) StartRoutine(StampStar(_stars[i]));
            else _stars[i].ForcePlay();
        }
    }

    static IEnumerator<Wait> StampStar(ClaimIcon star)
    {
        yield return Wait.RealSeconds(StarDelay);
        // Play also makes the star's object visible, so nothing has to show it before the delay.
        star.Play();
    }

    /// <summary>Nobody is promised again what he has.</summary>
    public void ChangeBonusBtnState(bool isActive)
    {
        ReceiveBonusBtn.IsOff = !isActive;
        _bonus.SetActive(isActive);
        _bonusClaimed.SetActive(!isActive);
    }

    /// <summary>
    /// Expects the finished amount: for 50 gathered coins the presenter passes 100.
    /// </summary>
    public void ShowBonus(int coins) => _bonusRewardTMP.Write(coins, "+");

    /// <summary>A squad that fell may have reached its goal before.</summary>
    public void ShowObjective(string text, bool isDone, bool isEndReached)
    {
        // Independent of isDone: a lost battle with a completed quest shows the green check
        // together with this note.
        _endMissed.SetActive(!isEndReached);
        var colour = isDone ? new Colour(0.76f, 0.95f, 0.65f) : new Colour(0.96f, 0.4f, 0.4f);
        _mainObjective.Text = text;
        _mainObjective.Colour = colour;
        _objectiveSign.Icon = isDone ? "check" : "close";
        _objectiveSign.Colour = colour;
    }
}
