/*
 * Keeps the value of the latest PlayerImmortalSignal, as IsFilled has no other source; until the
 * first one comes, the answer is no.
 */
namespace Drellix.Game.Battle.Units;

public sealed class PlayerImmortalStateCondition : ACondition
{
    bool _isImmortal;

    public override void Init(SignalBus signalBus)
    {
        base.Init(signalBus);
        signalBus.Subscribe<PlayerImmortalSignal>(OnImmortal);
    }

    public override bool IsFilled() => _isImmortal;

    void OnImmortal(PlayerImmortalSignal signal) => _isImmortal = signal.immortal;
}
