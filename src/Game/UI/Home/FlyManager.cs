namespace Drellix.Game.UI.Home;

/// <summary>Lets small icons fly from a reward to the counter that it belongs to.</summary>
[Coming]
public sealed class FlyManager : Singleton<FlyManager>
{
    /// <param name="position">Where they start, in the world.</param>
    /// <param name="amount">More of it lets more icons fly.</param>
    public void ShowFlyToMeter(ResourceRecord record, Vector3 position, int amount)
    {
    }
}
