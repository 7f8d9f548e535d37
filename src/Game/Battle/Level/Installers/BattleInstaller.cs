using Drellix.Game.Battle.Combat.BuffSystem;
using Drellix.Game.Battle.Missions;

namespace Drellix.Game.Battle.Level;

/// <summary>What the battles of all modes share: one installer for each room of the battle.</summary>
public abstract class BattleInstaller : BaseSceneInstaller, IChecked
{
    [Setting] Joystick joystick;
    [Setting] DrellixPlayer drellixPlayer;

    /// <summary>Each battle ends in silence, and only music lets the next one be heard.</summary>
    public virtual IEnumerable<string> Check()
    {
        if (SceneDirector.IsGamingScene(Object.Name) && Object.GetBelow<BGMPlayer>(withInactive: true) is null)
            yield return $"{Object.Name} is silent after another battle; it has no BGMPlayer.";
    }

    public override void Install(Container container)
    {
        base.Install(container);
        EnsureLoaded(container);
        container.BindInstance(joystick);
        container.Bind<BuffCreator>().AtStart();
        container.Install(new EnemyInstaller());
        container.Install(new ProjectileInstaller());
        container.Install(new LevelEssentialInstaller());
        container.Install(new PlayerInstaller());
        container.Install(new AbilityInstaller());
        container.Install(new TutorialInstaller());
        container.BindInstance(drellixPlayer);
        container.BindInstance(drellixPlayer.Get<PlayerCombat>()!);
        container.BindInstance(new PlayerTransform(drellixPlayer.Transform));
    }
}

/// <summary>A campaign level.</summary>
public sealed class GameInstaller : BattleInstaller
{
    const string LevelPrefix = "Level_";

    /// <summary>World units between a post and the next trap.</summary>
    const float GuardRoom = 0.3f;

    /// <summary>Else one would notice it only after having fought through the whole level.</summary>
    public override IEnumerable<string> Check()
    {
        foreach (string fault in base.Check()) yield return fault;
        if (!IsLevel(Object.Name)) yield break;
        var gate = Object.GetBelow<LevelGate>(withInactive: true);
        if (gate is null && Object.GetBelow<TriggerEndLevel>(withInactive: true) is null)
            yield return $"{Object.Name} cannot be won; it has neither a gate nor a TriggerEndLevel.";
        if (gate is BossGate && Object.GetBelow<BossLevelManager>(withInactive: true) is null)
            yield return $"{Object.Name} cannot be won; its gate leads to a boss, and there is none.";
        var traps = Object.GetAllBelow<BeatingHazard>(withInactive: true);
        foreach (var enemy in Object.GetAllBelow<BaseEnemy>(withInactive: true))
        {
            var place = enemy.Transform.Position.Flat();
            if (traps.Exists(trap => trap.Strikes(place, GuardRoom)))
                yield return $"{enemy.Object.Name} of {Object.Name} stands guard in a trap at {place.X:0.#} {place.Y:0.#}, and falls before anybody comes.";
        }
    }

    public override void Install(Container container)
    {
        base.Install(container);
        ChooseOpenedLevel(container.Resolve<GameClientTracker>());
        container.Bind<IDamageFilter, NonDamageFilter>();
        container.Install(new CampaignInstaller());
        container.Install(new QuestInstaller());
        container.Bind<IModeTarget, CampaignTarget>().AtStart();
        container.Bind<IProcessorInstaller, CampaignProcessorInstaller>().AtStart();
        container.BindAll<InGameLog>();
    }

    /// <summary>A level that is opened by itself, without the map, is played on easy. A field that is none counts as the first one.</summary>
    void ChooseOpenedLevel(GameClientTracker tracker)
    {
        if (tracker.CurrentLevel >= 0) return;
        string scene = Object.Scene?.Name ?? "";
        tracker.SetCurrentLevel(IsLevel(scene) && int.TryParse(scene[LevelPrefix.Length..], out int level) ? level : 0, LevelDifficulty.Easy);
    }

    static bool IsLevel(string scene) => scene.StartsWith(LevelPrefix, StringComparison.Ordinal);
}

/// <summary>A resource mission. What enemies attack there, the mission's own installer binds.</summary>
public sealed class GameMissionInstaller : BattleInstaller
{
    [Setting("The mission as which a scene counts when its name tells none.")] int _mission;

    public override void Install(Container container)
    {
        base.Install(container);
        ChooseOpenedMission(container);
        container.Bind<IDamageFilter, MissionDamageFilter>();
        container.Install(new CampaignInstaller());
        container.Install(new QuestInstaller());
        container.BindAll<MissionPayout>().AtStart();
    }

    /// <summary>A mission that is opened by itself, without its popup, is played with the squad of the garage.</summary>
    void ChooseOpenedMission(Container container)
    {
        var tracker = container.Resolve<GameClientTracker>();
        if (tracker.IsInMission) return;
        string scene = Object.Scene?.Name ?? "";
        var missions = container.Resolve<MissionBlueprint>();
        var mission = missions.FirstOrDefault(each => scene.StartsWith(each.ScenePrefix, StringComparison.Ordinal)) ?? missions[_mission];
        bool hasLevel = int.TryParse(scene.AsSpan(Math.Min(scene.Length, mission.ScenePrefix.Length)), out int level);
        if (!hasLevel || !mission.LevelCollection.ContainsKey(level)) level = 0;
        container.Create<MissionSquad>().Choose(mission.ID, level);
    }
}

/// <summary>The test drive of a vehicle or a drone: without quests and without drops.</summary>
public sealed class GameTrailerInstaller : BattleInstaller
{
    public override void Install(Container container)
    {
        base.Install(container);
        container.Bind<IDamageFilter, NonDamageFilter>();
        container.Bind<IModeTarget, CampaignTarget>().AtStart();
        container.Bind<IProcessorInstaller, CampaignProcessorInstaller>().AtStart();
    }
}
