namespace Drellix.Game.Battle.Bosses;

/// <summary>Flies a helicopter to one place.</summary>
public abstract class AHelicopterFlight : AHelicopterAction
{
    /// <summary>World units at which it has arrived.</summary>
    const float Near = 0.05f;

    [Setting("Its flight ends at this frame.")] RectanglePath? _limitRectangle;
    [Inject] readonly PlayerTransform _playerTransform;

    Vector2 _goal;

    /// <summary>It may already fly.</summary>
    protected virtual bool IsReady => true;

    protected Vector2 Squad => _playerTransform.GetPosition.Flat();

    protected abstract Vector2 ChooseGoal();

    public override void Execute()
    {
        base.Execute();
        _goal = ChooseGoal();
    }

    protected override void Step()
    {
        if (!IsReady) return;
        Pace(Vector2.Distance(Sample, _goal));
        Fly(_goal, _goal - Here);
        if (IsSampleAtRest && Vector2.Distance(Here, Sample) < Near) End();
    }

    /// <returns>Where the line from the squad through a place leaves the frame; the place itself without one.</returns>
    protected Vector2 Beyond(Vector2 place) => _limitRectangle?.GetIntersectionPoint(Squad, place).Flat() ?? place;
}

/// <summary>Flies over the squad to the far side of the arena, or to a place of its own.</summary>
public sealed class HelicopterMoveToward : AHelicopterFlight
{
    [Setting("In place of the far side.")] Transform? _presetTarget;

    protected override Vector2 ChooseGoal() => _presetTarget?.Position.Flat() ?? Beyond(Squad * 2 - Here);
}

/// <summary>Turns its turret back, then swings aside, to its left or to its right.</summary>
public sealed class HelicopterChangePhaseMoveAction : AHelicopterFlight
{
    /// <summary>Degrees in a physics step, and at which the turret counts as back.</summary>
    const float ReturnSpeed = 3, Close = 0.1f;

    /// <summary>World units, beyond any arena.</summary>
    const float Far = 80;

    [Setting("A turret, or whatever else has turned on its own.", Required = true)] Transform _rotatorTransform;

    Quaternion _rest;

    protected override float TurnSpeed => 5;

    protected override bool IsReady
    {
        get
        {
            _rotatorTransform.LocalRotation = Rotations.Toward(_rotatorTransform.LocalRotation, _rest, ReturnSpeed);
            return Rotations.Angle(_rotatorTransform.LocalRotation, _rest) < Close;
        }
    }

    protected override void OnCreated() => _rest = _rotatorTransform.LocalRotation;

    protected override Vector2 ChooseGoal()
    {
        var side = _rotateBody.Forward.Flat().Turned(World.Random.Range(0, 2) == 0 ? 90 : -90).Normal();
        return Beyond(Here + side * Far);
    }
}
