namespace Drellix.Engine.Animation;

/// <summary>What an animator plays in one layer.</summary>
/// <param name="Time">Share of the clip that has played; whole numbers count its loops.</param>
/// <param name="Length">Of one pass through the clip, in seconds.</param>
public readonly record struct StateInfo(string Name, float Time, float Length)
{
    /// <summary>Share of the present loop, 0 to 1.</summary>
    public float Progress => Time - MathF.Floor(Time);
}

/// <summary>
/// Behaviour written inside a state; it runs while the state does, also while the state is crossing with another. Every
/// animator has its own copy, injected from the container of its object.
/// </summary>
public abstract class StateBehaviour
{
    public Animator Animator { get; private set; } = null!;

    public virtual void OnEnter(in StateInfo state)
    {
    }

    public virtual void OnFrame(in StateInfo state)
    {
    }

    public virtual void OnExit(in StateInfo state)
    {
    }

    internal StateBehaviour CopyFor(Animator animator)
    {
        var copy = (StateBehaviour)MemberwiseClone();
        copy.Animator = animator;
        animator.Container.Inject(copy);
        return copy;
    }
}
