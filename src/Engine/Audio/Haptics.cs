namespace Drellix.Engine.Audio;

public enum Impact { Light, Medium, Heavy }

/// <summary>A desktop has nothing to shake.</summary>
public sealed class Haptics
{
    public void Play(Impact impact)
    {
    }
}
