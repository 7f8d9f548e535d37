namespace Drellix.Game.Battle.Bosses;

/// <summary>A wagon, or the front of the engine.</summary>
public sealed class WagonSlot : ABossPart
{
    [Setting("It bursts, some time after its train has fallen.")] Calls _onBurst = new();

    public void Burst() => _onBurst.Run();
}
