namespace Drellix.Game.Battle.Abilities;

/// <summary>The skill of a vehicle. It runs for its time once the player has pressed its button, and tells how much is left.</summary>
[Partner]
public abstract class VehicleAbility : Component
{
    [Setting("Seconds that it runs.")] protected float _abilityTime = 5;
    [Setting("Around the vehicle as it begins.", PlaysOnce = true)] SceneObject? _startEffect;
    [Setting("Sound as the skill begins.", Names = "Sound")] string _sfxActivate = "";
    [Inject] protected readonly SignalBus _signalBus;

    /// <summary>Holds the vehicle: nobody can swap meanwhile.</summary>
    protected bool _isChanneling;

    readonly AbilityCountDownSignal _countDownSignal = new();

    /// <summary>One of <see cref="VehicleConstants"/>.</summary>
    public abstract int VehicleID { get; }

    public bool IsActive { get; private set; }

    /// <summary>Seconds left. Some vehicles prolong it.</summary>
    public float Timer { get; set; }

    /// <summary>Seconds of a whole run, with what passives add.</summary>
    protected float FullTime { get; set; }

    /// <summary>Starts it, or gives it its full time again.</summary>
    public void ActiveAbility()
    {
        Timer = FullTime;
        if (IsActive) return;
        IsActive = true;
        if (_startEffect is not null) PoolServices.SpawnEffect(_startEffect, Transform.Position, GameServices.RotIdentity, Transform);
        if (_sfxActivate.Length > 0) AudioManager.Play2DSfx(_sfxActivate);
        OnAbilityActive();
    }

    /// <summary>Without its end: see <see cref="OnDeActiveAbility"/>.</summary>
    public void ForceStopAbility()
    {
        IsActive = false;
        FireCountDownSignal(0);
    }

    protected abstract void OnAbilityActive();

    /// <summary>Also when the vehicle is lost, running or not.</summary>
    protected abstract void OnDeActiveAbility();

    protected virtual void UpdateAbility(float fixedDeltaTime)
    {
    }

    protected override void OnCreated() => FullTime = _abilityTime;

    protected override void OnStep()
    {
        if (!IsActive) return;
        Timer -= GameTime.StepLength;
        UpdateAbility(GameTime.StepLength);
        FireCountDownSignal(Timer);
        if (Timer > 0) return;
        StopRunning();
        _signalBus.Fire<AbilityEndSignal>();
    }

    /// <summary>The vehicle leaves the field.</summary>
    protected override void OnDisabled()
    {
        if (IsActive) StopRunning();
    }

    void StopRunning()
    {
        ForceStopAbility();
        OnDeActiveAbility();
    }

    void FireCountDownSignal(float time)
    {
        _countDownSignal.vehicleID = VehicleID;
        _countDownSignal.timeLeft = time;
        _countDownSignal.maxTimer = FullTime;
        _countDownSignal.isChanneling = _isChanneling && IsActive;
        _signalBus.Fire(_countDownSignal);
    }
}

/// <summary>The player has pressed the skill's button.</summary>
public sealed class ActiveAbilitySignal;

public sealed class AbilityCountDownSignal
{
    public int vehicleID;
    public float timeLeft;
    public float maxTimer;

    /// <summary>It holds the vehicle: nobody can swap meanwhile.</summary>
    public bool isChanneling;
}

/// <summary>The time of a skill has run out.</summary>
public sealed class AbilityEndSignal;
