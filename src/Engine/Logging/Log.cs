namespace Drellix.Engine.Logging;

public enum LogLevel { Info, Warning, Error }

public readonly record struct LogLine(LogLevel Level, string Text);

/// <summary>The diagnostics of one world, readable by tests. Switched off, it still takes warnings and errors.</summary>
public sealed class LogBook
{
    const int Kept = 2000;

    readonly Queue<LogLine> _lines = new();
    readonly Lock _lock = new();

    /// <summary>Hears each line as it is written, from any thread.</summary>
    public event Action<LogLine>? Written;

    public bool IsOn { get; set; } = true;

    public IReadOnlyList<LogLine> Lines
    {
        get { lock (_lock) return [.. _lines]; }
    }

    public void Write(LogLevel level, string text)
    {
        if (!IsOn && level == LogLevel.Info) return;
        var line = new LogLine(level, text);
        lock (_lock)
        {
            if (_lines.Count == Kept) _lines.Dequeue();
            _lines.Enqueue(line);
        }
        Written?.Invoke(line);
    }

    public void Clear()
    {
        lock (_lock) _lines.Clear();
    }
}

/// <summary>Writes to the current world's log. Never pass passwords, keys or private chat.</summary>
public static class Log
{
    /// <summary>Serves threads that have no world of their own, such as workers.</summary>
    public static LogBook Shared { get; } = new();

    public static LogBook Book => World.HasCurrent ? World.Current.Log : Shared;

    public static void Info(string text) => Book.Write(LogLevel.Info, text);

    public static void Warning(string text) => Book.Write(LogLevel.Warning, text);

    public static void Error(string text) => Book.Write(LogLevel.Error, text);

    /// <summary>One error stays one error: the caller goes on with the next piece of work.</summary>
    public static void Error(Exception error, object? owner) => Error($"{Describe(owner)}: {error}");

    static string Describe(object? owner) => owner switch
    {
        null => "?",
        Component component => $"{component.GetType().Name} of \"{component.Object.Path}\"",
        SceneObject scene => $"\"{scene.Path}\"",
        Delegate call => $"{Describe(call.Target ?? call.Method.DeclaringType?.Name)}.{call.Method.Name}",
        string text => text,
        _ => owner.GetType().Name,
    };
}
