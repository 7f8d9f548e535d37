namespace Drellix.Rascal.Promises;

/// <summary>No exception, and no warning.</summary>
sealed class QuietLog : APromise
{
    /// <summary>
    /// What the game rightly warns of: when it was killed, another device has played, its files are spoilt, the disk is full, the server
    /// talks rubbish, or most kinds of trips are under way as a new day comes.
    /// </summary>
    static readonly string[] _right =
    [
        "is kept as game_state.backup", "The last save was cut off",
        "is damaged, or another key belongs to it", "The last complete copy of the saved state serves instead", "is set aside as",
        "Nothing can be saved in", "could not be saved",
        "An event of the game server", "The game server sent no time that can be true.",
        "Not enough deployment type",
    ];

    string? _line;

    public override void Begin(Career career) => career.Device.World.Log.Written += line =>
    {
        if (line.Level != LogLevel.Info && !Array.Exists(_right, line.Text.Contains)) _line ??= line.Text;
    };

    public override string? Ask(Career career) => _line;
}
