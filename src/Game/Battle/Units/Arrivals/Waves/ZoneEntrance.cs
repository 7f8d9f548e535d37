using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Units;

/// <summary>The doors of a yard, open until its fight begins.</summary>
public sealed class ZoneEntrance : Component
{
    [Setting("Through which the squad comes.")] AZoneGate? _entranceDoor;
    [Setting("Through which it leaves.")] AZoneGate? _outranceDoor;

    public void CloseEntrance()
    {
        _entranceDoor?.Active();
        _outranceDoor?.Active();
    }

    public void OpenEntrance()
    {
        _entranceDoor?.DeActive();
        _outranceDoor?.DeActive();
    }

    protected override void OnStarted() => OpenEntrance();
}

/// <summary>A door that blocks the way while it is active.</summary>
public abstract class AZoneGate : Component
{
    [Setting] Collider _collider2D;

    public abstract void Active();

    public abstract void DeActive();

    /// <summary>Units find their way by it as well.</summary>
    protected void Block(bool isOn)
    {
        var place = _collider2D.Bounds;
        _collider2D.Enabled = isOn;
        World.Paths.Update(isOn ? _collider2D.Bounds : place);
    }
}

/// <summary>Sinks into the ground, and blocks until it is down.</summary>
public sealed class ZoneGate : AZoneGate
{
    [Setting("What rises and sinks.")] Transform _gate;
    [Setting("Its depth while it is up.")] float _origin;
    [Setting("Its depth while it is down.")] float _depth = 5;
    [Setting("Seconds.")] float _duration = 1;

    public override void Active()
    {
        Block(true);
        Move(_origin);
    }

    public override void DeActive() => Move(_depth).OnComplete(() => Block(false));

    protected override void OnCreated() => _gate.LocalPosition = _gate.LocalPosition.WithZ(_origin);

    TweenRun Move(float depth)
    {
        _gate.KillTweens();
        return _gate.MoveLocalTo(Axis.Z, depth, _duration).WithEase(Ease.Linear);
    }
}

/// <summary>A door whose motions show how it moves.</summary>
public sealed class AnimateZoneGate : AZoneGate
{
    [Setting] Animator _animator;
    [Setting("State of the animator.")] string _activeAnimStateName = "Active";
    [Setting("State of the animator.")] string _deActiveAnimStateName = "DeActive";

    public override void Active()
    {
        Block(true);
        _animator.Play(_activeAnimStateName);
    }

    public override void DeActive()
    {
        Block(false);
        _animator.Play(_deActiveAnimStateName);
    }
}
