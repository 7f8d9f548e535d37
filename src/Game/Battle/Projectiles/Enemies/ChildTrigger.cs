namespace Drellix.Game.Battle.Projectiles;

/// <summary>Stands with a collider on a part of something, and calls others whenever that is touched.</summary>
public sealed class ChildTrigger : Component
{
    [Setting] Calls _onTriggerEvent = new();

    protected override void OnTriggerEnter(Contact contact) => _onTriggerEvent.Run();
}
