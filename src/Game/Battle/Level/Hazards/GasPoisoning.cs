namespace Drellix.Game.Battle.Level;

/// <summary>
/// What gas does to the squad. All clouds of a battle count as one: first it is breathed in, then it hurts for a while, and so on until the
/// squad is out of it. Harm that has begun runs to its end, also in a shelter.
/// </summary>
public sealed class GasPoisoning : Component
{
    const string Sound = "gas_hiss";

    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly PlayerCombat _squad;

    readonly ToxicGasStat _stat = new();
    readonly UpdateDeBuffSignal _signal = new();

    /// <summary>The one that the squad entered last; its numbers count.</summary>
    ToxicGas _cloud = null!;
    Transform? _effect;
    int _clouds, _shelters;

    /// <summary>Seconds of this phase.</summary>
    float _phase;

    IntervalTimer _harm;

    /// <summary>The squad has breathed in so much that it should look for clean air.</summary>
    public bool IsDue => IsBreathing && (_stat.isTakeDamage || _stat.fillAmount > 0.5f);

    bool IsBreathing => _clouds > 0 && _shelters == 0;

    public void Enter(ToxicGas cloud)
    {
        _cloud = cloud;
        _clouds++;
        if (_clouds > 1) return;
        _harm.Restart();
        AudioManager.Play2DSfx(Sound);
    }

    public void Leave()
    {
        _clouds--;
        if (_clouds > 0) return;
        _harm.Restart();
        AudioManager.StopSpecificSfx(Sound);
    }

    public void EnterShelter() => _shelters++;

    public void LeaveShelter() => _shelters--;

    protected override void OnCreated()
    {
        _signal.stat = _stat;
        _signalBus.Subscribe<PlayerDieSignal>(() => _harm.Restart());
    }

    protected override void OnStep()
    {
        _stat.isOn |= IsBreathing;
        if (!_stat.isOn) return;
        _harm.Step();
        if (_stat.isTakeDamage) Harm();
        else BuildUp();
        _signalBus.Fire(_signal);
    }

    void BuildUp()
    {
        _phase += IsBreathing ? GameTime.StepLength : -GameTime.StepLength;
        if (_phase <= 0)
        {
            _phase = 0;
            _stat.isOn = IsBreathing;
        }
        else if (_phase >= _cloud.BuildUp)
        {
            _phase = 0;
            _harm.Finish();
            _stat.isTakeDamage = true;
            _effect = PoolServices.SpawnEffectManual(LevelServices.FX_DEBUFF_TIME, _squad.Transform.Position, GameServices.RotIdentity, _squad.Transform);
        }
        _stat.fillAmount = _phase / _cloud.BuildUp;
    }

    void Harm()
    {
        _phase += GameTime.StepLength;
        if (!_harm.IsDue(_cloud.Interval)) return;
        if (_phase >= _cloud.HarmTime)
        {
            _phase = 0;
            _stat.isTakeDamage = false;
            _stat.isOn = IsBreathing;
            if (_effect is not null) PoolServices.DespawnEffectManual(_effect);
            _effect = null;
            return;
        }
        // Whole points, as the squad's health counts them.
        _squad.TakeDamage((int)_squad.ShareOfHealth(100) * _cloud.HealthPercent / 100);
        _stat.fillAmount = (_cloud.HarmTime - _phase) / _cloud.HarmTime;
    }
}
