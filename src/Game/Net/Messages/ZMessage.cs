namespace Drellix.Game.Net.Messages;

/// <summary>What the game and its server say to each other. These members keep the conversation in order and travel under their own names.</summary>
public abstract class ZMessage
{
    /// <summary>By which an acknowledgement names the message; null when nobody asks for one.</summary>
    public string? _id;

    /// <summary>From the game: the number of this message. From the server: the highest number that it has received.</summary>
    public long csSequence;

    /// <summary>From the server: the number of this message. From the game: the highest number that it has taken.</summary>
    public long scSequence;

    /// <summary>Unix milliseconds of the server's clock; the game never sets it.</summary>
    public long ts;

    /// <summary>Unix milliseconds of this device's clock.</summary>
    public long tc = CurrentTimeMillis;

    /// <summary>Whether the sender wants an acknowledgement: one of the values below.</summary>
    public int response;

    public const int Unconfirmed = 0, OnReceipt = 1, OnceHandled = 2;

    /// <summary>Of the device, whatever the game's own clock says.</summary>
    public static long CurrentTimeMillis => DateTimeOffset.UtcNow.ToUnixTimeMilliseconds();

    /// <summary>The name under which it travels.</summary>
    public abstract string GetEvent();
}
