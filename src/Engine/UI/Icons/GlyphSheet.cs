namespace Drellix.Engine.UI.Icons;

/// <summary>Icons by number: what <c>&lt;sprite=N&gt;</c> stands for in a text.</summary>
public sealed class GlyphSheet
{
    [Setting("Icons in the order of their numbers, from 0.", Names = "Icon", Inner = true)] public string[] Icons { get; init; } = [];
}
