namespace Drellix.Rascal.Promises;

/// <summary>No exception, and no warning.</summary>
sealed class QuietLog : APromise
{
    /// <summary>What the game rightly warns of when it was killed, or when another device has played.</summary>
    static readonly string[] _right = ["is kept as game_state.backup", "The last save was cut off"];

    string? _line;

    public override void Begin(Career career) => career.Device.World.Log.Written += line =>
    {
        if (line.Level != LogLevel.Info && !Array.Exists(_right, line.Text.Contains)) _line ??= line.Text;
    };

    public override string? Ask(Career career) => _line;
}
