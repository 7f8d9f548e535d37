/*
 * The formation calls UpdateMove in each step, and the unit walks after its slot until EndMove
 * takes it out of the column. Three things lead there: it sees the squad, its health drops below
 * the maximum, or the formation arrives. _isDetect marks that it has left; it is never taken back,
 * so later calls from the formation do nothing.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>A unit that rides in a column until it sees the squad, is hit or has arrived. Then it fights.</summary>
public sealed class EnemyInMovement : ObjectInMovement
{
    const int SightBlocks = LevelServices.RAYCAST_BLOCK_SIGHT_LAYER | 1 << Layers.HighBlock;

    /// <summary>Degrees a second.</summary>
    const float TurnSpeed = 200;

    [Setting] BaseEnemy _baseEnemy;
    [Inject] readonly SignalBus _bus;
    [Inject] readonly IEnemyTarget _enemyTarget;

    readonly EnemyDetectPlayerSignal _detectPlayerSignal = new();
    bool _isDetect;

    /// <summary>In step with its place, however that turns.</summary>
    public override void UpdateMove()
    {
        if (_isDetect || _baseEnemy.IsDestroyed() || _baseEnemy.IsStunned) return;
        if (SeesTarget())
        {
            _detectPlayerSignal.self = _baseEnemy;
            _bus.Fire(_detectPlayerSignal);
            EndMove();
            return;
        }
        // Twice the speed of the formation lets it catch up after a stun or in a bend. Only the
        // ground plane counts; it keeps its own depth.
        var place = Vectors.Toward(Transform.Position.Flat(), Slot.Position.Flat(), 2 * Formation.Speed * GameTime.StepLength);
        Heading.TurnTo(_baseEnemy.RotateBody, place.At(0), TurnSpeed);
        _baseEnemy.Animator?.SetMovement(AEnemyAnimator.MOVE_VALUE_WALK);
        Transform.Position = place.At(Transform.Position.Z);
    }

    public override void EndMove()
    {
        // Sight, a hit and arrival can follow one another, but patrol is switched off only once.
        if (_isDetect) return;
        _isDetect = true;
        if (!_baseEnemy.IsDestroyed()) _baseEnemy.SetPatrolEnable(false, forceAggro: false);
    }

    protected override void OnStarted()
    {
        _bus.Subscribe<EnemyHealthChangeSignal>(OnHit);
        _baseEnemy.SetPatrolEnable(true, forceAggro: false);
    }

    protected override void OnStartMove()
    {
        // A formation that starts again does not pull back a unit that has already left it to
        // fight.
        if (_isDetect) return;
        Transform.Position = Slot.Position.WithZ(Transform.Position.Z);
    }

    bool SeesTarget()
    {
        var way = _enemyTarget.GetCurrentTargetPosition() - Transform.Position;
        float distance = way.Length();
        // Measured to the target's position, so the size of the vehicle is added to the range.
        if (distance > _baseEnemy.GetEnemyRecord().DetectRange + GameServices.HalfPlayerSize * 2) return false;
        return !World.Physics.Ray(Transform.Position.Flat(), way.Flat(), distance, SightBlocks, out _);
    }

    void OnHit(EnemyHealthChangeSignal signal)
    {
        // A signal that reports full health does not end the ride.
        if (signal.currentHealth < signal.maxHealth) EndMove();
    }
}
