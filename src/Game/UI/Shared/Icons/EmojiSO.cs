/*
 * Finds the picture of an emoji by the id that a message carries.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>Small pictures for the chat.</summary>
public sealed class EmojiSO
{
    [Setting] public List<EmojiIcon> EmojiList { get; private set; } = [];

    /// <summary>
    /// A null or empty id ends here without a search; an unknown one gives null, too.
    /// </summary>
    public string? GetEmoji(string? id) => string.IsNullOrEmpty(id) ? null : EmojiList.Find(emoji => emoji.Id == id)?.Icon;
}

public sealed class EmojiIcon
{
    [Setting("What a message names it by.")] public string Id { get; private set; } = "";

    [Setting(Names = "Icon")] public string? Icon { get; private set; }
}
