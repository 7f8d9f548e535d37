namespace Drellix.Game.Battle.Abilities;

/// <summary>A kill during the skill may give another aimed shot.</summary>
public sealed class PathfinderPassive3AddShot() : ASkillActivePassive(VehicleConstants.PATHFINDER, 3)
{
    [Setting] MainPathfinderAbility _pathfinder;

    protected override void OnCreated() => _signalBus.Subscribe<EnemyDieSignal>(OnEnemyDie);

    void OnEnemyDie()
    {
        if (IsActive && GameServices.GetResultByRate(GetStat(SkillConstants.PATHFINDER_PS3_ADD_SHOT_RATE))) _pathfinder.AddShotTimes();
    }
}
