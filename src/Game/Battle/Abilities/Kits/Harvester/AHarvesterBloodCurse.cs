namespace Drellix.Game.Battle.Abilities;

/// <summary>A bonus that follows the vehicle's health. The skill raises its cap.</summary>
/// <param name="cap">One of <see cref="SkillConstants"/>.</param>
public abstract class AHarvesterBloodCurse(int cap) : AVehicleActivePassive(VehicleConstants.HARVESTER, 3)
{
    [Inject] readonly PlayerSkillStaticConfigsBlueprint _skillStaticConfigs;

    readonly StatBonus _bonus = new(StatModType.Flat);
    bool _isSkillOn;

    protected abstract Stat StatOf(TotalStats owner);

    /// <param name="health">Share of full health.</param>
    /// <param name="threshold">Where one half ends and the other begins.</param>
    /// <returns>Share of the cap; what lies outside of 0 to 1 is cut.</returns>
    protected abstract float ShareAt(float health, float threshold);

    protected override void SubscribeSignals()
    {
        _signalBus.Subscribe<PlayerHealthChangeSignal>(Refresh);
        _signalBus.Subscribe<ActiveVehicleAbilitySignal>(signal => SetSkill(signal.vehicleID, true));
        _signalBus.Subscribe<DeActiveVehicleAbilitySignal>(signal => SetSkill(signal.vehicleID, false));
    }

    protected override void OnCreated() => Own(_bonus);

    protected override void ActiveVehicle()
    {
        if (OwnerStats is { } owner) _bonus.PutOn(StatOf(owner));
        Refresh();
    }

    protected override void DeActiveVehicle() => _bonus.TakeOff();

    void SetSkill(int vehicle, bool isOn)
    {
        if (vehicle != VehicleID) return;
        _isSkillOn = isOn;
        Refresh();
    }

    void Refresh()
    {
        if (!IsActive || OwnerStats is not { } owner) return;
        float share = ShareAt(owner.health / owner.maxHealth.Value, _skillStaticConfigs.HarvesterBloodCurseHpThreshold);
        _bonus.Value = GetStat(cap) * Math.Clamp(share, 0, 1) * (_isSkillOn ? _skillStaticConfigs.HarvesterBloodCurseActiveMultiple : 1);
    }
}

/// <summary>The healthier, the more often critical.</summary>
public sealed class HarvesterPassive3BuffCritRate() : AHarvesterBloodCurse(SkillConstants.HARVESTER_PS3_BUFF_CRIT_RATE)
{
    protected override Stat StatOf(TotalStats owner) => owner.critChance;

    protected override float ShareAt(float health, float threshold) => (health - threshold) / (1 - threshold);
}

/// <summary>The worse it stands, the less it takes.</summary>
public sealed class HarvesterPassive3BuffDmgReduce() : AHarvesterBloodCurse(SkillConstants.HARVESTER_PS3_BUFF_DMG_REDUCE)
{
    protected override Stat StatOf(TotalStats owner) => owner.damageReduction;

    protected override float ShareAt(float health, float threshold) => (threshold - health) / threshold;
}
