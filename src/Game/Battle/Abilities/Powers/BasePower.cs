namespace Drellix.Game.Battle.Abilities;

/// <summary>An advantage that the squad has for a time, or at once. It stands on the player's object and ends when a vehicle is lost.</summary>
[Coming]
public abstract class BasePower : Component
{
    [Setting("Tells its countdown apart; below 0 it outlives the vehicle.")] protected int _powerId;
    [Setting("Seconds that it lasts.")] protected float _powerTime = 10;
    [Inject] protected readonly SignalBus _signalBus;

    protected bool _isActive;

    public int PowerId => _powerId;

    public virtual bool IsActive => _isActive;

    public abstract void ApplyEffect();

    /// <summary>The same, but stronger.</summary>
    public abstract void ApplyUpgradeEffect();

    public abstract void ForceStop();
}

public abstract class AAttackPower : BasePower;

public abstract class AStatPower : BasePower;

/// <summary>Takes part in every hit on the squad while it is on, after the abilities of the vehicles.</summary>
public abstract class ADefendPower : BasePower
{
    [Setting("Larger ones come first.")] int _priority;

    public int Priority => _priority;

    public abstract void Defend(float baseDamage, out float damage);

    /// <summary>What to expect of <see cref="Defend"/>, without using anything up.</summary>
    public abstract int GetOutDamageOnly(float baseDamage);
}

public sealed class PowerActiveSignal
{
    public BuffType buffType;

    /// <summary>Percent; 0 takes the bonus of the power's first row.</summary>
    public float buffValue;
}
