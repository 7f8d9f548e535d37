/*
 * Enabling a coin resets its value and its flight to defaults, so a pooled coin keeps nothing of
 * its last use. Whoever drops it may then call SetCoinValue and Setup, and after them Spawn, which
 * reads the radius and height for the jump. OnStep waits, looks for the squad, flies to it and
 * hands the coin to the receiver.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Level;

/// <summary>Jumps out of what dropped it, and flies to the squad when that comes near.</summary>
public sealed class Coin : Component, IItem
{
    /// <summary>World units.</summary>
    const float SightRange = 15, TouchRange = 0.3f;

    /// <summary>Seconds of the jump.</summary>
    const float JumpTime = 0.45f;

    [Setting("World units a second.")] float _speed = 18;
    [Setting("Seconds before it can be drawn.")] float _waitFly = 0.5f;
    [Inject] readonly DrellixPlayer _player;
    [Inject] readonly PlayerItemReceiver _playerItemReceiver;

    int _value = 1;
    bool _withinRange, _forceFollow, _enabled;
    float _waitCounter, _speedMultiplier, _radius, _height;

    /// <param name="value">Any other than 1 to 9999 is ignored.</param>
    public void SetCoinValue(int value)
    {
        // A refused value leaves the one it has, which is 1 after enabling.
        if (value is > 0 and <= GameServices.MAX_COIN_VALUE) _value = value;
    }

    /// <param name="enable">It can be drawn.</param>
    /// <param name="autoMove">It comes from any distance.</param>
    /// <param name="radiusRange">How far it jumps at most.</param>
    /// <param name="height">Of the jump.</param>
    public void Setup(bool enable, bool autoMove, float speedMultiplier, float radiusRange, float height)
    {
        _enabled = enable;
        _forceFollow = autoMove;
        _speedMultiplier = speedMultiplier;
        _radius = radiusRange;
        _height = height;
    }

    public void Spawn()
    {
        // Lands at a random point of the disc around the drop, on the ground at depth 0.
        var place = Transform.Position.Flat() + World.Random.InDisc() * _radius;
        Transform.JumpTo(place.At(0), _height, 1, JumpTime, -Vector3.UnitZ);
    }

    /// <summary>Comes at once.</summary>
    public void ForceMove()
    {
        _forceFollow = true;
        _enabled = true;
        // Past the wait, so the next step already flies, even if the coin is still jumping.
        _waitCounter = _waitFly + 1;
    }

    public void TakeEffect() => _playerItemReceiver.AddCoin(_value);

    protected override void OnEnabled()
    {
        _value = 1;
        _withinRange = false;
        _waitCounter = 0;
        Setup(enable: true, autoMove: false, speedMultiplier: 1, radiusRange: 1.5f, height: 1.5f);
    }

    protected override void OnStep()
    {
        // While the squad is awaited the wait does not run on either.
        if (!_enabled || _playerItemReceiver.IsAwaited) return;
        if (_waitCounter < _waitFly)
        {
            _waitCounter += GameTime.StepLength;
            return;
        }
        var target = _player.Transform.Position;
        float distance = Vector3.Distance(Transform.Position, target);
        // Once seen, it stays drawn even if the squad drives off. The step that notices the squad
        // does not move it yet; a forced coin skips this test.
        if (!_forceFollow && !_withinRange)
        {
            _withinRange = distance <= SightRange;
            return;
        }
        Transform.Position = Vectors.Toward(Transform.Position, target, _speed * _speedMultiplier * GameTime.StepLength);
        // Uses the distance from before this step's move, less the size of the vehicle, so the
        // coin is taken near its edge and not at its centre.
        if (distance - GameServices.PlayerSize >= TouchRange) return;
        _playerItemReceiver.ReceiveItem(this);
        // A forced coin can arrive within the 0.45 seconds of its jump; the tween would otherwise
        // go on moving an object that is back in the pool.
        Transform.KillTweens();
        PoolServices.DeSpawnObject(Object);
        AudioManager.Play2DSfx("coin_pickup");
    }
}
