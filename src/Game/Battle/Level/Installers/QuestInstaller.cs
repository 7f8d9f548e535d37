/*
 * Binds the quest tracker and declares the quest signals for campaign levels and missions;
 * GameTrailerInstaller leaves it out.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>The quests of a level, and what they tell.</summary>
public sealed class QuestInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.BindComponent<QuestTracker>("QuestTracker").AtStart();
        var signals = container.Signals;
        signals.Declare<QuestUpdateSignal>(optional: true);
        signals.Declare<QuestClearSignal>(optional: true);
        signals.Declare<QuestFailedSignal>(optional: true);
        signals.Declare<QuestTimingSignal>(optional: true);
        // LevelManager.RescuePOW fires this one for every prisoner.
        signals.Declare<RescueStarUXSignal>(optional: true);
    }
}
