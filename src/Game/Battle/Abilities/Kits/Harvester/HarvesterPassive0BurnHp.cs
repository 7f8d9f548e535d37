namespace Drellix.Game.Battle.Abilities;

/// <summary>The skill costs health every second, but never the last point.</summary>
public sealed class HarvesterPassive0BurnHp() : ASkillActivePassive(VehicleConstants.HARVESTER, 0)
{
    [Inject] readonly PlayerCombat _playerCombat;

    float _untilBurn;

    protected override void Active() => _untilBurn = 1;

    protected override void OnStep()
    {
        // For a moment after a swap another vehicle would pay.
        if (!IsActive || !IsPassiveAvailable) return;
        _untilBurn -= GameTime.StepLength;
        if (_untilBurn > 0) return;
        _untilBurn += 1;
        float cost = _playerCombat.ShareOfHealth(GetStat(SkillConstants.HARVESTER_PS0_BURN_HP));
        float burnt = MathF.Min(cost, _playerCombat.Health - 1);
        if (burnt > 0) _playerCombat.TakeHPRemoval(burnt);
    }
}
