namespace Drellix.Game.UI.Battle;

public sealed class MissionResultOuttroView : BaseView
{
    /// <summary>Seconds in which the bar fills from end to end.</summary>
    const float FillTime = 1;

    [Setting] public VisualResultOutro VisualResultOutro { get; private set; }
    [Setting] public Label RankPointTMP { get; private set; }
    [Setting] public Label RankPointEarnedTMP { get; private set; }
    [Setting] public Label ResultTMP { get; private set; }
    [Setting] public Label MissionRuleTMP { get; private set; }
    [Setting] public Label Coins { get; private set; }
    [Setting("Only where a server counts the points, for a mission that has a ranking.")] public SceneObject RankPoints { get; private set; }
    [Setting("What was saved or taken apart.")] public MissionPictures Pictures { get; private set; }
    [Setting] public RewardRow PlayRewardGroup { get; private set; }
    [Setting("The share that was reached.")] Bar _slider;
    [Setting("From bronze to gold.")] MissionMilestone[] _milestones = [];
    [Setting] public Button MapBtn { get; private set; }

    /// <summary>The goals that were reached and not shown as such yet, and where on the bar that happens.</summary>
    readonly Queue<(float Share, MissionMilestone Goal)> _reached = [];

    /// <summary>How far the bar fills.</summary>
    float _end;

    /// <param name="goals">From the lowest to the highest: where it stands on the bar, 0 to 1, and its text.</param>
    /// <param name="reached">How many of them.</param>
    public void ShowGoals(List<(float Share, string Text)> goals, int reached, float percent)
    {
        _end = Math.Clamp(percent / 100, 0, 1);
        _slider.Value = 0;
        _reached.Clear();
        foreach (var milestone in _milestones) milestone.Object.Hide();
        // A single goal is for gold.
        var shown = _milestones[Math.Max(0, _milestones.Length - goals.Count)..];
        for (int i = 0; i < shown.Length; i++)
        {
            shown[i].Show(goals[i].Text);
            ((UIRect)shown[i].Transform).AnchoredPosition = new Vector2((goals[i].Share - 0.5f) * _slider.Rect.Width, 0);
            // What is counted may be reached with a bar that does not fill.
            if (i < reached) _reached.Enqueue((Math.Min(goals[i].Share, _end), shown[i]));
        }
    }

    /// <summary>The bar fills and checks the goals on its way; the rewards pop up.</summary>
    public Routine Reveal()
    {
        StartRoutine(Fill());
        return PlayRewardGroup.Reveal();
    }

    IEnumerator<Wait> Fill()
    {
        while (_slider.Value < _end || _reached.Count > 0)
        {
            if (World.Input.PointerWentDown)
            {
                ShowAll();
                yield break;
            }
            _slider.Value = Vectors.Toward(_slider.Value, _end, World.Time.RealDelta / FillTime);
            while (_reached.TryPeek(out var next) && next.Share <= _slider.Value) _reached.Dequeue().Goal.ShowClaim();
            yield return Wait.NextFrame;
        }
    }

    /// <summary>For whoever does not want to wait.</summary>
    void ShowAll()
    {
        _slider.Value = _end;
        while (_reached.TryDequeue(out var next)) next.Goal.ForceShowClaim();
    }
}
