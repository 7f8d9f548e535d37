using Drellix.GameServer;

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

    /// <summary>Of so many words of the server one gets lost; 0 for none.</summary>
    public int LosesOneOf { get; set; }

    /// <summary>The server says everything twice.</summary>
    public bool Echoes { get; set; }

    /// <summary>Nothing passes, there or back, and the connection that there is has not ended. With its end it is over.</summary>
    public bool IsHung { get; set; }

    /// <summary>Whoever looks whether the server is there gets no answer in time, though the session goes on.</summary>
    public bool IsUnseen { get; set; }

    /// <summary>The server's answers are bad, while all else goes well.</summary>
    public Spoiler? Spoiler { get; set; }

    public bool IsFine =>
        this is { Delay: 1, IsDown: false, IsMute: false, LosesOneOf: 0, Echoes: false, IsHung: false, IsUnseen: false, Spoiler: null };

    public void Clear()
    {
        (Delay, LosesOneOf, Spoiler) = (1, 0, null);
        IsDown = IsMute = Echoes = IsHung = IsUnseen = false;
    }
}
