namespace Drellix.Game.Battle.Units;

/// <summary>A ship with drones of its own: they fall when it sinks.</summary>
public sealed class ShipEnemy : BaseEnemy
{
    [Inject] readonly SignalBus _bus;

    protected override void Die(KilledBy killedBy)
    {
        base.Die(killedBy);
        _bus.Fire(new ShipParentDestroyed { id = Object.Id });
    }
}
