using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Level;

/// <summary>What the battles of all modes share: one installer for each room of the battle.</summary>
public abstract class BattleInstaller : BaseSceneInstaller
{
    [Setting] Joystick joystick;
    [Setting(Required = true)] DrellixPlayer drellixPlayer;

    public override void Install(Container container)
    {
        base.Install(container);
        // A battle that is the first scene of a run finds the player and the tables not yet there.
        World.Project.Start();
        container.Resolve<BlueprintLoader>().EnsureRead();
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
    public override void Install(Container container)
    {
        base.Install(container);
        ChooseOpenedLevel(container.Resolve<GameClientTracker>());
        container.Bind<IDamageFilter, NonDamageFilter>();
        container.Install(new CampaignInstaller());
        container.Install(new QuestInstaller());
        container.Bind<IModeTarget, CampaignTarget>().AtStart();
        container.Bind<IProcessorInstaller, CampaignProcessorInstaller>().AtStart();
    }

    /// <summary>A level that is opened by itself, without the map, is played on easy.</summary>
    void ChooseOpenedLevel(GameClientTracker tracker)
    {
        const string prefix = "Level_";
        string scene = Object.Scene?.Name ?? "";
        if (tracker.CurrentLevel >= 0 || !scene.StartsWith(prefix, StringComparison.Ordinal)) return;
        if (int.TryParse(scene[prefix.Length..], out int level)) tracker.SetCurrentLevel(level, LevelDifficulty.Easy);
    }
}

/// <summary>A resource mission. What enemies attack there, the mission's own installer binds.</summary>
public sealed class GameMissionInstaller : BattleInstaller
{
    public override void Install(Container container)
    {
        base.Install(container);
        container.Bind<IDamageFilter, MissionDamageFilter>();
        container.Install(new QuestInstaller());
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
