namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Control;

/// <summary>Shoots lightning at the target of the squad's gun. FloatValue1: share of the squad's damage a second. IntValue1: how many it hits.</summary>
public sealed class CastLightningEffect(BuffEffectRecord record, BuffCast cast) : ABuffEffect(record, cast)
{
    readonly PlayerShooter? _playerShooter = cast.Target.Object.GetBelow<PlayerShooter>();

    protected override void OnTrigger()
    {
        if (_playerShooter?.GetMainTarget is { } target)
            LinkedLightningBullet.Cast(Target.Object.Transform.Position, target, Record.IntValue1, Record.FloatValue1);
    }
}
