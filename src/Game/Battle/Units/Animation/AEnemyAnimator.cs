namespace Drellix.Game.Battle.Units;

/// <summary>The few words by which scripts talk to a unit's animation. Each kind of unit translates them for itself.</summary>
[Partner]
public abstract class AEnemyAnimator : Component
{
    /// <summary>Gaits for <see cref="SetMovement"/>.</summary>
    public const int MOVE_VALUE_IDLE = 0, MOVE_VALUE_WALK = 1, MOVE_VALUE_RUN = 2, MOVE_VALUE_PARACHUTE = 3, MOVE_VALUE_DIVEDOWN = 4, MOVE_VALUE_RESURFACE = 5;

    [Setting("The share of the shooting animation, 0 to 1, at which the shot leaves.")] protected float _triggerShotAnim;

    /// <summary>Starts the shooting animation.</summary>
    public abstract void TriggerShoot();

    /// <summary>The shot may leave now.</summary>
    public abstract bool TriggeredShot { get; }

    public abstract void SetMovement(int speed);

    public abstract void SetAiming(bool isAiming);

    public virtual void SetShooting(bool isShooting)
    {
    }

    public abstract void SetKnock(bool knock);

    public abstract void SetDead(bool dead);

    /// <summary>Stops the animation, or lets it go on.</summary>
    public abstract void Active(bool active);

    /// <summary>Why its shots would never leave.</summary>
    public virtual string? Mistake => null;

    /// <summary>What is wrong where somebody waits for a state that the motions lack.</summary>
    public static string? MissingState(Animator animator, string name, int layer) => animator.Motions is { } motions && !motions.HasState(name, layer)
        ? $"it waits for the state \"{name}\" in layer {layer}, which the motions \"{motions.Name}\" of \"{animator.Object.Name}\" lack."
        : null;

    /// <summary>An animation is in the state of shooting, and as far as the shot needs it.</summary>
    protected bool HasReached(in StateInfo state, string name) => state.Name == name && state.Progress >= _triggerShotAnim;
}
