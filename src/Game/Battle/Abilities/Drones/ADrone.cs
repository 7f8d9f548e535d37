namespace Drellix.Game.Battle.Abilities;

/// <summary>What the actions and guns of a drone ask it for.</summary>
[Partner]
public abstract class ADrone : Component
{
    /// <summary>The last one that was found. It may have fallen since and lie in its pool: <see cref="HasTarget"/> tells.</summary>
    public abstract Transform? Target { get; }

    /// <summary>Radius in world units.</summary>
    public abstract float TargetSize { get; set; }

    public abstract bool HasTarget { get; }

    /// <summary>The target is near enough to be shot.</summary>
    public abstract bool IsCloseTarget();

    /// <summary>For good.</summary>
    public abstract void ForceStopAction();
}

public sealed class DroneLockTargetSignal
{
    public object target = null!;
}

public sealed class DroneReleaseTargetSignal
{
    public object target = null!;
}
