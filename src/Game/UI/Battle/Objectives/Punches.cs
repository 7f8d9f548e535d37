using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Battle;

/// <summary>The short jump of a counter that has changed.</summary>
static class Punches
{
    public static void PunchOnce(this Transform counter, float amount)
    {
        counter.KillTweens();
        counter.LocalScale = Vector3.One;
        counter.PunchScale(new Vector3(amount), 0.25f, vibrato: 1);
    }
}
