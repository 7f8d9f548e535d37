/*
 * Gives piercing bonuses when the skill starts and trades them for damage reduction once the
 * shared count of blocking gates is down to 0. OnStep watches that count, and DeActive takes off
 * whichever bonuses are on.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>While a gate can stop bullets, shots pierce armour. When none can any more, the vehicle holds off more damage.</summary>
public sealed class RiftPassive4() : ASkillActivePassive(VehicleConstants.RIFT, 4)
{
    readonly StatBonus _defPenetration = new(StatModType.Flat), _defPenetrationPower = new(StatModType.Flat), _dmgReduction = new(StatModType.Flat);
    bool _isPiercing;

    protected override void OnCreated()
    {
        _defPenetration.Value = GetStat(SkillConstants.RIFT_GATE_BONUS_DEF_PENE);
        _defPenetrationPower.Value = GetStat(SkillConstants.RIFT_GATE_BONUS_DEF_PENE_POWER);
        _dmgReduction.Value = GetStat(SkillConstants.RIFT_GATE_BONUS_DMG_REDUCE);
    }

    /// <summary>The gates open right after this.</summary>
    protected override void Active() => Pierce();

    protected override void DeActive()
    {
        _isPiercing = false;
        _defPenetration.TakeOff();
        _defPenetrationPower.TakeOff();
        _dmgReduction.TakeOff();
    }

    protected override void OnStep()
    {
        // The flag is set only between the start and the trade, so the trade happens once a skill
        // and not outside it.
        if (!_isPiercing || _kitValues.Of<RiftGateValues>().Blocking > 0) return;
        // This has to come first, since it takes off the reduction too.
        DeActive();
        _dmgReduction.PutOn(OwnerStats?.damageReduction);
    }

    void Pierce()
    {
        _isPiercing = true;
        _defPenetration.PutOn(OwnerStats?.perks.defPenetrationPercent);
        _defPenetrationPower.PutOn(OwnerStats?.perks.defPenetrationPowerPercent);
    }
}
