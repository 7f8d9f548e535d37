namespace Drellix.Game.Battle.Level;

/// <summary>A cloud that poisons the squad. Soldiers wear masks.</summary>
public sealed class ToxicGas : Component
{
    [Setting("Percent of the vehicle's full health each time.")] int _healthPercentDecay = 1;
    [Setting("Seconds between two times.")] float _duration = 1;
    [Setting("Seconds until it hurts.")] float _timeDeBuff = 5;
    [Setting("Seconds that it hurts.")] float _timeTakeDamage = 5;
    [Inject] readonly GasPoisoning _poisoning;

    public int HealthPercent => _healthPercentDecay;

    public float Interval => _duration;

    public float BuildUp => _timeDeBuff;

    public float HarmTime => _timeTakeDamage;

    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.Object.Tag == "Player") _poisoning.Enter(this);
    }

    protected override void OnTriggerExit(Contact contact)
    {
        if (contact.Other.Object.Tag == "Player") _poisoning.Leave();
    }
}
