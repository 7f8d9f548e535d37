namespace Drellix.Desktop.Tools;

/// <summary>Writes a term into the files of all languages. Until it is translated it shows the English text everywhere and stands in a list.</summary>
public static class NewTerm
{
    const string List = "to-make/texts.txt", ListHead = "# Terms that still show their English text in other languages. Take off what you translate.\n";

    /// <param name="file">Such as "friends", for texts/LANGUAGE/friends.txt.</param>
    public static int Write(string content, string file, string term, string text)
    {
        if (term.Length == 0 || term.Any(letter => !char.IsAsciiLetterOrDigit(letter) && letter != '_'))
            throw new OptionException($"\"{term}\" is no term; write it like friend_add.");
        // A path would lead out of the folders of the languages.
        if (file.Length == 0 || file.Any(letter => !char.IsAsciiLetterOrDigit(letter) && letter is not ('-' or '_')))
            throw new OptionException($"\"{file}\" is no name for a file of texts; write it like friends.");
        var languages = Directory.GetDirectories(Path.Combine(content, "texts"));
        if (languages.SelectMany(Directory.GetFiles).SelectMany(File.ReadLines).Any(line => line.Split('=')[0].Trim() == term))
            throw new OptionException($"\"{term}\" has a text already.");
        string line = $"{term} = {text.ReplaceLineEndings("\\n")}\n";
        foreach (string language in languages) Append(Path.Combine(language, $"{file}.txt"), line, "");
        Directory.CreateDirectory(Path.Combine(content, Path.GetDirectoryName(List)!));
        Append(Path.Combine(content, List), $"Translation {term}\n", ListHead);
        Console.WriteLine($"{term} stands in {file}.txt of {languages.Length} languages and in {List}.");
        return 0;
    }

    static void Append(string path, string line, string head)
    {
        string written = File.Exists(path) ? File.ReadAllText(path) : head;
        File.WriteAllText(path, written.Length == 0 || written.EndsWith('\n') ? written + line : $"{written}\n{line}");
    }
}
