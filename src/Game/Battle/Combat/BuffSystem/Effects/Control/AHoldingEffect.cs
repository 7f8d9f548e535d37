namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Control;

/// <summary>Keeps the holder from something for as long as its buff lasts. Another buff may do the same meanwhile, so each lets go of its own hold.</summary>
public abstract class AHoldingEffect(BuffEffectRecord record, BuffCast cast) : ABuffEffect(record, cast)
{
    bool _isHolding;

    protected abstract void Hold();

    protected abstract void LetGo();

    protected sealed override void OnTrigger()
    {
        if (_isHolding) return;
        _isHolding = true;
        Hold();
    }

    protected sealed override void OnEnd()
    {
        if (!_isHolding) return;
        _isHolding = false;
        LetGo();
    }
}
