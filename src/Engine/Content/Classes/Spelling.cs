namespace Drellix.Engine.Content.Classes;

/// <summary>Finds what a misspelt name may have meant.</summary>
static class Spelling
{
    /// <summary>The end of a fault: a question, or nothing when no known name is near.</summary>
    public static string Guess(string name, IEnumerable<string> known) => Nearest(name, known) is { } near ? $" Is {near} meant?" : "";

    static string? Nearest(string name, IEnumerable<string> known)
    {
        int most = Math.Max(1, name.Length / 3);
        string? best = null;
        foreach (var each in known)
        {
            if (Math.Abs(each.Length - name.Length) > most) continue;
            int distance = Distance(name.ToLowerInvariant(), each.ToLowerInvariant());
            if (distance > most) continue;
            (best, most) = (each, distance - 1);
        }
        return best;
    }

    /// <summary>Letters to add, drop, replace or swap with the next one.</summary>
    static int Distance(string a, string b)
    {
        var steps = new int[a.Length + 1, b.Length + 1];
        for (int i = 0; i <= a.Length; i++) steps[i, 0] = i;
        for (int j = 0; j <= b.Length; j++) steps[0, j] = j;
        for (int i = 1; i <= a.Length; i++)
            for (int j = 1; j <= b.Length; j++)
            {
                int changed = steps[i - 1, j - 1] + (a[i - 1] == b[j - 1] ? 0 : 1);
                int least = Math.Min(changed, 1 + Math.Min(steps[i - 1, j], steps[i, j - 1]));
                bool isSwapped = i > 1 && j > 1 && a[i - 1] == b[j - 2] && a[i - 2] == b[j - 1];
                steps[i, j] = isSwapped ? Math.Min(least, 1 + steps[i - 2, j - 2]) : least;
            }
        return steps[a.Length, b.Length];
    }
}
