using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Shared;

/// <summary>A move that screens play forwards and back.</summary>
public abstract class TweenAnimation : Component
{
    public virtual void Stop()
    {
    }

    public virtual void DoKill() => Transform.KillTweens();

    public abstract TweenRun Play();

    public abstract TweenRun Back();

    /// <summary>Jumps to the end.</summary>
    public abstract void ForcePlay();

    /// <summary>Jumps to the start.</summary>
    public abstract void ForceBack();
}
