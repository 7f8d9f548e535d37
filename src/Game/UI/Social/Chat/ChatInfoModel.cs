namespace Drellix.Game.UI.Social;

/// <summary>Opens the chat.</summary>
[Coming]
public sealed class ChatInfoModel;
