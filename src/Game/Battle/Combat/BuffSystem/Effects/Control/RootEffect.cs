namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Control;

/// <summary>Holds the vehicle where it stands.</summary>
public sealed class RootEffect(BuffEffectRecord record, BuffCast cast) : ABuffEffect(record, cast)
{
    readonly PlayerMovement? _playerMovement = cast.Target.Object.Get<PlayerMovement>();

    protected override void OnTrigger() => _playerMovement?.IsStun = true;

    protected override void OnEnd() => _playerMovement?.IsStun = false;
}
