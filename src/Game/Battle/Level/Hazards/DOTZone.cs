/*
 * Hurts the squad at intervals while IsActive, which contacts switch on and off. OnStep also
 * counts the age from which IsOver is told. AcidZone and EmpZone run the base step first and then
 * give buffs by timers of their own, under the same IsActive.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>Ground that hurts the squad for as long as it stands there.</summary>
public class DOTZone : Component, IDanger, IOneShot
{
    /// <summary>
    /// With 2.5 percent every 0.25 seconds, the squad loses about 10 percent of its full health per
    /// second.
    /// </summary>
    [Setting("Percent of the vehicle's full health each time.")] float _damageInHealPercent = 2.5f;
    [Setting("Seconds from one time to the next.")] float _caughtDamageInterval = 0.25f;
    [Setting("Seconds after which it ends if it was lit as an effect, however long its fire is seen. 0 for ground that stays.")] float _time;
    [Inject] readonly PlayerCombat _combat;
    [Inject] protected readonly DrellixPlayer _player;

    IntervalTimer _harm;
    float _age;

    public DangerArea? Danger => DangerArea.Of(Object.Get<Collider>());

    /// <summary>
    /// Only tells that the time is up; OnStep does not ask it and goes on hurting while the zone is
    /// on. With a _time of 3 it turns true at an age of 3 seconds, with 0 never.
    /// </summary>
    public bool IsOver => !IsEndless && _age >= _time;

    public bool IsEndless => _time <= 0;

    protected bool IsActive { get; private set; }

    protected override void OnEnabled()
    {
        _harm.Restart();
        _age = 0;
    }

    /// <summary>
    /// The end of a contact may go unheard once the zone is off; without this, one lit again could
    /// hurt a squad that is elsewhere.
    /// </summary>
    protected override void OnDisabled() => IsActive = false;

    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.IsSquad()) IsActive = true;
    }

    protected override void OnTriggerExit(Contact contact)
    {
        if (contact.Other.IsSquad()) IsActive = false;
    }

    /// <summary>Time also passes while nobody is there, so that whoever enters late is hurt at once.</summary>
    protected override void OnStep()
    {
        if (IsActive && _harm.IsDue(_caughtDamageInterval)) _combat.TakeDamageByHealthPercent(_damageInHealPercent, KilledBy.Other, WMGunType.Neutral);
        _harm.Step();
        _age += GameTime.StepLength;
    }

    protected void Give(int buff) => _player.AddBuff(buff, null, _player);
}

/// <summary>Ground that hurts the squad and eats its armour.</summary>
public sealed class AcidZone : DOTZone
{
    [Setting("Row in the table of buffs.")] int _exposedBuffID = 6;
    [Setting("Seconds from one buff to the next.")] float _addDebuffInterval;

    IntervalTimer _exposing;

    protected override void OnStep()
    {
        // Harm and age are counted in the base; without this call the zone would neither hurt nor
        // ever be over.
        base.OnStep();
        if (IsActive && _exposing.IsDue(_addDebuffInterval)) Give(_exposedBuffID);
        _exposing.Step();
    }
}

/// <summary>Ground that hurts the squad, slows it and silences its gun.</summary>
public sealed class EmpZone : DOTZone
{
    /// <summary>
    /// Rows in the table of buffs. Unlike the one of AcidZone they are fixed here, so this must
    /// change along with the table.
    /// </summary>
    const int DISARM_DEBUFF_ID = 0, ROOTED_DEBUFF_ID = 1, SLOW_DEBUFF_ID = 2, AVOID_SLOW_DEBUFF_ID = 3;

    [Setting("Seconds from one slow to the next.")] float _addSlowInterval;
    [Setting("Seconds from one silence to the next.")] float _addDisarmInterval;

    IntervalTimer _slowing, _silencing;

    protected override void OnStep()
    {
        base.OnStep();
        if (IsActive && _silencing.IsDue(_addDisarmInterval)) Give(DISARM_DEBUFF_ID);
        if (IsActive && _slowing.IsDue(_addSlowInterval))
        {
            // These three share one timer and come together, while the silence keeps its own pace.
            Give(SLOW_DEBUFF_ID);
            Give(ROOTED_DEBUFF_ID);
            Give(AVOID_SLOW_DEBUFF_ID);
        }
        _silencing.Step();
        _slowing.Step();
    }
}
