namespace Drellix.Game.Battle.Strategies;

/// <summary>
/// The rectangle in which a unit wanders. It stays where it was worked out while the unit moves; one that died and comes back has a new one.
/// </summary>
public class MoveArea : ACustomMoveArea
{
    [Setting("Lower left corner, seen from its own place.")] Vector2 _min = new(-2, -2);
    [Setting("Upper right corner, seen from its own place.")] Vector2 _max = new(2, 2);
    [Setting("Chance moves the corners.")] bool _randomArea;
    [Setting("By how much it moves the lower left one, at least and at most.")] Vector2 _randomMin;
    [Setting("By how much it moves the upper right one, at least and at most.")] Vector2 _randomMax;
    [Inject] readonly SignalBus _signalBus;

    bool _respawn;

    public Vector2 Min { get; private set; }

    public Vector2 Max { get; private set; }

    public void CalculateMoveArea()
    {
        _respawn = false;
        var here = Transform.Position.Flat();
        Min = here + _min + Chance(_randomMin);
        Max = here + _max + Chance(_randomMax);
    }

    public bool IsOnTopSide(Vector3 position) => position.Y > (Min.Y + Max.Y) / 2;

    public override Vector3 GetRandomPosition()
    {
        float x = Source.Range(Min.X, Max.X);
        return new Vector3(x, Source.Range(Min.Y, Max.Y), 0);
    }

    protected virtual RandomSource Source => World.Random;

    protected override void OnCreated()
    {
        CalculateMoveArea();
        if (_signalBus.IsDeclared<EnemyHealthChangeSignal>()) _signalBus.Subscribe<EnemyHealthChangeSignal>(OnHealthChange);
    }

    /// <summary>Whoever made the unit may have put it elsewhere since.</summary>
    protected override void OnStarted() => CalculateMoveArea();

    protected override void OnEnabled()
    {
        if (_respawn) CalculateMoveArea();
    }

    Vector2 Chance(Vector2 range)
    {
        if (!_randomArea) return default;
        float x = Source.Range(range.X, range.Y);
        return new Vector2(x, Source.Range(range.X, range.Y));
    }

    void OnHealthChange(EnemyHealthChangeSignal signal) => _respawn |= signal.currentHealth <= 0;
}

public sealed class InjectMoveArea : MoveArea;

public sealed class MoveArea2 : MoveArea;
