namespace Drellix.Game.UI.Battle;

/// <summary>A goal of a mission on the bar of its result.</summary>
public sealed class MissionMilestone : Component
{
    [Setting] Label _goal;
    [Setting("Shown on a goal that was reached.")] SceneObject _check;

    public void Show(string goal, bool isReached)
    {
        Object.Show();
        _goal.Text = goal;
        _check.SetActive(isReached);
    }
}
