namespace Drellix.Game.UI.Home.Icons;

/// <summary>Pieces of attachments.</summary>
public sealed class AttachmentShardSO : ItemResourceSO;
