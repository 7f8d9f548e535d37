namespace Drellix.Game.Battle.Abilities;

/// <summary>Each kill keeps the launcher open a little longer.</summary>
public sealed class JeepPassive4() : ASkillActivePassive(VehicleConstants.JEEP, 4)
{
    [Setting] JeepAbility _jeepAbility;

    protected override void OnCreated() => _signalBus.Subscribe<EnemyDieSignal>(OnEnemyDie);

    void OnEnemyDie()
    {
        if (IsActive) _jeepAbility.Timer += GetStat(SkillConstants.JEEP_PS4_BONUS_TIME);
    }
}
