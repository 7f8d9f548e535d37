namespace Drellix.Engine.UI.Icons;

/// <summary>
/// A small drawing on a square, y downwards, later parts on top. Parts without a colour of their own take the tones in which
/// the icon is drawn.
/// </summary>
public sealed class Icon
{
    [Setting] public string Name { get; private set; } = "";

    [Setting("Side of the square on which the parts are placed.")] public float Size { get; private set; } = 64;

    [Setting(Inner = true)] public IconPart[] Parts { get; private set; } = [];
}
