namespace Drellix.Game.Net.Flows;

/// <summary>Logs in again and compares the saved records when the server comes back in the middle of the game.</summary>
[Coming]
public sealed class ReloginFlow
{
    public void Reset() => Log.Info("Network disconnected, start reset");

    public void StartFlow() => Log.Info("Network reconnected, start sync");
}
