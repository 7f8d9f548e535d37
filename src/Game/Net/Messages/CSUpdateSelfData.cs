namespace Drellix.Game.Net.Messages;

/// <summary>Replaces the server's copy of the player.</summary>
[Coming]
public sealed class CSUpdateSelfData
{
    public NetworkUserRecord NwRecord = new();
}
