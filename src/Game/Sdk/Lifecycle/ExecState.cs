namespace Drellix.Game.Sdk;

/// <summary>Of something that may fail and begin again.</summary>
public enum ExecState { NotStarted, Processing, Succeed, Failed }

public static class ExecStates
{
    public static bool CanStart(this ExecState state) => state is ExecState.NotStarted or ExecState.Failed;
}
