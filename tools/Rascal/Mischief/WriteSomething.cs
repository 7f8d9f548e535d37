/*
 * Picks a random input field, taps it, types a text and in three of four cases presses Enter.
 */
namespace Drellix.Rascal.Mischief;

/// <summary>Writes where one can write, and mostly sends it.</summary>
sealed class WriteSomething : AMischief
{
    static readonly string[] _texts = ["So", "103", "1001", "   ", "<b>x</b>", "\U0001F680", new('w', 300)];

    public override int Share => 15;

    public override bool IsPossible(Career career) => career.Device.IsAtHome;

    public override string Do(Career career, Random chance)
    {
        var fingers = career.Device.Fingers;
        if (fingers.Find<InputField>() is not { Length: > 0 } fields) return "nowhere";
        var field = fields[chance.Next(fields.Length)];
        string text = chance.Next(2) == 0 ? $"line {100 + career.Step}" : _texts[chance.Next(_texts.Length)];
        fingers.Tap(field);
        career.Device.Frames(1);
        fingers.Type(text);
        if (chance.Next(4) > 0) fingers.Tap(Key.Enter);
        // Cut to 12 characters, so the text of 300 letters does not fill the report.
        return $"{text[..Math.Min(text.Length, 12)]} in {Fingers.NameOf(field)}";
    }
}
