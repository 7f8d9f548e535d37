namespace Drellix.Game.Battle.Squad;

/// <summary>What most aimings have in common.</summary>
public abstract class AAiming : IAiming
{
    public bool HasTarget { get; protected set; }

    public Transform? Target { get; protected set; }

    protected static List<BaseEnemy> OnScreen => LevelManager.Instance.OnScreenEnemies;

    public abstract void FindTarget(Vector3 currentPosition, float range, int layerMask, string exceptionTag);

    public virtual void RotationToTarget(Transform rotator, Vector3 targetPosition) => rotator.Rotation = Heading.OfUnit(rotator.Position - targetPosition);

    public virtual void RestRotation(Transform rotator, Quaternion restRotation) => rotator.LocalRotation = restRotation;
}

/// <summary>The best target on screen.</summary>
public class RegularAiming : AAiming
{
    /// <summary>From the middle of a vehicle to its gun, up the map.</summary>
    static readonly Vector2 _gunOffset = new(0, 1.2f);

    protected virtual List<BaseEnemy> Enemies => OnScreen;

    public override void FindTarget(Vector3 currentPosition, float range, int layerMask, string exceptionTag)
    {
        var from = currentPosition.Flat();
        // A vehicle that stands at a wall would look out of the wall, and see nobody.
        if (!World.Current.Physics.Ray(from, _gunOffset, _gunOffset.Length(), layerMask, out _)) from += _gunOffset;
        var choice = new TargetChoice(from, range, layerMask, exceptionTag);
        choice.LookAtAll(Enemies);
        Target = choice.Target;
        HasTarget = choice.IsAnyThere;
    }
}

/// <summary>The best target of all, whether on screen or still out of sight.</summary>
public sealed class RegularAimingAllEnemy : RegularAiming
{
    protected override List<BaseEnemy> Enemies => LevelManager.Instance.AliveEnemies;
}

/// <summary>For thick shots, which need more room.</summary>
public sealed class RegularCircleAiming : AAiming
{
    const float RadiusCircle = 0.25f;

    public override void FindTarget(Vector3 currentPosition, float range, int layerMask, string exceptionTag)
    {
        var choice = new TargetChoice(currentPosition.Flat(), range, layerMask, exceptionTag) { SightRadius = RadiusCircle };
        choice.LookAtAll(OnScreen);
        Target = choice.Target;
        HasTarget = Target is not null;
    }
}
