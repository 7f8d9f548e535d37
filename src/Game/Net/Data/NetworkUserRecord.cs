namespace Drellix.Game.Net.Data;

/// <summary>The player's record as the server keeps it.</summary>
[Coming]
public sealed class NetworkUserRecord
{
    public void FetchLocal(UserRecord record)
    {
    }
}
