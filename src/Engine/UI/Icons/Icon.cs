namespace Drellix.Engine.UI.Icons;

/// <summary>
/// A small drawing, y downwards, later parts on top. Parts without a colour of their own take the tones in which
/// the icon is drawn.
/// </summary>
public sealed class Icon
{
    [Setting] public string Name { get; private set; } = "";

    [Setting("Area on which the parts are placed; one number for a square.")] public Vector2 Size { get; private set; } = new(64);

    /// <summary>Of the square that it fills on a screen, standing in its middle.</summary>
    public float Side => MathF.Max(Size.X, Size.Y);

    [Setting(Inner = true)] public IconPart[] Parts { get; private set; } = [];
}
