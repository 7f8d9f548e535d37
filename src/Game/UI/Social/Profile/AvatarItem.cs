namespace Drellix.Game.UI.Social;

/// <summary>A cell of the avatar list.</summary>
[Coming]
public class AvatarItem : Component;
