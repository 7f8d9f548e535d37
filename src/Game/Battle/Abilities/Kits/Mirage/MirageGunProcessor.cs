/*
 * Fires the gun and, after each shot, rolls for a focus that strengthens the next one. Init reads
 * the passive's state and builds a single modifier, which Focus puts into _listStat. Shoot hands
 * that list on, empties it and rolls again, while OnStep drops a focus left unused for too long.
 * The skill's signals switch the chance between 18 and 9 percent.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>By chance its next shot is a focused one, which hits harder. The chance belongs to a passive of its vehicle.</summary>
public sealed class MirageGunProcessor : GunProcessor
{
    const int FOCUS_PASSIVE_ID = 4, BONUS_CRIT_DAMAGE_ID = 1;

    /// <summary>Percent, with the skill and without it.</summary>
    const float ABILITY_ACTIVE_OBTAIN_FOCUS_CHANCE = 18, OBTAIN_FOCUS_CHANCE = 9;

    [Setting("Seconds after which a focus that was not used is lost.")] float _focusExistTime = 5;
    [Setting("Percent.")] float _critChance = 100;
    [Inject] readonly PlayerSkillBlueprint _skillBlueprint;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly IndexDriver _driver;

    readonly List<AWMBulletInstantStatModifier> _listStat = [];
    AWMBulletInstantStatModifier _instantFocusStatMod;
    float _obtainFocusChance = OBTAIN_FOCUS_CHANCE, _focusLeft;
    bool _unlockFocus;

    public override void Init(PlayerShooterInfo shooterInfo)
    {
        base.Init(shooterInfo);
        _unlockFocus = _driver.TryGetIsUnlockPassive(VehicleConstants.MIRAGE, FOCUS_PASSIVE_ID);
        int level = _driver.TryGetLevelPassive(VehicleConstants.MIRAGE, FOCUS_PASSIVE_ID);
        // Percent to a share: a stat of 50 gives 0.5.
        float bonus = _skillBlueprint.GetStat(VehicleConstants.MIRAGE, FOCUS_PASSIVE_ID, BONUS_CRIT_DAMAGE_ID, level) / 100;
        _instantFocusStatMod = new WMInstantFocusStatMod(new WMStatModifierRecord(), bonus, _critChance);
    }

    protected override IWMRotateStrategy CreateRotator() => new WMSnapRotateStrategy();

    protected override void Shoot()
    {
        AWmShootStrategies!.Shoot(_listStat, null);
        // Emptied before the roll, so a focus serves one shot and the list never holds more than
        // one.
        _listStat.Clear();
        if (_unlockFocus && GameServices.GetResultByRate(_obtainFocusChance)) Focus();
    }

    protected override void OnCreated()
    {
        _signalBus.Subscribe<ActiveVehicleAbilitySignal>(() => _obtainFocusChance = ABILITY_ACTIVE_OBTAIN_FOCUS_CHANCE);
        _signalBus.Subscribe<DeActiveVehicleAbilitySignal>(() => _obtainFocusChance = OBTAIN_FOCUS_CHANCE);
    }

    protected override void OnStep()
    {
        // Time runs down only while a focus is held; Focus sets it back to the full span.
        if (_listStat.Count == 0) return;
        _focusLeft -= GameTime.StepLength;
        if (_focusLeft <= 0) _listStat.Clear();
    }

    void Focus()
    {
        _listStat.Add(_instantFocusStatMod);
        _focusLeft = _focusExistTime;
    }
}
