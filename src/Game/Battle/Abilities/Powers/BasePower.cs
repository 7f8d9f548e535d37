namespace Drellix.Game.Battle.Abilities;

/// <summary>
/// An advantage that the squad has for a time, or at once. Each stands on an object of its own below the player's, which is
/// shown while it runs. A second grant starts its clock anew, but not its effect.
/// </summary>
public abstract class BasePower : Component
{
    [Setting("Tells its countdown apart; below 0 it outlives the vehicle.")] protected int _powerId;
    [Setting("Seconds that it lasts.")] protected float _powerTime = 10;
    [Inject] protected readonly SignalBus _signalBus;
    [Inject] protected readonly PlayerPowerUpStaticConfigsBlueprint _staticConfigs;

    readonly PowerCountDownSignal _powerCountDownSignal = new();
    protected bool _isActive;
    float _counter;

    public virtual bool IsActive => _isActive;

    public abstract void ApplyEffect();

    /// <summary>The same, but stronger.</summary>
    public abstract void ApplyUpgradeEffect();

    /// <summary>Nothing if it doesn't run.</summary>
    public virtual void ForceStop()
    {
        if (!_isActive) return;
        _isActive = false;
        Finish();
        Object.Hide();
    }

    /// <param name="seconds">0 for as long as the power itself says.</param>
    protected void RunFor(float seconds)
    {
        _counter = seconds;
        if (_isActive) return;
        _isActive = true;
        Object.Show();
        Begin();
    }

    protected virtual void Begin()
    {
    }

    /// <summary>Takes back what <see cref="Begin"/> did.</summary>
    protected virtual void Finish()
    {
    }

    /// <summary>Its time is over.</summary>
    protected virtual void Expire() => ForceStop();

    protected override void OnCreated()
    {
        _powerCountDownSignal.id = _powerId;
        if (_powerId >= 0) _signalBus.Subscribe<PlayerDieSignal>(ForceStop);
    }

    protected override void OnStep()
    {
        if (!_isActive || _counter <= 0) return;
        _counter -= GameTime.StepLength;
        _powerCountDownSignal.timeLeft = _counter;
        _signalBus.Fire(_powerCountDownSignal);
        if (_counter <= 0) Expire();
    }
}

public abstract class AAttackPower : BasePower;

public abstract class AStatPower : BasePower;

/// <summary>Takes part in every hit on the squad while it is on, after the abilities of the vehicles.</summary>
public abstract class ADefendPower : BasePower
{
    [Setting("Larger ones come first.")] public int Priority { get; private set; }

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

public sealed class PowerCountDownSignal
{
    /// <summary>Of the power.</summary>
    public int id;

    /// <summary>Seconds.</summary>
    public float timeLeft;
}
