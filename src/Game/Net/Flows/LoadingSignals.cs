namespace Drellix.Game.Net.Flows;

/// <summary>The parts of the start, in their order.</summary>
public enum StartStep { None, CheckVersion, LogIn, SyncData }

/// <summary>How far the start of the game has come.</summary>
public sealed class LoadingSignal
{
    /// <summary>From 0 to 1.</summary>
    public float Percent;
    public string Message = "";

    /// <summary>The part that begins with this; None while one goes on.</summary>
    public StartStep Begins;

    /// <summary>Sets the whole start going.</summary>
    public static LoadingSignal Start() => new()
    {
        Percent = LoadingProgress.CALLOUT_START_LOADING,
        Message = "Start loading...",
        Begins = StartStep.CheckVersion,
    };
}

public sealed class LoadingFailSignal
{
    public string Message = "";
}
