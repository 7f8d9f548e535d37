namespace Drellix.Game.DevTools;

/// <summary>Shows how much of a resource the player has, and can be chosen. Of those kept by item it is the first.</summary>
public sealed class ResourceCell : Component
{
    [Setting("The resource.")] public ResourceType Kind { get; private set; }
    [Setting] public Toggle Button { get; private set; }

    public void Show(UserRecordManager player) => Button.Write(player.GetResourceWithType(Kind, 0));
}
