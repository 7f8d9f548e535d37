using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Battle;

/// <summary>A goal of a mission on the bar of its result, with a field for its check.</summary>
public sealed class MissionMilestone : Component
{
    [Setting] Label _goal;
    [Setting("Stamped on a goal that was reached.")] ClaimIcon _check;
    [Setting("Goal and check; jumps when it is reached.")] UIRect _row;

    public void Show(string goal)
    {
        Object.Show();
        _goal.Text = goal;
        _check.ForceBack();
    }

    /// <summary>The bar has just reached it.</summary>
    public void ShowClaim()
    {
        Jump();
        _check.Play();
    }

    /// <summary>The same, without waiting for the stamp.</summary>
    public void ForceShowClaim()
    {
        Jump();
        _check.ForcePlay();
    }

    void Jump()
    {
        _row.KillTweens();
        _row.LocalScale = Vector3.One;
        _row.PunchScale(new Vector3(0.15f), 0.2f, vibrato: 1).On(Clock.Real);
    }
}
