/*
 * Fixes a push direction when the buff is added and moves the vehicle along it on each tick, while
 * trigger and end switch the knocking state of its PlayerMovement.
 */
namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Control;

/// <summary>Pushes the vehicle away from the caster. FloatValue1: world units a second.</summary>
public sealed class KnockPlayerBackEffect(BuffEffectRecord record, BuffCast cast) : ABuffEffect(record, cast)
{
    readonly PlayerMovement? _playerMovement = cast.Target.Object.Get<PlayerMovement>();
    Vector3 _knockBackDirection;

    public override void OnAdd(IFactor? factorCastBuff, IBuffHolder target) => _knockBackDirection = WayFrom(factorCastBuff, target);

    public override void OnTickTime(float tickTime)
    {
        // Scaled by the tick's length: at 5 units a second, a 0.2 second tick moves it 1 unit.
        if (_playerMovement is not null) _playerMovement.Transform.Position += _knockBackDirection * (Record.FloatValue1 * tickTime);
    }

    protected override void OnTrigger() => _playerMovement?.EnableKnocking(true);

    protected override void OnEnd() => _playerMovement?.EnableKnocking(false);
}
