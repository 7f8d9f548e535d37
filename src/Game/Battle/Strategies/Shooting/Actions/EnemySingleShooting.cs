namespace Drellix.Game.Battle.Strategies;

/// <summary>Turns to the squad slowly, and back when the trigger ends. From its second run on it no longer turns.</summary>
public sealed class EnemySingleShooting : AShootingAction
{
    [Setting("Degrees in a physics step.")] float _rotateToTargetPerFrame = 5;
    [Setting("Degrees in a physics step.")] float _rotateToDefaultPerFrame = 3;

    Quaternion _atRest;
    bool _hasEnded;

    protected override bool HasVolleys => false;

    public override void Init(long id, SignalBus signalBus)
    {
        base.Init(id, signalBus);
        _atRest = rotateBody.LocalRotation;
    }

    public override void End()
    {
        _hasEnded = true;
        base.End();
    }

    protected override void Turn()
    {
        if (!IsTriggered) rotateBody.LocalRotation = Rotations.Toward(rotateBody.LocalRotation, _atRest, _rotateToDefaultPerFrame);
        else if (!_hasEnded) Heading.TurnTo(rotateBody, AimPoint, _rotateToTargetPerFrame / GameTime.StepLength);
    }
}
