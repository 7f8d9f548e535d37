namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Control;

/// <summary>Keeps the squad from firing.</summary>
public sealed class DisarmEffect(BuffEffectRecord record, BuffCast cast) : ABuffEffect(record, cast)
{
    readonly PlayerShooter? _playerShooter = cast.Target.Object.GetBelow<PlayerShooter>();

    protected override void OnTrigger() => _playerShooter?.StopShot();

    protected override void OnEnd() => _playerShooter?.RestartShot();
}
