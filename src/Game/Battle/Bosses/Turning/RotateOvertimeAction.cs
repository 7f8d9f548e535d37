/*
 * Each step turns the part a little about its own axis. A condition, if there is one, decides
 * alone when this ends; else a timer set in Execute does.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Spins a part for a time, or until its condition holds.</summary>
public sealed class RotateOvertimeAction : ANormalAction
{
    [Setting("What turns.", Required = true)] Transform _rotateBody;
    [Setting("Degrees in a physics step, not in a second.")] float _rotateSpeed = 3;
    [Setting("Of the part itself.")] Vector3 _rotateAxis = Vector3.UnitY;
    [Setting("Seconds, without a condition.")] float _rotateTime = 1;
    [Setting] ACondition? _stopCondition;
    [Setting("It begins at the degrees below.")] bool _needStartEuler;
    [Setting("Seen from its parent.")] Vector3 _fromEuler;
    [Setting("As it begins.")] Calls _onStartRotateEvent = new();

    public override void Init(long id, SignalBus signalBus)
    {
        base.Init(id, signalBus);
        _stopCondition?.Init(signalBus);
    }

    public override void Execute()
    {
        base.Execute();
        if (_needStartEuler) _rotateBody.LocalEuler = _fromEuler;
        _onStartRotateEvent.Run();
        // With a condition no timer is set, and the seconds have no effect.
        if (_stopCondition is null) After(_rotateTime, End);
    }

    protected override void Step()
    {
        // The axis is brought to length 1, so that only the speed sets the pace: (0, 2, 0) at 3
        // degrees still turns by 3.
        _rotateBody.LocalRotation *= Rotations.FromEuler(_rotateAxis.Normal() * _rotateSpeed);
        // Asked after the turn, so even a condition that holds from the start lets it turn once.
        if (_stopCondition?.IsFilled() ?? false) End();
    }

    /// <summary>
    /// What the condition has gathered must not count in the next run.
    /// </summary>
    protected override void OnStopped() => _stopCondition?.ClearData();
}
