/*
 * Runs its configured calls when something with the tag first enters.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>The first visit.</summary>
public sealed class OneTimeTrigger : OneTimeColliderTrigger
{
    [Setting("What it does.")] Calls _onTrigger = new();

    public override void OnTrigger() => _onTrigger.Run();
}
