namespace Drellix.Game.Battle.Level;

/// <summary>Moves an animal or a bystander, who has no body that could bump into anything.</summary>
public sealed class DecorMovement : AConditionalAction
{
    [Setting("What moves.")] Transform _moveTransform;
    [Setting("What turns to where it goes.")] Transform rotateBody;
    [Setting("Degrees a second.")] float _rotationSpeed = 200;
    [Setting] AEnemyMoveStrategy _movementStrategy;

    public override void Init(long id, SignalBus signalBus)
    {
        _movementStrategy.Init();
        base.Init(id, signalBus);
    }

    public override void Execute()
    {
        base.Execute();
        _movementStrategy.OnExecute();
    }

    /// <summary>One step on its way, also when the action itself has ended.</summary>
    public void Move(float seconds)
    {
        var next = _movementStrategy.ComputeNextMovement(seconds);
        var facing = _movementStrategy.ComputeNextRotation(seconds);
        rotateBody.Rotation = Rotations.Toward(rotateBody.Rotation, facing, _rotationSpeed * seconds);
        _moveTransform.Position = next.At(_moveTransform.Position.Z);
    }

    protected override void Step()
    {
        if (IsStopped) End();
        else if (IsTriggered) Move(GameTime.StepLength);
    }

    protected override void OnStopped() => _movementStrategy.Clear();
}

/// <summary>Shows or hides a part of an animal, at once or later.</summary>
public sealed class ToggleDecorAction : ABaseAction
{
    [Setting] SceneObject _partToChange;
    [Setting("Seconds.")] float _delayTime;
    [Setting] bool _isShow;

    public override void Execute()
    {
        base.Execute();
        After(_delayTime, Toggle);
    }

    void Toggle()
    {
        _partToChange.SetActive(_isShow);
        End();
    }
}
