/*
 * Moves the head by a routine and judges it in OnStep. Init comes before LaunchSpear, which starts
 * the flight out and back. Each step first asks whether the spear is over, then looks for the
 * squad or, once _player is set, keeps the head on it. All ends go through Break, which clears the
 * state and gives the object back to the pool; Launched tells the thrower when that has happened.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>
/// A spear on a rope. It flies out and comes home. Once it has hit the squad it stays there, whoever drives, until the rope is stretched too far
/// or its time is over.
/// </summary>
public sealed class PlayerCatcherSpear : Component
{
    [Setting("Where the rope begins.", Required = true)] Transform _root;
    [Setting("The spear.", Required = true)] Transform _head;
    [Setting("The rope, one world unit long.")] Transform? _rope;
    [Setting("World units that it flies.")] float _launchRange = 13;
    [Setting("World units at which the rope tears.")] float _maxConnectRange = 16;
    [Setting("World units a second.")] float _speed = 10;
    [Setting("Layers that it catches, as a mask.")] int _playerLayer = 1 << Layers.Player;
    [Setting("Seconds from its launch; 0 or less for no end.")] float _existTime = -1;
    [Setting("World units that its tip reaches ahead.")] float _raycastLenght = 1;
    [Setting("Breaks on the blocking layers.")] bool _canBlockByLayer;
    [Setting("The blocking layers, as a mask.")] int _blockLayer = 1 << Layers.Obstacle;
    [Setting("Where it breaks.", PlaysOnce = true)] SceneObject? _destroyEffect;
    [Setting("While it holds the squad.")] bool _useBuffOverTime;
    [Setting("Seconds.")] float _addBuffInterval = 0.5f;
    [Setting("As it hits the squad.")] bool _useBuffOnCatch;
    [Setting] Calls _onFire = new();
    [Setting] Calls _onHitPlayer = new();
    [Setting] Calls _onBreak = new();

    PlayerDamageDealer? _damageDealer;
    PlayerBuffCaster? _buffOverTimeCaster, _buffOnCatchCaster;
    /// <summary>
    /// Null while it flies; once set, the spear holds this one.
    /// </summary>
    Transform? _player;
    float _timeElapsed, _lifeTime;

    /// <summary>It flies, or holds the squad.</summary>
    public bool Launched { get; private set; }

    public void Init(PlayerDamageDealer? damageDealer, PlayerBuffCaster? buffOverTimeCaster, PlayerBuffCaster? buffOnCatchCaster)
    {
        _damageDealer = damageDealer;
        _buffOverTimeCaster = buffOverTimeCaster;
        _buffOnCatchCaster = buffOnCatchCaster;
    }

    public void LaunchSpear(Vector2 direction)
    {
        // A spear from the pool still carries the values of its last flight, so they are reset
        // before it starts.
        _lifeTime = 0;
        _timeElapsed = 0;
        _player = null;
        _head.Place(_root.Position, Heading.OfUnit(direction.At(0)));
        Launched = true;
        _onFire.Run();
        StartRoutine(Fly(direction.Normal().At(0) * (_speed * GameTime.StepLength)));
    }

    /// <summary>Lets go of whatever it holds.</summary>
    public void Break()
    {
        // Lets a second call pass without effect, so _onBreak and the return to the pool come once
        // for a launch.
        if (!Launched) return;
        Launched = false;
        _player = null;
        StopRoutines();
        if (_destroyEffect is not null) PoolServices.SpawnEffect(_destroyEffect, _head.Position);
        _head.Position = _root.Position;
        _onBreak.Run();
        PoolServices.DeSpawnObject(Object);
    }

    protected override void OnStep()
    {
        if (!Launched) return;
        _lifeTime += GameTime.StepLength;
        // Asked before the catch, so a spear that is over in this step can no longer hit.
        if (IsOver())
        {
            Break();
            return;
        }
        if (_player is null) Catch();
        else Hold();
    }

    protected override void OnFrame()
    {
        if (_rope is not null) Beams.Span(_rope, _rope, _root.Position, _head.Position);
    }

    /// <param name="step">Way of a physics step.</param>
    IEnumerator<Wait> Fly(Vector3 step)
    {
        // Both ways take the same number of equal steps: 13 world units at 10 a second are 1.3
        // seconds out and 1.3 back.
        long steps = GameTime.StepsIn(_launchRange / _speed);
        for (int i = 0; i < steps; i++)
        {
            _head.Position += step;
            yield return Wait.Step;
        }
        for (int i = 0; i < steps; i++)
        {
            _head.Position -= step;
            yield return Wait.Step;
        }
        Break();
    }

    bool IsOver()
    {
        if (_existTime > 0 && _lifeTime >= _existTime) return true;
        // The flight of 13 stays below 16, so with these values the rope tears only when the squad
        // or the root moves away.
        if (Vector3.Distance(_head.Position, _root.Position) > _maxConnectRange) return true;
        // While it holds, the blocking layers no longer count; it lets go when the held object is
        // switched off.
        if (_player is not null) return !_player.Object.IsActive;
        return _canBlockByLayer && Feels(_blockLayer, out _);
    }

    void Catch()
    {
        if (!Feels(_playerLayer, out var hit)) return;
        // Without this the flight would go on moving the head and break the spear at its end,
        // though it holds the squad.
        StopRoutines();
        _player = hit.Collider.Transform;
        // Starts with a full interval, so the first buff of the hold comes 0.5 seconds after the
        // hit and not with it.
        _timeElapsed = _addBuffInterval;
        _damageDealer?.DealDamage();
        if (_useBuffOnCatch) _buffOnCatchCaster?.DoJobWithThisCaster();
        _onHitPlayer.Run();
    }

    void Hold()
    {
        _head.Position = _player!.Position;
        _timeElapsed -= GameTime.StepLength;
        if (!_useBuffOverTime || _timeElapsed > 0) return;
        _timeElapsed = _addBuffInterval;
        _buffOverTimeCaster?.DoJobWithThisCaster();
    }

    /// <summary>
    /// Looks along the head's own direction. Fly does not turn the head for the way home, so it
    /// then still feels outward.
    /// </summary>
    bool Feels(int layers, out CastHit hit) => World.Physics.Ray(_head.Position.Flat(), _head.Forward.Flat().Normal(), _raycastLenght, layers, out hit);
}
