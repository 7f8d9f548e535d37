/*
 * Answers a squad that touches the growing pulse with calls set in content.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Content says what it does.</summary>
public sealed class EMPDynamicCollider : APulse
{
    [Setting("The squad is reached.")] Calls _onCollideEvent = new();

    protected override void OnReached() => _onCollideEvent.Run();
}
