namespace Drellix.Game.UI.Shared;

public sealed class AdModel
{
    /// <summary>Gets whether the ad was watched to its end.</summary>
    public Action<bool>? closed;
}
