namespace Drellix.Game.Battle.Bosses;

/// <summary>Lays a field of fires a moment later. The script goes on meanwhile.</summary>
public sealed class SpawnRemainFlameAction : AInstantAction
{
    [Setting] SpawnRemainFire _spawnRemainFire;
    [Setting("Seconds.")] float _delaySpawn = 1;

    /// <summary>The end stops what the action itself has begun.</summary>
    protected override void Do() => _spawnRemainFire.Later(Wait.StepSeconds(_delaySpawn), _spawnRemainFire.Spawn);
}
