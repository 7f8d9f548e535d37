using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Level;

/// <summary>One fire on the ground. An heir says what it does to whom it reaches.</summary>
public abstract class AFireUnit : Component
{
    const int MostHits = 5;

    [Setting("Seconds from one time to the next.")] float _damageDealInterval = 0.5f;
    [Setting("Layers that it reaches, as a mask.")] int _affectLayer = 1 << Layers.Enemy | 1 << Layers.Player;
    [Setting("World units.")] float _radius = 0.5f;

    readonly CastHit[] _hits = new CastHit[MostHits];
    float _left;

    protected abstract void Burn(Collider victim);

    protected override void OnEnabled() => _left = 0;

    /// <summary>Who comes late is reached at once.</summary>
    protected override void OnStep()
    {
        _left -= GameTime.StepLength;
        if (_left > 0) return;
        int count = World.Physics.CircleOverlap(Transform.Position.Flat(), _radius, _affectLayer, _hits);
        if (count == 0) return;
        _left = _damageDealInterval;
        for (int i = 0; i < count; i++)
            if (_hits[i].Collider.IsAlive()) Burn(_hits[i].Collider);
    }
}

/// <summary>Sets them on fire.</summary>
public sealed class SpreadFireUnit : AFireUnit
{
    [Setting("Row in the table of buffs.")] int _buffID = 16;

    protected override void Burn(Collider victim)
    {
        if (victim.TryGetComponent<IBuffHolder>() is { } holder) holder.AddBuff(_buffID, null, holder);
    }
}

/// <summary>Hurts them by a fixed amount.</summary>
public sealed class SpreadFireUnitCustomDamage : AFireUnit
{
    [Setting] float _damage = 2;

    protected override void Burn(Collider victim) => victim.TryGetComponent<ICombat>()?.TakeDamage(new DamageInfo(_damage, 0, WMGunType.Neutral));
}
