namespace Drellix.Game.UI.Shared;

/// <summary>Pieces of attachments.</summary>
public sealed class AttachmentShardSO : ItemResourceSO;
