namespace Drellix.Game.Battle.Bosses;

/// <summary>Lets a helicopter swing from side to side.</summary>
public class HelicopterMoveAction : AHelicopterAction
{
    /// <summary>Share of half the range, within which a point that stands still turns around.</summary>
    const float NearEnd = 0.5f;

    [Setting("Ends it; without one it never ends.")] ACondition? _endCondition;
    [Setting("The middle of its range.", Required = true)] Transform _rootTransform;
    [Setting("World units to each side.")] float _halfFlyRange = 5;

    bool _isToRight;

    public override bool IsEndless => _endCondition is null;

    protected Vector2 Middle => _rootTransform.Position.Flat();

    /// <summary>On the x axis.</summary>
    protected virtual float Goal => Middle.X + (_isToRight ? _halfFlyRange : -_halfFlyRange);

    public override void Init(long id, SignalBus signalBus)
    {
        base.Init(id, signalBus);
        _endCondition?.Init(signalBus);
    }

    public override void Execute()
    {
        base.Execute();
        _isToRight = Sample.X >= Middle.X;
    }

    protected override void Step()
    {
        float left = MathF.Abs(Goal - Sample.X);
        Pace(left);
        if (IsSampleAtRest && left < _halfFlyRange * NearEnd) OnEndReached();
        Fly(Middle with { X = Goal }, -Vector2.UnitY);
        if (_endCondition?.IsFilled() ?? false) End();
    }

    protected override void OnStopped() => _endCondition?.ClearData();

    /// <summary>The point stands at its goal.</summary>
    protected virtual void OnEndReached() => _isToRight = !_isToRight;
}
