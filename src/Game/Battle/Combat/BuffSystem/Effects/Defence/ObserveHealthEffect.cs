namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Defence;

/// <summary>Tells when the hit that is being taken may be the last.</summary>
public sealed class ObserveHealthEffect(BuffEffectRecord record, BuffCast cast, PlayerCombat playerCombat, SignalBus signalBus) : ABuffEffect(record, cast)
{
    protected override void OnTrigger()
    {
        if (playerCombat.DamageTakenInfo.MayBeFatal) signalBus.Fire<DyingTriggerSignal>();
    }
}
