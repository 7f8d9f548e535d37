namespace Drellix.Engine.UI.Icons;

/// <summary>One filled shape of an icon.</summary>
public abstract class IconPart
{
    [Setting("Surface; without it the part takes a tone of the icon.")] public Paint? Fill { get; private set; }

    [Setting("1 or 2, for parts without a colour of their own.")] public int Tone { get; private set; } = 1;
}
