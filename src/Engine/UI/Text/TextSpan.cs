namespace Drellix.Engine.UI.Text;

/// <summary>Letters from a place on that look alike.</summary>
readonly record struct TextSpan(int Start, Colour? Colour, bool IsBold, string? Icon);
