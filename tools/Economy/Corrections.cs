using System.Globalization;

namespace Drellix.Economy;

/// <summary>Factors on what the curves give for the enemies of a level, on the road and at its boss.</summary>
sealed record Correction(double Health = 1, double Damage = 1, double BossHealth = 1, double BossDamage = 1);

/// <summary>What play has shown: the levels whose length or harm needs more than the curves, each with its factors. The robot writes them.</summary>
sealed class Corrections
{
    const string Head = "Level,Health,Damage,BossHealth,BossDamage";

    static readonly Correction _none = new();

    readonly string _path;
    readonly SortedDictionary<int, Correction> _levels = [];

    /// <param name="tables">The folder of the tables; the corrections stand beside this program, for the game doesn't need them.</param>
    public Corrections(string tables)
    {
        _path = Path.Combine(tables, "..", "..", "tools", "Economy", "Corrections.csv");
        foreach (string line in File.ReadLines(_path).Skip(1))
        {
            double[] cells = [.. line.Split(',').Select(cell => double.Parse(cell, CultureInfo.InvariantCulture))];
            _levels[(int)cells[0]] = new Correction(cells[1], cells[2], cells[3], cells[4]);
        }
    }

    public Correction this[int level]
    {
        get => _levels.GetValueOrDefault(level, _none);
        set
        {
            if (value == _none) _levels.Remove(level);
            else _levels[level] = value;
        }
    }

    public void Save() => File.WriteAllLines(_path, _levels.Select(static pair =>
        FormattableString.Invariant($"{pair.Key},{pair.Value.Health},{pair.Value.Damage},{pair.Value.BossHealth},{pair.Value.BossDamage}")).Prepend(Head));
}
