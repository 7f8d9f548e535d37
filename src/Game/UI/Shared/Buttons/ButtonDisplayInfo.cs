namespace Drellix.Game.UI.Shared;

/// <summary>One of the looks of a button.</summary>
public sealed class ButtonDisplayInfo
{
    [Setting("Style; left out, the button keeps its own.", Names = "Style")] public string? DisplaySprite { get; private set; }

    [Setting("Term of its text.", Names = "Term")] public string? DisplayText { get; private set; }
}
