using Drellix.Engine.Content.Classes;

namespace Drellix.Engine.Content.Trees;

/// <summary>A line of content and the copy through which it is being read.</summary>
sealed record Spot(string File, int Line, CopyLink? Through);

/// <summary>One copy on the way to a line.</summary>
sealed record CopyLink(string Name, string File, int Line, CopyLink? Outer)
{
    /// <summary>The parameters of the copy.</summary>
    public Dictionary<string, string>? Given { get; init; }

    public int Depth => 1 + (Outer?.Depth ?? 0);

    public override string ToString() => $"copy of {Name} at {File}:{Line}{(Outer is null ? "" : $", {Outer}")}";
}

static class SpotFaults
{
    public static void Add(this FaultList faults, Spot spot, string message) =>
        faults.Add(new Fault(spot.File, spot.Line, message, spot.Through?.ToString() ?? ""));

    /// <summary>A name that nobody made is no fault while it is on the list of what is still to make.</summary>
    public static void AddMissing(this FaultList faults, ContentIndex index, Spot spot, string kind, string name)
    {
        if (index.IsOwed(kind, name)) return;
        string missing = $"there is no {(kind == Reading.Entry.Tree ? "template" : kind)} \"{name}\".";
        missing += kind == "Term" ? " \"--add-term\" writes it in all languages." : Spelling.Guess(name, index.Names(kind));
        faults.Add(spot, missing);
    }
}
