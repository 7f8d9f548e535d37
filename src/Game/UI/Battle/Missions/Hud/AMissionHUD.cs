/*
 * Keeps what the HUDs of missions share: the coin count, the notice and the goals read from the
 * blueprints. OnCreated fills Ahead, and OnStarted then prepares the display and listens for
 * coins, so a subclass can rearrange the goals in its own OnStarted after calling the base. What
 * counts as progress is left to the subclass, through Milestone and PercentMission.
 */
namespace Drellix.Game.UI.Battle;

/// <summary>How a mission stands: goals and notices, and the cards of the squad.</summary>
public abstract class AMissionHUD : Component
{
    const float PunchScale = 0.15f;

    [Setting] Label _coinTxt;
    [Setting("The notice, and what it says.")] SceneObject _goText;
    [Setting] Label _textNoticed;
    [Setting("Seconds for which a notice stays.")] float _textNoticedFloatTime = 2;
    [Setting("A mark for each goal.")] HealthBarSeparator _separator;
    [Setting] SwapArea _swapArea;
    [Inject] protected readonly SignalBus _signalBus;
    [Inject] readonly MissionBlueprint _missionBlueprint;
    [Inject] readonly GameClientTracker _tracker;
    [Inject] readonly QuestBlueprint _questBlueprint;

    Routine? _notice;

    /// <summary>Goals reached.</summary>
    public abstract int Milestone { get; }

    public abstract float PercentMission { get; }

    /// <summary>Nothing is left to do.</summary>
    public virtual bool IsClearAllObjective => true;

    /// <summary>Goals that are still ahead, in percent, the next one first.</summary>
    protected List<int> Ahead { get; } = [];

    /// <summary>
    /// Stays at the number of goals at the start, while a subclass may take reached ones out of
    /// Ahead.
    /// </summary>
    protected int GoalCount { get; private set; }

    public void ChangeSide(bool isLeft) => _swapArea.ChangeSide(isLeft);

    protected override void OnCreated()
    {
        // A mission without quests gives an empty array, hence no goals and a separator set up for
        // 0.
        int[] quests = _missionBlueprint.GetQuests(_tracker.CurrentMission, _tracker.CurrentLevelMission) ?? [];
        GoalCount = quests.Length;
        foreach (int quest in quests) Ahead.Add(Rounded(_questBlueprint.GetQuestValue(quest)));
        Ahead.Sort();
    }

    protected override void OnStarted()
    {
        _goText.Hide();
        _separator.Setup(GoalCount);
        _coinTxt.Write(0);
        _signalBus.Subscribe<PlayerReceiveCoinSignal>(OnReceiveCoin);
    }

    /// <summary>
    /// Halves go to the even neighbour: 62.5 becomes 62, and 63.5 becomes 64.
    /// </summary>
    protected static int Rounded(float value) => (int)MathF.Round(value, MidpointRounding.ToEven);

    protected static void Punch(Label text, int value)
    {
        text.Transform.PunchOnce(PunchScale);
        text.Write(value);
    }

    /// <summary>A new notice takes the place of the one before.</summary>
    protected void Notice(string text)
    {
        // The old routine would otherwise still hide the panel at its own time: with 2 seconds
        // each, a notice that came 1.5 seconds after another would vanish after half a second.
        _notice?.Stop();
        _notice = StartRoutine(ShowNotice(text));
    }

    IEnumerator<Wait> ShowNotice(string text)
    {
        _textNoticed.Text = text;
        _goText.Show();
        yield return Wait.Seconds(_textNoticedFloatTime);
        _goText.Hide();
    }

    /// <summary>
    /// The signal carries the total, so nothing is added up here.
    /// </summary>
    void OnReceiveCoin(PlayerReceiveCoinSignal signal) => Punch(_coinTxt, signal.totalCollected);
}
