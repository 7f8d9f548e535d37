namespace Drellix.Game.UI.Shared;

/// <summary>Attachments, each with the picture that it has everywhere.</summary>
public sealed class AttachmentSO : CollectionIconImgSO;
