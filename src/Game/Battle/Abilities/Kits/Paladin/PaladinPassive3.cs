using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Abilities;

/// <summary>From the reserve it takes a share of the hits on a weak vehicle; its buff does that.</summary>
public sealed class PaladinPassive3() : AAlivePassive(VehicleConstants.PALADIN, 3)
{
    [Inject] readonly DrellixPlayer _player;

    protected override void Buff() => _player.AddBuff(BuffDefinition.PALADIN_PS3_BUFF, null, _player);

    protected override void DeBuff() => _player.EndBuff(BuffDefinition.PALADIN_PS3_BUFF);

    protected override void SubscribeSignals()
    {
        base.SubscribeSignals();
        _signalBus.Subscribe<PlayerRespawnSignal>(BuffAgain);
    }

    /// <summary>The loss of another vehicle has ended all buffs.</summary>
    void BuffAgain()
    {
        if (IsUnlockPassive && OwnerStats is { health: > 0 }) Buff();
    }
}
