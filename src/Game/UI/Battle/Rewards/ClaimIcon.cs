using Drellix.Engine.Tweens;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Battle;

/// <summary>Stamps a reward as received.</summary>
public sealed class ClaimIcon : TweenAnimation
{
    /// <summary>From which it comes down, and the seconds that it takes.</summary>
    const float StartScale = 7, StampTime = 0.2f;

    UIRect Rect => (UIRect)Transform;

    public override TweenRun Play()
    {
        Object.Show();
        DoKill();
        // As large as it begins, it would hide what it is about.
        Rect.Alpha = 0;
        Rect.FadeTo(1, StampTime).WithEase(Ease.InQuad).On(Clock.Real);
        Transform.LocalScale = new Vector3(StartScale);
        return Transform.ScaleTo(1, StampTime).WithEase(Ease.InOutBack).On(Clock.Real);
    }

    public override TweenRun Back() => Play();

    public override void ForcePlay()
    {
        DoKill();
        Rect.Alpha = 1;
        Transform.LocalScale = Vector3.One;
        Object.Show();
    }

    public override void ForceBack()
    {
        DoKill();
        Object.Hide();
    }
}
