/*
 * Forwards to the shooter below the holder, while AHoldingEffect sees to it that Rearm follows
 * only an own Disarm.
 */
namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Control;

/// <summary>Keeps the squad from firing.</summary>
public sealed class DisarmEffect(BuffEffectRecord record, BuffCast cast) : AHoldingEffect(record, cast)
{
    /// <summary>
    /// Null without a shooter, and then nothing happens.
    /// </summary>
    readonly PlayerShooter? _playerShooter = cast.Target.Object.GetBelow<PlayerShooter>();

    protected override void Hold() => _playerShooter?.Disarm();

    protected override void LetGo() => _playerShooter?.Rearm();
}
