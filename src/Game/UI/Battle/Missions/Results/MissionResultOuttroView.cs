namespace Drellix.Game.UI.Battle;

public sealed class MissionResultOuttroView : BaseView
{
    /// <summary>Seconds in which the bar fills from end to end.</summary>
    const float FillTime = 1;

    [Setting] VisualResultOutro _visualResultOutro;
    [Setting] Label _rankPointTMP, _rankPointEarnedTMP, _resultTMP, _missionRuleTMP, _coins;
    [Setting("Only where a server counts the points, for a mission that has a ranking.")] SceneObject _rankPoints;
    [Setting("By mission.")] SceneObject[] _pictures = [];
    [Setting] RewardRow _playRewardGroup;
    [Setting("The share that was reached.")] Bar _slider;
    [Setting] MissionMilestone[] _milestones = [];
    [Setting] Button _mapBtn;

    float _percent;

    public VisualResultOutro VisualResultOutro => _visualResultOutro;

    public Label RankPointTMP => _rankPointTMP;

    public Label RankPointEarnedTMP => _rankPointEarnedTMP;

    public SceneObject RankPoints => _rankPoints;

    public Label ResultTMP => _resultTMP;

    public Label MissionRuleTMP => _missionRuleTMP;

    public Label Coins => _coins;

    public RewardRow PlayRewardGroup => _playRewardGroup;

    public Button MapBtn => _mapBtn;

    public void ShowPicture(int mission)
    {
        for (int i = 0; i < _pictures.Length; i++) _pictures[i].SetActive(i == mission);
    }

    /// <param name="goals">From the lowest to the highest: where it stands on the bar, 0 to 1, and its text.</param>
    /// <param name="reached">How many of them.</param>
    public void ShowGoals(List<(float Share, string Text)> goals, int reached, float percent)
    {
        _percent = percent;
        _slider.Value = 0;
        for (int i = 0; i < _milestones.Length; i++)
        {
            if (i >= goals.Count)
            {
                _milestones[i].Object.Hide();
                continue;
            }
            _milestones[i].Show(goals[i].Text, i < reached);
            ((UIRect)_milestones[i].Transform).AnchoredPosition = new Vector2((goals[i].Share - 0.5f) * _slider.Rect.Width, 0);
        }
    }

    /// <summary>The bar fills, and the rewards pop up.</summary>
    public Routine Reveal()
    {
        StartRoutine(Fill());
        return _playRewardGroup.Reveal();
    }

    IEnumerator<Wait> Fill()
    {
        float goal = Math.Clamp(_percent / 100, 0, 1);
        while (_slider.Value < goal)
        {
            _slider.Value = Vectors.Toward(_slider.Value, goal, World.Time.RealDelta / FillTime);
            yield return Wait.NextFrame;
        }
    }
}
