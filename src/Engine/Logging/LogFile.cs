namespace Drellix.Engine.Logging;

/// <summary>
/// Keeps warnings and errors for whoever helps a player. It begins anew with each run and leaves the one before beside it;
/// without any trouble there is no file.
/// </summary>
public sealed class LogFile(string path)
{
    /// <summary>An error that comes back every frame must not fill the disk.</summary>
    const int MostLines = 5000;

    readonly Lock _lock = new();
    int _lines;

    public void Write(LogLine line)
    {
        if (line.Level == LogLevel.Info) return;
        lock (_lock)
        {
            if (_lines++ >= MostLines) return;
            try
            {
                if (_lines == 1 && File.Exists(path)) File.Move(path, path + ".old", overwrite: true);
                File.AppendAllText(path, $"{DateTime.UtcNow:yyyy-MM-dd HH:mm:ss} {line.Level} {line.Text}{Environment.NewLine}");
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                _lines = MostLines;
            }
        }
    }
}
