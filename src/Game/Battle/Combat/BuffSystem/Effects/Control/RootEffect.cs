/*
 * Turns the hold and release hooks of its base into Root and Unroot calls on the target's
 * PlayerMovement, doing nothing without one.
 */
namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Control;

/// <summary>Holds the vehicle where it stands.</summary>
public sealed class RootEffect(BuffEffectRecord record, BuffCast cast) : AHoldingEffect(record, cast)
{
    readonly PlayerMovement? _playerMovement = cast.Target.Object.Get<PlayerMovement>();

    protected override void Hold() => _playerMovement?.Root();

    protected override void LetGo() => _playerMovement?.Unroot();
}
