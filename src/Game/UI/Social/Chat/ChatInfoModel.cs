namespace Drellix.Game.UI.Social;

/// <summary>Opens the chat.</summary>
public sealed class ChatInfoModel
{
    public NWChatType ChatType;

    /// <summary>Whose conversation opens among friends; below 1 their list does.</summary>
    public int TargetInboxCode = -1;
}
