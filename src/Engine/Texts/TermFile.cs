/*
 * Splits each line of a text into a term and its text; a line that cannot be split becomes a fault
 * with its number, and reading goes on.
 */
namespace Drellix.Engine.Texts;

/// <summary>The terms of one file: a term, "=", its text; "#" starts a comment.</summary>
sealed class TermFile
{
    public required string Language { get; init; }

    public required string File { get; init; }

    public List<(string Term, string Text, int Line)> Terms { get; } = [];

    public static TermFile Read(TextReader text, string language, string file, FaultList faults)
    {
        var read = new TermFile { Language = language, File = file };
        for (int line = 1; text.ReadLine() is { } written; line++)
        {
            if (string.IsNullOrWhiteSpace(written) || written.TrimStart().StartsWith('#')) continue;
            int equals = written.IndexOf('=');
            if (equals <= 0) faults.Add(new Fault(file, line, "a line is a term, \"=\" and its text."));
            else read.Terms.Add((written[..equals].Trim(), written[(equals + 1)..].Trim().Replace("\\n", "\n"), line));
        }
        return read;
    }
}
