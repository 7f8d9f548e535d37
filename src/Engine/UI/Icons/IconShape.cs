namespace Drellix.Engine.UI.Icons;

/// <summary>Any outline; where it covers itself twice it is open.</summary>
[ContentName("Shape")]
public sealed class IconShape : IconPart
{
    [Setting("Path data as in SVG.", Name = "d", Required = true)] public string Path { get; private set; } = "";
}
