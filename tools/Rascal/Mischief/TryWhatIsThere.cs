using System.Text.RegularExpressions;
using Drellix.Game.UI.Home;

namespace Drellix.Rascal.Mischief;

/// <summary>He has opened something, and tries one control after the other in there. The better he knows them all, the sooner he leaves.</summary>
sealed partial class TryWhatIsThere : AMischief
{
    /// <summary>After so many taps on each control he leaves every other time.</summary>
    const int Patience = 4;

    public override int Share => 250;

    public override bool IsPossible(Career career) =>
        career.Device is { IsAtHome: true, IsAsking: false, Screens.CurrentScreen: { } screen } && screen is not HomeScreenPresenter;

    public override string Do(Career career, Random chance)
    {
        var device = career.Device;
        var tried = new List<string>();
        for (int i = chance.Next(2, 7); i > 0 && device.IsOn && IsPossible(career); i--)
        {
            var button = career.Choose(chance, static each => !Leaving.IsMatch(each.Object.Name));
            bool leaves = button is null || chance.Next(career.TimesTapped(button) + Patience) >= Patience;
            if (leaves) device.Fingers.Tap(Key.Escape);
            else device.Fingers.Tap(button!);
            tried.Add(leaves ? "Escape" : Fingers.NameOf(button!));
            device.Look(chance.NextSingle() * 0.7f);
        }
        return string.Join(", ", tried);
    }

    [GeneratedRegex("back|close|home|exit|no$", RegexOptions.IgnoreCase)]
    private static partial Regex Leaving { get; }
}
