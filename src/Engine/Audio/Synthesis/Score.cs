/*
 * Turns text into notes on a grid of marks. Read unrolls the repeats in the text itself, then
 * counts through the marks to place the notes; PitchOf throws a FormatException for a name it
 * cannot read.
 */
using System.Text.RegularExpressions;

namespace Drellix.Engine.Audio.Synthesis;

/// <param name="Start">In marks.</param>
/// <param name="Length">In marks.</param>
/// <param name="Pitches">Hertz; empty for a hit of a sound.</param>
readonly record struct Note(int Start, int Length, float[] Pitches, bool IsSoft);

/// <summary>The notes of one line.</summary>
/// <param name="Length">In marks.</param>
sealed partial record Score(List<Note> Notes, int Length)
{
    public static Score Read(string text)
    {
        // The pattern admits no inner parentheses, so the innermost repeat unrolls first; the
        // added spaces keep neighbouring marks apart.
        while (Repeat().Match(text) is { Success: true } part)
            text = text[..part.Index]
                + string.Concat(Enumerable.Repeat($" {part.Groups[1].Value} ", part.Groups[2].Success ? int.Parse(part.Groups[2].Value) : 1))
                + text[(part.Index + part.Length)..];
        var notes = new List<Note>();
        int at = 0;
        foreach (var mark in text.Split([' ', '\n', '\r', '\t', '|'], StringSplitOptions.RemoveEmptyEntries))
        {
            // Stretches the last note through this mark: start 2 and at 4 give length 3.
            if (mark == "-" && notes.Count > 0) notes[^1] = notes[^1] with { Length = at - notes[^1].Start + 1 };
            else if (mark is "x" or "o") notes.Add(new Note(at, 1, [], mark == "o"));
            else if (mark is not ("." or "-")) notes.Add(new Note(at, 1, Array.ConvertAll(mark.Split('+'), PitchOf), false));
            at++;
        }
        return new Score(notes, at);
    }

    static float PitchOf(string name)
    {
        if (NoteName().Match(name) is not { Success: true } note) throw new FormatException($"\"{name}\" is no note.");
        // The position in the string is the semitone above c, so c4 has tone 0 and becomes 440 *
        // 2^(-9/12), about 261.6.
        int tone = "c d ef g a b".IndexOf(note.Groups[1].Value[0]) + (note.Groups[2].Value switch { "#" => 1, "b" => -1, _ => 0 });
        return 440 * MathF.Pow(2, int.Parse(note.Groups[3].Value) - 4 + (tone - 9) / 12f);
    }

    [GeneratedRegex(@"\(([^()]*)\)(?:\*(\d+))?")]
    private static partial Regex Repeat();

    [GeneratedRegex("^([a-g])([#b]?)([0-8])$")]
    private static partial Regex NoteName();
}
