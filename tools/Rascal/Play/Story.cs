namespace Drellix.Rascal.Play;

/// <summary>A career up to its first broken promise, or to its end.</summary>
sealed record Story(int Seed, IReadOnlyList<int> Steps, IReadOnlyList<string> Done, Broken? Broken)
{
    /// <param name="steps">The numbers of those that are done.</param>
    public static Story Tell(int seed, IEnumerable<int> steps)
    {
        var taken = new List<int>();
        var done = new List<string>();
        using var career = new Career(seed);
        foreach (int step in steps)
        {
            taken.Add(step);
            var (what, broken) = Try(career, step);
            done.Add(what);
            if (broken is not null) return new Story(seed, taken, done, broken);
        }
        return new Story(seed, taken, done, null);
    }

    /// <summary>What throws ends this career, not those beside it.</summary>
    static (string Done, Broken? Broken) Try(Career career, int step)
    {
        try
        {
            return career.Do(step);
        }
        catch (Exception error)
        {
            return ("throws", new Broken(error.GetType().Name, $"{error.Message}\n{error.StackTrace}"));
        }
    }

    /// <summary>Leaves out, again and again, half of the steps, a quarter of them and so on, as long as the same promise breaks.</summary>
    /// <param name="mostTries">Careers that this may take.</param>
    public Story Shorten(int mostTries)
    {
        var shortest = this;
        for (int length = Steps.Count / 2; length > 0; length /= 2)
        {
            for (int from = 0; from < shortest.Steps.Count - 1 && mostTries > 0; mostTries--)
            {
                var rest = Tell(Seed, shortest.Steps.Where((_, i) => i < from || i >= from + length));
                if (rest.Broken?.Kind == Broken!.Kind) shortest = rest;
                else from += length;
            }
        }
        return shortest;
    }

    public override string ToString() => $"""
        {Broken!.Promise}: {Broken.Text}
          Rascal --seed {Seed} --steps {ListOf(Steps)}
        {string.Join('\n', Steps.Zip(Done).TakeLast(Shown).Select(static each => $"  {each.First,5} {each.Second}"))}
        """;

    const int Shown = 15;

    /// <summary>Such as 0-60 or 3,7,19.</summary>
    static string ListOf(IReadOnlyList<int> steps) =>
        steps[^1] - steps[0] == steps.Count - 1 ? $"{steps[0]}-{steps[^1]}" : string.Join(',', steps);
}

/// <summary>A promise that does not hold.</summary>
sealed record Broken(string Promise, string Text)
{
    /// <summary>The same for whatever has the same cause, as far as one can tell: numbers differ from case to case.</summary>
    public string Kind { get; } = $"{Promise}: {string.Concat(Text.Split('\n')[0].Where(static letter => !char.IsDigit(letter)))}";
}
