using System.Text;

namespace Drellix.Engine.Content.Trees;

/// <summary>
/// Links inside texts. A link that is handed over as a parameter carries the number of its home behind the "#", in two
/// characters that no text uses.
/// </summary>
static class LinkText
{
    const char First = '\uE000';
    const int Base = 4096;

    /// <summary>Ties all links of a text to the place where they were written.</summary>
    public static string Tie(string text, Home home)
    {
        if (!text.Contains('#')) return text;
        var tied = new StringBuilder();
        int number = -1;
        for (int i = 0; i < text.Length; i++)
        {
            tied.Append(text[i]);
            if (text[i] != '#' || (i + 1 < text.Length && text[i + 1] >= First && text[i + 1] < First + Base)) continue;
            if (number < 0)
            {
                number = home.Table.Count;
                home.Table.Add(home);
            }
            tied.Append((char)(First + number / Base)).Append((char)(First + number % Base));
        }
        return tied.ToString();
    }

    /// <summary>The text as it was written.</summary>
    public static string Plain(string text)
    {
        int at = text.IndexOf('#');
        if (at < 0 || text.AsSpan().IndexOfAnyInRange(First, (char)(First + Base - 1)) < 0) return text;
        return string.Concat(text.Where(letter => letter is < First or >= (char)(First + Base)));
    }

    /// <summary>The path behind a "#" and the place from which it is looked up.</summary>
    public static (Home Home, string Path) Read(string link, Home home)
    {
        var path = link.AsSpan(1);
        if (path.Length < 2 || path[0] < First || path[0] >= First + Base) return (home, path.ToString());
        return (home.Table[(path[0] - First) * Base + path[1] - First], path[2..].ToString());
    }
}
