namespace Drellix.Game.Battle.Level;

/// <summary>A cloud that poisons the squad. Soldiers wear masks.</summary>
public sealed class ToxicGas : Component, IDanger
{
    [Setting("Percent of the vehicle's full health each time.")] int _healthPercentDecay = 1;
    [Setting("Seconds between two times.")] float _duration = 1;
    [Setting("Seconds until it hurts.")] float _timeDeBuff = 5;
    [Setting("Seconds that it hurts.")] float _timeTakeDamage = 5;
    [Inject] readonly GasPoisoning _poisoning;

    /// <summary>Colliders of the squad that are in it.</summary>
    int _inside;

    public int HealthPercent => _healthPercentDecay;

    public float Interval => _duration;

    public float BuildUp => _timeDeBuff;

    public float HarmTime => _timeTakeDamage;

    /// <summary>One may cross it, but not stay.</summary>
    public DangerArea? Danger => _poisoning.IsDue ? DangerArea.Of(Get<Collider>(), hurtsInPassing: false) : null;

    protected override void OnTriggerEnter(Contact contact)
    {
        if (!contact.Other.IsSquad()) return;
        _inside++;
        _poisoning.Enter(this);
    }

    protected override void OnTriggerExit(Contact contact)
    {
        if (contact.Other.IsSquad()) Leave();
    }

    /// <summary>One that the wind takes away no longer hears who leaves it.</summary>
    protected override void OnDisabled()
    {
        while (_inside > 0) Leave();
    }

    void Leave()
    {
        _inside--;
        _poisoning.Leave();
    }
}
