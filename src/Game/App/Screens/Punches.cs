using Drellix.Engine.Tweens;

namespace Drellix.Game.App.Screens;

/// <summary>The short jump of something that has changed.</summary>
public static class Punches
{
    /// <summary>Whatever still moves it ends at once, so that fast taps do not add up.</summary>
    /// <param name="amount">How much it grows, as a share of its size.</param>
    public static void PunchOnce(this Transform changed, float amount, float seconds = 0.25f)
    {
        changed.KillTweens(complete: true);
        changed.PunchScale(new Vector3(amount), seconds, vibrato: 1).On(Clock.Real);
    }
}
