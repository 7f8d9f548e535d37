namespace Drellix.Rascal.Play;

/// <summary>What befalls the way to the server, until it is set back.</summary>
sealed class Weather
{
    /// <summary>Frames that each message takes, there and back.</summary>
    public int Delay { get; set; } = 1;

    /// <summary>No connection comes about, and the one that there is has ended.</summary>
    public bool IsDown { get; set; }

    /// <summary>The server hears everything and says nothing.</summary>
    public bool IsMute { get; set; }
}
