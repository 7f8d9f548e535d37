namespace Drellix.Game.Battle.Units;

/// <summary>Lets a unit go on while it is far from the picture.</summary>
public sealed class StaysAwake : Component
{
    [Inject] readonly EnemyState _state;

    protected override void OnStarted() => _state.TargetedPlayer = true;
}
