using System.Xml.Linq;

namespace Drellix.Robot;

/// <summary>How the fight with a boss went, from its gate on: what it sent out, and how much of that hit.</summary>
sealed class BossReport(string scene, Outcome[] outcomes)
{
    public const string Name = "Bosses";
    public const string Head = "fight                  won    seconds  health lost  most shots  attacks: hits of those sent out";

    /// <summary>More in the air at a time can't be read.</summary>
    const int MostShots = 250;

    /// <summary>Sent out so often, an attack should have hit once, and missed too.</summary>
    const int Enough = 150;

    /// <summary>The trial scenes, each with the level that its fight belongs to.</summary>
    public static IEnumerable<(string Scene, int Level)> Fights =>
        from scene in XDocument.Load(Path.Combine(ContentFolder.Find(), "dev", "bosses", "fields.xml")).Root!.Elements("Scene")
        where (string?)scene.Attribute("is") == "BossField"
        select ((string)scene.Attribute("name")!, (int?)scene.Attribute("level") ?? 4);

    /// <param name="names">Parts of the names of trial scenes, with commas; nothing for all of them.</param>
    public static List<(string Scene, int Level)> FindFights(string names) =>
        [.. Fights.Where(fight => names.Split(',').Any(name => fight.Scene.Contains(name, StringComparison.OrdinalIgnoreCase)))];

    public bool IsFair => outcomes.Any(static outcome => outcome.IsWon) && Most <= MostShots && !Attacks.Any(static attack => attack.Fault.Length > 0);

    int Most => outcomes.Max(static outcome => outcome.Attacks!.Most);

    IEnumerable<(string Text, string Fault)> Attacks =>
        from name in outcomes.SelectMany(static outcome => outcome.Attacks!.Sent.Keys).Distinct().Order()
        let sent = outcomes.Sum(outcome => outcome.Attacks!.Sent.GetValueOrDefault(name))
        let hits = outcomes.Sum(outcome => outcome.Attacks!.Hits.GetValueOrDefault(name))
        select ($"{name} {hits}/{sent}", sent < Enough ? "" : hits == 0 ? " NEVER" : hits >= sent ? " ALWAYS" : "");

    /// <summary>What hurt most, in bars a fight.</summary>
    IEnumerable<string> Harm =>
        from harm in outcomes.SelectMany(static outcome => outcome.Harm)
        group harm.Value by harm.Key into cause
        let bars = cause.Sum() / outcomes.Length
        where bars > 0.015
        orderby bars descending
        select $"{cause.Key} {bars:0.00}";

    public override string ToString() =>
        $"{scene,-22} {outcomes.Count(static outcome => outcome.IsWon)}/{outcomes.Length} {outcomes.Average(static outcome => outcome.BossSeconds),10:0}"
        + $" {outcomes.Average(static outcome => outcome.BossHarm),12:0.00} {Most,11}"
        + $" [{string.Join(" ", Harm)}]"
        + $"  {string.Join(", ", Attacks.Select(static attack => attack.Text + attack.Fault))}";
}
