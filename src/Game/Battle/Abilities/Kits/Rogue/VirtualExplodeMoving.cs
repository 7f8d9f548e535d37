/*
 * Moves a damaging trigger in a straight line, leaves burst effects behind at a fixed rhythm, and
 * returns itself to the pool when its time is over. StartMove has to set velocity and time after
 * each spawn.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>A row of small bursts that runs along the ground.</summary>
[Partner]
public sealed class VirtualExplodeMoving() : ADamageOnContact(VehicleConstants.ROGUE)
{
    [Setting("Effect of a single burst.", PlaysOnce = true)] SceneObject _miniExplodePrefab;
    [Setting("Seconds from one to the next.")] float _timeBetween = 0.07f;

    Vector3 _velocity;
    float _timeMove, _untilBurst;

    protected override float DpsMultiply => _kitValues.Of<RogueLaserValues>().BurstDpsMultiply;

    /// <param name="velocity">World units a second.</param>
    /// <param name="timeMove">Seconds.</param>
    public void StartMove(Vector3 velocity, float timeMove)
    {
        _velocity = velocity;
        _timeMove = timeMove;
        // At 0 the first burst comes in the very first step.
        _untilBurst = 0;
    }

    protected override void OnStep()
    {
        Transform.Position += _velocity * GameTime.StepLength;
        _untilBurst -= GameTime.StepLength;
        _timeMove -= GameTime.StepLength;
        if (_untilBurst <= 0)
        {
            // Adding instead of resetting carries the overshoot on: from -0.02 the next wait is
            // 0.05, so the average stays at 0.07.
            _untilBurst += _timeBetween;
            PoolServices.SpawnEffect(_miniExplodePrefab, Transform.Position, GameServices.RotIdentity);
        }
        if (_timeMove <= 0) PoolServices.DeSpawnObject(Object);
    }
}
