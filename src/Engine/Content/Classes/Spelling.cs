namespace Drellix.Engine.Content.Classes;

/// <summary>Finds what a misspelt name may have meant.</summary>
static class Spelling
{
    public static string? Nearest(string name, IEnumerable<string> known)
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

    /// <summary>Letters to add, drop or replace.</summary>
    static int Distance(string a, string b)
    {
        var row = new int[b.Length + 1];
        for (int j = 0; j <= b.Length; j++) row[j] = j;
        for (int i = 1; i <= a.Length; i++)
        {
            int before = row[0];
            row[0] = i;
            for (int j = 1; j <= b.Length; j++)
            {
                int changed = before + (a[i - 1] == b[j - 1] ? 0 : 1);
                before = row[j];
                row[j] = Math.Min(changed, 1 + Math.Min(row[j], row[j - 1]));
            }
        }
        return row[^1];
    }
}
