using System.Text.Json.Nodes;

namespace Drellix.GameServer;

/// <summary>Spoils every other answer or so, while all else goes well. With the same seed it is the same ones.</summary>
public sealed class Spoiler(int seed)
{
    /// <summary>Seconds.</summary>
    const double MostLate = 10;

    readonly Random _chance = new(seed);

    /// <param name="name">Of the question.</param>
    /// <returns>None if it never comes; else how much later it does.</returns>
    internal (JsonObject? Answer, TimeSpan Delay) Spoil(string name, JsonObject answer) => _chance.Next(8) switch
    {
        0 => (null, TimeSpan.Zero),
        1 => ([], TimeSpan.Zero),
        2 => (Answers.Fail(name, Answers.Trouble) ?? [], TimeSpan.Zero),
        3 => (answer, TimeSpan.FromSeconds(_chance.NextDouble() * MostLate)),
        _ => (answer, TimeSpan.Zero),
    };
}
