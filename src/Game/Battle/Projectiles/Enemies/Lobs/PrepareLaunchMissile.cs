using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Projectiles;

/// <summary>Leaves its tube, climbs out of sight, and comes down where the squad was when it turned.</summary>
public sealed class PrepareLaunchMissile : ACurveMissile
{
    /// <summary>World units out of the tube, and seconds of the turn upwards.</summary>
    const float WayOut = 2, TurnTime = 0.2f;

    [Setting("Seconds out of the tube.")] float _preLaunchTime = 0.5f;
    [Setting("World units that it climbs.")] float _flyHeight = 40;
    [Setting("Seconds above the squad before it falls.")] float _delayFlyDown = 0.5f;
    [Setting("Of the climb, and of the fall.")] Easing _speedUpEase = Ease.InQuad;
    [Inject] readonly PlayerTransform _target;

    static readonly Quaternion _up = Rotations.Look(-Vector3.UnitZ), _down = Rotations.Look(Vector3.UnitZ);

    public PrepareLaunchMissile() => _flyTime = 1.5f;

    /// <param name="points">From the first it looks to the second; it looks for its goal by itself.</param>
    public override void Shoot(float deltaTime, Vector3[] points) => StartRoutine(Fly(points[1] - points[0]));

    /// <summary>It may burst on its way.</summary>
    protected override void OnDisabled()
    {
        base.OnDisabled();
        _bullet.KillTweens();
    }

    protected override void Hurt() => HurtSquadWithin(MathF.Sqrt(_sqrtRange) + GameServices.PlayerSize);

    IEnumerator<Wait> Fly(Vector3 way)
    {
        // The mark lies out of sight until there is a goal.
        Mark(Transform.Position.WithZ(_flyHeight));
        _bullet.Place(Transform.Position, Rotations.Look(way));
        yield return Wait.For(_bullet.MoveTo(Transform.Position + way.Normal() * WayOut, _preLaunchTime));
        yield return Wait.For(_bullet.TurnWorldTo(_up, TurnTime).WithEase(Ease.OutBounce));
        yield return Wait.For(_bullet.MoveTo(Axis.Z, -_flyHeight, _flyTime).WithEase(_speedUpEase));
        var goal = _target.GetPosition;
        Mark(goal);
        _bullet.Place(goal.WithZ(-_flyHeight), _down);
        yield return Wait.StepSeconds(_delayFlyDown);
        yield return Wait.For(_bullet.MoveTo(Axis.Z, 0, _flyTime).WithEase(_speedUpEase));
        Burst();
    }
}
