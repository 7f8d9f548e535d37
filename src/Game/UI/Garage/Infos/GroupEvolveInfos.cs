/*
 * Spreads the changes of an evolution over a fixed set of text lines, one for each entry.
 */
namespace Drellix.Game.UI.Garage;

/// <summary>The lines that tell what an evolution changes.</summary>
public sealed class GroupEvolveInfos : Component
{
    [Setting("Left out, all below it.")] PopupInfoEvolve[] _infoEvolves = [];

    /// <summary>
    /// Searched once and then kept; inactive lines count, since ShowAllInfo switches spare ones
    /// off.
    /// </summary>
    PopupInfoEvolve[] Lines => _infoEvolves.Length > 0 ? _infoEvolves : _infoEvolves = [.. Object.GetAllBelow<PopupInfoEvolve>(withInactive: true)];

    public void ShowAllInfo(InfoEvolve[] infoEvolves)
    {
        for (int i = 0; i < Lines.Length; i++)
        {
            // With 5 lines and 3 entries the last 2 lines are hidden; entries beyond the last line
            // are not shown.
            Lines[i].SetActive(i < infoEvolves.Length);
            if (i < infoEvolves.Length) Lines[i].SetInfo(infoEvolves[i]);
        }
    }
}
