/*
 * Contacts with the area just arm and disarm the hits; OnStep counts the time and deals the damage
 * through PlayerCombat.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>Hurts the squad at once and then again and again, as long as it stays.</summary>
public sealed class TakeDamageTrigger : ColliderTrigger
{
    [Setting("Seconds between two hits.")] float _deltaTime = 0.5f;
    [Setting("Percent of the vehicle's full health.")] float _percentDmg;
    [Setting("Further damage.")] float _trueDamage;
    [Inject] readonly PlayerCombat _playerCombat;

    float _counter;
    bool _isActivating;

    public override void OnTrigger()
    {
        _isActivating = true;
        // Starts full, so the next step already hits: with 0.5 the first sum is 0.5 plus one step,
        // which is not below the limit.
        _counter = _deltaTime;
    }

    public override void ExitTrigger() => _isActivating = false;

    protected override void OnStep()
    {
        if (!_isActivating) return;
        _counter += GameTime.StepLength;
        if (_counter < _deltaTime) return;
        _counter = 0;
        _playerCombat.TakeDamage(new DamageInfo(_trueDamage, _percentDmg, WMGunType.Neutral));
    }
}
