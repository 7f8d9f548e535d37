namespace Drellix.Game.Net.Messages;

/// <summary>Replaces the server's copy of the player.</summary>
[Coming]
public sealed class CSUpdateSelfData : CSMessage
{
    public NetworkUserRecord NwRecord = new();

    public override string GetEvent() => "c2.02";
}
