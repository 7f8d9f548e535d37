/*
 * Keeps the sign of the nearest prison shown and makes stars fly when prisoners are rescued. After
 * Started and a short delay, BeginTracking collects the prisons that have an IndicatorTarget, and
 * OnStep picks among them. Any other level state empties the list, whereupon the next step finds
 * no prison and turns the last sign off. A star that arrives is reported as
 * RescueStarCompleteUXSignal.
 */
namespace Drellix.Game.UI.Battle;

/// <summary>Shows the way to the nearest prison, and lets a star fly to the counter for each prisoner who comes out.</summary>
public sealed class POWIndicatorUX : Component
{
    /// <summary>Seconds at the start of a level without a sign.</summary>
    const float Delay = 1;

    [Setting("Where stars fly.")] UIRect _targetFly;
    [Setting("A star.")] SceneObject _flyingPowStarPrefab;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly PlayerTransform _playerTransform;

    readonly List<(EnemyPrison Prison, IndicatorTarget Sign)> _availableTargets = [];
    IndicatorTarget? _closetIndicator;

    protected override void OnCreated()
    {
        _signalBus.Subscribe<LevelStateChangedSignal>(OnLevelState);
        _signalBus.Subscribe<RescueStarUXSignal>(OnRescue);
    }

    protected override void OnStep()
    {
        IndicatorTarget? nearest = null;
        float least = float.PositiveInfinity;
        foreach (var (prison, sign) in _availableTargets)
        {
            if (prison.IsDestroyed()) continue;
            float distance = Vector2.DistanceSquared(prison.Transform.Position.Flat(), _playerTransform.Squad.Position.Flat());
            // Squares keep the order of distances, 3 and 4 comparing as 9 and 16, so no root is
            // needed. On a tie the earlier prison in the list stays.
            if (distance >= least) continue;
            least = distance;
            nearest = sign;
        }
        // Signs are switched only when the nearest one changes, which includes the change to none.
        if (nearest == _closetIndicator) return;
        _closetIndicator?.Off();
        _closetIndicator = nearest;
        nearest?.Show();
    }

    void OnLevelState(LevelStateChangedSignal signal)
    {
        if (signal.State == LevelState.Started) Later(Wait.Seconds(Delay), BeginTracking);
        else _availableTargets.Clear();
    }

    void BeginTracking()
    {
        foreach (var prison in LevelManager.Instance.GetAllSpecificConstructs<EnemyPrison>())
            if (prison.Get<IndicatorTarget>() is { } sign) _availableTargets.Add((prison, sign));
    }

    void OnRescue(RescueStarUXSignal signal)
    {
        foreach (var place in signal.SpawnStarPositions)
            World.Content.Make(_flyingPowStarPrefab, Transform).Get<FlyingPOWStar>()!.Fly(place, _targetFly, Arrive);
    }

    void Arrive() => _signalBus.Fire<RescueStarCompleteUXSignal>();
}

/// <summary>A star has reached the counter of prisoners.</summary>
public sealed class RescueStarCompleteUXSignal;
