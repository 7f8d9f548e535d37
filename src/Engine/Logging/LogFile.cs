namespace Drellix.Engine.Logging;

/// <summary>
/// Keeps warnings and errors for whoever helps a player. It begins anew with each run and leaves the last one beside it; a run
/// without any trouble has no file.
/// </summary>
public sealed class LogFile
{
    /// <summary>An error that comes back every frame must not fill the disk.</summary>
    const int MostLines = 5000;

    readonly Lock _lock = new();
    readonly string _path;
    int _lines;

    public LogFile(string path)
    {
        _path = path;
        Try(() =>
        {
            if (File.Exists(path)) File.Move(path, path + ".old", overwrite: true);
        });
    }

    public void Write(LogLine line)
    {
        if (line.Level == LogLevel.Info) return;
        lock (_lock)
        {
            if (_lines++ >= MostLines) return;
            Try(() => File.AppendAllText(_path, $"{DateTime.UtcNow:yyyy-MM-dd HH:mm:ss} {line.Level} {line.Text}{Environment.NewLine}"));
        }
    }

    /// <summary>Where nothing can be written, the game goes on without a log.</summary>
    void Try(Action write)
    {
        try
        {
            write();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            _lines = MostLines;
        }
    }
}
