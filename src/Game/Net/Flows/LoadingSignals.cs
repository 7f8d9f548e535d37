namespace Drellix.Game.Net.Flows;

/// <summary>How far the start of the game has come.</summary>
public sealed class LoadingSignal
{
    /// <summary>From 0 to 1.</summary>
    public float Percent;
    public string Message = "";
}

public sealed class LoadingFailSignal
{
    public string Message = "";
}
