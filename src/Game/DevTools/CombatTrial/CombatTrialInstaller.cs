/*
 * Binds what TrialBody components and the combat rules ask for by injection. After the base
 * scene's bindings come the installers for player, abilities, enemies and level, then the choices
 * that a battle mode would make, here an empty target and the campaign's processors.
 */
using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.DevTools.CombatTrial;

/// <summary>What the rules of combat need of a battle, without a level around it.</summary>
public sealed class CombatTrialInstaller : BaseSceneInstaller
{
    [Setting(Required = true)] PlayerCombat _squad = null!;

    public override void Install(Container container)
    {
        base.Install(container);
        container.Install(new PlayerInstaller());
        container.Install(new AbilityInstaller());
        container.Install(new EnemyInstaller());
        container.Install(new LevelEssentialInstaller());
        container.Bind<IDamageFilter, NonDamageFilter>();
        container.Bind<IModeTarget, EmptyTarget>();
        container.Bind<IProcessorInstaller, CampaignProcessorInstaller>();
        container.Bind<BuffCreator>();
        // Whoever injects PlayerCombat, such as SquadOnField, gets this object of the scene.
        container.BindInstance(_squad);
    }
}
