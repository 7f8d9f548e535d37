/*
 * Finds the buttons whose object names match a list of words, picks one at random and taps its
 * place one to three times, 0 to 7 frames apart.
 */
using System.Text.RegularExpressions;

namespace Drellix.Rascal.Mischief;

/// <summary>Taps what claims, buys, sends or agrees, more than once if it can.</summary>
sealed partial class Trade : AMischief
{
    public override int Share => 40;

    public override bool IsPossible(Career career) => career.Device.IsAtHome;

    public override string Do(Career career, Random chance)
    {
        var fingers = career.Device.Fingers;
        var offers = Array.FindAll(fingers.FindButtons(), static button => Paying.IsMatch(button.Object.Name));
        if (offers.Length == 0) return "nothing there";
        var offer = offers[chance.Next(offers.Length)];
        // The place is kept rather than the button, so a repeated tap goes to whatever is there by
        // then.
        var place = Fingers.MiddleOf(offer);
        int times = chance.Next(1, 4);
        for (int i = 0; i < times; i++)
        {
            fingers.Tap(place);
            career.Device.Frames(chance.Next(0, 8));
        }
        return $"{times} times {Fingers.NameOf(offer)}";
    }

    /// <summary>
    /// Any part of a name is enough, in either case: BtnBuy matches, and so does Ready, through
    /// read.
    /// </summary>
    [GeneratedRegex("receive|claim|buy|price|purchase|send|gift|add|accept|yes|confirm|read|mail", RegexOptions.IgnoreCase)]
    private static partial Regex Paying { get; }
}
