namespace Drellix.Game.UI.Home;

/// <summary>A jointed figure on a screen, whose clips are played by name.</summary>
public class SkeletalAnimation : Component
{
    protected Animator Figure => field ??= Get<Animator>()!;

    public virtual void Play()
    {
    }

    public virtual void SetAnim(string animName, bool loop) => Figure.PlayThrough(animName, loop ? animName : null, OnEnd);

    protected virtual void OnStart()
    {
    }

    protected virtual void OnEnd()
    {
    }
}
