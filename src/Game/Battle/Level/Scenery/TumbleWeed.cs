/*
 * Leaves the travelling to BouncingMovement and only decides when that starts anew. Each physics
 * step looks for one collider within the radius, and a new one leads to Bounce, which works out
 * the direction and speed to go on with. A touch by the squad also counts as a push, and enough
 * pushes break the weed. SetUp must come before Move, which uses the stored direction and speed.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>Bounces along with the wind and off whatever it meets. The squad can push it to pieces.</summary>
public sealed class TumbleWeed : ARollingObject
{
    [Setting("Pushes that it stands.")] int _hitThreshold = 3;
    [Setting("What is seen when it breaks.", PlaysOnce = true)] SceneObject? _destroyFx;
    [Setting] BouncingMovement _movement;
    [Setting("Radius in world units.")] float _rayLength = 0.5f;
    [Setting("Layers off which it bounces, as a mask.")] int _mask = LevelServices.RAYCAST_OBSTACLE_N_CONSTRUCT | LevelServices.RAYCAST_PLAYER;
    [Inject] readonly PlayerTransform _playerTransform;

    Vector3 _direction, _previousPosition;
    Collider? _collided;
    int _pushes;

    public override void SetUp(Vector3 direction, float length, float speed)
    {
        _direction = direction;
        _speed = speed;
        _pushes = 0;
        _collided = null;
    }

    public override void Move() => _movement.StartMoving(_direction, _speed);

    protected override void OnStep()
    {
        var squad = _playerTransform.Squad.Position;
        Span<CastHit> hits = [default];
        bool isTouching = World.Physics.CircleOverlap(Transform.Position.Flat(), _rayLength, _mask, hits, triggers: false) > 0;
        // Only a collider other than that of the last step counts, so a lasting touch bounces once
        // and is one push.
        if (isTouching && hits[0].Collider != _collided) Bounce(hits[0], squad);
        _collided = isTouching ? hits[0].Collider : null;
        // Kept up in every step, touching or not, so that a push measures the squad's movement
        // over a single step.
        _previousPosition = squad;
    }

    void Bounce(in CastHit hit, Vector3 squad)
    {
        var away = (Transform.Position.Flat() - hit.Collider.ClosestPoint(Transform.Position.Flat())).Normal();
        var way = _movement.Direction.Flat();
        float towards = Vector2.Dot(way, away);
        // Mirrors the way only if it leads into the obstacle: way (1, 0) against away (-1, 0)
        // gives -1, and so (-1, 0). Otherwise it keeps its way, or leaves along away if it has
        // none.
        var next = towards < 0 ? way - 2 * towards * away : way.HasDirection() ? way : away;
        if (!hit.Collider.IsSquad())
        {
            // Off scenery it keeps its speed while fast enough to hop; a slower one starts again
            // at InitialSpeed.
            _movement.StartMoving(next.At(0), _movement.IsMoving ? _movement.Speed : _movement.InitialSpeed);
            return;
        }
        float push = Vector3.Distance(squad, _previousPosition) / GameTime.StepLength;
        // The squad passes on its own speed, unless it moved less than 0.1 units in this step;
        // then the weed keeps the speed it has.
        _movement.StartMoving(next.At(0), push < 0.1f / GameTime.StepLength ? _movement.Speed : push);
        _pushes++;
        if (_pushes < _hitThreshold) return;
        if (_destroyFx is not null) PoolServices.SpawnEffect(_destroyFx, Transform.Position, GameServices.RotIdentity);
        PoolServices.DeSpawnObject(Object, destroyIfNotPooled: true);
    }
}
