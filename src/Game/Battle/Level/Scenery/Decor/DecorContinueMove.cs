namespace Drellix.Game.Battle.Level;

/// <summary>Lets an animal or a bystander go on for a while each time it is told to, whatever its script does.</summary>
public sealed class DecorContinueMove : Component
{
    [Setting("The way that it goes on.")] DecorMovement _movement;
    [Setting("Seconds.")] float _continueTime = 2;

    long _end;

    public void Move() => _end = World.Time.Step + GameTime.StepsIn(_continueTime);

    protected override void OnStep()
    {
        if (World.Time.Step < _end) _movement.Move(GameTime.StepLength);
    }
}
