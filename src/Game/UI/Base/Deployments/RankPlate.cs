/*
 * Writes a rank's description into a label and picks the label's style from the rank.
 */
namespace Drellix.Game.UI.Base;

/// <summary>The letter of a rank in its colour.</summary>
public sealed class RankPlate : Component
{
    const int RanksOfColour = 2;

    [Setting("Left out, the one below it.")] Label? _label;
    [Setting("Its looks, one for every two ranks.", Names = "Style")] string[] _styles = ["rankPlate0", "rankPlate1", "rankPlate2", "rankPlate3", "rankPlate4"];

    public void Show(RankType rank)
    {
        var label = _label ??= Object.GetBelow<Label>()!;
        label.Text = rank.GetDescription();
        // Integer division pairs the ranks: 0 and 1 take style 0, 2 and 3 style 1. The clamp gives
        // ranks beyond the table its last style.
        label.Style = _styles[Math.Clamp((int)rank / RanksOfColour, 0, _styles.Length - 1)];
    }
}
