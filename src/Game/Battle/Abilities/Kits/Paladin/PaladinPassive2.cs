namespace Drellix.Game.Battle.Abilities;

/// <summary>The skill runs longer, and may be used once more before it has to recover.</summary>
public sealed class PaladinPassive2() : AAlivePassive(VehicleConstants.PALADIN, 2)
{
    [Setting] MainPaladinAbility _paladin;

    int _addedCharges;

    protected override void Buff()
    {
        _paladin.IncreaseDurationTime(GetStat(SkillConstants.PALADIN_PS2_DURATION));
        if (OwnerStats is not { } owner) return;
        // A life later the charges of the one before are still there.
        int charges = (int)GetStat(SkillConstants.PALADIN_PS2_CHARGE_TIME);
        owner.skillCharge += charges - _addedCharges;
        _addedCharges = charges;
    }
}
