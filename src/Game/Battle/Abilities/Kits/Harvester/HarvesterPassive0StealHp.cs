namespace Drellix.Game.Battle.Abilities;

/// <summary>During the skill, a share of all damage that enemies take repairs the vehicle.</summary>
public sealed class HarvesterPassive0StealHp() : ASkillActivePassive(VehicleConstants.HARVESTER, 0)
{
    [Inject] readonly PlayerCombat _playerCombat;
    [Inject] readonly PlayerSkillStaticConfigsBlueprint _skillStaticConfigs;

    protected override void SubscribeSignals()
    {
        base.SubscribeSignals();
        _signalBus.Subscribe<EnemyGotDmgSignal>(OnEnemyGotDmg);
    }

    void OnEnemyGotDmg(EnemyGotDmgSignal signal)
    {
        if (IsActive) _playerCombat.Healing(signal.Dmg * _skillStaticConfigs.HarvesterStealHp / 100, 0, isExtra: false, includeFX: false);
    }
}
