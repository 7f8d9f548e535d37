/*
 * Runs in two phases on one timer: aiming, then the ram. OnExecute fixes the way and sets
 * _isRamming, which covers both phases, while _onTrack marks the ram alone. ComputeNextMovement
 * switches the phases by time, and a collision can end the ram early. Each ending goes through
 * StopRammed.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>Aims at the squad, then rams straight ahead until it hits something. What stands in its way is thrown aside.</summary>
public sealed class RammedMoveStrategy : AStraightMoveStrategy
{
    const string Sound = "boss_20_move_rail";

    /// <summary>The buff of units that it throws aside.</summary>
    const int KnockBackBuff = 11;

    [Setting("Seconds of the ram.")] float _rammedTime = 1.5f;
    [Setting("World units a second.")] float _rammedSpeed = 10;
    [Setting("Seconds of aiming.")] float _aimingTime = 1;
    [Setting("Shown while it aims, and turned to where it will ram.")] Transform? _warning;
    [Setting("Shown while it rams.")] SceneObject? _ramEffect;
    [Setting("What the squad suffers when it is rammed, besides the blow.")] AAffectPlayer[] _affects = [];
    [Setting] Calls _playOnRam = new();
    [Setting] Calls _playOnStop = new();
    [Inject] readonly PlayerTransform _playerTransform;

    Vector2 _way;
    float _timer;
    bool _isRamming, _onTrack;

    public override bool IsMoving => _isRamming;

    public override void OnExecute()
    {
        // Taken once, before the aiming, so a squad that moves meanwhile can get out of the way.
        _way = (_playerTransform.GetPosition.Flat() - Here).Normal();
        _direction = _way;
        _timer = 0;
        _onTrack = false;
        _isRamming = true;
        _animator?.SetAiming(true);
        // Steps added below this line would not run for units without a warning.
        if (_warning is null) return;
        _warning.Rotation = Heading.OfUnit(_way.At(0));
        _warning.Object.Show();
    }

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        if (!_isRamming) return Here;
        _timer += deltaTime;
        if (_timer <= _aimingTime) return Here;
        if (!_onTrack) StartRam();
        // With 1 second of aiming and 1.5 of ramming, the ram ends once the timer reaches 2.5.
        if (_timer < _aimingTime + _rammedTime) return Go(_way * (_rammedSpeed * deltaTime));
        StopRammed();
        return Here;
    }

    public override void Clear() => StopRammed();

    protected override void OnCollisionEnter(Contact contact)
    {
        // Contacts during the aiming have no effect.
        if (!_onTrack) return;
        if (contact.Other.Object.Layer == Layers.Enemy)
        {
            if (contact.Other.TryGetComponent<BaseEnemy>() is { } unit) unit.AddBuff(KnockBackBuff, _base, unit);
            // Other units do not stop the ram; anything else does, squad or not.
            return;
        }
        StopRammed();
        if (!contact.Other.IsSquad()) return;
        foreach (var affect in _affects) affect.Execute();
    }

    void StartRam()
    {
        _onTrack = true;
        _warning?.Object.Hide();
        _ramEffect?.Show();
        _playOnRam.Run();
        AudioManager.Play2DSfx(Sound);
        _animator?.SetAiming(false);
    }

    void StopRammed()
    {
        // Time, collision and Clear can all end a run; this lets _playOnStop run once for each. A
        // Clear during the aiming runs it too, although _playOnRam has not run.
        if (!_isRamming) return;
        _isRamming = false;
        _onTrack = false;
        _warning?.Object.Hide();
        _ramEffect?.Hide();
        _playOnStop.Run();
        _animator?.SetAiming(false);
        _animator?.SetMovement(AEnemyAnimator.MOVE_VALUE_IDLE);
    }
}
