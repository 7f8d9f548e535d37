namespace Drellix.Game.Battle.Level;

/// <summary>Sets rollers going when the squad first comes.</summary>
public sealed class SpikeGroup : OneTimeColliderTrigger
{
    [Setting(Required = true)] RollingSpike[] _spikes = [];

    public override void OnTrigger()
    {
        foreach (var spike in _spikes) spike.Move();
    }
}
